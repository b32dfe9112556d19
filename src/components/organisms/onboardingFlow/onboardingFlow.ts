import {CommonActions, StackActions} from '@react-navigation/native'
import {isAppZV, isKXApp} from '@/config/brand'
import {isEcommerceEnabled} from '@/config/switches'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import type {Navigation, OnboardingEntryParams, StoreFinderParams} from '@/types/routes'
import {resetNavigation} from '@/utils/navigation'
import RouteNames, {type RouteName} from '@/utils/routeNames'

type Journey = Pick<Navigation, 'dispatch' | 'navigate'> | null | undefined

type Step = 'Biometric' | 'WelcomeScreen' | 'enableMyLocation' | 'EnableNotification'

const stepsKX: Step[] = [
  RouteNames.biometric,
  RouteNames.welcomeScreen,
  RouteNames.enableMyLocation,
  RouteNames.enableNotification,
]
const stepsZV = stepsKX.filter(step => step !== RouteNames.welcomeScreen)

const listKey = () => (isKXApp() ? StorageKeys.ONBOARDING_STACK_LIST : StorageKeys.ONBOARDING_STACK_LIST_ZV)
const readSteps = () => LocalStorage.getItem<Step[]>(listKey())
const saveAllSteps = () => LocalStorage.saveItem(listKey(), isKXApp() ? stepsKX : stepsZV)

/** These forms show no shopper's data, only what is being typed. */
const signInForms: string[] = [
  RouteNames.login,
  RouteNames.signUp,
  RouteNames.phoneVerification,
  RouteNames.resetPassd,
  RouteNames.resetPassdRecoveryLink,
  RouteNames.changePassd,
  RouteNames.changePassdConfirmation,
]

export const isSignInForm = ({name}: {name: string}) => signInForms.includes(name)

/** Whether the page is the app's first one or a step. The store finder, with its pages, is part of the location step. */
export const isOnboardingPage = ({name, params}: {name: string; params?: object}) =>
  [RouteNames.onBoarding, ...stepsKX].some(page => page === name) ||
  (params as StoreFinderParams | undefined)?.isOnboardingJourney === true

export const addAllScreenToOnboardStack = () => {
  if (readSteps() === null) saveAllSteps()
}

export const resetScreenToOnboardStack = () => {
  LocalStorage.saveItem(StorageKeys.ONBOARDING_STACK_LIST, [])
  LocalStorage.saveItem(StorageKeys.ONBOARDING_STACK_LIST_ZV, [])
  saveAllSteps()
}

/** Only saves the steps if there is no stored list, so that steps already seen don't return. */
export const addStackScreenIfNotVisited = (atAppStart: boolean) => {
  if (readSteps() !== null) return
  if (atAppStart) addAllScreenToOnboardStack()
  else resetScreenToOnboardStack()
}

export const updateVisitedOnboardStack = (step: RouteName) =>
  LocalStorage.saveItem(
    listKey(),
    (readSteps() ?? []).filter(pending => pending !== step),
  )

export const resetNavigationToDefault = (navigation: Journey) =>
  resetNavigation(navigation, RouteNames.dashboard)

/** In the home tab the account screen is above the home screen, which a reset would remove. */
const returnToAccount = (navigation: Journey) =>
  navigation?.dispatch(({routes}) =>
    routes.findIndex(({name}) => name === RouteNames.account) > 0
      ? StackActions.popTo(RouteNames.account)
      : CommonActions.reset({index: 0, routes: [{name: RouteNames.account}]}),
  )

/** Kovex has its sign-in on the More tab if e-commerce is enabled, otherwise on the account screen. */
export const resetNavigationToAccount = (navigation: Journey) => {
  if (isKXApp() && isEcommerceEnabled()) resetNavigation(navigation, RouteNames.tabMore)
  else returnToAccount(navigation)
}

/** Goes back to the product page where the flow started. If there is none, closes `screenCount` screens. */
export const returnToProductPage = (navigation: Journey, screenCount = 1) =>
  navigation?.dispatch(({routes, index}) => {
    const productPage = routes.slice(0, index).findLastIndex(({name}) => name === RouteNames.productDetail)
    return StackActions.pop(productPage === -1 ? Math.max(screenCount, 1) : index - productPage)
  })

/** Goes back to the screen from which the first of the open forms was opened. */
export const closeForms = (navigation: Journey) =>
  navigation?.dispatch(({routes}) => {
    const formCount = routes.length - 1 - routes.findLastIndex(route => !isSignInForm(route))
    return StackActions.pop(Math.max(formCount, 1))
  })

/** Opens a step for a signed-in shopper, who must not return from it to the forms. */
export const openStep = (navigation: Journey, step: Step, params: OnboardingEntryParams) => {
  navigation?.navigate(step, params)
  navigation?.dispatch(state => {
    const routes = state.routes.filter(route => !isSignInForm(route))
    return CommonActions.reset({...state, routes, index: routes.length - 1})
  })
}

/** No steps are left, so the shopper goes back to where the flow started. */
const endJourney = (navigation: Journey, origin: OnboardingEntryParams) => {
  if (origin.isComingFromAccount) resetNavigationToAccount(navigation)
  else if (origin.isComingFromPDP || origin.navigateToSameScreen) closeForms(navigation)
  else if (origin.isComingFromCart) resetNavigation(navigation, RouteNames.tabCart)
  else resetNavigationToDefault(navigation)
}

/** Guests skip the biometrics and welcome steps, which need an account. */
const openGuestStep = (navigation: Journey, steps: Step[]) => {
  const step = [RouteNames.enableMyLocation, RouteNames.enableNotification].find(name => steps.includes(name))
  if (step) navigation?.navigate(step)
  else resetNavigationToDefault(navigation)
}

const openFirstStep = (navigation: Journey, step: Step, origin: OnboardingEntryParams) => {
  const {isComingFromAccount, isComingFromPDP, isComingFromCart, screenCount = 0} = origin
  if (origin.navigateToSameScreen) closeForms(navigation)
  else if (isComingFromAccount) openStep(navigation, step, {isComingFromAccount})
  else if (isComingFromPDP) openStep(navigation, step, {isComingFromPDP, screenCount: screenCount + 1})
  else openStep(navigation, step, {isComingFromCart})
}

export const OnboardingFlow = (
  navigation: Journey,
  isGuest: boolean,
  isComingFromAccount = false,
  navigateToSameScreen = false,
  isComingFromPDP = false,
  isComingFromCart = false,
  screenCount = 0,
) => {
  const steps = readSteps() ?? []
  const origin = {isComingFromAccount, navigateToSameScreen, isComingFromPDP, isComingFromCart, screenCount}
  if (steps.length === 0) endJourney(navigation, origin)
  else if (isGuest) openGuestStep(navigation, steps)
  else openFirstStep(navigation, steps[0], origin)
}

/** Called after a sign-in or to continue as a guest. Opens the first step not seen yet, or goes back to the start. */
export const launchOnboardingStackScreen: typeof OnboardingFlow = (
  navigation,
  isGuest,
  isComingFromAccount = false,
  ...origin
) => {
  if (isAppZV() && isComingFromAccount) resetNavigationToAccount(navigation)
  else OnboardingFlow(navigation, isGuest, isComingFromAccount, ...origin)
}
