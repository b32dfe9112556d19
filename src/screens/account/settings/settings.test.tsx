/*
 * Runs the settings screens against a mocked device and a request sandbox, and checks what the
 * shopper sees together with what is stored and sent. Device answers, sign-in and tokens are set
 * before the screen opens, because it reads them from then on. The switches are then flipped by
 * their test id, and results that arrive later are awaited.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {openScreen, shownRoute, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {StorageKeys} from '@/localStorage/constants'
import {clearSecureCredentials} from '@/localStorage/credentials'
import {LocalStorage} from '@/localStorage/kxStorage'
import {readProfile} from '@/localStorage/profile'
import {isBiometricSaved, setSessionPassword} from '@/localStorage/session'
import {device, setAppState} from '@/platform/__mocks__/device'
import {permissions} from '@/platform/permissions'
import {readUserCredentials} from '@/utils/userStorage'

const users = '/profile-exp-svc/v2/users/'
const toggle = (rowId: string) => screen.findByTestId(`${rowId}:toggle`)
/**
 * Sends the opposite of the value shown now, so a state that loads late must be awaited before the
 * flip. The async act lets promise handlers run before the test goes on.
 */
const flip = async (rowId: string) => {
  const control = await toggle(rowId)
  await act(async () => fireEvent(control, 'valueChange', !control.props.value))
}
const expectSwitch = (rowId: string, isOn: boolean) =>
  waitFor(() => expect(screen.getByTestId(`${rowId}:toggle`)).toHaveProp('value', isOn))

describe('Communications', () => {
  it('switches push off until the app returns', async () => {
    device.permissions.notifications = 'granted'
    const request = jest.spyOn(permissions.notifications, 'request')
    openScreen('subSettings', {title: 'Communications'})
    await expectSwitch('Notification:Section', true)
    expect(screen.queryByText('Email Updates')).toBeNull()

    await flip('Notification:Section')
    // The stored status is the string 'undefined', not a missing value. The system permission
    // stays granted, which lets the return below turn push on again.
    expect(LocalStorage.getItem(StorageKeys.PUSH_NOTIFICATIONS)).toBe('undefined')
    expect(device.push.areNotificationsOn).toBe(false)

    act(() => setAppState('background'))
    act(() => setAppState('active'))
    await waitFor(() => expect(device.push.areNotificationsOn).toBe(true))
    expect(request).not.toHaveBeenCalled()
  })

  it('leads to the system settings when the permission is refused', async () => {
    device.permissionAnswers.notifications = 'blocked'
    openScreen('subSettings', {title: 'Communications'})
    await flip('Notification:Section')
    expect(device.openedUrls).toMatchObject([{in: 'settings'}])
    await expectSwitch('Notification:Section', false)
  })

  it('saves the e-mail choice', async () => {
    await signIn()
    openScreen('subSettings', {title: 'Communications'})
    await flip('EmailOptin:Section')
    await waitFor(() => expect(readProfile()?.emailOptin).toBe(false))
    await expectSwitch('EmailOptin:Section', false)
  })

  it('puts the e-mail switch back when there are no tokens', async () => {
    await signIn()
    await clearSecureCredentials()
    openScreen('subSettings', {title: 'Communications'})
    await flip('EmailOptin:Section')
    // The switch shows false only while the update is under way. As no request can be sent, the
    // stored true shows again.
    await expectSwitch('EmailOptin:Section', true)
    expect(sandbox.requests(users)).toEqual([])
  })
})

// Only a successful prompt stores the choice and the password. The session password is set
// beforehand because turning on copies it from there.
it.each([
  ['success', true, 'Kovex2026!'],
  ['other', false, undefined],
] as const)('a biometric prompt that ends in %s leaves the switch %s', async (answer, isOn, password) => {
  device.biometrics = {kinds: ['face'], isEnrolled: true, answer}
  await signIn()
  setSessionPassword('Kovex2026!')
  openScreen('subSettings', {title: 'App Settings'})
  await flip('Biometric:Section')
  expect(isBiometricSaved()).toBe(isOn)
  expect((await readUserCredentials()).usr_pswd).toBe(password)
})

describe('the text choices', () => {
  it('sends what was switched here, and the rest as it is stored by then', async () => {
    await signIn()
    openScreen('mobileSmsCommunication')
    await flip('notificationSection:TestId')
    // Changes the profile behind the open screen. The order choice then comes from the flip and
    // the marketing choice from storage at the time of saving, so the body holds false for both.
    act(() => LocalStorage.saveItem(StorageKeys.USER_PROFILE, {...readProfile(), smsOptinApp: false}))
    fireEvent.press(screen.getByTestId('MobileSmsBtn:TestID'))

    await waitFor(() => expect(shownRoute()?.name).toBe('Home'))
    expect(sandbox.requests(users)).toMatchObject([{body: {smsOptInOrder: false, smsOptinApp: false}}])
  })

  it('stays with the choices and one alert after a refusal', async () => {
    await signIn()
    openScreen('mobileSmsCommunication')
    await flip('SMSOptIn:Section')
    sandbox.fail('PUT', `${users}*`, 400, 'Not now')
    fireEvent.press(screen.getByTestId('MobileSmsBtn:TestID'))

    // The arrays must match in length too, so a second alert would fail the test.
    await waitFor(() => expect(device.alerts).toMatchObject([{message: 'Not now'}]))
    await expectSwitch('SMSOptIn:Section', false)
    // The screen keeps the unsaved false while the stored profile keeps true.
    expect(readProfile()?.smsOptinApp).toBe(true)
  })
})
