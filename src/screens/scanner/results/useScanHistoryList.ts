/*
 * Turns the stored scan entries into products and coupons with current data. The ids are split by
 * type and each type is fetched by its own query, keyed by its ids and the audience, so a change
 * in either fetches again. The results are then looked up entry by entry, so the stored order
 * decides the list, not the order of the answers.
 */
import {keepPreviousData, skipToken, useQuery} from '@tanstack/react-query'
import {getCoupons} from '@/api/coupons'
import {getProductListWithCouponsByIds} from '@/api/products'
import {isKXApp} from '@/config/brand'
import {getCidValue} from '@/config/configuration'
import {useAudience} from '@/hooks/useOnNewAudience'
import {useStored} from '@/hooks/useStored'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {normalizeCouponsResponse} from '@/normalize/coupons'
import {alertServerFailure} from '@/normalize/result'
import {readShopperToken} from '@/requests/shopperToken'
import type {CouponRecord} from '@/types/coupon'
import type {ProductRecord} from '@/types/product'
import {QueryKeys} from '@/utils/constants/queryKeys'
import {readScanHistory, type ScanHistoryEntry, ScanHistoryItemType} from '../storedScans'

export type PastScan = {id: string} & ({product: ProductRecord} | {coupon: CouponRecord})

/** The scan history shows a product's description as its name. */
const convertProductDataToPLPProductData = (product: ProductRecord) => ({
  ...product,
  name: product.description || product.name,
})

const fetchProducts = async (productIds: string[]): Promise<PastScan[]> => {
  const answer = await getProductListWithCouponsByIds({
    productIds,
    cid: getCidValue(),
    shopperToken: isKXApp() ? await readShopperToken() : undefined,
    storeId: LocalStorage.getItem<string>(StorageKeys.STORE_ID) ?? '',
  })
  if (answer?.status) alertServerFailure(answer)
  // Leaves out empty items, items without an id and items that carry a `message`. A missing answer
  // gives an empty list.
  return (answer?.data?.products ?? [])
    .filter(product => product?.id && !product.message)
    .map(product => ({id: product.id, product: convertProductDataToPLPProductData(product)}))
}

const fetchCoupons = async (ids: string[]): Promise<PastScan[]> => {
  const answer = await getCoupons({ids, shopperToken: await readShopperToken()})
  alertServerFailure(answer)
  return (normalizeCouponsResponse(answer).responseData.coupons ?? []).map(coupon => ({
    id: coupon.id,
    coupon,
  }))
}

/** The last scans with their current data, newest first. Those that no longer exist are left out. */
export const useScanHistoryList = () => {
  const entries = useStored(readScanHistory)
  const idsOf = (type: ScanHistoryEntry['type']) =>
    entries.filter(entry => entry.type === type).map(({id}) => id)
  const productIds = idsOf(ScanHistoryItemType.PRODUCT)
  const couponIds = idsOf(ScanHistoryItemType.COUPON)
  const audience = useAudience()

  // With no ids, `skipToken` keeps the query from running and `isLoading` stays false, so an empty
  // history isn't stuck on a loader. When a new scan changes the key, `keepPreviousData` keeps the
  // earlier products on screen until the answer arrives.
  const {data: products, isLoading: areProductsLoading} = useQuery({
    queryKey: [QueryKeys.ScanHistoryProducts, productIds, audience],
    queryFn: productIds.length > 0 ? () => fetchProducts(productIds) : skipToken,
    placeholderData: keepPreviousData,
  })
  const {data: coupons, isLoading: areCouponsLoading} = useQuery({
    queryKey: [QueryKeys.ScanHistoryCoupons, couponIds, audience],
    queryFn: couponIds.length > 0 ? () => fetchCoupons(couponIds) : skipToken,
    placeholderData: keepPreviousData,
  })

  const loading = areProductsLoading || areCouponsLoading
  // `flatMap` keeps a found scan as one item and drops the empty array returned for a missing one.
  // Entries A, B, C with no data for B give A, C.
  const find = ({id, type}: ScanHistoryEntry) =>
    (type === ScanHistoryItemType.PRODUCT ? products : coupons)?.find(scan => scan.id === id) ?? []
  // The list is held back until neither query is loading, so products and coupons appear together
  // instead of shifting rows.
  return {historyList: loading ? [] : entries.flatMap(find), loading}
}
