/*
 * Pins the zone to New York and makes `Date`'s local getters return 1, then checks the date
 * formatters against fixed texts. A formatter that relied on one of those getters would print
 * wrong numbers, so a passing row shows that it takes its fields from UTC or from the device's
 * clock. The zone is set once for all tests and put back at the end, while the getters are
 * replaced and restored around each test.
 */
import {runInThisContext} from 'node:vm'
import {
  convertTimeStampToDate,
  convertTimeStampToDateForExpired,
  convertTimeStampToDateFormatGrid,
  convertToRedeemedTimeStamp,
  dateFormat,
  dateObjectParser,
  formatDateToMonthDay,
  getCurrentDayName,
  getCurrentTimeStamp,
  getParsedDate,
  getParsedDateFormat,
  returnCurrentDate,
  returnCurrentTimeStamp,
} from './dates'

// A zone west of UTC. Jest's own `process.env` is a copy, which doesn't change the zone.
const {env} = runInThisContext('process') as NodeJS.Process
const zoneBefore = env.TZ
beforeAll(() => {
  env.TZ = 'America/New_York'
})
afterAll(() => {
  // Assigning undefined to an environment variable would store the text "undefined", so a zone
  // that wasn't set has to be deleted.
  if (zoneBefore === undefined) delete env.TZ
  else env.TZ = zoneBefore
})

// Like in Hermes after a change of time zone: `Date` still has the old one.
const staleGetters = ['getFullYear', 'getMonth', 'getDate', 'getDay', 'getHours', 'getMinutes'] as const
beforeEach(() => {
  for (const getter of staleGetters) jest.spyOn(Date.prototype, getter).mockReturnValue(1)
})
afterEach(() => {
  jest.restoreAllMocks()
  jest.useRealTimers()
})

// The hour 0 stays "00" and 12 stays "12" with PM. Only hours above 12 are reduced, so 13 becomes
// "01".
it.each([
  ['2024-03-07T00:05:00', '07/03/2024 00:05 AM'],
  ['2024-03-07T11:59:00', '07/03/2024 11:59 AM'],
  ['2024-03-07T12:05:00', '07/03/2024 12:05 PM'],
  ['2024-03-07T13:05:00', '07/03/2024 01:05 PM'],
])('writes the moment %s as "%s"', (moment, text) => {
  expect(getParsedDate(moment)).toBe(text)
})

// The rows tell UTC from device time. "2024-03-07T00:30:00Z" is still March 6 in New York, yet
// gives March 7. With the offset -05:00, 23:59:59 is 04:59:59 UTC on the next day, hence 01/10.
it.each([
  [convertTimeStampToDateFormatGrid, '2024-03-07T23:30:00Z', '03/07/2024'],
  [convertTimeStampToDateFormatGrid, '2027-01-09T23:59:59', '01/09/2027'],
  [convertTimeStampToDateFormatGrid, '2027-01-09T23:59:59-05:00', '01/10/2027'],
  [convertTimeStampToDate, '2024-03-07T00:30:00Z', 'Thursday, March 7'],
  [convertTimeStampToDate, '2024-03-07T23:30:00', 'Thursday, March 7'],
  [convertTimeStampToDate, Date.UTC(2024, 2, 7, 23, 30), 'Thursday, March 7'],
  [convertTimeStampToDateForExpired, '2024-03-07T00:30:00Z', 'March 7'],
  [convertTimeStampToDateForExpired, '2024-03-07T23:30:00', 'March 7'],
  [convertToRedeemedTimeStamp, '2024-03-07T23:30:00Z', 'March 7'],
  [convertToRedeemedTimeStamp, '2024-03-07T23:30:00', 'March 7'],
  [formatDateToMonthDay, '2024-03-07T00:00:00', 'March 07'],
  [formatDateToMonthDay, '2024-03-07', 'March 07'],
  [getParsedDateFormat, '2024-03-07T23:30:00', '03/07/2024'],
])('%p of %p is "%s"', (format, moment, text) => {
  expect(format(moment)).toBe(text)
})

// Without the check for absent values, null would count as 0 milliseconds and print a day in 1970.
it.each([undefined, null, ''])('writes nothing for the absent time stamp %p', timeStamp => {
  expect(convertTimeStampToDate(timeStamp)).toBe('')
  expect(convertTimeStampToDateForExpired(timeStamp)).toBe('')
})

it('keeps the day of a text that names one', () => {
  expect(dateFormat('2024-03-07 10:15:00')).toBe('7 Mar 2024')
  expect(dateFormat('03/07/2024 10:15')).toBe('7 Mar 2024')
  expect(dateObjectParser('03/07/2024')).toBe('2024-03-07')
})

it('writes the present time', () => {
  // The constructor takes these numbers as New York time, so the expected texts repeat them
  // unshifted.
  jest.useFakeTimers({now: new Date(2024, 2, 7, 9, 4, 5)})
  expect(getCurrentTimeStamp()).toBe('20240307090405')
  expect(returnCurrentDate()).toBe('2024-3-7')
  expect(returnCurrentTimeStamp()).toBe('9:4:5')
  expect(getCurrentDayName()).toBe('Thursday')
})
