/*
 * Shows the shopper's redeemed or expired coupons under a title with a count and a switch between
 * grid and list. The coupons and their loading state come from useCouponHistory, and couponRowsOf
 * arranges them into rows for the chosen view. One component serves both histories; the flag picks
 * the texts and test IDs here and the requested state in the hook.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {RecycledList} from '@/components/lists/RecycledList'
import {useShowCouponError} from '@/components/organisms/couponClip/useShowCouponError'
import {CouponListHeader, useCouponListContext} from '@/components/organisms/couponTiles/CouponListHeader'
import {CouponRowView} from '@/components/organisms/couponTiles/CouponRowView'
import {couponRowsOf} from '@/components/organisms/couponTiles/couponRows'
import {LoaderBand} from '@/components/organisms/couponTiles/LoaderBand'
import {KXStoreHeader} from '@/components/organisms/storeHeader/KXStoreHeader'
import {useScreenView} from '@/hooks/useScreenView'
import {getLocalizedString} from '@/localization/localization'
import {CouponListType} from '@/localStorage/constants'
import {screenName} from '@/utils/analyticsNames'
import {REDEEMED} from '@/utils/constants/coupons'
import {CouponPage} from '../CouponPage'
import {CouponSearchHeader} from '../CouponSearchHeader'
import {ListTitle} from '../ListTitle'
import {useCouponHistory} from './useCouponHistory'

/**
 * Holds what differs on screen between the two histories. The titles are localization keys, not
 * texts.
 */
const modes = {
  expired: {
    title: 'expiredRedeemedComponent.expiredAndUnusedCoupons',
    testID: 'expiredComponent',
    searchTestID: ' expiredSearchTestID',
  },
  redeemed: {
    title: 'expiredRedeemedComponent.redeemedCoupons',
    testID: 'redeemedComponent',
    searchTestID: ' redeemedSearchTestID',
  },
} as const

/** Redeemed or expired coupons. They can't be opened; in the list view each offers similar ones. */
export function RedeemExpiredCouponComponent({isExpiredComponent}: {isExpiredComponent: boolean}) {
  const mode = modes[isExpiredComponent ? 'expired' : 'redeemed']
  // Starts as a grid. The switch only rearranges the coupons already loaded; since the hook
  // doesn't know the view, no request follows.
  const [isListView, setIsListView] = useState(false)
  useScreenView(screenName.REDEEM_EXPIRED_COUPON)
  // The expired list uses the REDEEMED context as well, just as its rows use the redeemed list
  // type.
  useCouponListContext(REDEEMED)
  useShowCouponError()
  // isLoading stays false during a pull, so the loader band and the list's own refresh indicator
  // don't show together.
  const {coupons, isLoading, refreshing, onRefresh} = useCouponHistory(isExpiredComponent)

  return (
    <CouponPage testID={mode.testID}>
      <CouponSearchHeader showBackIcon testID={mode.searchTestID} />
      <KXStoreHeader />
      <RecycledList
        testID="dataListTestID"
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={
          <View>
            <ListTitle
              testID="RedeemExpiredCouponComponent:ListHeaderTitleItem"
              title={getLocalizedString(mode.title)}
            />
            <CouponListHeader
              isSortHidden
              count={coupons.length}
              showList={isListView}
              onListViewToggleOptionChange={setIsListView}
            />
            {isLoading && <LoaderBand />}
          </View>
        }
        data={couponRowsOf(coupons, isListView)}
        getItemType={({kind}) => kind}
        renderItem={({item}) => (
          <CouponRowView
            row={item}
            couponListType={CouponListType.REDEEMED_COUPONS_LIST}
            showSimilarCoupons
          />
        )}
        refreshing={refreshing}
        onRefresh={onRefresh}
      />
    </CouponPage>
  )
}
