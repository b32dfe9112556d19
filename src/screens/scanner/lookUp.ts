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

/** The result for a code. */
export type Finding = {product?: ScannedProductRecord; coupon?: CouponRecord; missing?: 'product' | 'coupon'}

/** The request was sent, but failed or got no response. */
export class LookupRefused extends Error {}

/** Zolvane doesn't sell products with a list price up to this amount. */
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

/** Rejects without a successful response, so that a failure isn't cached as a result. */
export const lookUp = async ({kind, code}: Lookup): Promise<Finding> => {
  if (kind === 'product') return findProduct(code)
  if (isKXApp()) return findCoupon(code)
  // Zolvane has no coupons to scan. It looks up a product with this code, but never shows it.
  const {missing} = await findProduct(code)
  return {missing}
}
