/*
 * Asks for the shopper's orders through useOnFocus, using an email and limit read at that moment
 * rather than at render.
 */
import {readEcommToken} from '@/components/organisms/pickupCart/useCart'
import {isEcommerceEnabled} from '@/config/switches'
import {useOnFocus} from '@/hooks/useFocus'
import {logFailure} from '@/localStorage/credentials'
import {readProfile} from '@/localStorage/profile'
import {GET_ALL_ORDERS_ACTION} from '@/requests/actions'
import {useAppDispatch} from '@/slices/hooks'
import {getOrderLimit} from '@/utils/orderLimit'

/** Both brands load the orders, because the order list shows them too. */
export const useOrderHistoryOnFocus = () => {
  const dispatch = useAppDispatch()

  const requestOrders = async () => {
    const ecommToken = await readEcommToken()
    const email = readProfile()?.email
    const limit = getOrderLimit()
    // Without an email, a token or the ecommerce switch, nothing is dispatched and no error is
    // raised.
    if (email && ecommToken && isEcommerceEnabled())
      dispatch(GET_ALL_ORDERS_ACTION({email, ecommToken, limit}))
  }

  useOnFocus(() => {
    // Nothing awaits this promise, so a failed token read must be caught here.
    requestOrders().catch(logFailure('Orders not requested:'))
  })
}
