/*
 * Lays an advertised product out as a row, with the picture on the left and the name, description
 * and offer stacked on the right. The parts come from `adProductParts`, so the row adds just sizes
 * and spacing, plus another offer colour in one brand.
 */
import {StyleSheet, View} from 'react-native'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {isAppZV} from '@/config/brand'
import type {AdProductRecord} from '@/types/weeklyAd'
import {AdProductDescription, AdProductImage, AdProductName, AdProductOffer} from './adProductParts'

/** An advertised product as a row that can't be pressed. */
export function AdsBooksProductComponent({product}: {product: AdProductRecord}) {
  return (
    <View testID={`AdsBooksProductInfo: ProductTestID_${product.id}`} style={styles.row}>
      <View style={styles.picture}>
        <AdProductImage product={product} size={110} />
      </View>
      <View style={styles.texts}>
        <AdProductName product={product} />
        <AdProductDescription product={product} />
        <AdProductOffer product={product} style={isAppZV() && styles.offerZV} />
      </View>
    </View>
  )
}

/**
 * The two widths add up to 100%, so the padding that keeps the texts off the right edge is taken
 * from inside their column.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', paddingVertical: HD(12)},
  picture: {width: '40%', alignItems: 'center'},
  texts: {width: '60%', gap: HD(4), paddingRight: WD(20)},
  offerZV: {color: readColor(Core.Neutral.n80)},
})
