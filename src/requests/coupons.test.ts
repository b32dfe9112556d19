/*
 * Dispatches coupon requests to the real store, with a sandbox answering for the server, and
 * checks what reaches the slices, the device storage, the events and the alerts. Most tests first
 * load the full list, then change how the sandbox answers and dispatch a clip. The store and the
 * mock device are shared by all tests, so both are reset and a user is signed in before each one.
 * Since requests run in the background, the tests wait for a flag or for the end of a request
 * before they check the outcome.
 */
import {waitFor} from '@testing-library/react-native'
import {sandbox} from '@/test/sandbox'
import {LocalStorage} from '@/localStorage/kxStorage'
import {logOutUser} from '@/localStorage/session'
import {device, resetDevice} from '@/platform/__mocks__/device'
import {resetAuthToastError} from '@/slices/error'
import type {CouponRecord} from '@/types/coupon'
import {
  getClippedCouponCount,
  getCouponsFromStorage,
  isBannerAd,
  saveCouponsInStorage,
} from '@/utils/couponStorage'
import {saveUserDataInStorage} from '@/utils/userStorage'
import {CLIP_COUPON, GET_COUPON_WALLET, GET_COUPONS, GET_SIMILAR_COUPONS, RESET_ALL_STATE} from './actions'
import {whenRequestEnds} from './requestEnds'
import {store} from './store'

const coupons = () => store.getState().couponsReducer
const cachedList = () => LocalStorage.getItem<CouponRecord[]>('ALL_COUPON_LIST') ?? []
/**
 * A clip sends the selection token, so coupons without one are left out, as are those that are not
 * available.
 */
const clippable = () =>
  cachedList().filter(({state, selectionToken}) => state === 'AVAILABLE' && selectionToken)
const listPath = '/coupons-exp-svc/v2/coupons'

/**
 * Waits for true first, because the flag is also false before the request starts and a single wait
 * for false could pass too early. The saga saves the list before it puts the success, so the list
 * can be read from storage once this resolves.
 */
const loadAllCoupons = async (showAds = false) => {
  store.dispatch(GET_COUPONS({couponListType: 'ALL_COUPON_LIST', showAds}))
  await waitFor(() => expect(coupons().allLoading).toBe(true))
  await waitFor(() => expect(coupons().allLoading).toBe(false))
}

// Signing in comes last, since the logout before it would end the new session again.
beforeEach(() => {
  resetDevice()
  logOutUser()
  store.dispatch(RESET_ALL_STATE())
  store.dispatch(resetAuthToastError())
  saveUserDataInStorage(sandbox.user(), 'test', true)
})

it('mixes the ads into the list on the device', async () => {
  // Ads are requested only if this switch and showAds are both on.
  LocalStorage.saveItem('isBannerAdEnabled', {value: true})
  await loadAllCoupons(true)
  // Collects the positions of the ads, counted from 0. Positions 4 and 9 mean that four coupons
  // stand before the first ad and four more between the first and the second.
  const places = cachedList().flatMap((entry, place) => (isBannerAd(entry) ? [place] : []))
  expect(places.slice(0, 2)).toEqual([4, 9])
  expect(LocalStorage.getItem('visibleBannerAdCount')).toBe(places.length)
})

it('asks for the ads beside the coupons, and gives up on a slow ad service', async () => {
  const ads = '/marketing-exp-svc/v1/platform/'
  LocalStorage.saveItem('isBannerAdEnabled', {value: true})
  sandbox.answer({method: 'GET', path: listPath, delay: 2000})
  sandbox.answer({method: 'POST', path: `${ads}*`, delay: 20_000})
  const started = Date.now()
  // Not awaited yet, because the next checks must run while the coupons are still on their way.
  const loading = loadAllCoupons(true)
  await waitFor(() => expect(sandbox.requests(ads)).toHaveLength(1))
  // The coupons are held back for two seconds, so their request still has status 0 here. The ads
  // were thus requested without waiting for the coupons.
  expect(sandbox.requests(listPath)).toMatchObject([{status: 0}])
  await loading
  // Needed beside the next check, which an empty list would pass as well.
  expect(cachedList().length).toBeGreaterThan(0)
  expect(cachedList().some(isBannerAd)).toBe(false)
  // Without its own timeout the request takes ten seconds.
  expect(Date.now() - started).toBeLessThan(8000)
})

// All four flags are checked, though the request was for expiring coupons: no list may stay busy
// after a failure, whichever one was asked for.
it('ends all busy flags when a list is refused', async () => {
  sandbox.fail('GET', listPath, 400, 'No coupons today')
  store.dispatch(GET_COUPONS({expiringSoon: true}))
  await waitFor(() => expect(coupons().getCouponsError).toBe('No coupons today'))
  expect(coupons()).toMatchObject({
    loading: false,
    allLoading: false,
    expiringloader: false,
    associateExclusiveLoader: false,
  })
  // Needs no wait of its own, since the saga puts setError before the failure that sets
  // getCouponsError.
  expect(store.getState().errorReducer).toMatchObject({errorCode: 400, screenName: 'searchPLP'})
})

// The list itself loads, and then the callback throws inside the saga. The workflow answers with a
// failure that has no text, so the words of the TypeError must not reach getCouponsError.
it('shows nobody the words of an error in the app itself', async () => {
  const callback = () => {
    throw new TypeError('x is undefined')
  }
  store.dispatch(GET_COUPONS({showRelated: true, couponListType: 'RELATED_COUPONS_LIST', callback}))
  await waitFor(() => expect(coupons().associateExclusiveLoader).toBe(true))
  await waitFor(() => expect(coupons().associateExclusiveLoader).toBe(false))
  expect(coupons().getCouponsError).toBeUndefined()
})

