/*
 * Assembles the hub as a single list: the digital ID card is its header, the blocks of the active
 * tab are its data and a banner ad is its footer. Route params and the number of pulls go into
 * useSearchCoupons, which returns the active tab and its blocks. The wallet is requested
 * separately, at each focus and at each pull, and its loading state decides when the pull spinner
 * ends.
 */
import {useScrollToTop} from '@react-navigation/native'
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {StyleSheet, View, type ViewProps} from 'react-native'
import type {RecycledListRef} from '@/components/lists/RecycledList'
import {BannerAds} from '@/components/organisms/bannerAds/BannerAds'
import {useBannerAds} from '@/components/organisms/bannerAds/useBannerAds'
import {DisplayBarcode} from '@/components/organisms/barcode/DisplayBarcode'
import {useShowCouponError} from '@/components/organisms/couponClip/useShowCouponError'
import {SheetSlot} from '@/components/sheet/SheetSlot'
import {useOnFocus} from '@/hooks/useFocus'
import {reportScreen} from '@/hooks/useScreenView'
import {getLocalizedString} from '@/localization/localization'
import {linkName, screenName} from '@/utils/analyticsNames'
import {BANNER_PLACEMENT, BANNER_TYPE} from '@/utils/constants/bannerAds'
import {GAManager} from '@/utils/GAManager'
import {type Block, BlockList} from '../BlockList'
import {CouponPage} from '../CouponPage'
import {CouponSearchHeader} from '../CouponSearchHeader'
import {useWalletRequest} from '../useWalletRequest'
import {DigitalIdCard} from './DigitalIdCard'
import {type HubParams, HubTab} from './hubTabs'
import {useSearchCoupons} from './useSearchCoupons'

/**
 * Kept outside the component so that useBannerAds gets the same object at each render.
 */
const bannerRequest = {
  placement: BANNER_PLACEMENT.COUPON,
  bannerSlotIds: [{slotId: BANNER_TYPE.MEDIUM_BANNER, maxNumberOfAds: 1}],
}

/**
 * Shared by two tabs below. The label is read once, when the module loads.
 */
const offersFrame = {
  testID: 'ExpiringSoonCouponsComponent:ContainerView',
  accessibilityLabel: getLocalizedString('accessibilityLabel.couponsForYouList'),
}

/** All tabs share one list, whose test ID and accessibility label depend on the active tab. */
const listFrames: Record<number, ViewProps | undefined> = {
  [HubTab.CLIPPED]: {
    testID: 'ClippedCouponListView:DataContainer',
    accessibilityLabel: getLocalizedString('accessibilityLabel.clippedDataList'),
  },
  [HubTab.ASSOCIATE_OFFERS]: offersFrame,
  [HubTab.EXPIRING_SOON]: offersFrame,
}

/** The hub: digital ID, wallet and the tabs of coupons. */
export function CouponsComponent({params}: {params: HubParams}) {
  const list = useRef<RecycledListRef<Block>>(null)
  const [isRedeemCoupons, setIsRedeemCoupons] = useState(false)
  // Counts pulls to refresh. Only the change matters: a new number tells useSearchCoupons to load
  // again.
  const [pulls, setPulls] = useState(0)
  const [refreshing, setRefreshing] = useState(false)
  const {activeTab, blocks} = useSearchCoupons(params, pulls)
  const {fetchWallet, isWalletLoading} = useWalletRequest()
  const {bannerAds, handleBannerAdImpression} = useBannerAds(bannerRequest)
  // Set during render, so React renders again at once without showing a stale spinner. The
  // condition turns false with that update, which prevents a loop. The spinner follows the wallet
  // alone, not the coupons.
  if (refreshing && !isWalletLoading) setRefreshing(false)
  useScrollToTop(list)
  useShowCouponError()

  // Fetching here leaves refreshing untouched, so returning to the screen reloads the wallet
  // without the pull spinner.
  useOnFocus(() => {
    reportScreen(screenName.COUPON)
    fetchWallet()
  })

  // A tab chosen in the sticky row starts at the top of its content.
  const showStartOf = useEffectEvent((_tab: number) => {
    // The first item starts below the header. With an offset of 300, a list scrolled to 500 jumps
    // back to 300, while one scrolled to 120 stays put, so the visible part of the card doesn't
    // vanish.
    const offset = list.current?.getFirstItemOffset() ?? 0
    const scrolled = list.current?.getAbsoluteLastScrollOffset() ?? 0
    if (scrolled > offset) list.current?.scrollToOffset({offset, animated: false})
  })
  // The effect event is left out of the dependencies on purpose: only a change of tab may move the
  // list, not a new render.
  useEffect(() => showStartOf(activeTab), [activeTab])

  // The wallet request comes along with the spinner, because a render with refreshing set and no
  // wallet loading would end the spinner immediately.
  const onRefresh = () => {
    fetchWallet()
    setRefreshing(true)
    setPulls(pulls + 1)
  }

  const onRedeemCoupons = () => {
    GAManager.trackLinkClick(linkName.REDEEM_COUPONS)
    setIsRedeemCoupons(true)
  }

  // The recommended tab has no entry in listFrames, and spreading undefined adds no props.
  // DisplayBarcode is mounted only while the flag is set and gets the setter, so that it can close
  // itself.
  return (
    <CouponPage>
      <CouponSearchHeader testID="couponsComponent: searchHeader" />
      <View role="group" {...listFrames[activeTab]} style={styles.fill}>
        <BlockList
          ref={list}
          testID="couponsComponent:Container"
          ListHeaderComponent={<DigitalIdCard onRedeemCoupons={onRedeemCoupons} />}
          data={blocks}
          ListFooterComponent={
            <BannerAds
              adData={bannerAds?.[0]?.banners?.[0]}
              type={BANNER_TYPE.MEDIUM_BANNER}
              analyticsName="coupons"
              isComingFromCouponScreen
              handleBannerAdImpression={handleBannerAdImpression}
            />
          }
          refreshing={refreshing}
          onRefresh={onRefresh}
        />
      </View>
      <SheetSlot>{isRedeemCoupons && <DisplayBarcode setIsRedeemCoupons={setIsRedeemCoupons} />}</SheetSlot>
    </CouponPage>
  )
}

const styles = StyleSheet.create({fill: {flex: 1}})
