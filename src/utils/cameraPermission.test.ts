/*
 * Checks that the scanner opens only with camera permission, and on which platform a refusal shows
 * the prompt. iOS prompts after any refusal, Android only when the answer is 'blocked'.
 */
import {device, openAlert, resetDevice} from '@/platform/__mocks__/device'
import {requestCameraPermissionsIfNeeded} from './cameraPermission'
import {onScanClick} from './navigation'

const navigator = {navigate: jest.fn(), dispatch: jest.fn()}

beforeEach(() => {
  resetDevice()
  navigator.navigate.mockClear()
})

it.each([
  ['ios', 'blocked', undefined, true],
  ['ios', 'denied', undefined, true],
  ['android', 'blocked', new Error('Never Ask Again'), true],
  ['android', 'denied', new Error('Error'), false],
] as const)('on %s the answer "%s" keeps the scanner closed', async (system, answer, reason, hasPrompt) => {
  device.system = system
  device.permissionAnswers.camera = answer
  // On iOS the promise rejects without a reason, hence the undefined in those rows.
  await expect(requestCameraPermissionsIfNeeded()).rejects.toEqual(reason)
  expect(Boolean(openAlert())).toBe(hasPrompt)

  // The click handler must absorb the rejection, or this `await` would fail the test.
  await onScanClick(navigator, {showBack: true})
  expect(navigator.navigate).not.toHaveBeenCalled()
})

it.each(['ios', 'android'] as const)('opens the scanner on %s without asking twice', async system => {
  device.system = system
  device.permissions.camera = 'granted'
  // If the app asked despite the granted permission, this answer would keep the scanner closed and
  // fail the case.
  device.permissionAnswers.camera = 'blocked'
  await onScanClick(navigator, {showBack: true})
  expect(navigator.navigate).toHaveBeenLastCalledWith('ScanProductScreen', {showBack: true})
  expect(openAlert()).toBeUndefined()
})
