/*
 * Checks the closing-soon notice, the pickup status and the search payload of stores. The time
 * tests freeze the clock at a fixed instant, so they give the same result in any time zone.
 */
import {getStorePayload, getStoreStatus, isTimeWithIn2HourThreshold} from './stores'

// Brings back the real clock, which the time tests replace.
afterEach(() => jest.useRealTimers())

// In January New York is five hours behind UTC.
it.each([
  ['9:00 PM', '18:59', false],
  ['9:00 PM', '19:00', true],
  ['9:00pm', '20:00', true],
  ['9:00 PM', '20:59', true],
  ['9:00 PM', '21:00', false],
  ['12:30 PM', '10:30', true],
  ['12:30 PM', '12:29', true],
  ['12:30 PM', '22:45', false],
  ['12:00 AM', '23:00', false],
  ['9 PM', '20:00', false],
  ['Closed', '20:00', false],
  [undefined, '20:00', false],
])('closing at %s, at %s: %p', (closingTime, time, isSoon) => {
  // The window includes its start and excludes the closing time: for 9:00 PM it runs from 19:00 to
  // 20:59. The row at 22:45 guards the noon hour, since 12:30 PM read as 24:30 would be less than
  // two hours away.
  jest.useFakeTimers({now: new Date(`2024-01-15T${time}:00-05:00`)})
  expect(isTimeWithIn2HourThreshold(closingTime)).toBe(isSoon)
})

it('reads the clock of the store, not of the phone', () => {
  // This instant is 20:00 in Chicago but already 21:00 in New York, so only the Chicago store
  // still has an hour left.
  jest.useFakeTimers({now: new Date('2024-01-15T20:00:00-06:00')})
  expect(isTimeWithIn2HourThreshold('9:00 PM', 'America/Chicago')).toBe(true)
  expect(isTimeWithIn2HourThreshold('9:00 PM', 'America/New_York')).toBe(false)
})

it('does not fail for a zone that nobody knows', () => {
  expect(isTimeWithIn2HourThreshold('9:00 PM', 'Mars/Olympus')).toBe(false)
})

// Pickup may be flagged on the store or within its amenities, and a temporary closure outweighs
// the flag.
it.each([
  [undefined, false],
  [{bopis: false}, false],
  [{storeId: '1'}, true],
  [{storeId: '1', bopis: true}, false],
  [{storeId: '1', storeAmenities: {bopis: true}}, false],
  [{storeId: '1', bopis: true, temporarilyClosed: true}, true],
])('%j cannot take pickup orders: %p', (store, isUnavailable) => {
  expect(getStoreStatus(store)).toBe(isUnavailable)
})

it('searches by location, by text, by the given ZIP code or by the default one', () => {
  const base = {searchRadius: 25}
  const here = {latitude: 36, longitude: -76}
  // The location wins although a search text is given too. The next lines take away one source at
  // a time, down to the default ZIP code.
  expect(getStorePayload(base, true, here, 'Boston')).toEqual({...base, ...here})
  expect(getStorePayload(base, false, here, 'Boston', '37072')).toEqual({...base, searchValue: 'Boston'})
  expect(getStorePayload(base, false, here, '', '37072')).toEqual({...base, searchValue: '37072'})
  expect(getStorePayload(base, false, undefined, '', '')).toEqual({...base, searchValue: '23320'})
  // The payload must be a new object, because the same base serves several searches.
  expect(base).toEqual({searchRadius: 25})
})
