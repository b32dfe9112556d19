/*
 * Checks that a background timer keeps to its deadline while the app is away. Each case moves the
 * clock without running timers, returns to the app and then runs whatever timers are left.
 */
import {resetDevice, setAppState} from './__mocks__/device'
import {backgroundTimer} from './backgroundTimer'

describe('backgroundTimer', () => {
  const away = (milliseconds: number) => {
    setAppState('background')
    // Timers are paused while the app is in the background. Only the clock continues.
    jest.setSystemTime(Date.now() + milliseconds)
  }

  beforeEach(() => {
    jest.useFakeTimers()
    resetDevice()
  })
  afterEach(() => jest.useRealTimers())

  it('runs once when its time ran out in the background, even if it is cancelled on return', () => {
    const callback = jest.fn()
    const timer = backgroundTimer.start(15 * 60_000, callback)
    away(16 * 60_000)
    // 16 of 15 minutes have passed, so this runs the callback instead of dropping it.
    backgroundTimer.cancel(timer)
    setAppState('active')
    // The first run cleared the timeout and the listener, so no second call follows.
    jest.runAllTimers()
    expect(callback).toHaveBeenCalledTimes(1)
  })

  it('does nothing after a cancel in time', () => {
    const callback = jest.fn()
    const timer = backgroundTimer.start(15 * 60_000, callback)
    away(60_000)
    // Only 1 of 15 minutes has passed, so this really cancels.
    backgroundTimer.cancel(timer)
    away(60 * 60_000)
    setAppState('active')
    jest.runAllTimers()
    expect(callback).not.toHaveBeenCalled()
  })
})
