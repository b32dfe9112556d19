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

/** Indexes in the list include the banner ads between the coupons. */
export type CouponListEntry = CouponRecord | BannerAdRecord

const cachedTypes: string[] = Object.values(CouponListType).filter(
  type => type !== CouponListType.SIMILAR_COUPONS_LIST,
)
const hasCache = (listType?: string): listType is CouponListType =>
  listType !== undefined && cachedTypes.includes(listType)

/** A list of any other type is saved as the list of all coupons. */
export const saveCouponsInStorage = (list: CouponListEntry[] | null | undefined, listType?: string) =>
  LocalStorage.saveItem(hasCache(listType) ? listType : CouponListType.ALL_COUPON_LIST, list)

/** For any other type, this reads COUPONS_LIST, which isn't where `saveCouponsInStorage` saves it. */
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

/** Tells banner ads from the coupons or products around them. Only some ads have an image of their own. */
export const isBannerAd = (entry: {id?: string; appImage?: string}): entry is BannerAdRecord =>
  Boolean(entry.appImage) ||
  String(entry.id).includes('shotgun') ||
  'inHouseAd' in entry ||
  'headingText' in entry ||
  'coupons' in entry

/** The list can contain a coupon several times, because ads contain coupons too. All copies are changed. */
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
 * Updates the cached list after a successful clip or unclip. The coupon is found by its id, because its index may have
 * changed. Without an id, the index is used.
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

// Other stored values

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

/** A response without a wallet keeps the stored one. */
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

// Headers and parameters of coupon, catalogue and favourites requests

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

/** Inserts an ad after every fourth item, as long as there are any. Inserted ads are removed from `ads`. */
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

// The ids of the coupons with a pending clip, as a string with a comma before each id

export const getInProgressCoupon = (inProgress: string, couponId: string) => `${inProgress},${couponId}`

export const isCouponIdInProgress = (inProgress: string, couponId: string) =>
  inProgress.includes(`,${couponId}`)

export const removeCouponIdInProgress = (inProgress: string, couponId: string) =>
  inProgress.replace(`,${couponId}`, '')
