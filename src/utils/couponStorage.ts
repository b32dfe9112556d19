import {getCidValue} from '@/config/configuration'
import {isAndroid, MediaPropertyId} from '@/config/device'
import {CouponListType, StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {readProfile} from '@/localStorage/profile'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import type {BannerAdRecord} from '@/types/bannerAd'
import type {ClipAction, ClipRequestBody, CouponRecord} from '@/types/coupon'
import type {CouponWalletRecord, CouponWalletSummary} from '@/types/user'
import {AVAILABLE, CLIP, CLIPPED} from './constants/coupons'
import {getParsedDate} from './dates'

// The cached lists

/** Positions count the banner ads that stand between the coupons. */
export type CouponListEntry = CouponRecord | BannerAdRecord

const cachedTypes: string[] = Object.values(CouponListType).filter(
  type => type !== CouponListType.SIMILAR_COUPONS_LIST,
)
const hasCache = (listType?: string): listType is CouponListType =>
  listType !== undefined && cachedTypes.includes(listType)

/** A list of any other type is saved as the list of all coupons. */
export const saveCouponsInStorage = (list: CouponListEntry[] | null | undefined, listType?: string) =>
  LocalStorage.saveItem(hasCache(listType) ? listType : CouponListType.ALL_COUPON_LIST, list)

/** For any other type the list is read from COUPONS_LIST, unlike in the save. */
export const getCouponsFromStorage = (listType?: string) =>
  LocalStorage.getItem<CouponListEntry[]>(hasCache(listType) ? listType : CouponListType.COUPONS_LIST)

export const updateCouponState = <Entry extends CouponListEntry>(
  list: Entry[],
  actionType: string,
  index: number,
): Entry[] =>
  list.map((entry, position) =>
    position === index ? {...entry, state: actionType === CLIP ? CLIPPED : AVAILABLE} : entry,
  )

const applyAction = <Entry extends CouponListEntry>(
  list: Entry[],
  actionType: string,
  index: number,
  listType: CouponListType,
) =>
  listType === CouponListType.CLIPPED_COUPONS_LIST ||
  listType === CouponListType.CLIPPED_EXPIRING_COUPONS_LIST
    ? list.filter((_, position) => position !== index)
    : updateCouponState(list, actionType, index)

/** Tells the ads from the coupons or products that they stand between; only some have a picture of their own. */
export const isBannerAd = (entry: {id?: string; appImage?: string}): entry is BannerAdRecord =>
  Boolean(entry.appImage) ||
  String(entry.id).includes('shotgun') ||
  'inHouseAd' in entry ||
  'headingText' in entry ||
  'coupons' in entry

/** An ad may offer a coupon that has a tile of its own too: every copy changes. */
const applyActionById = (
  list: CouponListEntry[],
  actionType: string,
  couponId: string | number,
  listType: CouponListType,
) => {
  const isCoupon = ({id}: {id: string}) => String(id) === String(couponId)
  const offersCoupon = (entry: CouponListEntry) =>
    isBannerAd(entry) ? entry.coupons?.some(isCoupon) : isCoupon(entry)
  if (!list.some(offersCoupon)) return null

  const edit = (coupon: CouponRecord) =>
    isCoupon(coupon) ? applyAction([coupon], actionType, 0, listType) : [coupon]
  return list.flatMap<CouponListEntry>(entry => {
    if (!isBannerAd(entry)) return edit(entry)
    return offersCoupon(entry) ? {...entry, coupons: entry.coupons?.flatMap(edit)} : entry
  })
}

/**
 * Writes a confirmed clip or unclip into the cached list. With its id the coupon is found wherever it stands by
 * now; without one the position counts.
 */
export const updateCouponsData = (
  actionType: string,
  couponIndex: number,
  listType: string = CouponListType.ALL_COUPON_LIST,
  couponId?: string | number,
) => {
  if (!hasCache(listType)) return null
  const list = getCouponsFromStorage(listType)
  if (couponId !== undefined) {
    const changed = list && applyActionById(list, actionType, couponId, listType)
    if (changed) saveCouponsInStorage(changed, listType)
    return changed ?? list
  }
  const updated = list?.[couponIndex] ? applyAction(list, actionType, couponIndex, listType) : list
  saveCouponsInStorage(updated, listType)
  return updated
}

export const getCouponIndex = (couponId: string, listType?: string) =>
  getCouponsFromStorage(listType)?.findIndex(({id}) => id === couponId) ?? -1

// Values around the lists

export const saveClippedCouponDate = (date: Date) => {
  const refreshed = getParsedDate(date)
  LocalStorage.saveItem(StorageKeys.CLIPPED_REFRESH_DATE, refreshed)
  return refreshed
}

export const getClippedCouponsDate = () =>
  LocalStorage.getItem<string>(StorageKeys.CLIPPED_REFRESH_DATE) ?? ''

export const saveRecommendationToken = (token?: string) =>
  LocalStorage.saveItem(StorageKeys.RECOMMENDATION_TOKEN, token)

const getWallet = () => LocalStorage.getItem<CouponWalletRecord>(StorageKeys.IBOTTA_COUPON_WALLET)

/** An answer without a wallet leaves the last one. */
export const saveWallet = (wallet?: CouponWalletRecord) => {
  if (wallet) LocalStorage.saveItem(StorageKeys.IBOTTA_COUPON_WALLET, wallet)
}

export const getClippedCouponCount = () => getWallet()?.clippedSummary?.clippedCount || 0

/** @public */
export const updateClippedData = (clippedValue: number) => {
  const summary = LocalStorage.getItem<CouponWalletSummary>(StorageKeys.COUPON_WALLET)
  if (!summary?.clippedData) return
  const clippedData = {
    ...summary.clippedData,
    clippedCount: (summary.clippedData.clippedCount ?? 0) + 1,
    clippedValue: (summary.clippedData.clippedValue ?? 0) + clippedValue,
  }
  LocalStorage.saveItem(StorageKeys.COUPON_WALLET, {...summary, clippedData})
}

/** @public */
export const updateIbottaClippedCount = (actionType: ClipAction) => {
  const wallet = getWallet()
  if (!wallet?.clippedSummary) return
  const count = wallet.clippedSummary.clippedCount ?? 0
  const clippedCount = actionType === CLIP ? count + 1 : Math.max(count - 1, 0)
  LocalStorage.saveItem(StorageKeys.IBOTTA_COUPON_WALLET, {
    ...wallet,
    clippedSummary: {...wallet.clippedSummary, clippedCount},
  })
}

// What coupon, catalogue and favourites requests carry

const mediaPropertyHeader = () => ({
  'Media-Property-Id': isAndroid() ? MediaPropertyId.ANDROID : MediaPropertyId.IOS,
})

export const couponHeaders = (params?: {sortBy?: string; shopperToken?: string}): Record<string, string> => {
  const profile = readProfile()
  const isKnown = isUserAlreadyLoggedIn() || Boolean(profile?.cid)
  return {
    ...(!params?.sortBy && mediaPropertyHeader()),
    ...(params?.shopperToken && {'X-Auth-Token': params.shopperToken}),
    ...(isKnown && profile?.ciamId && {ciamuuid: profile.ciamId}),
    ...(isKnown && profile?.iamAssociateCode && {'Associate-Id': profile.iamAssociateCode}),
    feature: 'ibotta',
  }
}

export const favHeaders = (): Record<string, string> => {
  const ciamId = isUserAlreadyLoggedIn() && readProfile()?.ciamId
  return {...mediaPropertyHeader(), ...(ciamId && ciamId.trim() !== '' && {ciamuuid: ciamId})}
}

export const couponParams = <Params extends object>(params?: Params, withBoost = true) => {
  if (!params) return undefined
  const isLoggedIn = isUserAlreadyLoggedIn()
  const boostIds = LocalStorage.getItem<number[] | ''>(StorageKeys.BOOSTED_COUPON_IDS) ?? undefined
  return {
    ...params,
    cid: isLoggedIn ? getCidValue() : 'guest',
    ...((withBoost || !isLoggedIn) && {boostIds}),
  }
}

export const clipUnclipRequestBody = (clip: {
  actionType: ClipAction
  selectionToken: string
}): ClipRequestBody => ({
  cid: getCidValue(),
  action: clip.actionType,
  selectionToken: clip.selectionToken,
})

// Banner ads in a grid

/** An ad follows every fourth item as long as there are any; those used are taken out of the given list. */
export const getCombinedProductsWithAds = <Ad, Item>(ads: Ad[], items: Item[] | undefined, offset = 0) => {
  let count = 0
  const combined = items?.flatMap<Ad | Item>((item, position) => {
    if ((position + offset + 1) % 4 !== 0 || ads.length === 0) return [item]
    count += 1
    return [item, ads.shift()!]
  })
  LocalStorage.saveItem(StorageKeys.VISIBLE_BANNER_AD_COUNT, count)
  return combined
}

// The coupons whose clip is under way, as a text: a comma and the id for each

export const getInProgressCoupon = (inProgress: string, couponId: string) => `${inProgress},${couponId}`

export const isCouponIdInProgress = (inProgress: string, couponId: string) =>
  inProgress.includes(`,${couponId}`)

export const removeCouponIdInProgress = (inProgress: string, couponId: string) =>
  inProgress.replace(`,${couponId}`, '')
