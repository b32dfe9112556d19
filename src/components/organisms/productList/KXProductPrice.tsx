/*
 * Shows a product's price, or a message in its place. The stock check decides first, then the
 * figures from `useNetDownPricing` are laid out: the current price, the former one struck through
 * beside it, and any net-down message below.
 */
import {StyleSheet, View} from 'react-native'
import {Text} from '@/components/text/Text'
import {WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import type {ProductRecord} from '@/types/product'
import {checkProductStockStatus} from '@/utils/products'
import {LargePrice} from '../productInfo/LargePrice'
import {getPriceStatus} from '../productInfo/priceStatus'
import {ShowAlternativeToPriceMessaging} from '../productInfo/ShowAlternativeToPriceMessaging'
import {ProductTilePastPrizeTestID, ProductTileWasTextTestID} from '../productInfo/testIds'
import {useNetDownPricing} from '../productInfo/useNetDownPricing'

/** The price of a Kovex list tile. */
export function KXProductPrice({item}: {item: ProductRecord}) {
  // Has to stay above the early returns, because React needs the same hooks in the same order on
  // each render.
  const {displayPrice, strikePrice, netDownPricingMessage, currencySymbol} = useNetDownPricing(item)
  const status = getPriceStatus(item)
  // Comes before the price test, so a product that fails it gets the message even if it has a
  // price.
  if (!checkProductStockStatus(status, item)) return <ShowAlternativeToPriceMessaging status={status} />
  // Without a price nothing is drawn, not even the net-down message.
  if (!displayPrice) return null
  // A strike price also turns on the sale look. With the symbol $ and the strike price 4.99, the
  // struck text is "$4.99".
  return (
    <View>
      <View style={styles.row}>
        <LargePrice
          price={displayPrice}
          symbol={currencySymbol}
          isSale={Boolean(strikePrice)}
          productId={item.id}
        />
        {strikePrice ? (
          <View style={styles.was}>
            <Text testID={`${ProductTileWasTextTestID}:${item.id}`} style={KXStyle.preset09}>
              {`${getLocalizedString('productListTilesText.wasLabelLowerCase')} `}
            </Text>
            <Text testID={`${ProductTilePastPrizeTestID}:${item.id}`} style={styles.struck}>
              {`${currencySymbol}${strikePrice}`}
            </Text>
          </View>
        ) : null}
      </View>
      {netDownPricingMessage ? <Text style={KXStyle.preset09}>{netDownPricingMessage}</Text> : null}
    </View>
  )
}

/**
 * In a narrow tile the former price wraps below the current one.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', columnGap: WD(8)},
  was: {flexDirection: 'row', paddingBottom: 3},
  struck: {...KXStyle.preset09, textDecorationLine: 'line-through'},
})
