/*
 * Keeps the hub's active tab and builds the blocks for it. Route parameters choose the tab at the
 * start and whenever a new object arrives; after that, taps on the row of tabs change it. The
 * three list tabs hold their state side by side, and contentOf picks the blocks of the active one.
 */
import {useEffect, useState} from 'react'
import {useAppDispatch} from '@/slices/hooks'
import {navigationOnClickOfCancel} from '@/slices/search'
import {type Block, block} from '../BlockList'
import {CouponCategories} from './CouponCategories'
import {type HubParams, HubTab, tabAskedFor} from './hubTabs'
import {associateOffersTab, clippedTab, expiringSoonTab} from './listTabs'
import {SearchCoupons} from './SearchCoupons'
import {clippedBlocks, expiringSoonHeading, offerBlocks} from './tabBlocks'
import {useListTab} from './useListTab'

/** The row of tabs, followed by the blocks of the active one. */
export const useSearchCoupons = (params: HubParams, pulls: number) => {
  const dispatch = useAppDispatch()
  const [activeTab, setActiveTab] = useState<number>(tabAskedFor(params) ?? HubTab.RECOMMENDED)
  // Compared by reference, so that opening the same link again selects its tab again.
  const [heededParams, setHeededParams] = useState(params)
  // State is set during render, so React renders again before it shows the old tab. Storing the
  // new params is what ends the loop. Params that ask for no tab leave the current one: on tab 1,
  // undefined keeps tab 1.
  if (params !== heededParams) {
    setHeededParams(params)
    setActiveTab(tabAskedFor(params) ?? activeTab)
  }

  // All three are called on each render, as hooks require; the flag decides which one loads. On
  // the recommended tab none does.
  const clipped = useListTab(clippedTab, activeTab === HubTab.CLIPPED, pulls)
  const associateOffers = useListTab(associateOffersTab, activeTab === HubTab.ASSOCIATE_OFFERS, pulls)
  const expiringSoon = useListTab(expiringSoonTab, activeTab === HubTab.EXPIRING_SOON, pulls)

  useEffect(() => {
    dispatch(navigationOnClickOfCancel({isCancel: false}))
  }, [dispatch])

  // The button in an empty tab leads back to the first tab within the hub, without navigation.
  const onAllCategoriesClick = () => setActiveTab(HubTab.RECOMMENDED)
  const contentOf = () => {
    switch (activeTab) {
      case HubTab.CLIPPED:
        return clippedBlocks(clipped, onAllCategoriesClick)
      case HubTab.ASSOCIATE_OFFERS:
        return offerBlocks(associateOffers, onAllCategoriesClick)
      case HubTab.EXPIRING_SOON:
        return offerBlocks(expiringSoon, onAllCategoriesClick, expiringSoonHeading(pulls))
      default:
        return [block('recommended', <CouponCategories pulls={pulls} />)]
    }
  }

  const blocks: Block[] = [
    block('tabs', <SearchCoupons activeTab={activeTab} selectedTab={setActiveTab} />),
    ...contentOf(),
  ]
  return {activeTab, blocks}
}
