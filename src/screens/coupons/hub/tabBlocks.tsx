/*
 * Turns the state from useListTab into the ordered blocks of a hub tab. clippedBlocks and
 * offerBlocks each choose between the loader, the empty text and the coupons, and both build the
 * latter two with emptyBlock and listBlocks. They differ in what stays visible during a load.
 */
import {ViewDivider} from '@/components/layout/ViewDivider'
import {CouponListHeader} from '@/components/organisms/couponTiles/CouponListHeader'
import {couponRowsOf} from '@/components/organisms/couponTiles/couponRows'
import {LoaderBand} from '@/components/organisms/couponTiles/LoaderBand'
import {UnclipNotice} from '@/components/organisms/couponTiles/UnclipNotice'
import {HD} from '@/components/tokens/scaling'
import {getLocalizedString} from '@/localization/localization'
import {type Block, block, couponBlock} from '../BlockList'
import {ListTitle} from '../ListTitle'
import {ClippedFooter} from './ClippedFooter'
import {NoActiveCoupons} from './NoActiveCoupons'
import {TrendingCoupon} from './TrendingCoupon'
import type {useListTab} from './useListTab'

// A tab's content is a list of blocks, so that the hub scrolls and recycles as one list.

type TabState = ReturnType<typeof useListTab>

/**
 * These two depend on no state, so they are built once and each render reuses the same objects.
 */
const loader = block('loader', <LoaderBand />)
const gap = block('gap', <ViewDivider style={{height: HD(20), marginVertical: 0}} />)

/**
 * The count comes from the coupons and not from the rows, so it stays right whatever couponRowsOf
 * makes of them in the chosen view.
 */
const listBlocks = (state: TabState, rowLabel?: string): Block[] => [
  block(
    'listHeader',
    <CouponListHeader
      count={state.coupons.length}
      sortSelected={state.sortLabel}
      onApplySort={state.onApplySort}
      showList={state.isListView}
      onListViewToggleOptionChange={state.setIsListView}
    />,
  ),
  ...(state.isNoticeShown ? [block('notice', <UnclipNotice onDismiss={state.hideNotice} />)] : []),
  ...couponRowsOf(state.coupons, state.isListView).map(row =>
    couponBlock(row, state.tab.request.couponListType, rowLabel),
  ),
]

/**
 * The associate offers have no subtitle key, so the lookup is skipped and the subtitle stays
 * undefined.
 */
const emptyBlock = ({tab: {empty}}: TabState, onAllCategoriesClick: () => void) =>
  block(
    'empty',
    <NoActiveCoupons
      title={empty.title}
      subTitle={empty.subTitleKey && getLocalizedString(empty.subTitleKey)}
      onAllCategoriesClick={onAllCategoriesClick}
    />,
  )

export const clippedBlocks = (state: TabState, onAllCategoriesClick: () => void): Block[] => {
  // The footer ends all three results, so it stays on screen while the tab loads and when it is
  // empty.
  const footer = block('clippedFooter', <ClippedFooter refresh={state.refresh} />)
  // Tested before the length, so that a first load with no coupons yet shows the loader and not
  // the empty text. Coupons already held are hidden too, unlike in offerBlocks.
  if (state.isLoading) return [loader, footer]
  if (state.coupons.length === 0) return [emptyBlock(state, onAllCategoriesClick), footer]
  return [...listBlocks(state, getLocalizedString('accessibilityLabel.clippedCouponView')), footer]
}

/** The coupons of the last visit are shown below the loader. */
export const offerBlocks = (
  state: TabState,
  onAllCategoriesClick: () => void,
  above: Block[] = [],
): Block[] => {
  // Without coupons the blocks in `above` are dropped as well, so an empty expiring tab has no
  // heading.
  if (state.coupons.length === 0) return [state.isLoading ? loader : emptyBlock(state, onAllCategoriesClick)]
  return [...(state.isLoading ? [loader] : []), ...above, ...listBlocks(state), gap]
}

/**
 * The count of pulls is handed on because TrendingCoupon loads its own coupons, separately from
 * the tab's list.
 */
export const expiringSoonHeading = (pulls: number): Block[] => [
  block('clippedExpiring', <TrendingCoupon isExpiringSoonTab pulls={pulls} />),
  block(
    'expiringTitle',
    <ListTitle
      testID="ExpiringSoonCouponsComponent:ListHeaderTitleTestID"
      title={getLocalizedString('couponsForYou.expiringHeaderTitle')}
    />,
  ),
]
