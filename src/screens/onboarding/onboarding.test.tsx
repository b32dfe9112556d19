/*
 * Drives the onboarding steps in the order of the journey, from the first pages to the
 * notifications. A test opens one screen, presses what a shopper would press, and checks the route
 * that follows and often what was stored. Server answers come from the sandbox, and the phone's
 * answers from the mocked device; both have to be set before the step that asks for them. The list
 * of pending steps lives in local storage and is prepared before each test, so that a test can
 * check that its step has left it.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {configureApp, openScreen, shownRoute, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {pressText} from '@/test/steps'
import {addStackScreenIfNotVisited} from '@/components/organisms/onboardingFlow/onboardingFlow'
import {StorageKeys} from '@/localStorage/constants'
import {getCredentials} from '@/localStorage/credentials'
import {LocalStorage} from '@/localStorage/kxStorage'
import {readProfile} from '@/localStorage/profile'
import {isBiometricSaved, setSessionPassword} from '@/localStorage/session'
import {navigationRef} from '@/navigation/navigationRef'
import {device, openAlert} from '@/platform/__mocks__/device'
import {buildSettings} from '@/platform/buildSettings'
import type {UserCredentials} from '@/types/user'

/**
 * The text must already be on the screen exactly once: getByText doesn't wait, and it throws on no
 * match and on several.
 */
const press = (text: string) => fireEvent.press(screen.getByText(text))
/**
 * Reads the storage at each call, so it can be polled inside waitFor.
 */
const pendingSteps = () => LocalStorage.getItem(StorageKeys.ONBOARDING_STACK_LIST)
/**
 * The name occurs twice, as folder and as file, and the slashes between them are encoded:
 * "onboarding" ends in "onboarding%2Fonboarding.json".
 */
const contentPath = (name: string) =>
  `/content-exp-svc/v1/content/KX%2Fmapp%2Fscreens%2F${name}%2F${name}.json`

/**
 * Puts the fields under content, where the readers look for them, and sends the document as JSON
 * text.
 */
const answerContent = (name: string, content: unknown) =>
  sandbox.answer({method: 'GET', path: contentPath(name), status: 200, body: JSON.stringify({content})})

beforeEach(() => addStackScreenIfNotVisited(true))
// Also puts back replaced properties, such as the brand set in the last table, which would
// otherwise leak into later tests.
afterEach(() => jest.restoreAllMocks())

describe('the first run', () => {
  it('introduces the app and asks a guest to sign up', async () => {
    // The second page has only a title, which is enough for it to be kept.
    answerContent('onboarding', {
      components: [{title: 'Deals', description: 'Every day'}, {title: 'Coupons'}],
    })
    openScreen('onBoarding', undefined, {above: []})
    expect(await screen.findByText('Every day')).toBeVisible()
    press('Continue as Guest')
    press('Sign Up Now')
    expect(await screen.findByText('SignUp')).toBeVisible()
  })

  it('takes a guest at the word', async () => {
    openScreen('onBoarding', undefined, {above: []})
    await screen.findAllByTestId('Onboarding:imageTitleTestId')
    const link = screen.getByText('Continue as Guest')
    // The second press follows without waiting. getByTestId below throws on two matches, so the
    // double press must leave a single alert.
    fireEvent.press(link)
    fireEvent.press(link)
    // Declining the sign-up is what makes the shopper a guest: the flag is stored and the location
    // step opens.
    fireEvent.press(screen.getByTestId('KXAlert:CancelBtnClick'))
    expect(await screen.findByText('enableMyLocation')).toBeVisible()
    expect(LocalStorage.getItem(StorageKeys.IS_USER_GUEST)).toBe(true)
  })

  it.each([
    ['a signed-in shopper', () => signIn(), 'Dashboard'],
    [
      'a guest with a step to come',
      async () => LocalStorage.saveItem(StorageKeys.IS_USER_GUEST, true),
      'enableMyLocation',
    ],
  ])('sends %s on at the start', async (_, prepare, route) => {
    // The stored state has to be complete before the screen opens. Nothing is pressed afterwards,
    // so the screen must send the shopper on by itself.
    await prepare()
    openScreen('onBoarding', undefined, {above: []})
    expect(await screen.findByText(route)).toBeVisible()
  })

  // Shared by both rows below, which run the same two steps in opposite order.
  const goBack = () => navigationRef.goBack()

  it.each([
    ['signs in above it and comes back', [signIn, goBack]],
    ['comes back before the login is answered', [goBack, signIn]],
  ])('sends a shopper on who %s', async (_, steps) => {
    openScreen('onBoarding', undefined, {above: []})
    press('Log In')
    await screen.findByText('Login')
    // Each step is awaited in its own act, so that its effects are in place before the next one
    // starts. The order is what the two rows differ in.
    for (const step of steps) await act(async () => step())
    expect(await screen.findByText('Dashboard')).toBeVisible()
    // The new route alone isn't enough; the shopper's profile must have been stored too.
    expect(readProfile()).toMatchObject({firstName: 'Ann'})
  })

  it('stays usable when the pages are of no use', async () => {
    // An empty list is a readable document without a single usable page, so it leads to the alert.
    answerContent('onboarding', {components: []})
    openScreen('onBoarding', undefined, {above: []})
    await waitFor(() => expect(openAlert()?.title).toBe('Try Again!'))
    // The alert is still open here, and the login must be reachable all the same.
    press('Log In')
    expect(await screen.findByText('Login')).toBeVisible()
  })
})

