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

/** Reads the cart whenever the tab shows. `cart` is there only while it has lines. */
export const useCartTab = () => {
  const dispatch = useAppDispatch()
  const store = usePreferredStore()
  const {cartData, cartLoading} = useAppSelector(getCartSelector)
  // Until the tab has asked, the slice may hold what another screen read, even for another store.
  const [hasAsked, setHasAsked] = useState(false)
  const [messageTitle, setMessageTitle] = useState('')
  const record = getCartRecord(cartData)
  // The read takes the lines away for a moment, and a press on them would go with them.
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

  // A warning stays when a later cart has none.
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
