/*
 * Prepares the data and the press handler for a product's coupon block. The first coupon supplies
 * the state and, if it is the only one, the offer text. A state missing from its record is filled
 * in from the last clip change in local storage. A press builds a link from the product's address
 * or id, opens it and reports the event.
 */
import {getWebBaseUrl} from '@/config/configuration'
import {useNavigation} from '@/hooks/useNavigation'
import {useStored} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import type {CouponRecord} from '@/types/coupon'
import {eventName} from '@/utils/analyticsNames'
import {AirshipURL, appSchema} from '@/utils/appLinks'
import {GAManager} from '@/utils/GAManager'
import {navigateToPage} from '@/utils/linkRouter'
import {PDP_SLOT_ID} from './pdpSlotIds'
import type {LastClipChange, SourceInfo} from './useKXClipCouponButton'

type CouponProduct = {
  productId?: string | number
  id?: string | number
  name?: string
  description?: string
  appCTAUrl?: string
}

export type ProductCoupons = {
  coupons?: CouponRecord[]
  product?: CouponProduct
  sourceInfo?: SourceInfo
  /** Called just before the product's page opens. */
  onPressViewCoupons?: () => void
}

const pageLinkOf = ({appCTAUrl, productId, id}: CouponProduct) => {
  const webSite = getWebBaseUrl()
  // Swaps the web base and its slash for the app scheme and keeps the path and query. An address
  // that doesn't contain the base is ignored in favour of the id.
  if (appCTAUrl?.includes(webSite)) return appCTAUrl.replace(`${webSite}/`, appSchema)
  // An empty `productId` is skipped too. With productId 12 and id 34, the link ends in 12.
  const key = productId || id
  return key ? `${AirshipURL.PRODUCT_DETAIL_PAGE}${key}` : undefined
}

/** The link to the coupons on the product's page. */
export const couponsLinkOf = (product: CouponProduct) => {
  // Stays undefined without a link. One that ends in ?a=1 is continued with &, one without a query
  // with ?.
  const link = pageLinkOf(product)
  return link && `${link}${link.includes('?') ? '&' : '?'}scrollToDestination=${PDP_SLOT_ID.COUPON_CAROUSEL}`
}

/** Only for coupons whose record has no state. After an unclip elsewhere, this value is outdated. */
const readLastChange = (couponId?: string) => {
  // Storage holds a single change, so it counts only if it belongs to this coupon.
  const change = LocalStorage.getItem<LastClipChange>(StorageKeys.WEEKLY_ADS_UPDATED_COUPON)
  return change?.couponId === String(couponId) ? change.state : undefined
}

export const useCouponSection = ({
  coupons = [],
  product = {},
  sourceInfo,
  onPressViewCoupons,
}: ProductCoupons) => {
  const navigation = useNavigation()
  // Undefined for an empty array, hence the optional chaining below.
  const selectedCoupon: CouponRecord | undefined = coupons[0]
  const lastState = useStored(() => readLastChange(selectedCoupon?.id))
  const multipleCoupons = coupons.length > 1

  const onPressViewCouponsInternal = () => {
    const link = couponsLinkOf(product)
    // Without a link, neither the callback nor the event is triggered.
    if (!link) return
    onPressViewCoupons?.()
    navigateToPage(link, {source: navigation})
    GAManager.trackEvent(eventName.VIEW_COUPONS, {
      event_parameter1: coupons.map(({id}) => id).join(','),
      product_name: product.name || product.description,
      event_parameter3: sourceInfo?.source,
      event_parameter6: coupons.map(({categories}) => categories?.join(',') ?? '').join(','),
      event_parameter7: sourceInfo?.sourceName,
    })
  }

  return {
    selectedCoupon,
    multipleCoupons,
    couponState: selectedCoupon?.state ?? lastState,
    // Coupons inside products aren't normalized, so they lack the `fromIBotta` flag.
    fromIBotta: selectedCoupon?.offerGroup === 'IBOTTA',
    offerText: multipleCoupons
      ? getLocalizedString('availableCoupons.tavloCouponsAvailable')
      : selectedCoupon?.offer,
    onPressViewCouponsInternal,
  }
}
