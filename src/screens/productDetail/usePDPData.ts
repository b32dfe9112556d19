import {keepPreviousData} from '@tanstack/react-query'
import {useState} from 'react'
import {getProductDetails} from '@/api/products'
import {usePullToRefresh} from '@/components/loader/usePullToRefresh'
import {getCidValue} from '@/config/configuration'
import {useFocusQuery} from '@/hooks/useFocusQuery'
import {useQueryErrorHandler} from '@/hooks/useQueryErrorHandler'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {readPreferredStore} from '@/localStorage/profile'
import type {ProductDetailRecord} from '@/types/product'
import {QueryKeys} from '@/utils/constants/queryKeys'
import {keepShape, type Shape} from '@/utils/contentDocument'

const recordShape: Shape = {
  name: 'text',
  description: 'text',
  longDescription: 'text',
  badges: ['text'],
  images: [{url: 'text', titleText: 'text'}],
  specifications: [{label: 'text', value: 'id'}],
  weeklyDeals: [{}],
  productCoupons: [{coupons: [{}]}],
}

/** Returns a plain object, so that the query cache keeps the same reference for an equal product. */
const readProduct = async (productId: string) => {
  if (!productId) return null
  const answer = await getProductDetails({
    productId,
    cid: getCidValue(),
    storeId: LocalStorage.getItem<string>(StorageKeys.STORE_ID) ?? '',
    zipCode: readPreferredStore()?.address?.postalCode,
  })
  if (!answer) return null
  return {
    status: answer.response?.status ?? answer.status,
    code: answer.code,
    product: keepShape<ProductDetailRecord>(answer.data, recordShape),
  }
}

/** The product's record, reloaded on focus and for every new count. The old one stays until then. */
const useFetchPDPData = (productId: string, refreshCount: number) => {
  const {data, error, isFetching, isFetchedAfterMount} = useFocusQuery({
    queryKey: [QueryKeys.BestSellingProductCarousal, productId, refreshCount],
    queryFn: () => readProduct(productId),
    placeholderData: keepPreviousData,
  })
  // Ignores an error that an earlier visit has left in the cache.
  const answer = isFetchedAfterMount || data?.product ? data : undefined
  useQueryErrorHandler({data: answer, error})
  return {answer, isFetching}
}

/** The page's product data, and its pull to refresh. */
export const usePDPData = (productId: string) => {
  const [refreshCount, setRefreshCount] = useState(0)
  const {answer, isFetching} = useFetchPDPData(productId, refreshCount)
  const {refreshing, onRefresh} = usePullToRefresh({
    isLoading: isFetching,
    onPullToRefresh: () => setRefreshCount(count => count + 1),
  })

  return {
    product: answer?.product,
    productCoupons: answer?.product?.productCoupons?.[0]?.coupons ?? [],
    isLoading: isFetching && answer === undefined && refreshCount === 0,
    statusCode: answer?.status ?? 0,
    /** The device was offline, or the connection was lost. */
    isUnanswered: Boolean(productId) && answer !== undefined && !answer?.status,
    refreshing,
    onRefresh,
  }
}
