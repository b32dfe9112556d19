/*
 * On each focus, reads the stored product ids and, if the conditions hold, dispatches a request
 * for them; the answer comes back through the store, not from the dispatch.
 */
import {isKXApp} from '../../config/brand'
import {useOnFocus} from '../../hooks/useFocus'
import {StorageKeys} from '../../localStorage/constants'
import {LocalStorage} from '../../localStorage/kxStorage'
import {isUserAlreadyLoggedIn} from '../../localStorage/session'
import {GET_RECENTLY_VIEWED_PRODUCTS_ACTION} from '../../requests/actions'
import {recentlyViewedProductsReset} from '../../slices/dayPartProducts'
import {useAppDispatch, useAppSelector} from '../../slices/hooks'

/** Fewer make no row. */
const FEWEST = 3

/** Asks anew whenever the screen is shown, for the products that a signed-in shopper opened last. */
export const useRecentlyViewedProducts = () => {
  const dispatch = useAppDispatch()
  const {isRecentlyViewLoading, recentlyViewedProductsData} = useAppSelector(
    state => state.dayPartProductsReducer,
  )

  useOnFocus(() => {
    const ids = LocalStorage.getItem<string[]>(StorageKeys.RECENTLY_VIEWED_PRODUCTS) ?? []
    // Stands before the conditions, so that it also runs when no request follows.
    dispatch(recentlyViewedProductsReset())
    if (isUserAlreadyLoggedIn() && isKXApp() && ids.length >= FEWEST) {
      dispatch(GET_RECENTLY_VIEWED_PRODUCTS_ACTION({ids}))
    }
  })

  // Counted again, since the answer may hold fewer products than ids were sent: three ids with two
  // products give an empty list.
  const products = recentlyViewedProductsData?.products ?? []
  return {productList: products.length >= FEWEST ? products : [], loading: isRecentlyViewLoading}
}
