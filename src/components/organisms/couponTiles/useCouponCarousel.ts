/*
 * Loads the five coupons of a trending or an expiring strip and supplies the action of its link.
 * Loading waits until the stored first-login flag reads `'false'`. From then on, each return of
 * focus and each start of a refresh resets the coupon slice and loads anew. The coupons come from
 * `useCouponList`, unless an expiring strip has ended up empty, in which case the stored trending
 * ones take their place.
 */
import {useEffect, useEffectEvent} from 'react'
import {useIsFocused} from '@/hooks/useFocus'
import {useNavigation} from '@/hooks/useNavigation'
import {useStored} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {CouponListType, StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {GET_COUPONS, GET_EXPIRING_SOON_COUPONS_ACTION} from '@/requests/actions'
import {resetCoupons} from '@/slices/coupons'
import {useAppDispatch} from '@/slices/hooks'
import {linkName} from '@/utils/analyticsNames'
import {COUPONS_FOR_YOU} from '@/utils/constants/coupons'
import {getCouponsFromStorage} from '@/utils/couponStorage'
import {GAManager} from '@/utils/GAManager'
import {navigateToCouponTab} from '@/utils/navigation'
import RouteNames from '@/utils/routeNames'
import {useCouponList} from './useCouponList'

const {ALL_COUPON_LIST, COUPONS_LIST, EXPIRING_SOON_COUPONS_LIST} = CouponListType

/**
 * Constants outside the hook, since neither request depends on a prop. Only the trending one
 * leaves out clipped coupons.
 */
const trending = {size: 5, unclippedOnly: true, couponListType: COUPONS_LIST}
const expiring = {size: 5, expiringSoon: true, couponListType: EXPIRING_SOON_COUPONS_LIST}

/** The route params for the list of all suggested coupons. */
export const suggestedCouponsParams = () => ({
  category: {id: COUPONS_FOR_YOU, name: getLocalizedString('couponsForYou.allSuggested')},
  couponListType: ALL_COUPON_LIST,
})

// After a sign-up, coupons are only loaded once the welcome coupon has been closed.
const isWelcomeOver = () => LocalStorage.getItem(StorageKeys.IS_FIRST_TIME_LOGIN) === 'false'

type Options = {isExpiringSoonHome?: boolean; refreshing?: boolean}

export const useCouponCarousel = ({isExpiringSoonHome, refreshing}: Options) => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  // A flag that was never stored counts as not over, because only the exact text `'false'` passes.
  const mayLoad = useStored(isWelcomeOver)
  const {entries, loading, hasEnded, load} = useCouponList({
    action: isExpiringSoonHome ? GET_EXPIRING_SOON_COUPONS_ACTION : GET_COUPONS,
  })
  // If no coupons expire soon, their carousel shows the trending ones.
  const needsOthers = isExpiringSoonHome && hasEnded && entries.length === 0
  // Null means that no replacement is needed, so the `??` in the result falls back to the strip's
  // own entries.
  const others = useStored(() => (needsOthers ? getCouponsFromStorage(COUPONS_LIST) : null))

  // As an effect event, it reads the latest values without being a dependency, so a change of
  // `isExpiringSoonHome` alone loads nothing. Its own check of `mayLoad` is needed for the refresh
  // effect, which doesn't test it.
  const getCoupons = useEffectEvent(() => {
    if (!mayLoad) return
    dispatch(resetCoupons())
    load(isExpiringSoonHome ? expiring : trending, {keepOnFailure: false})
  })
  // Also covers the welcome ending while the screen has focus: `mayLoad` turns true and the first
  // load starts.
  useEffect(() => {
    if (isFocused && mayLoad) getCoupons()
  }, [isFocused, mayLoad])
  // When `refreshing` goes back to false, the effect runs again but loads nothing.
  useEffect(() => {
    if (refreshing) getCoupons()
  }, [refreshing])

  // A guest gets empty params, so the hub opens without a request for the expiring tab.
  const navigateToExpiredCouponList = () => {
    const params = isUserAlreadyLoggedIn()
      ? {isExpiringSoonTab: true, couponListType: EXPIRING_SOON_COUPONS_LIST}
      : {}
    navigateToCouponTab(navigation, RouteNames.coupons, params)
  }

  const navigateToCouponList = () => {
    GAManager.trackLinkClick(linkName.ALL_COUPONS, {
      event_parameter7: isExpiringSoonHome ? 'Expiring Soon' : 'Trending Tavlo Coupons',
    })
    if (isExpiringSoonHome) navigateToExpiredCouponList()
    else navigation.navigate(RouteNames.couponCategoryListScreen, suggestedCouponsParams())
  }

  return {couponsData: others ?? entries, loading, navigateToCouponList}
}
