/*
 * Draws the page of one coupon list, with the store header, a thin banner and the title scrolling
 * along above it. useCouponCategoryList supplies the data and the state; the entries become rows
 * through couponRowsOf, and blockOf makes each row an ad or a coupon block. A sort choice travels
 * back to the hook, whose new label starts the next load. The list stays mounted meanwhile, with
 * the loader on top.
 */
import {useRef} from 'react'
import {StyleSheet, View} from 'react-native'
import type {RecycledListRef} from '@/components/lists/RecycledList'
import {KXLoader} from '@/components/loader/KXLoader'
import {BannerAds} from '@/components/organisms/bannerAds/BannerAds'
import {useClipCoupon} from '@/components/organisms/couponClip/useClipCoupon'
import {useShowCouponError} from '@/components/organisms/couponClip/useShowCouponError'
import {CouponListHeader, useCouponListContext} from '@/components/organisms/couponTiles/CouponListHeader'
import {type CouponRow, couponRowsOf} from '@/components/organisms/couponTiles/couponRows'
import {isFromOwnList, UnclipNotice, useUnclipNotice} from '@/components/organisms/couponTiles/UnclipNotice'
import {KXStoreHeader} from '@/components/organisms/storeHeader/KXStoreHeader'
import {Core, readColor} from '@/components/tokens/colors'
import {ScrolledAwayContext} from '@/hooks/useIsWatched'
import {BANNER_TYPE} from '@/utils/constants/bannerAds'
import {type Block, BlockList, block, couponBlock} from '../BlockList'
import {ListTitle} from '../ListTitle'
import type {CategoryListParams} from './categoryRequest'
import {useCouponCategoryList} from './useCouponCategoryList'

/** All coupons, those of a category or those related to one, with ads between them. */
export function CouponCategoryList({params}: {params: CategoryListParams}) {
  // Needed just to scroll to the top after a new sort order.
  const list = useRef<RecycledListRef<Block>>(null)
  const page = useCouponCategoryList(params)
  const {title, isListView, handleBannerAdImpression} = page
  const {isNoticeShown, hideNotice} = useUnclipNotice(isFromOwnList)
  // For a link the title is undefined until the category's data has arrived, so this call can
  // receive it later than the first render.
  useCouponListContext(title)
  useClipCoupon()
  useShowCouponError()

  // The list keeps its offset under the loader, so without the jump the newly sorted coupons would
  // appear somewhere in the middle. The jump isn't animated, as the loader covers it.
  const onApplySort = (label: string) => {
    page.setSortLabel(label)
    hideNotice()
    list.current?.scrollToOffset({offset: 0, animated: false})
  }

  // The notice sits inside the header block, so showing or hiding it doesn't change the number of
  // blocks. This block is in the data even if there are no entries, which keeps the sort control
  // available when the count is 0.
  const header = block(
    'listHeader',
    <View>
      <CouponListHeader
        count={page.count}
        sortSelected={page.sortLabel}
        onApplySort={onApplySort}
        showList={isListView}
        onListViewToggleOptionChange={page.setIsListView}
      />
      {isNoticeShown && <UnclipNotice onDismiss={hideNotice} />}
    </View>,
  )

  // The key makes React mount a new BannerAds when a recycled cell gets another ad, so no state of
  // the former ad carries over. The index is passed in the list view only.
  const blockOf = (row: CouponRow): Block =>
    row.kind === 'ad'
      ? {
          id: row.id,
          kind: row.kind,
          content: (
            <BannerAds
              key={row.id}
              adData={row.ad}
              index={isListView ? row.index : undefined}
              type={BANNER_TYPE.MEDIUM_BANNER}
              isComingFromCouponScreen
              handleBannerAdImpression={handleBannerAdImpression}
            />
          ),
        }
      : couponBlock(row, page.couponListType)

  return (
    <View style={styles.body}>
      {/* Ads below the loader don't count as seen. */}
      <ScrolledAwayContext value={page.isLoading}>
        <BlockList
          ref={list}
          testID="CouponCategoryList:Data"
          ListHeaderComponent={
            <View>
              <KXStoreHeader />
              <BannerAds
                adData={page.thinBanner}
                isAwaited={page.isBannerAwaited}
                type={BANNER_TYPE.THIN_BANNER}
                handleBannerAdImpression={handleBannerAdImpression}
              />
              <ListTitle title={title} />
            </View>
          }
          data={[header, ...couponRowsOf(page.entries, isListView).map(blockOf)]}
          refreshing={page.refreshing}
          onRefresh={page.onRefresh}
        />
      </ScrolledAwayContext>
      {/* Covers the list instead of replacing it, so that the scroll position stays. */}
      {page.isLoading && <KXLoader testID="CouponCategoryList:Loader" style={styles.loader} />}
    </View>
  )
}

/**
 * The body has to fill its parent, because the absolutely placed loader covers the body and
 * nothing beyond it. The loader's white ground hides the old rows.
 */
const styles = StyleSheet.create({
  body: {flex: 1},
  loader: {
    ...StyleSheet.absoluteFill,
    zIndex: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: readColor(Core.white),
  },
})
