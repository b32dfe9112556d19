import {useEffect, useEffectEvent, useRef} from 'react'
import {useStore} from 'react-redux'
import {isKXApp} from '@/config/brand'
import {isEcommerceEnabled} from '@/config/switches'
import {readEmail, readPreferredStore} from '@/localStorage/profile'
import {getSessionNumber} from '@/localStorage/session'
import {
  GET_USER_DETAILS_ACTION,
  REFRESH_CART_ACTION,
  REFRESH_ECOMM_TOKEN,
  USER_LOGIN_API,
} from '@/requests/actions'
import {useAppSelector} from '@/slices/hooks'
import type {StoreState} from '@/slices/reducers'
import type {UserCredentials} from '@/types/user'
import {getSilentPassword, readUserCredentials} from '@/utils/userStorage'

/** The stored credentials; empty if they can't be read or if the shopper has logged out meanwhile. */
const readCredentials = async (): Promise<UserCredentials> => {
  const session = getSessionNumber()
  const credentials = await readUserCredentials()
  return getSessionNumber() === session ? credentials : {}
}

/** Runs `onChange` when the value changes, but not for the initial value. */
const useChange = <Value>(value: Value, onChange: (value: Value) => (() => void) | undefined) => {
  const last = useRef(value)
  const react = useEffectEvent(onChange)
  useEffect(() => {
    if (last.current === value) return
    last.current = value
    return react(value)
  }, [value])
}

/** Refreshes the shopper's profile and tokens, and updates the cart count afterwards. */
export const useFetchUserDetails = () => {
  const {dispatch, getState} = useStore<StoreState>()
  const refreshedToken = useAppSelector(state => state.ecommTokenReducer)
  const login = useAppSelector(state => state.userLoginReducer)
  const isPayPalOpen = useAppSelector(state => state.payPalPaymentReducer.showPayPalModal)

  const fetchUserDetails = async () => {
    const {cid, ciamId, accessToken, shopperToken} = await readCredentials()
    if (!cid && !ciamId) return
    const withoutCustomerId = cid ? undefined : {nonTavloCouponUser: true}
    dispatch(GET_USER_DETAILS_ACTION({cid, ciamId, token: accessToken, shopperToken, ...withoutCustomerId}))
  }

  const userLoginCall = (password: string) => {
    const email = readEmail()
    dispatch(USER_LOGIN_API({email, password}))
  }

  const refreshEcommToken = async () => {
    const credentials = await readCredentials()
    const {cid, ecommToken} = credentials
    if (ecommToken) {
      if (isEcommerceEnabled()) dispatch(REFRESH_ECOMM_TOKEN({cid, ecommToken}))
      return
    }
    const password = getSilentPassword(credentials)
    if (password) userLoginCall(password)
    else await fetchUserDetails()
  }

  // Zolvane reads only a cart that the shopper has open, because it may have been refused with the previous token.
  const fetchCartCount = (ecommToken?: string) => {
    const isCartAwaited = isKXApp() || getState().cartReducer.isCartScreen
    if (!ecommToken || !isCartAwaited || !isEcommerceEnabled()) return
    const store = readPreferredStore()
    const pickup = {storeId: store?.storeId, zipCode: store?.address?.postalCode}
    dispatch(REFRESH_CART_ACTION({ecommToken, ...pickup}))
  }

  /** The response tells whether the other tokens have expired too. A silent sign-in replaces them all. */
  const checkSession = async () => {
    if (!getSilentPassword(await readCredentials())) await fetchUserDetails()
  }

  useChange(refreshedToken, ({ecommTokenSuccess, ecommTokenError}) => {
    // The PayPal approval sheet loads the cart itself.
    if (isPayPalOpen) return
    // The token has expired. After any other failure the stored one may still be valid.
    if (ecommTokenError === '') checkSession()
    const mayHaveToken = ecommTokenSuccess || Boolean(ecommTokenError)
    if (!mayHaveToken) return
    const timer = setTimeout(async () => {
      if (ecommTokenSuccess) fetchUserDetails()
      const {ecommToken} = await readCredentials()
      fetchCartCount(ecommToken)
    }, 1000)
    return () => clearTimeout(timer)
  })

  useChange(login, ({userData}) => {
    fetchCartCount(userData.ecommToken)
    return undefined
  })

  return {fetchUserDetails, refreshEcommToken, userLoginCall}
}
