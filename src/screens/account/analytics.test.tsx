/*
 * Checks which analytics events the account pages send, and in what order. Each test signs in,
 * empties the list of events in the device mock, opens a page, acts on it and compares the whole
 * list, so an extra event fails a test just as a missing one does.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {openScreen, shownRoute, signIn} from '@/test/openScreen'
import {fill, press, pressText} from '@/test/steps'
import {device} from '@/platform/__mocks__/device'

/**
 * Sends the opposite of the value shown, so the same call turns a switch on or off depending on
 * its present state.
 */
const flip = async (rowId: string) => {
  const control = await screen.findByTestId(`${rowId}:toggle`)
  await act(async () => fireEvent(control, 'valueChange', !control.props.value))
}

/** Each event's name with its label or, if it has none, its screen. */
const reported = () =>
  device.events.map(({name, data}) => `${name} ${data?.event_parameter5 ?? data?.screen_name}`)

/** Clears the events that the sign-in has sent. */
const startAs = async (email?: string) => {
  await signIn(email)
  // Setting the length empties the array in place, so the mock keeps adding to the same array that
  // `reported` reads.
  device.events.length = 0
}

// The second column lists what follows the account's own screen view. An empty list means that the
// press has added nothing by the time of the check.
it.each([
  ['Edit', ['button_clicks EditProfile']],
  ['Change', ['button_clicks ChangeStore']],
  ['Help', ['button_clicks Help', 'screen_view webviewHelp']],
  ['Visit Site', [expect.stringMatching(/link.* visitSite$/)]],
  ['App Settings', ['button_clicks App Settings', 'screen_view subSettingsApp Settings']],
  ['Delete Account', []],
])('reports the row "%s"', async (text, events) => {
  await startAs()
  openScreen('account')
  await pressText(text)
  expect(reported()).toEqual(['screen_view account', ...events])
})

it('reports the profile’s editors and its sign-out', async () => {
  await startAs('bob@example.com')
  openScreen('profile')
  await press('ProfileView:AddAssociateIDButton')
  await press('ProfileUpdateComponent:closeButton')
  await press('ProfileView:SignOutButtonTestId')
  expect(reported()).toEqual([
    'screen_view profile',
    'button_clicks AddAssociateId',
    'button_clicks UpdateProfile',
    'button_clicks Close',
    'button_clicks SignOut',
    'user_signout profile',
  ])
})

it('reports the switches of the communications', async () => {
  // The permission is granted before the page opens. The first expected label,
  // PushNotificationEnabled, has no flip of its own; the other three belong to the two flips and
  // the press on Back, in that order.
  device.permissions.notifications = 'granted'
  await startAs()
  openScreen('subSettings', {title: 'Communications'})
  await flip('EmailOptin:Section')
  await flip('Notification:Section')
  await press('HeaderComponentBackIconTestId:Back')
  expect(reported()).toEqual(
    ['PushNotificationEnabled', 'EmailUpdatesDisabled', 'PushNotificationDisabled', 'Back'].map(
      label => `button_clicks ${label}`,
    ),
  )
})

it('reports a first number and the text choices made with it', async () => {
  await startAs('bob@example.com')
  openScreen('mobileSmsCommunication')
  await pressText('Add')
  await fill('PhoneNumberEdit:Input', '7575550177')
  await press('PhoneNumberEdit:NextButton')
  await fill('OTPInputTextHiddenTextInput:TestID', '123456')
  await press('VerifyMobileNumber:VerifyButton')
  // No step here presses a close button. The test waits for this event as the sign that the
  // verification is over, and then looks for the switch.
  await waitFor(() => expect(reported()).toContain('button_clicks Close'))
  await flip('notificationSection:TestId')
  await press('MobileSmsBtn:TestID')
  await waitFor(() => expect(shownRoute()?.name).toBe('Home'))

  expect(reported()).toEqual([
    'screen_view mobileSmsCommunications',
    'text_optin Add',
    'text_optin_success mobileSmsCommunications',
    'button_clicks Close',
    'button_clicks OrderUpdatesEnabled',
    'save_preference mobileSmsCommunications',
  ])
  // The last event is the saved preference. Just the order updates were flipped, so the marketing
  // choice is still reported as disabled.
  expect(device.events.at(-1)?.data).toMatchObject({
    event_parameter2: 'enabled_order_update',
    event_parameter3: 'marketing_notifi_disabled',
  })
})
