/*
 * Checks where the onboarding flow leads after a sign-in or as a guest, and which steps stay
 * stored. A fake navigation object turns each call into a short text or pair, so that a whole
 * journey fits in one table row. The step lists go through the app's local storage, under a key
 * that depends on the brand.
 */
import type {NavigationAction, NavigationState} from '@react-navigation/native'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {logOutUser} from '@/localStorage/session'
import {resetDevice} from '@/platform/__mocks__/device'
import {buildSettings} from '@/platform/buildSettings'
import type {Navigation, OnboardingEntryParams} from '@/types/routes'
import {
  addStackScreenIfNotVisited,
  launchOnboardingStackScreen,
  returnToProductPage,
  updateVisitedOnboardStack,
} from './onboardingFlow'

type Brand = 'KX' | 'ZV'
type Journey = OnboardingEntryParams & {isGuest?: boolean}

/**
 * Lasts until restoreAllMocks runs after the test. Tests that don't call it run with the default
 * brand.
 */
const runAs = (brand: Brand) => jest.replaceProperty(buildSettings, 'AppType', brand)

const keys = {KX: StorageKeys.ONBOARDING_STACK_LIST, ZV: StorageKeys.ONBOARDING_STACK_LIST_ZV}

/** Records the navigation actions, starting from a stack of these routes. */
const recordMoves = (...stack: string[]) => {
  const moves: unknown[] = []
  // The last route is the current screen. Without routes the index is -1, and closing the forms
  // then still pops one screen.
  const state = {index: stack.length - 1, routes: stack.map(name => ({name, key: name}))} as NavigationState
  // The three kinds of action are told apart by their payload: a pop has a count, a pop-to has a
  // name and a reset has routes. The result reads like "POP 2" or "RESET Account".
  const describe = ({type, payload}: NavigationAction) => {
    const {count, name, routes} = payload as {count?: number; name?: string; routes?: {name: string}[]}
    return `${type} ${count ?? name ?? routes?.map(route => route.name)}`
  }
  const navigation = {
    // A step opened without params, as for guests, is recorded as a bare name. The JSON round trip
    // drops undefined params.
    navigate: (route: string, params?: object) =>
      moves.push(params ? [route, JSON.parse(JSON.stringify(params))] : route),
    // An action can also be a function of the state, which is called here with the prepared stack.
    dispatch: (action: NavigationAction | ((state: NavigationState) => NavigationAction)) =>
      moves.push(describe(typeof action === 'function' ? action(state) : action)),
  } as unknown as Pick<Navigation, 'dispatch' | 'navigate'>
  return {navigation, moves}
}

/**
 * Origins missing from the journey are passed as undefined, so the defaults of the launch function
 * apply.
 */
const launch = ({isGuest = false, ...origin}: Journey, ...stack: string[]) => {
  const {navigation, moves} = recordMoves(...stack)
  launchOnboardingStackScreen(
    navigation,
    isGuest,
    origin.isComingFromAccount,
    origin.navigateToSameScreen,
    origin.isComingFromPDP,
    origin.isComingFromCart,
    origin.screenCount,
  )
  return moves
}

// The tests of the stored steps need a start without a list, because the steps are only saved if
// none is stored.
beforeEach(resetDevice)
afterEach(() => jest.restoreAllMocks())

const all = ['Biometric', 'WelcomeScreen', 'enableMyLocation', 'EnableNotification']
/**
 * The gap skips the welcome step, which the table names directly.
 */
const [biometric, , location, notification] = all

