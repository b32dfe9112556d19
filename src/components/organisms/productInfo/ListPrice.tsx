/*
 * Draws the former price struck through between two label texts, or nothing when the product has
 * no list price to format.
 */
import {StyleSheet, View} from 'react-native'
import {Text} from '@/components/text/Text'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import type {ProductRecord} from '@/types/product'
import {currencyType} from '@/utils/formats'
import {formatPrice} from './priceTexts'
import {ProductTilePastPrizeTestID, ProductTileWasTextTestID} from './testIds'

/** The "Was" line with the former price. */
export function ListPrice({data}: {data: Pick<ProductRecord, 'id' | 'price'>}) {
  const {currency, listPrice} = data.price ?? {}
  const price = formatPrice(listPrice)
  // Without this return, the labels would stand around an empty amount.
  if (!price) return null
  const each = getLocalizedString('productListTilesText.eachLabel')
  // The opening and closing label share one test id, so a query for it finds two elements. The
  // spoken label uses the currency code and the unformatted amount, whereas the visible text uses
  // the symbol and the formatted price.
  return (
    <View style={styles.row}>
      <Text testID={`${ProductTileWasTextTestID}:${data.id}`} style={KXStyle.preset09}>
        {`${getLocalizedString('productListTilesText.wasLabel')} `}
      </Text>
      <Text
        testID={`${ProductTilePastPrizeTestID}:${data.id}`}
        accessibilityLabel={`${currency ?? ''}${listPrice}${each}`}
        style={styles.struck}
      >
        {`${currencyType(currency)}${price} ${each}`}
      </Text>
      <Text testID={`${ProductTileWasTextTestID}:${data.id}`} style={KXStyle.preset09}>
        {`${getLocalizedString('productListTilesText.closeWasLabel')} `}
      </Text>
    </View>
  )
}

/**
 * Wrapping lets the three texts break onto a new line in a narrow tile.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap'},
  struck: {...KXStyle.preset09, textDecorationLine: 'line-through'},
})
