import {useState} from 'react'
import {isKXApp} from '@/config/brand'
import {useOnFocus} from '@/hooks/useFocus'
import {useRequest} from '@/hooks/useRequest'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {GET_RECENTLY_VIEWED_PRODUCTS_ACTION} from '@/requests/actions'
import {recentlyViewedProductsReset} from '@/slices/dayPartProducts'
import {useAppDispatch} from '@/slices/hooks'
import {getRecentlyViewedProductsSelector} from '@/slices/selectors'
import type {ProductRecord} from '@/types/product'

/** With fewer products the row is hidden. */
export const FEWEST_RECENTLY_VIEWED = 3

/** The products that a signed-in Kovex shopper viewed last, reloaded whenever the screen gains focus. */
export const useRecentlyViewedProductsCarousel = () => {
  const dispatch = useAppDispatch()
  const [productList, setProductList] = useState<ProductRecord[]>([])
  const {send, isBusy} = useRequest(GET_RECENTLY_VIEWED_PRODUCTS_ACTION, {
    select: state => getRecentlyViewedProductsSelector(state).recentlyViewedProductsData?.products,
    // For an id that no longer exists, the service returns a message instead of a product.
    onAnswer: products => setProductList(products?.filter(product => product?.id && !product.message) ?? []),
    evenWhenHidden: true,
  })

  useOnFocus(() => {
    const ids = LocalStorage.getItem<string[]>(StorageKeys.RECENTLY_VIEWED_PRODUCTS) ?? []
    dispatch(recentlyViewedProductsReset())
    setProductList([])
    if (isUserAlreadyLoggedIn() && isKXApp() && ids.length >= FEWEST_RECENTLY_VIEWED) send({ids})
  })

  return {productList, loading: isBusy}
}
