import {useEffect, useEffectEvent, useRef} from 'react'
import {getCartRecord, getMissingItems, getPickupQuery} from '@/components/organisms/pickupCart/cartRecord'
import {useCart} from '@/components/organisms/pickupCart/useCart'
import {closeUpperModals} from '@/components/sheet/modalQueue'
import {isEcommerceEnabled} from '@/config/switches'
import {useIsFocused, useOnFocus} from '@/hooks/useFocus'
import {useNavigation} from '@/hooks/useNavigation'
import {reportScreen} from '@/hooks/useScreenView'
import {usePreferredStore} from '@/hooks/useStored'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {STATUS_CODE} from '@/network/statusCodes'
import {getLastCartOutcome} from '@/requests/cart'
import {isCartScreen} from '@/slices/cart'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {setSignInTarget} from '@/slices/login'
import {getCartSelector} from '@/slices/selectors'
import {eventName, screenName} from '@/utils/analyticsNames'
import {describeCart} from '@/utils/cartEvents'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {whenActive} from '@/utils/whenActive'

/** The cart to order. Reported each time the checkout gains focus, and reloaded then and for another store. */
export const useCheckoutCart = (isOpenedByPayPal: boolean) => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const store = usePreferredStore()
  const {cartData, cartLoading} = useAppSelector(getCartSelector)
  const {getCartDetail} = useCart(store ? {checkout: true, ...getPickupQuery(store)} : undefined)
  const cart = getCartRecord(cartData)

  useEffect(() => {
    dispatch(isCartScreen(false))
  }, [dispatch])

  useOnFocus(() => {
    reportScreen(screenName.CHECKOUT)
    const item_category4 = isOpenedByPayPal ? 'paypal_checkout' : 'checkout'
    GAManager.trackEvent(eventName.BEGIN_CHECKOUT, describeCart(cart, {item_category4}))
  })

  const askForPassword = () => dispatch(setSignInTarget(RouteNames.tabCart))

  // The stock depends on the store, which may also change on another device.
  const cartBefore = useRef(cartData)
  const loadForStore = useEffectEvent(async (_storeId?: string) => {
    cartBefore.current = cartData
    const isSent = await getCartDetail()
    // Without a token, the shopper would choose a payment in vain.
    if (!isSent && isEcommerceEnabled() && isUserAlreadyLoggedIn()) askForPassword()
  })
  useEffect(() => {
    if (isFocused) loadForStore(store?.storeId)
  }, [isFocused, store?.storeId])

  const returnToCart = () => closeUpperModals(() => navigation.navigate(RouteNames.cart))

  // The cart asks for the password.
  const mustSignIn = useAppSelector(state => state.userLoginReducer.signInTarget !== undefined)
  const closeForSignIn = useEffectEvent(() => {
    if (navigation.isFocused()) returnToCart()
  })
  useEffect(() => {
    if (isFocused && mustSignIn) whenActive(() => closeForSignIn())
  }, [isFocused, mustSignIn])

  // The cart screen asks what to do with missing items, and offers more if the cart was emptied on another device. The
  // cart from before the request doesn't count: it may be outdated, or for another store.
  const isOrdering = useAppSelector(state => state.placeOrderReducer.orderCreating)
  const checkCart = useEffectEvent((loaded: typeof cartData, pickupStore: typeof store) => {
    if (!isFocused || loaded === cartBefore.current) return
    const isEmpty = Array.isArray(loaded) && !isOrdering
    const {isSuccess, status} = getLastCartOutcome() ?? {}
    if (isEmpty && status === STATUS_CODE.AUTHORIZATION_ERROR) askForPassword()
    const lacksItems = getMissingItems(getCartRecord(loaded), pickupStore).length > 0
    if ((isEmpty && isSuccess) || lacksItems) returnToCart()
  })
  useEffect(() => checkCart(cartData, store), [cartData, store])

  /** Reloads the cart if its last request has failed, because checkout needs it. Returns whether it had. */
  const rereadLostCart = () => {
    const isLost = !cart && !cartLoading && getLastCartOutcome()?.isSuccess === false
    if (isLost) getCartDetail()
    return isLost
  }

  return {cart, cartLoading, store, readCart: getCartDetail, rereadLostCart}
}
