/*
 * Constant data that drives the tabs: useListTab sends the request with its action, and the block
 * builders take the list type and the empty texts from the same object. The objects are also
 * compared by identity, so a copy of clippedTab would not count as the clipped tab. Titles are
 * localized once, when the module loads, but subtitles are kept as keys and localized when the
 * block is built.
 */
import {getLocalizedString} from '@/localization/localization'
import {CouponListType} from '@/localStorage/constants'
import {
  GET_ASSOCIATE_OFFER_COUPONS_ACTION,
  GET_COUPONS,
  GET_EXPIRING_SOON_COUPONS_ACTION,
} from '@/requests/actions'
import {CLIPPED} from '@/utils/constants/coupons'

// The three tabs that list coupons, each with its request, its name in analytics and its texts for an empty list.

export const clippedTab = {
  action: GET_COUPONS,
  request: {states: [CLIPPED], couponListType: CouponListType.CLIPPED_COUPONS_LIST},
  couponType: CLIPPED,
  empty: {
    title: getLocalizedString('clippedCoupons.noClippedCoupons'),
    subTitleKey: 'clippedCoupons.couponsInstruction',
  },
} as const

export const expiringSoonTab = {
  action: GET_EXPIRING_SOON_COUPONS_ACTION,
  request: {expiringSoon: true, couponListType: CouponListType.EXPIRING_SOON_COUPONS_LIST},
  couponType: getLocalizedString('couponsForYou.expiringHeaderTitle'),
  empty: {
    title: getLocalizedString('couponsForYou.noExpiringSoonTitle'),
    subTitleKey: 'couponsForYou.noExpiringSoonSubTitle',
  },
} as const

/**
 * The subtitle key is spelled out as undefined because TypeScript rejects reading a property that
 * one member of the ListTab union lacks.
 */
export const associateOffersTab = {
  action: GET_ASSOCIATE_OFFER_COUPONS_ACTION,
  request: {associateExclusive: true, couponListType: CouponListType.ASSOCIATE_OFFER_COUPONS_LIST},
  couponType: getLocalizedString('commonCouponTexts.associateOffer'),
  empty: {title: getLocalizedString('couponsForYou.noAssociateOffers'), subTitleKey: undefined},
} as const

export type ListTab = typeof clippedTab | typeof expiringSoonTab | typeof associateOffersTab
