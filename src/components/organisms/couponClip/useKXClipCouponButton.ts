import {useStore} from 'react-redux'
import {getLocalizedString} from '@/localization/localization'
import {CouponListType, StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {readProfile} from '@/localStorage/profile'
import {tagManager} from '@/platform/tagManager'
import type {StoreState} from '@/slices/reducers'
import type {CouponRecord} from '@/types/coupon'
import type {UserRecord} from '@/types/user'
import {eventName, eventValues} from '@/utils/analyticsNames'
import {CLIP, CLIPPED, UNCLIP} from '@/utils/constants/coupons'
import {customerTags} from '@/utils/customerTags'
import {GAManager} from '@/utils/GAManager'
import {useClipUnclip} from './useClipUnclip'
import {useCouponState} from './useCouponState'
import {useOnClipResult} from './useOnClipResult'
import {useShowCouponError} from './useShowCouponError'

export type SourceInfo = {source?: string; sourceName?: string}

/** Stored under WEEKLY_ADS_UPDATED_COUPON. */
export type LastClipChange = {couponId: string; state: typeof CLIPPED | typeof UNCLIP}

export type ClipCouponButtonProps = {
  couponDetail?: CouponRecord
  couponIndex?: number
  /** Overrides the coupon's own state. */
  couponState?: string
  /** Overrides the coupon's own flag. Only a clipped offer of the cash-back partner can be unclipped. */
  fromIBotta?: boolean
  /** The cached list in which the coupon's state is updated too. An empty string for none. */
  couponListType?: string
  sourceInfo?: SourceInfo
}

const textKeyOf = (isClipped: boolean, isSignedIn: boolean) => {
  if (isClipped) return 'availableCoupons.unclipCoupon'
  return isSignedIn ? 'availableCoupons.clipCouponButton' : 'availableCoupons.logInToClipCouponButton'
}

/** Unlike the other events, this one sends empty profile fields without replacing them by default values. */
const tagClipAttempt = (couponId?: string) => {
  const profile: UserRecord | null = readProfile()
  const tags = customerTags(profile)
  tagManager.trackEvent(eventName.COUPON_CLIP_ATTEMPT, {
    coupon_id: couponId,
    ...tags,
    customer_city: profile?.city ?? tags.customer_city,
    customer_state: profile?.state ?? tags.customer_state,
    customer_zip: profile?.zipcode ?? tags.customer_zip,
    customer_email: profile?.email ?? tags.customer_email,
  })
}

/** The shared logic of the clip buttons on carousel tiles, products and stories. */
export const useKXClipCouponButton = (props: ClipCouponButtonProps) => {
  const {couponDetail: coupon, couponIndex, couponListType, sourceInfo} = props
  const {handleClipUnclipAction} = useClipUnclip()
  const {isSignedIn, isClipped, isPending} = useCouponState(coupon?.id, props.couponState ?? coupon?.state)
  const store = useStore<StoreState>()
  const canUnclip = props.fromIBotta ?? coupon?.fromIBotta ?? true
  useShowCouponError()

  useOnClipResult(({couponId, action}) => {
    if (couponId !== String(coupon?.id) || couponListType === CouponListType.CLIPPED_EXPIRING_COUPONS_LIST)
      return
    const change: LastClipChange = {couponId, state: action === CLIP ? CLIPPED : UNCLIP}
    LocalStorage.saveItem(StorageKeys.WEEKLY_ADS_UPDATED_COUPON, change)
  })

  const handleClipCoupon = () => {
    // Only one clip at a time. Read here, because a selector would re-render all these buttons on each clip.
    if (store.getState().couponsReducer.clipCouponLoading) return
    tagClipAttempt(coupon?.id)
    GAManager.couponSource = sourceInfo?.source ?? eventValues.CAROUSEL
    handleClipUnclipAction({
      coupon,
      couponIndex,
      couponListType,
      isClipped,
      isCouponList: false,
      sourceName: sourceInfo?.sourceName,
    })
  }

  return {
    text: getLocalizedString(textKeyOf(isClipped, isSignedIn)),
    loading: isPending,
    disabled: isPending || (isClipped && !canUnclip),
    isClipped,
    isSignedIn,
    handleClipCoupon,
  }
}
