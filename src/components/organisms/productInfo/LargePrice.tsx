import {StyleSheet, View} from 'react-native'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {KXStyle} from '@/components/tokens/textPresets'
import {splitPrice} from './priceTexts'
import {
  ProductTileProductCurrencyTestID,
  ProductTileProductPrizeInCentsTestID,
  ProductTileProductPrizeInDollarTestID,
} from './testIds'

type LargePriceProps = {
  /** With two decimals. */
  price: string
  symbol: string
  spokenSymbol?: string
  isSale?: boolean
  color?: string
  hasSmallCents?: boolean
  /** Used in the test ids of the three parts. */
  productId?: string
}

/** A price as on a shelf label: large dollars between a raised symbol and raised cents. */
export function LargePrice({
  price,
  symbol,
  spokenSymbol,
  isSale = false,
  color = Core.Neutral.n90,
  hasSmallCents = false,
  productId,
}: LargePriceProps) {
  const {dollars, cents} = splitPrice(price)
  const ink = {color: readColor(isSale ? Core.Support.sale : color)}
  const idOf = (stem: string) => productId && `${stem}:${productId}`
  return (
    <View style={styles.row}>
      <Text
        testID={idOf(ProductTileProductCurrencyTestID)}
        accessibilityLabel={spokenSymbol}
        style={[styles.raised, ink]}
      >
        {symbol}
      </Text>
      <Text testID={idOf(ProductTileProductPrizeInDollarTestID)} style={[KXStyle.preset01_bold, ink]}>
        {dollars}
      </Text>
      <Text
        testID={idOf(ProductTileProductPrizeInCentsTestID)}
        style={[hasSmallCents ? styles.smallCents : styles.raised, ink]}
      >
        {cents}
      </Text>
    </View>
  )
}

// The margins align the tops of all digits.
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-start'},
  raised: {...KXStyle.preset05_bold, marginTop: 2},
  smallCents: {...KXStyle.preset07_bold, marginTop: 3},
})
