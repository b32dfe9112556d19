/*
 * Runs the coupon storage helpers against a mocked device that is reset before each test, so cases
 * that depend on stored lists, a profile or a login save them first. They cover edits of a cached
 * list after a clip or unclip, the distinction between ads and coupons, and the fallback for list
 * types without a cache. The rest checks request headers and parameters, the placing of ads in a
 * grid and the string of pending clips.
 */
import {CouponListType, StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {device, resetDevice} from '@/platform/__mocks__/device'
import {
  type CouponListEntry,
  couponHeaders,
  couponParams,
  favHeaders,
  getCombinedProductsWithAds,
  getCouponIndex,
  getCouponsFromStorage,
  getInProgressCoupon,
  isBannerAd,
  isCouponIdInProgress,
  removeCouponIdInProgress,
  saveCouponsInStorage,
  updateCouponsData,
} from './couponStorage'

const {ALL_COUPON_LIST, CLIPPED_COUPONS_LIST, COUPONS_LIST, SIMILAR_COUPONS_LIST} = CouponListType

beforeEach(resetDevice)

describe('a confirmed clip or unclip', () => {
  // The ad and the last coupon share the id 3, so an edit for '3' must change the coupon and leave
  // the ad alone. The ad is reached only through the coupon inside it, id 4.
  const list: CouponListEntry[] = [
    {id: '1', state: 'AVAILABLE'},
    {id: '3', appImage: 'ad.png', coupons: [{id: '4', state: 'AVAILABLE'}]},
    {id: '2', state: 'AVAILABLE'},
    {id: '3', state: 'AVAILABLE'},
  ]
  /** The id and state of each stored entry. */
  const read = (listType: string) =>
    getCouponsFromStorage(listType)?.map(entry =>
      'coupons' in entry
        ? `ad ${entry.coupons?.map(({id, state}) => `${id} ${state}`)}`
        : `${entry.id} ${'state' in entry && entry.state}`,
    )
  const [one, ad, two, three] = ['1 AVAILABLE', 'ad 4 AVAILABLE', '2 AVAILABLE', '3 AVAILABLE']

  // Where an id is given, the index 0 points to another entry, coupon 1, and must be ignored. The
  // numeric 4 matches the stored '4' because ids are compared as strings.
  it.each([
    ['by position', 'CLIP', 2, ALL_COUPON_LIST, undefined, [one, ad, '2 CLIPPED', three]],
    ['by id, wherever it stands', 'CLIP', 0, ALL_COUPON_LIST, '3', [one, ad, two, '3 CLIPPED']],
    ['by id in an ad', 'CLIP', 0, ALL_COUPON_LIST, 4, [one, 'ad 4 CLIPPED', two, three]],
    ['in the clipped list, by position', 'UNCLIP', 2, CLIPPED_COUPONS_LIST, undefined, [one, ad, three]],
    ['in the clipped list, by id', 'UNCLIP', 0, CLIPPED_COUPONS_LIST, '2', [one, ad, three]],
    ['of an id that is gone', 'UNCLIP', 0, CLIPPED_COUPONS_LIST, '9', [one, ad, two, three]],
    ['past the end', 'UNCLIP', 4, CLIPPED_COUPONS_LIST, undefined, [one, ad, two, three]],
    ['before the beginning', 'UNCLIP', -1, CLIPPED_COUPONS_LIST, undefined, [one, ad, two, three]],
  ])('edits the cached list %s', (_, action, index, listType, id, expected) => {
    saveCouponsInStorage(list, listType)
    updateCouponsData(action, index, listType, id)
    expect(read(listType)).toEqual(expected)
  })

  it('marks the tile as well as the ad above it that offers the same coupon', () => {
    saveCouponsInStorage([...list, {id: '4', state: 'AVAILABLE'}], ALL_COUPON_LIST)
    // Position 4 is the tile alone; the copy inside the ad is reached by the id.
    updateCouponsData('CLIP', 4, ALL_COUPON_LIST, '4')
    expect(read(ALL_COUPON_LIST)).toEqual([one, 'ad 4 CLIPPED', two, three, '4 CLIPPED'])
  })

  it('takes out each of two coupons that were unclipped at once', () => {
    saveCouponsInStorage([{id: 'A'}, {id: 'B'}, {id: 'C'}], CLIPPED_COUPONS_LIST)
    updateCouponsData('UNCLIP', 0, CLIPPED_COUPONS_LIST, 'A')
    // With A gone the list is B, C, so index 1 now points to C. The id makes sure that B is
    // removed.
    updateCouponsData('UNCLIP', 1, CLIPPED_COUPONS_LIST, 'B')
    expect(getCouponsFromStorage(CLIPPED_COUPONS_LIST)).toEqual([{id: 'C'}])
  })

  it('changes no other list when the type has no cache of its own', () => {
    saveCouponsInStorage([{id: '1'}], COUPONS_LIST)
    saveCouponsInStorage(list, ALL_COUPON_LIST)
    // A copy, because comparing the live store with itself would pass whatever had changed.
    const before = new Map(device.store)
    // Without the early return for such types, the list would be read from COUPONS_LIST and saved
    // over ALL_COUPON_LIST.
    for (const listType of [SIMILAR_COUPONS_LIST, '']) updateCouponsData('CLIP', 0, listType)
    expect(device.store).toEqual(before)
  })
})

// For `inHouseAd` the presence of the field counts, so even 'no' marks an ad. For `appImage` the
// value counts, so the empty one in the last case leaves a coupon.
it.each([
  ['a picture', {id: '1', appImage: 'ad.png'}, true],
  ['words only', {id: '1', headingText: 'Batteries, 8 for $4.25'}, true],
  ['an outside advertiser’s coupon', {id: '1', inHouseAd: 'no', coupons: [{id: '4'}]}, true],
  ['an id for product lists', {id: 'shotgun-1'}, true],
  ['a coupon', {id: '1', offerGroup: 'IBOTTA', appImage: ''}, false],
])('tells the ads in a list: %s', (_, entry, expected) => {
  expect(isBannerAd(entry)).toBe(expected)
})

it('saves and reads a list without a cache of its own in two places', () => {
  saveCouponsInStorage([{id: '1'}], SIMILAR_COUPONS_LIST)
  expect(getCouponsFromStorage(ALL_COUPON_LIST)).toEqual([{id: '1'}])
  // Saving falls back to ALL_COUPON_LIST, but reading falls back to COUPONS_LIST, where nothing
  // has been saved.
  expect(getCouponsFromStorage(SIMILAR_COUPONS_LIST)).toBeNull()
  // Without a type, the index is looked up in COUPONS_LIST too, and the missing list gives -1.
  expect([getCouponIndex('1', ALL_COUPON_LIST), getCouponIndex('1')]).toEqual([0, -1])
})

describe('requests', () => {
  const profile = {cid: '7', ciamId: 'ciam', iamAssociateCode: '123456789'}
  const asShopper = {ciamuuid: 'ciam', 'Associate-Id': '123456789'}

  // 'Media-Property-Id' is expected only where `sortBy` is absent. The last profile has a
  // `ciamId`, but neither a `cid` nor a login, so the shopper counts as unknown and no `ciamuuid`
  // is sent.
  it.each([
    ['a guest who sorts', null, false, {sortBy: 'NEWEST'}, {}],
    ['a guest', null, false, {}, {'Media-Property-Id': '144058'}],
    ['a shopper', profile, true, {shopperToken: 't', sortBy: 'NEWEST'}, {'X-Auth-Token': 't', ...asShopper}],
    ['a profile without customer id', {ciamId: 'ciam'}, false, {sortBy: 'NEWEST'}, {}],
  ])('carry the coupon headers of %s', (_, stored, isLoggedIn, params, expected) => {
    LocalStorage.saveItem(StorageKeys.USER_PROFILE, stored)
    if (isLoggedIn) LocalStorage.saveItem(StorageKeys.IS_USER_LOGGED_IN, true)
    expect(couponHeaders(params)).toEqual({...expected, feature: 'ibotta'})
  })

  it('carry customer and boosted coupons, and for favourites the system and the shopper', () => {
    device.system = 'android'
    LocalStorage.saveItem(StorageKeys.BOOSTED_COUPON_IDS, [5])
    LocalStorage.saveItem(StorageKeys.USER_PROFILE, profile)
    // A guest gets the boosted ids even though `withBoost` is false. After the login below, the
    // same call leaves them out.
    expect(couponParams({size: 3}, false)).toEqual({size: 3, cid: 'guest', boostIds: [5]})
    // The stored `cid` isn't enough here: unlike `couponHeaders`, `favHeaders` adds the shopper
    // only after a login.
    expect(favHeaders()).toEqual({'Media-Property-Id': '144059'})

    LocalStorage.saveItem(StorageKeys.IS_USER_LOGGED_IN, true)
    expect(couponParams({size: 3})).toEqual({size: 3, cid: '7', boostIds: [5]})
    expect(couponParams({size: 3}, false)).toEqual({size: 3, cid: '7'})
    expect(couponParams()).toBeUndefined()
    expect(favHeaders()).toEqual({'Media-Property-Id': '144059', ciamuuid: 'ciam'})
  })
})

// An ad follows the item at zero-based position p if p + offset + 1 is divisible by 4. Offset 1
// gives positions 2 and 6, so items 3 and 7. Offset 2 gives 1, 5 and 9, so a third ad follows the
// last item.
it.each([
  [0, '1 2 3 4 a 5 6 7 8 b 9 10', 2],
  [1, '1 2 3 a 4 5 6 7 b 8 9 10', 2],
  [2, '1 2 a 3 4 5 6 b 7 8 9 10 c', 3],
])('puts an ad after every fourth item, offset %i', (offset, expected, count) => {
  const ads = ['a', 'b', 'c', 'd', 'e']
  const items = Array.from({length: 10}, (_, index) => index + 1)
  expect(getCombinedProductsWithAds(ads, items, offset)?.join(' ')).toBe(expected)
  // Placed ads are shifted off the caller's own array, which leaves the remaining ones for a later
  // call.
  expect(ads).toHaveLength(5 - count)
  expect(LocalStorage.getItem(StorageKeys.VISIBLE_BANNER_AD_COUNT)).toBe(count)
})

it('lists the coupons whose clip is under way', () => {
  const inProgress = getInProgressCoupon(getInProgressCoupon('', '12'), '345')
  // '45' is the end of '345', but the search includes the comma, and ',45' doesn't occur in
  // ',12,345'.
  expect([isCouponIdInProgress(inProgress, '345'), isCouponIdInProgress(inProgress, '45')]).toEqual([
    true,
    false,
  ])
  expect(removeCouponIdInProgress(inProgress, '12')).toBe(',345')
})
