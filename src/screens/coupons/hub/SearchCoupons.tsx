import {tabLabelsOf} from './hubTabs'
import {KXTopTabs} from './KXTopTabs'
import {useStoredWallet} from './useStoredWallet'

type SearchCouponsProps = {activeTab: number; selectedTab: (index: number) => void}

/** The hub's tabs, with the wallet's count of clipped coupons. */
export function SearchCoupons(props: SearchCouponsProps) {
  const tabs = tabLabelsOf(useStoredWallet())
  return <KXTopTabs testID="SearchCouponsTopTabs:TobTabs" tabs={tabs} {...props} />
}
