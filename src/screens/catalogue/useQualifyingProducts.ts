import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {getNewProducts} from '@/components/organisms/productList/listItems'
import {useOnNewAudience} from '@/hooks/useOnNewAudience'
import {useRequest} from '@/hooks/useRequest'
import {GET_QUALIFYING_PRODUCTS} from '@/requests/actions'
import type {QualifyingProductsRequest} from '@/requests/payloads'
import type {ProductRecord} from '@/types/product'
import type {QualifyingCoupon} from '@/types/routes'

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

  const {send, isBusy} = useRequest(GET_QUALIFYING_PRODUCTS, {
    select: state => state.couponsReducer,
    onReplaced: () => ask(latest.current),
    onAnswer: ({qualifyingProducts, qualifyingUpcs, qualifyingProductsError}, request) => {
      if (Object.keys(qualifyingProductsError).length > 0) return setFailed(request)
      const page = request.offset ?? 1
      const renewed = [...pages]
      renewed[page - 1] = qualifyingProducts
      setLoaded({upcs: qualifyingUpcs, pages: renewed})
      // The first page has been reloaded, so the other pages are reloaded one by one.
      if (page < pages.length) ask({offset: page + 1, upcs: qualifyingUpcs})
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
    hasAnswer: pages.length > 0,
    hasFailed: failed !== undefined,
    retry: () => ask(failed),
    paging: {
      count: items.length,
      pageCount: items.length,
      showQualifyingProducts: true,
      isLastBatchEmpty: pages.at(-1)?.length === 0,
      hasFailed: failed !== undefined,
      isLoading: isBusy,
      handleLoadMore: () => ask(failed ?? {offset: pages.length + 1, upcs}),
    },
  }
}
