/*
 * Drives the banner with fake timers to check when it hides, whom it tells, and how a change of
 * heading affects a countdown that is already running.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {ProfileAlert, ProfileAlertCloseButtonTestId} from './ProfileAlert'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * `act` makes React apply the state changes set off by a timer before the next check.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms))

it('hides a success after ten seconds, and only calls the latest handler', () => {
  const [first, latest] = [jest.fn(), jest.fn()]
  const {rerender} = render(<ProfileAlert heading="Success" onDismiss={first} />)
  expect(screen.queryByTestId(ProfileAlertCloseButtonTestId)).toBeNull()
  // One millisecond before the limit. The rerender keeps the heading, so the countdown goes on and
  // the single millisecond below completes it.
  wait(9_999)
  rerender(<ProfileAlert heading="Success" subheading="Saved" onDismiss={latest} />)
  expect(screen.getByText('Saved')).toBeVisible()
  wait(1)
  expect(screen.queryByText('Success')).toBeNull()
  expect(latest).toHaveBeenCalledTimes(1)
  expect(first).not.toHaveBeenCalled()
})

it('keeps an error that follows a success until it is closed', () => {
  const onDismiss = jest.fn()
  const {rerender} = render(<ProfileAlert heading="Success" onDismiss={onDismiss} />)
  wait(5_000)
  rerender(<ProfileAlert heading="Error" onDismiss={onDismiss} />)
  // The new heading has cleared the timer of the success and starts none of its own, so even a
  // minute changes nothing.
  wait(60_000)
  expect(onDismiss).not.toHaveBeenCalled()
  fireEvent.press(screen.getByTestId(ProfileAlertCloseButtonTestId))
  expect(onDismiss).toHaveBeenCalledTimes(1)
  expect(screen.queryByText('Error')).toBeNull()

  // The component stayed mounted while hidden. A different heading shows it again, with a full ten
  // seconds.
  rerender(<ProfileAlert heading="1 Coupon has been unclipped" onDismiss={onDismiss} />)
  wait(9_999)
  expect(screen.getByText('1 Coupon has been unclipped')).toBeVisible()
  wait(1)
  expect(onDismiss).toHaveBeenCalledTimes(2)
})

it('reports nothing once it is gone', () => {
  const onDismiss = jest.fn()
  // Unmounting runs the cleanup of the effect, which clears the timer.
  render(<ProfileAlert heading="Success" onDismiss={onDismiss} />).unmount()
  wait(10_000)
  expect(onDismiss).not.toHaveBeenCalled()
})
