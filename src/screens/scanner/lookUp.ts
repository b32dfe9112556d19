import {getCouponDetails} from '@/api/coupons'
import {getProductByUPC} from '@/api/search'
import {isAppZV, isKXApp} from '@/config/brand'
import type {ApiCallResult} from '@/network/AppRepository'
import {normalizeCouponDetailResponse} from '@/normalize/coupons'
import {alertServerFailure} from '@/normalize/result'
import {readShopperToken} from '@/requests/shopperToken'
import type {CouponRecord} from '@/types/coupon'
import type {Lookup} from './codes'
import {normalizeProductData, type ScannedProductRecord} from './productRecord'

/** What the services know of a code. */
export type Finding = {product?: ScannedProductRecord; coupon?: CouponRecord; missing?: 'product' | 'coupon'}

/** The request went out, and was refused or got no reply. */
export class LookupRefused extends Error {}

/** Up to this list price Zolvane doesn't sell a product. */
const TOKEN_PRICE = 0.02

const bodyOf = <Body>(answer: ApiCallResult<Body>) => {
  if (!answer) throw new Error('The device is offline')
  if (answer.data !== undefined) return answer.data
  alertServerFailure(answer)
  throw new LookupRefused(answer.message)
}

const findCoupon = async (couponId: string): Promise<Finding> => {
  const answer = await getCouponDetails({couponId, shopperToken: await readShopperToken()})
  bodyOf(answer)
  const coupon = normalizeCouponDetailResponse(answer).responseData.coupons?.[0]
  return coupon?.id ? {coupon} : {missing: 'coupon'}
}

const findProduct = async (upcs: string): Promise<Finding> => {
  const product = bodyOf(await getProductByUPC({upcs})).products?.[0]
  const isUnsold = isAppZV() && Number(product?.price?.listPrice) <= TOKEN_PRICE
  return product?.id && !isUnsold ? {product: normalizeProductData(product, upcs)} : {missing: 'product'}
}

/** Rejects unless the service has answered, so that no failure is kept as a finding. */
export const lookUp = async ({kind, code}: Lookup): Promise<Finding> => {
  if (kind === 'product') return findProduct(code)
  if (isKXApp()) return findCoupon(code)
  // Zolvane has no coupons to scan: it asks for a product of that code, but never shows one.
  const {missing} = await findProduct(code)
  return {missing}
}
