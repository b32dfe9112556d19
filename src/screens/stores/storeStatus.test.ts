/*
 * Checks the status texts of a store in the finder's list and on its details page. The first table
 * puts each kind of record through both functions, and the second tests the "Closes Soon" text of
 * the other app at several times and in two time zones. Each case sets the brand and a fake clock
 * before it reads a status.
 */
import {isAppZV} from '@/config/brand'
import type {StoreRecord} from '@/types/store'
import {getDetailsStatus, getListStatus, type StoreStatus} from './storeStatus'

// Replaces only `isAppZV` and keeps the rest of the module real. The mock returns undefined until
// a test gives it a value.
jest.mock('@/config/brand', () => ({...jest.requireActual('@/config/brand'), isAppZV: jest.fn()}))

/**
 * The clock stands on a Tuesday, so the days on either side have an entry too. Empty hours leave
 * entries with only a day.
 */
const week = (hours: {open?: string; close?: string}) =>
  ['MONDAY', 'TUESDAY', 'WEDNESDAY'].map(day => ({day, ...hours}))

const open: StoreRecord = {
  currentlyOpen: true,
  storeOperationWeekly: week({open: '8:00 am', close: '9:00 pm'}),
}
const shut = {...open, currentlyOpen: false}

/**
 * Builds one line to compare, such as "Open • Closes at 9:00 pm". Without a timing only the text
 * remains, and an undefined status gives an empty string.
 */
const lineOf = (status?: StoreStatus) =>
  [status?.text, status?.timing && status.timing.prefix + status.timing.time].filter(Boolean).join(' • ')

/** Sets the time on a Tuesday, in New York's time zone. */
const setTime = (time: string) => jest.useFakeTimers({now: new Date(`2026-01-13T${time}:00-05:00`)})

// Keeps the fake clock of one case from reaching the next.
afterEach(() => jest.useRealTimers())

// biome-ignore format: one line per case
it.each<[string, StoreRecord, string, string]>([
  ['open',               open,                                                  'Open • Closes at 9:00 pm',  'Open • Closes at 9:00 pm'],
  ['closed',             shut,                                                  'Closed • Opens at 8:00 am', 'Closed • Opens at 8:00 am'],
  ['not open yet',       {...open, comingSoon: true, temporarilyClosed: true},  'Coming Soon',               'Coming Soon'],
  ['closed for a while', {...open, temporarilyClosed: true, closed: true},      'Temporarily Closed',        'Temporarily Closed'],
  ['closed for good',    {...shut, closed: true},                               'Permanently Closed',        'Closed • Opens at 8:00 am'],
  ['of unknown state',   {...open, currentlyOpen: undefined, closed: true},     '',                          'Closed • Opens at 8:00 am'],
  ['without hours',      {...shut, storeOperationWeekly: week({})},             'Closed',                    'Closed'],
  ['without a week',     {currentlyOpen: true},                                 'Open',                      'Open'],
])('a store that is %s', (_, store, inList, inDetails) => {
  jest.mocked(isAppZV).mockReturnValue(false)
  // An hour before closing, when the other app would say "Closes Soon", so "Open" in the table
  // also shows that this app doesn't.
  setTime('20:00')
  expect(lineOf(getListStatus(store))).toBe(inList)
  expect(lineOf(getDetailsStatus(store))).toBe(inDetails)
})

// The store closes at 9:00 pm and the text changes two hours earlier: 18:59 is too early, 19:00
// counts and 21:00 no longer does. Los Angeles is three hours behind, so 20:00 in New York is
// 17:00 there and 22:30 is 19:30. Both spellings of the time zone key have to work.
it.each<[string, StoreRecord['geodata'], string]>([
  ['18:59', undefined, 'Open'],
  ['19:00', undefined, 'Closes Soon'],
  ['21:00', undefined, 'Open'],
  ['20:00', {timezone: 'America/Los_Angeles'}, 'Open'],
  ['20:00', {timeZone: 'America/Los_Angeles'}, 'Open'],
  ['22:30', {timeZone: 'America/Los_Angeles'}, 'Closes Soon'],
])('Zolvane at %s in New York, for a store in %j: %s', (time, geodata, text) => {
  jest.mocked(isAppZV).mockReturnValue(true)
  setTime(time)
  expect(getListStatus({...open, geodata})?.text).toBe(text)
})
