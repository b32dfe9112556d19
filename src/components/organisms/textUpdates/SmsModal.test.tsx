/*
 * Tests how the text updates sheet saves: within checkout it passes the choice to its parent,
 * elsewhere it sends it to the server and waits for the answer. Both tests start with the two
 * choices on and switch marketing off, then look at the callback, the requests and the stored
 * profile.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'
import {useState} from 'react'
import {openWidget, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {readProfile} from '@/localStorage/profile'
import {openAlert} from '@/platform/__mocks__/device'
import {store} from '@/requests/store'
import {updateUserAPISuccess} from '@/slices/updateUser'
import {SmsModal} from './SmsModal'

const users = '/profile-exp-svc/v2/users/'

/**
 * Unmounts the sheet on close, as its real parents must. Both ways to close end in the same state,
 * so a missing sheet is the sign that it has closed.
 */
function Host(props: {isComingFromCheckoutScreen: boolean; onDataFromChild: (number: string) => void}) {
  const [isOpen, setIsOpen] = useState(true)
  return (
    isOpen && (
      <SmsModal
        {...props}
        isSmsNotificationModelOpen
        setIsSmsNotificationModelOpen={setIsOpen}
        onAddEditSmsNotification={() => setIsOpen(false)}
        phoneNumber="7575550101"
        toggleEnabledOrder
        toggleEnabledMarket
      />
    )
  )
}

const save = () => fireEvent.press(screen.getByTestId('SmsUpdatesBtnTestID'))

/**
 * Order updates stay on, so the saved choices differ from each other and a mix-up would show. The
 * returned mock is the `onDataFromChild` that receives the number after a save.
 */
const switchMarketingOff = async (isFromCheckout: boolean) => {
  const onSaved = jest.fn()
  await signIn()
  openWidget(<Host isComingFromCheckoutScreen={isFromCheckout} onDataFromChild={onSaved} />)
  fireEvent(await screen.findByTestId('marketingStatusTestID:toggle'), 'valueChange', false)
  return onSaved
}

it('only hands the choice back in checkout', async () => {
  const onSaved = await switchMarketingOff(true)
  // The checks follow without waiting, since no request stands between the press and the callback
  // in checkout.
  save()
  expect(onSaved).toHaveBeenCalledWith('7575550101')
  expect(screen.queryByText('Save')).toBeNull()
  expect(sandbox.requests(users)).toEqual([])
})

it('closes on its own success only: not on an old one, not on a refusal', async () => {
  // Puts a success into the slice before the sheet is mounted. A sheet that looked only at the
  // flag would close at once, without a save of its own.
  store.dispatch(updateUserAPISuccess({isSuccess: true, data: {}}))
  const onSaved = await switchMarketingOff(false)
  sandbox.fail('PUT', `${users}*`, 400, 'Not now')
  save()
  await waitFor(() => expect(openAlert()?.message).toBe('Not now'))
  expect(onSaved).not.toHaveBeenCalled()

  // The refused sheet must still be mounted with its choice intact: the second press saves the
  // same values, order on and marketing off, with no further switching.
  save()
  await waitFor(() => expect(onSaved).toHaveBeenCalledWith('7575550101'))
  expect(readProfile()).toMatchObject({smsOptInOrder: true, smsOptinApp: false})
})
