/*
 * Draws the home feed and decides when it is fetched again. A pull, the retry button or a return
 * to a failed screen raises refreshCount, and both the content hook and the ad hook receive that
 * number. The resulting rows go to BlockFeed, which draws each one through renderTiles with a feed
 * object of shared values. The loader, the failure footer, the first-visit prompts and the
 * favorite overlays are placed around the list according to the same loading state.
 */
import {useScrollToTop} from '@react-navigation/native'
import {useRef, useState} from 'react'
import {type ScrollView, StatusBar, StyleSheet, View} from 'react-native'
import {LoadFailure} from '@/components/layout/LoadFailure'
import {lazyPart} from '@/components/layout/lazyComponent'
import {BrandRefreshControl} from '@/components/loader/BrandRefreshControl'
import {KXLoader} from '@/components/loader/KXLoader'
import KXPullToRefresh from '@/components/loader/KXPullToRefresh'
import {usePullToRefresh} from '@/components/loader/usePullToRefresh'
import {useBannerAds} from '@/components/organisms/bannerAds/useBannerAds'
import {useClipCoupon} from '@/components/organisms/couponClip/useClipCoupon'
import {Core, readColor} from '@/components/tokens/colors'
import {HD} from '@/components/tokens/scaling'
import {isKXApp} from '@/config/brand'
import {isAndroid} from '@/config/device'
import {useIsFocused, useOnFocus, useOnRefocus} from '@/hooks/useFocus'
import {reportScreen} from '@/hooks/useScreenView'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {screenName} from '@/utils/analyticsNames'
import {BANNER_PLACEMENT, BANNER_TYPE} from '@/utils/constants/bannerAds'
import {BlockFeed} from './feed/BlockFeed'
import {Later} from './feed/Later'
import {FirstVisitPrompts} from './prompts/FirstVisitPrompts'
import type {Feed} from './renderTiles'
import {renderTiles} from './renderTiles'
import {useHomeComponent} from './useHomeComponent'

/**
 * The dynamic import keeps this code out of the first drawing of the feed. It is rendered inside
 * Later, in the KX app, once an answer has come.
 */
const FavoriteOverlays = lazyPart(
  () => import('@/components/organisms/saveFavorite/FavoriteOverlays'),
  'FavoriteOverlays',
)

/**
 * Lives outside the component so that useBannerAds gets the same object on every render. It asks
 * for one ad in one slot, which is why the feed reads just the first banner of the first entry.
 */
const midPageRequest = {
  placement: BANNER_PLACEMENT.HOME_PAGE,
  bannerSlotIds: [{slotId: BANNER_TYPE.MID_PAGE_BANNER, maxNumberOfAds: 1}],
}

/** The home screen's feed. */
export function HomeComponent() {
  const [refreshCount, setRefreshCount] = useState(0)
  // The updater form counts from the latest state, so two calls before the next render add two,
  // not one.
  const refresh = () => setRefreshCount(count => count + 1)
  const {contentResponse: rows, hasAnswer, isLoading, hasFailed} = useHomeComponent(refreshCount)
  const {bannerAds, handleBannerAdImpression} = useBannerAds(midPageRequest, refreshCount)
  const {onRefresh, refreshing, translateY} = usePullToRefresh({onPullToRefresh: refresh, isLoading})
  const isFocused = useIsFocused()
  const list = useRef<ScrollView>(null)

  useScrollToTop(list)
  useClipCoupon()
  useOnFocus(() => {
    reportScreen(screenName.HOME)
    LocalStorage.saveItem(StorageKeys.PLPToPDP, false)
  })
  // Zolvane has no pull to refresh, so its feed would stay empty until the app is left.
  useOnRefocus(() => {
    // The isLoading check keeps a return to the screen from starting a second request while one is
    // still running.
    if (hasFailed && !isLoading) refresh()
  })

  const feed: Feed = {
    rows,
    refresh,
    refreshCount,
    refreshing,
    midPageAd: bannerAds?.[0]?.banners?.[0],
    reportAd: handleBannerAdImpression,
  }

  // A pull has its own indicator, so the loader is left out while refreshing. Before the first
  // answer it also gets the opaque cover style; later loads leave the old rows visible behind it.
  // The pinned row moves from index 1 to 0 for as long as a refresh lasts.
  return (
    <View style={styles.page}>
      {isFocused && isAndroid() && <StatusBar backgroundColor={readColor(Core.Primary.p60)} />}
      <BlockFeed
        ref={list}
        rows={rows}
        renderRow={item => renderTiles(item, feed)}
        pinnedRow={refreshing ? 0 : 1}
        footer={hasFailed && <LoadFailure onRetry={refresh} />}
        refreshControl={
          isKXApp() ? (
            <BrandRefreshControl
              refreshing={refreshing}
              onRefresh={onRefresh}
              indicator={<KXPullToRefresh translateY={translateY} />}
            />
          ) : undefined
        }
        testID="FlatListTestID"
      />
      {isLoading && !refreshing && <KXLoader style={[styles.loader, !hasAnswer && styles.cover]} />}
      <FirstVisitPrompts isLoading={isLoading} />
      {isKXApp() && hasAnswer && (
        <Later>
          <FavoriteOverlays />
        </Later>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: readColor(Core.white)},
  // Doesn't cover the search row.
  loader: {
    position: 'absolute',
    top: HD(60),
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 999,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Hides the head rows until the first document has loaded, because it inserts rows between them.
  cover: {backgroundColor: readColor(Core.white)},
})
