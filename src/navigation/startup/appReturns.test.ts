/*
 * Sends the app to the background and back under a fixed clock, then checks which screen is shown,
 * whether the session survived and which time is stored. Each test starts the watcher, opens a
 * screen and lets `spend` play the absence.
 */
import {act} from '@testing-library/react-native'
import {openScreen, shownRoute, signIn} from '@/test/openScreen'
import {LocalStorage} from '@/localStorage/kxStorage'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {setAppState} from '@/platform/__mocks__/device'
import {whilePromptOpen} from '@/platform/appState'
import RouteNames from '@/utils/routeNames'
import {watchAppReturns} from './appReturns'

const minute = 60_000
const day = 24 * 60 * minute
const start = Date.parse('2026-05-01T12:00:00Z')

const checkIfUserLoggedIn = jest.fn()
const fetchConfiguration = jest.fn()

/**
 * A second call just changes the time, because `spyOn` reuses the spy that is already there.
 */
const setClock = (time: number) => jest.spyOn(Date, 'now').mockReturnValue(start + time)

/**
 * The clock is set before each state change, because the watcher reads it both on departure and on
 * return.
 */
const spend = (time: number) => {
  setClock(0)
  setAppState('background')
  setClock(time)
  setAppState('active')
}

beforeEach(() => {
  // The two mocks live as long as the module, so their call counts must start at zero for each
  // test.
  jest.clearAllMocks()
  watchAppReturns({checkIfUserLoggedIn, fetchConfiguration})
})
afterEach(() => jest.restoreAllMocks())

// biome-ignore format: one line per absence
it.each([
  ['4 minutes',              4 * minute,        true,  'StoreDetails',    true],
  ['exactly 5 minutes',      5 * minute,        true,  'StoreDetails',    true],
  ['6 minutes',              6 * minute,        true,  'Dashboard',       true],
  ['exactly 100 days',       100 * day,         true,  'Dashboard',       true],
  ['101 days',               101 * day,         true,  'OnBoardingStack', false],
  ['a while, no time known', minute,            false, 'Dashboard',       true],
])('after %s', async (_, time, isTimeKnown, expected, isStillSignedIn) => {
  await signIn()
  // Without a stored time, even one minute away leads to the dashboard, as the last row expects.
  if (isTimeKnown) LocalStorage.saveItem('userSessionTimestamp', String(start))
  openScreen('storeDetails')
  act(() => spend(time))
  expect(shownRoute()?.name).toBe(expected)
  expect(isUserAlreadyLoggedIn()).toBe(isStillSignedIn)
  expect(LocalStorage.getItem('userSessionTimestamp')).toBe(isStillSignedIn ? String(start + time) : null)
  // Expected in the 101-day row too: the watcher calls it after the session check, whatever the
  // outcome.
  expect(checkIfUserLoggedIn).toHaveBeenCalledTimes(1)
  expect(fetchConfiguration).toHaveBeenCalledTimes(1)
})

// biome-ignore format: one line per shopper
it.each([
  ['who has shopped for an hour',     60 * minute, 'StoreDetails',    String(start)],
  ['whose session is over meanwhile', 101 * day,   'OnBoardingStack', null],
])('counts only the time away for a shopper %s', async (_, shopped, expected, stored) => {
  await signIn()
  LocalStorage.saveItem('userSessionTimestamp', String(start - shopped))
  openScreen('storeDetails')
  // The clock stands still, so the age of the stored time is all that could end the session.
  act(() => spend(0))
  expect(shownRoute()?.name).toBe(expected)
  expect(LocalStorage.getItem('userSessionTimestamp')).toBe(stored)
})

const {home, signUp} = RouteNames

// biome-ignore format: one line per page
it.each([
  ['login',             [home]],
  ['signUp',            [home]],
  ['phoneVerification', [home]],
  ['resetPassd',        [home]],
  ['changePassd',       [home]],
  ['webview',           [home, signUp]],
] as const)('keeps what was typed when left at %s above %s, no time known', async (page, above) => {
  openScreen(page, undefined, {above: [...above]})
  act(() => spend(minute))
  expect(shownRoute()?.name).toBe(RouteNames[page])
  expect(LocalStorage.getItem('userSessionTimestamp')).toBe(String(start + minute))
})

it('stays where one of its own prompts covered the app', async () => {
  openScreen('enableMyLocation')
  // The `then` delays the absence until `whilePromptOpen` has the promise. Called directly,
  // `spend` would run before the prompt counted as open.
  await act(() => whilePromptOpen(Promise.resolve().then(() => spend(minute))))
  expect(shownRoute()?.name).toBe('enableMyLocation')
  expect(LocalStorage.getItem('userSessionTimestamp')).toBe(String(start + minute))
})
