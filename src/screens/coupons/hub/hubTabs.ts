/*
 * Maps route parameters to one of the four hub tabs and builds the tab labels, with the HubTab
 * numbers serving as positions in the label array, so both have to keep the same order.
 */
import {getLocalizedString} from '@/localization/localization'
import type {ScreenProps} from '@/types/routes'
import type {CouponWalletRecord} from '@/types/user'
import {AirshipURL} from '@/utils/appLinks'
import {SEARCH_COUPONS_IBOTTA_TABS} from '@/utils/constants/coupons'
import {UNIVERSAL_LINK} from '@/utils/constants/links'

export type HubParams = ScreenProps<'coupons'>['route']['params']

export const HubTab = {RECOMMENDED: 0, CLIPPED: 1, ASSOCIATE_OFFERS: 2, EXPIRING_SOON: 3} as const

/** The tab that a link or a caller asks for, if any. */
export const tabAskedFor = ({isComingFromDeepLink, deepLinkData = '', isExpiringSoonTab}: HubParams = {}) => {
  // Undefined means no wish, so the caller can keep its tab. A link does get a tab: RECOMMENDED if
  // nothing in it matches.
  if (!isComingFromDeepLink) return isExpiringSoonTab ? HubTab.EXPIRING_SOON : undefined
  const clippedLinks = [AirshipURL.COUPONS_CLIPPED_TAB, UNIVERSAL_LINK.TAVLO_COUPONS_ACTIVITY]
  if (clippedLinks.some(link => deepLinkData.includes(link))) return HubTab.CLIPPED
  return deepLinkData.includes(AirshipURL.COUPONS_EXPIRING_TAB) ? HubTab.EXPIRING_SOON : HubTab.RECOMMENDED
}

export const tabLabelsOf = (wallet: CouponWalletRecord | null) =>
  SEARCH_COUPONS_IBOTTA_TABS.map((label, index) => {
    // A wallet without a clipped summary still gives a count of 0; without a wallet the plain
    // label stays.
    if (index !== HubTab.CLIPPED || !wallet) return label
    const count = wallet.clippedSummary?.clippedCount ?? 0
    return `${getLocalizedString('searchCoupons.clipped')}${count}${getLocalizedString('searchCoupons.closingBracket')}`
  })
