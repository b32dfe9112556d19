/*
 * Builds the parameters of analytics events from two sources, the caller's params and a context
 * shared by the whole app in static fields, and passes them to the analytics service. Each
 * tracking method merges the two and hands the result to send, which swallows failures, so callers
 * needn't catch rejections from the service. The order of the merge decides which source wins.
 * Some methods also supply a line for the crash log, written once the event is accepted.
 */
import {isKXApp} from '@/config/brand'
import {readProfile} from '@/localStorage/profile'
import {type EventParameters, logEvent} from '@/platform/analytics'
import {log} from '@/platform/log'
import {eventName, eventValues, screenName} from './analyticsNames'
import {Crashlytics} from './Crashlytics'
import {BANNER_AD_CLICK} from './constants/bannerAds'
import {returnCurrentDate} from './dates'
import {isBoostedCoupon} from './formats'

type AnalyticsValue = string | number | boolean | null | undefined

export type AnalyticsItem = Record<string, AnalyticsValue | string[]>

/** The parameters of an event. Only commerce events have the list `items`. */
export type AnalyticsEventParams = {items?: AnalyticsItem[]} & {
  /**
   * The index signature must admit AnalyticsItem[] as well, or an object with items would not fit
   * it.
   */
  [parameter: string]: AnalyticsValue | AnalyticsItem[]
}

/** If the service rejects an event, it is dropped and not added to the crash log. */
const send = async (name: string | undefined, params: AnalyticsEventParams, crashLogLine?: string) => {
  if (!name) return
  try {
    // Runs synchronously up to this call, so the parameters are fixed when a method is called, and
    // later changes to the context don't affect the event. The crash log line has to follow the
    // await, because a rejection then skips it.
    await logEvent(name, params as EventParameters)
    if (crashLogLine) Crashlytics.addLog(crashLogLine)
  } catch {
    // Analytics errors must not affect the app.
  }
}

/**
 * Sends all analytics events. Components store their context in the static fields, which the methods read as soon as
 * they are called.
 */
export class GAManager {
  /**
   * Apart from userId, these fields are only read here. A value stays until a component overwrites
   * it and can therefore turn up in later events.
   */
  static currentScreenName = ''
  static productName = ''
  static couponId = ''
  static userId = ''
  static searchTerm = ''
  static searchPlacement = ''
  static searchType = ''
  static adPlacement = ''
  static searchResultId = ''
  static searchResultScreen = ''
  static bannerId = ''
  static itemName = ''
  static quantity = ''
  static price = ''
  static itemId = ''
  static currency = ''
  static value = ''
  static discount = ''
  static couponView = ''
  static couponSource = ''
  static couponType = ''

  static async trackEvent(name: string | undefined, params?: AnalyticsEventParams) {
    // The screen comes after the spread, so it replaces a screen_name from the caller: 'cart'
    // becomes 'home' while 'home' is current. The spread also leaves the caller's object
    // unchanged.
    await send(name, {...params, screen_name: GAManager.currentScreenName}, `Action: ${name}`)
  }

  static async couponClipUnclip(name: string, params?: AnalyticsEventParams) {
    // The context wins here: parameters 1, 2, 3 and 11 from the caller are overwritten, while
    // others, such as event_parameter5, pass through.
    await send(name, {
      ...params,
      screen_name: GAManager.currentScreenName,
      event_parameter1: GAManager.couponId,
      event_parameter2: returnCurrentDate(),
      product_name: GAManager.productName,
      user_id: fetchUserIdFromStorage(),
      event_parameter11: isBoostedCoupon(Number(GAManager.couponId)),
      event_parameter3: isKXApp() ? eventValues.KXApp : eventValues.ZVApp,
    })
  }

  static async searchStart(name: string, params?: AnalyticsEventParams) {
    await send(name, {
      ...params,
      screen_name: screenName.SEARCH_PLP,
      event_parameter1: GAManager.searchTerm,
      event_parameter3: GAManager.searchPlacement,
    })
  }

  static async emptySearchResult(name: string, params?: AnalyticsEventParams) {
    // Unlike searchStart, this sets no screen_name, so the event has one only if the caller passes
    // it.
    await send(name, {
      ...params,
      event_parameter1: GAManager.searchTerm,
      event_parameter3: GAManager.searchPlacement,
    })
  }

  static async searchResultClick(name: string, params?: AnalyticsEventParams) {
    // The spread comes last, so the context is only a default: with searchTerm 'soap' and
    // event_parameter1 'tea' from the caller, 'tea' is sent. A key that is present but undefined
    // replaces the default too.
    await send(name, {
      screen_name: GAManager.currentScreenName,
      event_parameter1: GAManager.searchTerm,
      event_parameter2: GAManager.searchType,
      event_parameter3: GAManager.searchPlacement,
      event_parameter4: GAManager.productName,
      event_parameter5: GAManager.searchResultId,
      event_parameter8: GAManager.couponView,
      ...params,
    })
  }

  static async trackCategoryClick(name: string, params?: AnalyticsEventParams) {
    await send(name, {
      screen_name: GAManager.currentScreenName,
      event_parameter4: GAManager.productName,
      ...params,
    })
  }

  static async trackScreenView(name: string | undefined) {
    // Doesn't update currentScreenName; whoever shows the screen must set it for later events.
    if (name) await send('screen_view', {screen_name: name, screen_class: name}, `Screen: ${name}`)
  }

  static async trackButtonClick(label: string | undefined, params?: AnalyticsEventParams) {
    if (!label) return
    // The label travels as event_parameter5, replacing the caller's, and the crash log shows the
    // label instead of the shared event name.
    await send(
      eventName.BUTTON_CLICK,
      {...params, event_parameter5: label, screen_name: GAManager.currentScreenName},
      `Action: ${label}`,
    )
  }

  static async trackLinkClick(label: string | undefined, params?: AnalyticsEventParams) {
    if (!label) return
    await send(
      eventName.REDEMPTION_COUPON_LINK,
      {...params, event_parameter5: label, screen_name: GAManager.currentScreenName},
      `Link: ${label}`,
    )
  }

  static async BannerAdsAnalyticImpression(name: string) {
    // Any name other than BANNER_AD_CLICK is flagged as an impression.
    await send(name, {
      event_parameter1: GAManager.bannerId,
      event_parameter3: GAManager.adPlacement,
      [name === BANNER_AD_CLICK ? 'banner_ad_clicks' : 'banner_ad_impressions']: true,
    })
  }

  static async cartTagging(name: string, params?: AnalyticsEventParams) {
    await send(name, {
      item_name: GAManager.itemName,
      quantity: GAManager.quantity,
      price: GAManager.price,
      item_id: GAManager.itemId,
      currency: GAManager.currency,
      value: GAManager.value,
      discount: GAManager.discount,
      ...params,
    })
  }

  static async trackHorizentalCarouselScrollEvent(
    name: string,
    first: AnalyticsValue,
    second: AnalyticsValue,
  ) {
    await send(
      name,
      {screen_name: GAManager.currentScreenName, event_parameter6: first, event_parameter7: second},
      `Action: ${name}`,
    )
  }
}

/** The id of the signed-in customer. Without a profile, the last known one since the app started. */
export const fetchUserIdFromStorage = () => {
  const profile = readProfile()
  // A profile without a cid clears the stored id, whereas a missing profile leaves it as it was.
  if (profile) GAManager.userId = profile.cid ?? ''
  else log('Error in fetching  from storage for user')
  return GAManager.userId
}
