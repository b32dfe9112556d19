/*
 * Checks that the browser clock formats only for a named zone; the spy still calls through, so the
 * UTC case works.
 */
import {getTimeInZone} from './clock.web'

it('reads the device’s time in a browser without creating a format', () => {
  const createFormat = jest.spyOn(Intl, 'DateTimeFormat')
  const time = {year: 2024, month: 7, day: 31, hour: 23, minute: 4, second: 5}
  expect(getTimeInZone(undefined, new Date(2024, 6, 31, 23, 4, 5))).toEqual(time)
  expect(createFormat).not.toHaveBeenCalled()
  expect(getTimeInZone('UTC', new Date('2024-07-31T23:04:05Z'))).toEqual(time)
})
