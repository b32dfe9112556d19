/*
 * Checks which events and crash log lines come out when events are tracked through GAManager and
 * paymentInformationTagging. The mocked device records both, in device.events and
 * device.crashLog.lines. GAManager keeps its context in static fields that outlive a test, so a
 * hook puts them back before each one. Several cases settle who wins when the caller and the
 * context set the same parameter, which differs between methods.
 */
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {device, resetDevice} from '@/platform/__mocks__/device'
import * as analytics from '@/platform/analytics'
import {GAManager} from './GAManager'
import {paymentInformationTagging} from './paymentTagging'

/**
 * Spreading a class copies its static fields but not its static methods, which aren't enumerable.
 * The snapshot is taken before a test changes the context.
 */
const context = {...GAManager}

// Undoes fields set by an earlier test, such as couponId '123', then sets the screen 'home' that
// the expectations rely on.
beforeEach(() => {
  resetDevice()
  Object.assign(GAManager, context, {currentScreenName: 'home'})
})

afterEach(() => jest.restoreAllMocks())

it('puts the current screen over the caller’s and logs the action', async () => {
  const params = {screen_name: 'cart', event_parameter1: 'x'}
  await GAManager.trackEvent('tab_click', params)
  expect(device.events).toEqual([{name: 'tab_click', data: {screen_name: 'home', event_parameter1: 'x'}}])
  expect(device.crashLog.lines).toEqual(['Action: tab_click'])
  expect(params.screen_name).toBe('cart')
})

it('sends nothing without a name or label', async () => {
  await GAManager.trackEvent(undefined)
  await GAManager.trackScreenView(undefined)
  await GAManager.trackButtonClick('')
  await GAManager.trackLinkClick(undefined)
  expect(device.events).toEqual([])
  expect(device.crashLog.lines).toEqual([])
})

it('reports screens, buttons and links under their own names', async () => {
  await GAManager.trackScreenView('cart')
  await GAManager.trackButtonClick('Login', {event_parameter5: 'x'})
  await GAManager.trackLinkClick('ViewAll')
  expect(device.events).toEqual([
    {name: 'screen_view', data: {screen_name: 'cart', screen_class: 'cart'}},
    {name: 'button_clicks', data: {event_parameter5: 'Login', screen_name: 'home'}},
    {name: 'link_clicks', data: {event_parameter5: 'ViewAll', screen_name: 'home'}},
  ])
  expect(device.crashLog.lines).toEqual(['Screen: cart', 'Action: Login', 'Link: ViewAll'])
  // A screen view carries its own name and leaves the stored screen alone, so the button and link
  // after 'cart' still report 'home'.
  expect(GAManager.currentScreenName).toBe('home')
})

// Boosted ids are matched as numbers: couponId '123' becomes 123, which is found in [123] but not
// in ['123']. An empty string or a missing list gives a normal coupon.
it.each([
  [[123], 'boosted coupon'],
  [['123'], 'normal coupon'],
  ['', 'normal coupon'],
  [undefined, 'normal coupon'],
])('fills a coupon event from its context, with the boosted ids %j', async (boostedIds, boost) => {
  LocalStorage.saveItem(StorageKeys.BOOSTED_COUPON_IDS, boostedIds)
  LocalStorage.saveItem(StorageKeys.USER_PROFILE, {cid: 'C1'})
  GAManager.couponId = '123'
  await GAManager.couponClipUnclip('coupon_clip_success', {event_parameter1: 'x', event_parameter3: 'y'})
  expect(device.events[0].data).toMatchObject({
    event_parameter1: '123',
    event_parameter3: 'KX App',
    event_parameter11: boost,
    user_id: 'C1',
  })

  // With the profile gone, the id read by the first call is still in GAManager.userId, so the
  // second event carries 'C1' too.
  LocalStorage.removeItem(StorageKeys.USER_PROFILE)
  jest.spyOn(console, 'log').mockImplementation()
  await GAManager.couponClipUnclip('coupon_clip_success')
  expect(device.events[1].data.user_id).toBe('C1')
})

it('lets the caller win where the context is only a default', async () => {
  GAManager.searchTerm = 'soap'
  await GAManager.searchResultClick('search_result_click', {event_parameter1: 'tea'})
  await GAManager.cartTagging('add_to_cart', {price: 3})
  expect(device.events[0].data).toMatchObject({event_parameter1: 'tea', screen_name: 'home'})
  // Only the price comes from the caller. The exact match also shows that a cart event gets no
  // screen name.
  expect(device.events[1].data).toEqual({
    item_name: '',
    quantity: '',
    price: 3,
    item_id: '',
    currency: '',
    value: '',
    discount: '',
  })
})

it('reports a banner that was seen or clicked', async () => {
  GAManager.bannerId = 'B1'
  await GAManager.BannerAdsAnalyticImpression('banner_ad_click')
  await GAManager.BannerAdsAnalyticImpression('banner_ad_impression')
  expect(device.events.map(({data}) => data)).toEqual([
    {event_parameter1: 'B1', event_parameter3: '', banner_ad_clicks: true},
    {event_parameter1: 'B1', event_parameter3: '', banner_ad_impressions: true},
  ])
})

it('drops a refused event together with its line', async () => {
  jest.spyOn(analytics, 'logEvent').mockRejectedValue(new Error('refused'))
  await expect(GAManager.trackEvent('tab_click')).resolves.toBeUndefined()
  expect(device.crashLog.lines).toEqual([])
})

it('reports the way of payment with the items of the cart', () => {
  LocalStorage.saveItem(StorageKeys.USER_STORE, {storeId: '21749'})
  const item = {
    productId: 'P1',
    itemId: 'I1',
    displayName: 'Soap',
    quantity: 2,
    price: {listPrice: 3},
    deliveryOption: 'bopis',
  }
  // Neither call is awaited, so both events must be recorded synchronously. The second call omits
  // the flag and the cart's contents, which gives 'CardPayment', no items and an empty shipping
  // tier.
  paymentInformationTagging({items: [item], totalPriceInfo: {currency: 'USD', totalTax: 1, total: 7}}, true)
  paymentInformationTagging({})
  expect(device.events[0]).toEqual({
    name: 'add_payment_info',
    data: {
      screen_name: 'home',
      currency: 'USD',
      tax: 1,
      value: 7,
      payment_type: 'PayPalPayment',
      shipping_tier: 'bopis',
      items: [
        {
          item_id: 'P1',
          event_parameter5: 'I1',
          item_name: 'Soap',
          quantity: 2,
          price: 3,
          location_id: '21749',
          discount: 0,
        },
      ],
    },
  })
  expect(device.events[1].data).toMatchObject({items: [], payment_type: 'CardPayment', shipping_tier: ''})
})
