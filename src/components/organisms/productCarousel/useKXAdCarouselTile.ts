/*
 * Prepares a weekly-ad entry for its tile: the texts, the coupons and a press handler that reports
 * the click and then follows an app link to the product.
 */
import {useNavigation} from '@/hooks/useNavigation'
import type {AdProductRecord} from '@/types/weeklyAd'
import {eventName} from '@/utils/analyticsNames'
import {AirshipURL} from '@/utils/appLinks'
import {nativeUrlNavigation} from '@/utils/callToAction'
import {getWeeklyAdOfferText} from '@/utils/formats'
import {GAManager} from '@/utils/GAManager'
import type {TileAnalytics} from './carouselTypes'

export type AdCarouselTileProps = {item: AdProductRecord; analyticsData: TileAnalytics}

export const useKXAdCarouselTile = ({item, analyticsData}: AdCarouselTileProps) => {
  const navigation = useNavigation()
  const {id, productId, name, description, coupons} = item

  const onPress = () => {
    // An entry without a product has no page to open, so it returns before anything is reported.
    if (!productId) return
    // `??` keeps a place of 0 as "0"; only a missing number becomes empty.
    GAManager.trackEvent(eventName.PRODUCT_CLICKS, {
      event_parameter3: String(analyticsData.index ?? ''),
      event_parameter4: String(analyticsData.listLength ?? ''),
      event_parameter15: String(id),
      event_parameter10: analyticsData.carouselName,
      product_name: description,
    })
    // Encoding keeps an id with reserved characters in one piece, for example "A/1" becomes
    // "A%2F1".
    const ctaURL = `${AirshipURL.PRODUCT_DETAIL_PAGE}${encodeURIComponent(productId)}`
    nativeUrlNavigation({ctaURL}, navigation)
  }

  return {name, description, offerText: getWeeklyAdOfferText(item), coupons: coupons ?? [], onPress}
}
