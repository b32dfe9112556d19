/*
 * Takes over the press on a tab that leads to the cart and decides between opening the cart and
 * asking for the password. A signed-in shopper without an e-commerce token gets the modal unless a
 * silent password is at hand; then the cart opens at once and the token is renewed afterwards. The
 * caller renders the modal from the returned state.
 */
import {use, useState} from 'react'
import {useStore} from 'react-redux'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {resetCart} from '@/slices/cart'
import {setSignInTarget} from '@/slices/login'
import type {StoreState} from '@/slices/reducers'
import type {Navigation, TabName} from '@/types/routes'
import {Constants, eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {getSilentPassword, readUserCredentials} from '@/utils/userStorage'
import {TokenRefresh} from './tokenRefresh'

type TabPress = {preventDefault: () => void}
type TabNavigation = Pick<Navigation, 'navigate'> & {
  getState: () => {routes: {name: string}[]; index: number}
}

/** Handles presses on the cart tab: asks for the password if the cart's token is missing. */
export const useBottomTabs = () => {
  // The store is read at the moment of the press, so changes of the cart don't render the caller
  // again.
  const {dispatch, getState} = useStore<StoreState>()
  const refreshEcommToken = use(TokenRefresh)
  const [showLoginModalOpen, setShowLoginModalOpen] = useState(false)

  const askForPassword = () => {
    setShowLoginModalOpen(true)
    GAManager.trackEvent(eventName.MODAL_VIEW, {event_parameter1: Constants.REFRESH_TOKEN_LOGIN_MODAL})
  }

  const openCart = (navigation: TabNavigation, target: TabName) => {
    const {routes, index} = navigation.getState()
    const isActive = routes[index].name === target
    // The cart is left as it is only if the shopper is already looking at it. Coming from another
    // tab or from a deeper screen resets it first.
    if (!isActive || !getState().cartReducer.isCartScreen) dispatch(resetCart())
    // Within the active tab this leads back to the cart screen; from another tab no screen is
    // named.
    navigation.navigate(target, isActive ? {screen: RouteNames.cart} : undefined)
  }

  const handleTabPress = async (event: TabPress, navigation: TabNavigation, target: TabName) => {
    // This must come before the first `await`: the navigator checks for it as soon as the
    // listeners have returned, and would otherwise switch tabs itself.
    event.preventDefault()
    const shownTab = navigation.getState().index
    const credentials = await readUserCredentials()
    // The shopper has pressed another tab in the meantime.
    if (navigation.getState().index !== shownTab) return
    const isTokenMissing = isUserAlreadyLoggedIn() && !credentials.ecommToken
    // This press leads to the sign-in that an earlier refusal still asks for.
    if (isTokenMissing) dispatch(setSignInTarget())
    if (isTokenMissing && !getSilentPassword(credentials)) return askForPassword()
    openCart(navigation, target)
    if (isTokenMissing) await refreshEcommToken()
  }

  return {handleTabPress, showLoginModalOpen, setShowLoginModalOpen}
}
