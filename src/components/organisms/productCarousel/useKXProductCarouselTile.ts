/*
 * Turns a product into what its carousel tile shows, and handles the tap by reporting the product
 * with its tags and then opening its page. Amounts come from `useNetDownPricing` without a symbol,
 * and the symbol is joined on here.
 */
import {useNavigation} from '@/hooks/useNavigation'
import type {ProductRecord} from '@/types/product'
import {eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {getMessage, priceStatusType} from '../productInfo/priceStatus'
import {getProductCoupons, getProductTags} from '../productInfo/productOffers'
import {useNetDownPricing} from '../productInfo/useNetDownPricing'
import type {TileAnalytics} from './carouselTypes'

export type ProductCarouselTileProps = {item: ProductRecord; analyticsData: TileAnalytics}

export const useKXProductCarouselTile = ({item, analyticsData}: ProductCarouselTileProps) => {
  const navigation = useNavigation()
  const {displayPrice, strikePrice, netDownPricingMessage, currencySymbol} = useNetDownPricing(item)

  const onPress = () => {
    // The tags are sent as one comma-separated text, such as "weeklydeals,SNAP" for a SNAP product
    // with a weekly deal.
    GAManager.trackEvent(eventName.PRODUCT_CLICKS, {
      event_parameter15: String(item.id),
      event_parameter10: analyticsData.carouselName,
      product_name: item.description,
      event_parameter12: getProductTags(item).join(','),
    })
    navigation.push(RouteNames.productDetail, {productId: item.id})
  }

  // An amount "4.00" with the symbol "$" becomes "$4.00", while a missing amount stays empty so
  // that no lone symbol appears. `coupons` and `normalizedBadges` are used as lists by the tile
  // without a null check.
  return {
    onPress,
    coupons: getProductCoupons(item),
    normalizedBadges: item.badges?.length ? item.badges : [''],
    displayPrice: displayPrice ? `${currencySymbol}${displayPrice}` : '',
    strikePrice: strikePrice ? `${currencySymbol}${strikePrice}` : '',
    priceMessage: item.stockStatus === priceStatusType.IN_STORE_ONLY && getMessage(item.stockStatus),
    netDownPricingMessage,
  }
}