it('gives similar coupons to the one who asked, not to the lists', async () => {
  const callback = jest.fn()
  store.dispatch(GET_SIMILAR_COUPONS({parentCouponId: '7', states: ['AVAILABLE'], callback}))
  await waitFor(() => expect(callback).toHaveBeenCalled())
  expect(callback.mock.calls[0][0]).toMatchObject({parentCouponId: '7', data: true})
  expect(device.store.has('COUPONS_LIST')).toBe(false)
})

describe('a clip', () => {
  // The index only identifies the clip in the queue, so two clips that run at once need different
  // ones.
  const clip = (coupon: Partial<CouponRecord>, couponIndex = 0) =>
    store.dispatch(
      CLIP_COUPON({
        id: coupon.id,
        selectionToken: coupon.selectionToken,
        actionType: 'CLIP',
        couponIndex,
        coupon: coupon as CouponRecord,
      }),
    )

  it('marks its coupon wherever it stands by now, beside another clip', async () => {
    await loadAllCoupons()
    const [first, second] = clippable()
    // The indexes 7 and 8 are not taken from the places of the coupons in the list, so the right
    // ones can be marked only by their ids.
    clip(first, 7)
    clip(second, 8)
    expect(coupons().clipCouponQueue).toEqual([7, 8])
    await waitFor(() => expect(coupons().clipCouponQueue).toEqual([]))
    const clipped = cachedList().filter(({id}) => id === first.id || id === second.id)
    expect(clipped.map(({state}) => state)).toEqual(['CLIPPED', 'CLIPPED'])
    expect(device.events.filter(({name}) => name === 'coupon_clip_success')).toHaveLength(2)
  })

  it('renews the count of the barcode sheet, whatever screen shows', async () => {
    await loadAllCoupons()
    clip(clippable()[0])
    // The wallet is read again after a clip, so the new count can arrive later than the clip's own
    // success and has to be waited for.
    await waitFor(() => expect(getClippedCouponCount()).toBe(6))
  })

  // Covers both ways to get no wallet: a failed request, and a successful status whose body holds
  // only a message. Neither may overwrite the saved wallet.
  it.each([{status: 500}, {status: 200, body: {message: 'No wallet today'}}])(
    'keeps the wallet, and shows no alert, when it is read again with the answer %j',
    async answer => {
      await loadAllCoupons()
      const wallet = {clippedSummary: {clippedCount: 5}}
      LocalStorage.saveItem('ibottaCouponWallet', wallet)
      sandbox.answer({method: 'GET', path: '/coupons-exp-svc/v2/users/*', ...answer})
      // Registered before the clip, because an end that comes before the listener would be missed.
      // It matches by type, as the test does not dispatch the wallet request itself.
      const hasEnded = new Promise(resolve =>
        whenRequestEnds(({type}) => type === GET_COUPON_WALLET.type, resolve),
      )
      clip(clippable()[0])
      await hasEnded
      // The clip counts as a success even though the wallet could not be read afterwards.
      expect(coupons().clipCouponApiSuccess).toBe(true)
      expect(device.alerts).toEqual([])
      expect(LocalStorage.getItem('ibottaCouponWallet')).toEqual(wallet)
    },
  )

  it.each([401, 409, 503])('refused with %d changes nothing and frees the buttons', async status => {
    await loadAllCoupons()
    // Taken before the clip and compared afterwards, so a coupon marked too early and not restored
    // would show.
    const before = cachedList()
    const [coupon] = clippable()
    sandbox.fail('PUT', `${listPath}/${coupon.id}`, status)
    clip(coupon)
    await waitFor(() => expect(coupons().clipCouponApiFailure).toBe(true))
    expect(coupons()).toMatchObject({clipCouponLoading: false, clipCouponQueue: [], errorCode: status})
    expect(cachedList()).toEqual(before)
    // Only a 401 means an expired session; 409 and 503 must leave this code at 0.
    expect(store.getState().errorReducer.authErrorCode).toBe(status === 401 ? 401 : 0)
  })

  // Puts two coupons into both clipped lists directly. The unclip of 500132 must remove it from
  // each of them and keep 500118, although the request names neither list.
  it('taken back on a product’s page leaves the lists that a start without connection shows', async () => {
    const lists = ['CLIPPED_COUPONS_LIST', 'CLIPPED_EXPIRING_COUPONS_LIST']
    for (const list of lists) saveCouponsInStorage([{id: '500118'}, {id: '500132'}], list)
    store.dispatch(
      CLIP_COUPON({
        id: '500132',
        selectionToken: 'select-500132',
        actionType: 'UNCLIP',
        couponIndex: 0,
        couponListType: '',
      }),
    )
    await waitFor(() => expect(coupons().clipCouponApiSuccess).toBe(true))
    for (const list of lists) expect(getCouponsFromStorage(list)).toEqual([{id: '500118'}])
  })

  it('without a shopper token is not sent, and ends all the same', async () => {
    saveUserDataInStorage({...sandbox.user(), shopperToken: undefined}, 'test', true)
    clip({id: '1', selectionToken: 'select-1'})
    await waitFor(() => expect(coupons().clipCouponApiFailure).toBe(true))
    // No request was made, so there is no status to keep as errorCode.
    expect(coupons()).toMatchObject({clipCouponLoading: false, errorCode: undefined})
    // The path of a clip begins with listPath, so an empty result shows that no clip was sent
    // either.
    expect(sandbox.requests(listPath)).toEqual([])
  })
})
