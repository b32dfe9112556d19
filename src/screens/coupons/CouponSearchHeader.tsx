/*
 * Adapts the shared search header to coupons. `useSearchEntry` supplies the first props, and those
 * written after the spread win where both set the same one. The back button is off unless asked
 * for, and returns to the previous screen.
 */
import {KXPlpSearchHeader} from '@/components/organisms/searchBar/KXPlpSearchHeader'
import {useSearchEntry} from '@/components/organisms/searchBar/useSearchEntry'
import {useNavigation} from '@/hooks/useNavigation'
import {SEARCH_COUPON} from '@/utils/constants/catalogue'

type CouponSearchHeaderProps = {showBackIcon?: boolean; testID?: string}

/** The search bar of every coupon screen. Pressing it opens the search screen. */
export function CouponSearchHeader({showBackIcon = false, testID}: CouponSearchHeaderProps) {
  const navigation = useNavigation()
  const entry = useSearchEntry({screenName: SEARCH_COUPON})
  return (
    <KXPlpSearchHeader
      {...entry}
      testID={testID}
      isCouponsSearch
      couponsTab
      showScanIcon
      showBackIcon={showBackIcon}
      onBackPress={() => navigation.goBack()}
    />
  )
}
