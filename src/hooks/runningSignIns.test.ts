/*
 * Checks that a waiting link opens once, after the last sign-in has ended.
 */
import {renderHook} from '@testing-library/react-native'
import {useRunningSignIn, whenNoSignInRuns} from './runningSignIns'

it('lets a link wait for the last of two sign-ins', () => {
  const openLink = jest.fn()
  const [form, sheet] = [1, 2].map(() => renderHook(() => useRunningSignIn(true)))
  whenNoSignInRuns(openLink)
  // Unmounting runs the effect's cleanup, which lowers the count to 1.
  form.unmount()
  expect(openLink).not.toHaveBeenCalled()
  sheet.unmount()
  expect(openLink).toHaveBeenCalledTimes(1)
})
