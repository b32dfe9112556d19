/*
 * Checks that a call 1 ms before the delay ends replaces the waiting one and restarts the full
 * wait.
 */
import {debounce} from './debounce'

afterEach(() => jest.useRealTimers())

it('runs only the last call of a burst', () => {
  jest.useFakeTimers()
  const action = jest.fn()
  const search = debounce(action, 300)
  search('s')
  jest.advanceTimersByTime(299)
  search('soap')
  jest.advanceTimersByTime(300)
  expect(action.mock.calls).toEqual([['soap']])
})
