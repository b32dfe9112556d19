/*
 * Draws the current price and, when there is one, the former price, in a layout that depends on
 * the brand. `useNetDownPricing` supplies both amounts, the symbol and an optional message. Kovex
 * shows the former price as a second large price with a stroke across it, and the other brand uses
 * an "each" label and the shared `ListPrice` line.
 */
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {Text} from '@/components/text/Text'
import {Core} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isKXApp} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import type {ProductRecord} from '@/types/product'
import {LargePrice} from './LargePrice'
import {ListPrice} from './ListPrice'
import {useNetDownPricing} from './useNetDownPricing'

/** The price block of the product page and of a scan result. */
export function ProductDetailPrice({data}: {data: Pick<ProductRecord, 'id' | 'price'>}) {
  // The amounts come without their symbol, because `LargePrice` draws the symbol as a separate
  // raised text.
  const {displayPrice, strikePrice, netDownPricingMessage, currencySymbol} = useNetDownPricing(data)
  const isKovex = isKXApp()
  // The two prices are tested separately, so either can appear alone. Outside Kovex, `strikePrice`
  // only decides whether the "Was" line is tried; the amount in it is the `listPrice` of `data`,
  // and without that the line stays empty.
  return (
    <View style={isKovex ? styles.kovexRow : styles.zolvaneRow}>
      {displayPrice !== '' && (
        <ProductDetailDisplayPrice
          displayPrice={displayPrice}
          currency={currencySymbol}
          text={netDownPricingMessage}
          isSale={Boolean(strikePrice)}
        />
      )}
      {displayPrice !== '' && !isKovex && (
        <Text style={KXStyle.preset07}>{getLocalizedString('productDetail.each')}</Text>
      )}
      {strikePrice && isKovex ? (
        <ProductDetailStrikePrice currency={currencySymbol} strikePrice={strikePrice} />
      ) : null}
      {strikePrice && !isKovex ? (
        <View accessible>
          <ListPrice data={data} />
        </View>
      ) : null}
    </View>
  )
}

type DisplayPriceProps = {displayPrice: string; currency: string; text?: string; isSale: boolean}

/**
 * `LargePrice` splits the amount into three texts. The `accessible` wrapper joins them into one
 * element, so a screen reader says the label with the whole price, such as "$4.00", instead of its
 * pieces. The message lies outside the wrapper because the label doesn't contain it.
 */
const ProductDetailDisplayPrice = ({displayPrice, currency, text, isSale}: DisplayPriceProps) => (
  <View>
    <View
      accessible
      testID="ProductTile:SalePrice"
      accessibilityLabel={`${getLocalizedString('accessibilityLabel.salePrice')} ${currency}${displayPrice}`}
    >
      <LargePrice price={displayPrice} symbol={currency} isSale={isSale} hasSmallCents />
    </View>
    {text ? <Text style={[styles.caption, styles.message]}>{text}</Text> : null}
  </View>
)

/**
 * The caption is inside the accessible element here, so the spoken label has to include the "was"
 * text itself.
 */
function ProductDetailStrikePrice({currency, strikePrice}: {currency: string; strikePrice: string}) {
  const was = getLocalizedString('productDetail.product_was')
  const spoken = getLocalizedString('accessibilityLabel.strikeThroughPrice')
  // The inner view wraps only the price. The stroke fills its nearest parent, so without that view
  // it would be centred over price and caption together.
  return (
    <View
      accessible
      testID="ProductTile:StrikeThroughPrice"
      accessibilityLabel={`${spoken} ${was} ${currency}${strikePrice}`}
    >
      <View>
        <LargePrice price={strikePrice} symbol={currency} color={Core.Neutral.n100} hasSmallCents />
        <View style={styles.stroke}>
          <Icons.StrikeThrough />
        </View>
      </View>
      <Text style={styles.caption}>{was}</Text>
    </View>
  )
}

/**
 * The caption's negative top margin pulls it up towards the price. `stroke` takes no room in the
 * layout, so adding it doesn't move the price beneath.
 */
const styles = StyleSheet.create({
  kovexRow: {flexDirection: 'row', alignItems: 'flex-start', gap: WD(12)},
  zolvaneRow: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: WD(8)},
  caption: {...KXStyle.preset10, marginTop: HD(-6)},
  message: {maxWidth: WD(62)},
  stroke: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
})
