import {useState} from 'react'
import {getCartRecord, getPickupQuery} from '@/components/organisms/pickupCart/cartRecord'
import {readEcommToken} from '@/components/organisms/pickupCart/useCart'
import {isEcommerceEnabled} from '@/config/switches'
import {useIsFocused, useOnFocus} from '@/hooks/useFocus'
import {usePreferredStore} from '@/hooks/useStored'
import {readPreferredStore} from '@/localStorage/profile'
import {GET_CART_ACTION} from '@/requests/actions'
import {isCartScreen} from '@/slices/cart'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {getCartSelector} from '@/slices/selectors'

/** Loads the cart each time the tab gains focus. `cart` is undefined while it has no lines. */
export const useCartTab = () => {
  const dispatch = useAppDispatch()
  const store = usePreferredStore()
  const {cartData, cartLoading} = useAppSelector(getCartSelector)
  // Until the tab has sent its request, the slice may hold another screen's cart, even for another store.
  const [hasAsked, setHasAsked] = useState(false)
  const [messageTitle, setMessageTitle] = useState('')
  const record = getCartRecord(cartData)
  // The request unmounts the lines for a moment, and a press on them would be lost.
  const isAboutToAsk = useIsFocused() && !hasAsked

  const getCartData = async () => {
    const ecommToken = await readEcommToken()
    if (ecommToken && isEcommerceEnabled()) {
      const pickup = getPickupQuery(readPreferredStore())
      dispatch(GET_CART_ACTION({ecommToken, checkout: true, ...pickup, cartId: record?.cartId}))
    }
    setHasAsked(true)
  }

  useOnFocus(() => {
    dispatch(isCartScreen(true))
    getCartData()
    return () => setHasAsked(false)
  })

  // The warning stays, even if a later cart has none.
  const warning = hasAsked && store?.storeId ? record?.nonBopisProductsWarning : undefined
  if (warning && warning !== messageTitle) setMessageTitle(warning)

  return {
    cart: record?.items?.length && !isAboutToAsk ? record : undefined,
    isCurrent: hasAsked,
    isLoading: cartLoading || isAboutToAsk || (!hasAsked && !cartData),
    messageTitle,
    getCartData,
  }
}