describe('the biometric step', () => {
  it('turns the sign-in on with the password that was typed', async () => {
    device.biometrics = {kinds: ['face'], isEnrolled: true, answer: 'success'}
    await signIn()
    // The step takes the password from the session and not from a field of its own, so it has to
    // be there before the screen opens.
    setSessionPassword('Kovex2026!')
    openScreen('biometric', {isComingFromPDP: true, screenCount: 1})
    await pressText('Turn on Face ID')
    expect(await screen.findByText('WelcomeScreen')).toBeVisible()
    // toEqual passes over undefined keys, so origins that weren't given may be handed on as
    // undefined. The count goes from 1 to 2.
    expect(shownRoute()?.params).toEqual({isComingFromPDP: true, screenCount: 2})
    expect(isBiometricSaved()).toBe(true)
    expect(pendingSteps()).not.toContain('Biometric')
    const credentials = await getCredentials<UserCredentials>(StorageKeys.USER_CREDENTIALS)
    // The typed password must arrive unchanged, while for cid any string will do.
    expect(credentials).toMatchObject({usr_pswd: 'Kovex2026!', cid: expect.any(String)})
  })

  it('goes on without it when the face is not known', async () => {
    // A failed check doesn't hold the shopper up: the welcome opens, and the sign-in stays off.
    device.biometrics = {kinds: ['face'], isEnrolled: true, answer: 'other'}
    openScreen('biometric')
    await pressText('Turn on Face ID')
    expect(await screen.findByText('WelcomeScreen')).toBeVisible()
    expect(isBiometricSaved()).toBe(false)
  })

  it('opens the settings of a phone that is not set up, and waits', async () => {
    // No biometrics are set here, and the button then speaks of biometrics in general instead of a
    // face.
    openScreen('biometric')
    await pressText('Turn on Biometrics')
    await waitFor(() => expect(device.openedUrls).toHaveLength(1))
    // The step leaves the pending list as soon as the settings open, but the screen stays until
    // "Not Now" is pressed.
    await waitFor(() => expect(pendingSteps()).not.toContain('Biometric'))
    press('Not Now')
    expect(await screen.findByText('WelcomeScreen')).toBeVisible()
  })
})

describe('the welcome', () => {
  it('shows the server’s words and hands the origin on', async () => {
    answerContent('onboardingConfirmation', {title: 'You are in!', buttonTitle: 'Start'})
    // The origin and the count must reach the location step, with 2 turned into 3.
    openScreen('welcomeScreen', {isComingFromPDP: true, screenCount: 2})
    expect(await screen.findByText('You are in!')).toBeVisible()
    press('Start')
    expect(await screen.findByText('enableMyLocation')).toBeVisible()
    expect(shownRoute()?.params).toMatchObject({isComingFromPDP: true, screenCount: 3})
    expect(pendingSteps()).not.toContain('WelcomeScreen')
  })

  it('has words of its own when none come', async () => {
    // Without a usable answer both the title and the button text have to come from the app itself.
    sandbox.answer({method: 'GET', path: contentPath('onboardingConfirmation'), status: 404, body: {}})
    openScreen('welcomeScreen')
    expect(await screen.findByText('Welcome to Kovex!')).toBeVisible()
    press('Get Started')
    expect(await screen.findByText('enableMyLocation')).toBeVisible()
  })
})

