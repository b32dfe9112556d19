/*
 * Shows each kind of alert on the mocked device, reads it back with `openAlert` and, where the
 * buttons matter, presses one by its text. What a press causes is then read from local storage,
 * the callbacks or the list of opened URLs. The device is reset before each case.
 */
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {device, openAlert, pressAlertButton, resetDevice} from '@/platform/__mocks__/device'
import {
  displayGenericErrorIfRequired,
  showErrorAlert,
  showNetworkOutageErrorAlert,
  showTwoHorizontalButtonAlert,
  showUpgradeAppAlert,
} from './alerts'
import {UPDATE_MESSAGE} from './constants/upgrade'

beforeEach(resetDevice)

it('keeps the mark of the outage alert until it is answered', () => {
  const isMarked = () => LocalStorage.getItem(StorageKeys.IS_NO_NETWORK_ALERT_DISPLAYED)
  showNetworkOutageErrorAlert()
  expect(openAlert()).toMatchObject({title: '', message: 'Service interruption. Please try again later'})
  expect(isMarked()).toBe(true)
  pressAlertButton('Okay')
  expect(isMarked()).toBe(false)
})

it('takes the second action before the first and can mark it as destructive', () => {
  const [onKeep, onUnclip] = [jest.fn(), jest.fn()]
  // `onUnclip` is passed before `onKeep`, yet belongs to the second button. The final `false`
  // makes that button destructive instead of default.
  showTwoHorizontalButtonAlert('Unclip?', '', 'Keep', 'Unclip', onUnclip, onKeep, false)
  expect(openAlert()?.buttons?.map(({text, style}) => [text, style])).toEqual([
    ['Keep', undefined],
    ['Unclip', 'destructive'],
  ])
  pressAlertButton('Unclip')
  expect(onUnclip).toHaveBeenCalledTimes(1)
  expect(onKeep).not.toHaveBeenCalled()
})

it('shows no message for an error that is no text', () => {
  // Only a string becomes the message, so this object leaves it empty while the title stays.
  showErrorAlert({code: 500})
  expect(openAlert()).toMatchObject({title: 'Try Again!', message: ''})
  displayGenericErrorIfRequired()
  expect(openAlert()?.message).toBe('An error occurred. Please try again later.')
})

it.each([
  [true, 'App Update Required', ['Update now']],
  [false, 'App Update Available', ['Later', 'Update']],
])('mandatory upgrade %p offers its buttons and opens the store page', (isMandatory, title, buttons) => {
  showUpgradeAppAlert(isMandatory, UPDATE_MESSAGE, 'market://details?id=app')
  expect(openAlert()?.title).toBe(title)
  expect(openAlert()?.buttons?.map(({text}) => text)).toEqual(buttons)
  // In both rows the last button is the one that opens the store: 'Update now' stands alone, and
  // 'Update' follows 'Later'.
  pressAlertButton(buttons.at(-1)!)
  expect(device.openedUrls).toEqual([{url: 'market://details?id=app', in: 'system'}])
})
