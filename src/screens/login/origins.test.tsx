import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {configureApp, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {startAtHome} from '@/test/startAtHome'
import {fill, press, pressText, shownStack} from '@/test/steps'
import {secureInputTestId} from '@/components/inputs/KXSecureTextInput'
import {LocalStorage} from '@/localStorage/kxStorage'
import {logOutUser} from '@/localStorage/session'
import {updateUrl} from '@/navigation/links/updateUrl'
import {navigate, navigationRef} from '@/navigation/navigationRef'
import {buildSettings} from '@/platform/buildSettings'
import type {OnboardingEntryParams} from '@/types/routes'
import RouteNames, {type RouteName} from '@/utils/routeNames'

afterEach(() => jest.restoreAllMocks())
// Ends the session, so that the sign-in's pending timers do nothing.
afterAll(logOutUser)

/** Starts as a guest and opens these screens one after the other. */
const openShop = async (...routes: RouteName[]) => {
  await startAtHome()
  act(logOutUser)
  // Only the product page needs the id.
  for (const route of routes) act(() => navigate(route, {productId: 'KX10005'}))
}

const signInFrom = async (origin: OnboardingEntryParams) => {
  act(() => navigate('Login', origin))
  await fill('KXLogin:EmailInput', 'ann@example.com')
  fireEvent.changeText(screen.getByTestId(secureInputTestId), 'Kovex2026!')
  await press('KXLogin:NextButton')
}

type Origin = {brand: 'KX' | 'ZV'; shop?: 'closed'; from: RouteName[]; origin: OnboardingEntryParams}

const {tabCart, tabMore, tabMyAccount, productDetail, account} = RouteNames

// biome-ignore format: one line per origin
const origins: [string, Origin, string][] = [
  ['a product page',   {brand: 'KX', from: [productDetail],                 origin: {isComingFromPDP: true, screenCount: 0}}, 'TabHome: Home, ProductDetail'],
  ['the cart',         {brand: 'KX', from: [tabCart],                       origin: {isComingFromCart: true}},                'TabCart: Cart'],
  ['the More tab',     {brand: 'KX', from: [tabMore],                       origin: {isComingFromAccount: true}},             'TabMore: Plp'],
  ['the account tab',  {brand: 'KX', shop: 'closed', from: [tabMyAccount],  origin: {isComingFromAccount: true}},             'TabMyAccount: Account'],
  ['the account page', {brand: 'ZV', from: [account],                       origin: {isComingFromAccount: true}},             'TabHome: Home, Account'],
  ['elsewhere',        {brand: 'KX', from: [tabMore],                       origin: {}},                                      'TabHome: Home'],
]

const start = async ({brand, shop, from}: Origin) => {
  jest.replaceProperty(buildSettings, 'AppType', brand)
  if (shop) await configureApp({IS_ECOMMERCE_ENABLED: 'false'})
  await openShop(...from)
}

it.each(origins)('a sign-in from %s ends there', async (_, origin, expected) => {
  await start(origin)
  LocalStorage.saveItem('onboardingStackList', [])
  await signInFrom(origin.origin)
  await waitFor(() => expect(shownStack()).toBe(expected))
})

// The store finder passes on only these two origins; the other journeys end at home.
it.each(origins.slice(0, 2))('the steps after a sign-in from %s end there', async (_, origin, expected) => {
  await start(origin)
  LocalStorage.saveItem('onboardingStackList', ['Biometric', 'WelcomeScreen', 'enableMyLocation'])
  await signInFrom(origin.origin)
  await press('Biometric:NotNowLink')
  await press('WelcomeScreen:StartSavingButton')
  await press('EnableMyLocation:HandleShareMyLocation')
  await pressText('Skip')
  await press('EnableNotification:NotNow')
  await waitFor(() => expect(shownStack()).toBe(expected))
})

it.each([
  ['Biometric', 'TabHome: Home, ProductDetail, Biometric'],
  ['no step', 'TabHome: Home, ProductDetail'],
])(
  'a sign-in answered above other forms leaves none of them open, with %s pending',
  async (step, expected) => {
    await openShop(productDetail)
    LocalStorage.saveItem('onboardingStackList', step === 'Biometric' ? [step] : [])
    sandbox.answer({method: 'POST', path: '/profile-exp-svc/v3/users/login', delay: 300})
    await signInFrom({isComingFromPDP: true, screenCount: 0})
    act(() => navigate('ResetPassd'))
    await waitFor(() => expect(shownStack()).toBe(expected))
  },
)

it('the code page leads to the login form, also where the sign-up began there and has signed in', async () => {
  jest.replaceProperty(buildSettings, 'AppType', 'ZV')
  await openShop()
  for (const form of ['Login', 'SignUp', 'PhoneVerification'] as const) {
    act(() => navigate(form))
    await screen.findByTestId(`Screen:${form}`)
  }
  await act(signIn)
  await press('KXPhoneVerification:LoginButton')
  await act(async () => undefined)
  expect(shownStack()).toMatch(/Login$/)
})

it('a form that was open in another tab closes on the return to it', async () => {
  await openShop(tabMore)
  LocalStorage.saveItem('onboardingStackList', [])
  act(() => navigate('SignUp'))
  act(() => navigate('Login'))
  await screen.findByTestId('KXLogin:EmailInput')
  for (const route of [RouteNames.tabHome, productDetail]) act(() => navigate(route, {productId: 'KX10005'}))
  await signInFrom({isComingFromPDP: true, screenCount: 0})
  await waitFor(() => expect(shownStack()).toBe('TabHome: Home, ProductDetail'))
  act(() => navigate(tabMore))
  await waitFor(() => expect(shownStack()).toBe('TabMore: Plp'))
})

const openLink = () => updateUrl({url: 'kxshop://product/KX10005'})

it.each([
  [
    'a success, without another login form',
    {},
    () => {
      updateUrl({url: 'kxshop://login'})
      openLink()
    },
    'TabHome: Home, ProductDetail',
  ],
  ['a refusal', {status: 401, body: {}}, openLink, 'TabMore: Plp, Login, ProductDetail'],
  ['a lost answer', {drop: true}, openLink, 'TabMore: Plp, Login, ProductDetail'],
  [
    'the way back',
    {},
    () => {
      openLink()
      navigationRef.goBack()
    },
    'TabMore: Plp, ProductDetail',
  ],
])('a link that arrives during a sign-in opens after %s', async (_, answer, arrive, expected) => {
  await openShop(tabMore)
  LocalStorage.saveItem('onboardingStackList', [])
  sandbox.answer({method: 'POST', path: '/profile-exp-svc/v3/users/login', delay: 300, ...answer})
  await signInFrom({})
  act(arrive)
  await waitFor(() => expect(shownStack()).toBe(expected))
})