// biome-ignore format: one line per journey
it.each<[Brand, string[], Journey, unknown]>([
  // No steps left: back to where the flow started
  ['KX', [], {},                                        'RESET Dashboard'],
  ['KX', [], {isGuest: true},                           'RESET Dashboard'],
  ['KX', [], {isComingFromAccount: true},               'RESET TabMore'],
  ['KX', [], {isComingFromPDP: true, screenCount: 0},   'POP 1'],
  ['KX', [], {navigateToSameScreen: true},              'POP 1'],
  ['KX', [], {isComingFromCart: true},                  'RESET TabCart'],

  // Guests only see the location and notification steps
  ['KX', all, {isGuest: true, isComingFromCart: true},  location],
  ['KX', [biometric, notification], {isGuest: true},    notification],
  ['KX', [biometric, 'WelcomeScreen'], {isGuest: true}, 'RESET Dashboard'],

  ['KX', all, {navigateToSameScreen: true},             'POP 1'],
  ['KX', all, {isComingFromAccount: true},              [biometric, {isComingFromAccount: true}]],
  ['KX', all, {isComingFromPDP: true, screenCount: 0},  [biometric, {isComingFromPDP: true, screenCount: 1}]],
  ['KX', all, {isComingFromCart: true},                 [biometric, {isComingFromCart: true}]],
  ['KX', [location, notification], {},                  [location, {isComingFromCart: false}]],

  ['ZV', all, {isComingFromAccount: true},              'RESET Account'],
  ['ZV', [location], {isComingFromPDP: true},           [location, {isComingFromPDP: true, screenCount: 1}]],
])('%s with %j pending sends %j on', (brand, pending, journey, expected) => {
  runAs(brand)
  // With the shop enabled, a KX journey from the account ends on the More tab instead of the
  // account screen.
  LocalStorage.saveItem(StorageKeys.IS_ECOMMERCE_ENABLED, {value: true})
  LocalStorage.saveItem(keys[brand], pending)
  // Opening a step for a signed-in shopper also sends a reset that removes the forms. Only the
  // move before it is compared.
  const [firstMove] = launch(journey)
  expect(firstMove).toEqual(expected)
})

it('ends on the account page while Kovex has no shop, and keeps the home page below it', () => {
  LocalStorage.saveItem(StorageKeys.IS_ECOMMERCE_ENABLED, {value: ''})
  // Here the account is the lowest screen, with nothing below it to keep, so the stack is reset.
  // In the next case it has index 1, so the flow pops back to it.
  expect(launch({isComingFromAccount: true}, 'Account', 'Login')).toEqual(['RESET Account'])
  expect(launch({isComingFromAccount: true}, 'Home', 'Account', 'Login')).toEqual(['POP_TO Account'])
})

// In the first row the current index is 4 and the product page has index 1, so 3 screens are
// closed and the count of 9 is ignored. In the second row the upper of two product pages wins. The
// third has none, so the count of 2 applies.
it.each([
  [['Home', 'ProductDetail', 'Login', 'Biometric', 'EnableNotification'], 9, 'POP 3'],
  [['ProductDetail', 'ProductDetail', 'SignUp', 'EnableNotification'], 1, 'POP 2'],
  [['Home', 'Login', 'EnableNotification'], 2, 'POP 2'],
])('goes back from %j to the nearest product page', (stack, screenCount, expected) => {
  const {navigation, moves} = recordMoves(...stack)
  returnToProductPage(navigation, screenCount)
  expect(moves).toEqual([expected])
})

it('offers each step once', () => {
  addStackScreenIfNotVisited(true)
  expect(LocalStorage.getItem(keys.KX)).toEqual(all)
  // Login isn't a step, so removing it leaves the list as it is.
  for (const step of ['enableMyLocation', 'EnableNotification', 'Login'] as const)
    updateVisitedOnboardStack(step)
  logOutUser()
  // The KX list outlives the logout, so the two steps already seen don't return.
  addStackScreenIfNotVisited(false)
  expect(LocalStorage.getItem(keys.KX)).toEqual(['Biometric', 'WelcomeScreen'])
})

it('offers the steps of Zolvane again after a logout', () => {
  runAs('ZV')
  // No list is stored yet, so this saves an empty one. The call at app start finds it and adds
  // nothing.
  updateVisitedOnboardStack('Biometric')
  addStackScreenIfNotVisited(true)
  expect(LocalStorage.getItem(keys.ZV)).toEqual([])
  logOutUser()
  addStackScreenIfNotVisited(false)
  // After the logout no list is left for ZV, so all its steps are saved again. The welcome step
  // isn't one of them.
  expect(LocalStorage.getItem(keys.ZV)).toEqual([biometric, location, notification])
})