describe('the location step', () => {
  const position = {latitude: 36.3, longitude: -86.62}

  // The refused row has a position on the device as well, which shows that the permission decides
  // and not whether a position can be found. The last row is the reverse: allowed, but nothing
  // found.
  it.each([
    ['with the position', 'granted', position, {isLocationShared: true, currentLocation: position}],
    ['without a refused one', 'blocked', position, {isLocationShared: false}],
    ['without one that is not found', 'granted', undefined, {isLocationShared: false}],
  ] as const)('opens the store finder once, %s', async (_, answer, found, expected) => {
    device.permissionAnswers.location = answer
    device.position = found
    openScreen('enableMyLocation', {isComingFromCart: true, screenCount: 1})
    const button = await screen.findByText('Continue')
    fireEvent.press(button)
    // Pressed again before the first press has finished; the single StoreFinder expected below
    // shows that only one was opened.
    fireEvent.press(button)
    expect(await screen.findByText('StoreFinder')).toBeVisible()
    expect(shownRoute()?.params).toMatchObject({
      ...expected,
      isOnboardingJourney: true,
      isComingFromCart: true,
      screenCount: 2,
    })
    expect(screen.getAllByText('StoreFinder')).toHaveLength(1)
    expect(pendingSteps()).not.toContain('enableMyLocation')
  })
})

describe('the notification step', () => {
  // Both answers lead to the shop and are stored as they are, but only "granted" turns the
  // notifications on.
  it.each(['granted', 'denied'] as const)('keeps the answer %s and opens the shop', async answer => {
    device.permissionAnswers.notifications = answer
    openScreen('enableNotification')
    await pressText('Enable Notifications')
    expect(await screen.findByText('Dashboard')).toBeVisible()
    expect(LocalStorage.getItem(StorageKeys.PUSH_NOTIFICATIONS)).toBe(answer)
    expect(device.push.areNotificationsOn).toBe(answer === 'granted')
    expect(pendingSteps()).not.toContain('EnableNotification')
  })

  it('returns to the product page, whatever lies above it', async () => {
    // The product page isn't the last screen in the list, so going back to the nearest one
    // wouldn't pass.
    openScreen(
      'enableNotification',
      {isComingFromPDP: true, screenCount: 6},
      {above: ['Home', 'ProductDetail', 'Login', 'enableMyLocation', 'StoreFinder']},
    )
    const button = await screen.findByText('Not Now')
    fireEvent.press(button)
    fireEvent.press(button)
    expect(await screen.findByText('ProductDetail')).toBeVisible()
    // "Not Now" is no answer to the permission, so nothing is stored.
    expect(LocalStorage.getItem(StorageKeys.PUSH_NOTIFICATIONS)).toBeNull()
  })

  // The destination depends on brand, shop and button together. With the KX shop closed, "Enable
  // Notifications" leads to Account but "Not Now" to TabMore.
  it.each([
    ['KX', 'true', 'Enable Notifications', 'TabMore'],
    ['KX', 'false', 'Enable Notifications', 'Account'],
    ['KX', 'false', 'Not Now', 'TabMore'],
    ['ZV', 'true', 'Not Now', 'Account'],
  ] as const)('returns a %s shopper (shop open: %s) who pressed “%s” to %s', async (...journey) => {
    const [brand, isShopOpen, button, route] = journey
    jest.replaceProperty(buildSettings, 'AppType', brand)
    // The setting is the text "true" or "false", not a boolean. It and the brand are set before
    // the screen opens.
    await configureApp({IS_ECOMMERCE_ENABLED: isShopOpen})
    openScreen('enableNotification', {isComingFromAccount: true})
    fireEvent.press(await screen.findByText(button))
    expect(await screen.findByText(route)).toBeVisible()
  })
})
