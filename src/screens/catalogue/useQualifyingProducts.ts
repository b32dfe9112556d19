import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {getNewProducts} from '@/components/organisms/productList/listItems'
import {useOnNewAudience} from '@/hooks/useOnNewAudience'
import {useRequest} from '@/hooks/useRequest'
import {GET_QUALIFYING_PRODUCTS} from '@/requests/actions'
import type {QualifyingProductsRequest} from '@/requests/payloads'
import type {ProductRecord} from '@/types/product'
import type {QualifyingCoupon} from '@/types/routes'
import {QUALIFYING_PAGE_SIZE} from '@/utils/constants/coupons'

type Loaded = {
  /** The codes of all products that the coupon covers. */
  upcs: string[]
  pages: ProductRecord[][]
}

/** The products of one coupon. Keeps its own responses, because other screens also load products into the slice. */
export const useQualifyingProducts = ({id, offerGroup}: QualifyingCoupon) => {
  const [{upcs, pages}, setLoaded] = useState<Loaded>({upcs: [], pages: []})
  const [failed, setFailed] = useState<QualifyingProductsRequest>()
  const latest = useRef<QualifyingProductsRequest>(undefined)
  const hasMore = pages.length * QUALIFYING_PAGE_SIZE < upcs.length

  const {send, isBusy} = useRequest(GET_QUALIFYING_PRODUCTS, {
    select: state => state.couponsReducer,
    onReplaced: () => ask(latest.current),
    onAnswer: ({qualifyingProducts, qualifyingUpcs, qualifyingProductsError}, request) => {
      if (Object.keys(qualifyingProductsError).length > 0) return setFailed(request)
      const page = request.offset ?? 1
      const renewed = [...pages]
      renewed[page - 1] = qualifyingProducts
      setLoaded({upcs: qualifyingUpcs, pages: renewed})
      // After a reload of the first page, the others follow one by one. A page without any new product isn't the end:
      // the store may have none for these codes, but some for the next.
      const isReloading = page < pages.length
      const hasNews = getNewProducts(qualifyingProducts, renewed.slice(0, page - 1).flat()).length > 0
      const isLast = page * QUALIFYING_PAGE_SIZE >= qualifyingUpcs.length
      if (isReloading || !(hasNews || isLast)) ask({offset: page + 1, upcs: qualifyingUpcs})
    },
  })

  const ask = (request: QualifyingProductsRequest = {id, offerGroup}) => {
    latest.current = request
    setFailed(undefined)
    send(request)
  }

  const start = useEffectEvent(() => ask())
  useEffect(() => start(), [])
  useOnNewAudience(() => ask())

  const items = getNewProducts(pages.flat())
  return {
    items,
    isComplete: pages.length > 0 && !hasMore,
    hasFailed: failed !== undefined,
    retry: () => ask(failed),
    paging: {
      count: items.length,
      pageCount: items.length,
      hasMore,
      hasFailed: failed !== undefined,
      isLoading: isBusy,
      handleLoadMore: () => ask(failed ?? {offset: pages.length + 1, upcs}),
    },
  }
}
