/*
 * Holds the two bodies for the add-to-cart modal: a summary of the added product for signed-in
 * shoppers, and a short prompt for guests. Both only turn props and localized strings into text.
 * Opening, closing and the choice between them are left to the caller.
 */
import {StyleSheet, View} from 'react-native'
import {ProductImage} from '@/components/organisms/productInfo/ProductImage'
import {formatPrice} from '@/components/organisms/productInfo/priceTexts'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import type {ProductDetailRecord} from '@/types/product'
import {currencyType, decodeHtmlEntities} from '@/utils/formats'
import {getUnitPrice} from '../productFacts'

/**
 * Works out its texts before the markup, so that each `Text` shows and announces the same string.
 */
export function PDPLoggedInUserModal({
  data,
  totalQuantity,
}: {
  data: ProductDetailRecord
  totalQuantity: number
}) {
  const symbol = currencyType(data.price?.currency)
  const unitPrice = getUnitPrice(data)
  // Drops a missing part before joining, so no stray separator is left. "Milk" and "Whole" give
  // "Milk , Whole", and "Milk" alone stays "Milk". Entities are decoded after the join, in both
  // parts at once.
  const description = decodeHtmlEntities([data.description, data.longDescription].filter(Boolean).join(' , '))
  // A unit price of zero or none leaves both price texts empty, instead of showing a bare currency
  // symbol.
  const each = unitPrice
    ? `${symbol}${formatPrice(unitPrice)}/${getLocalizedString('productDetail.each')}`
    : ''
  // Multiplies the number first and formats the result: 2.5 for 3 items hands 7.5 to
  // `formatPrice`.
  const total = unitPrice ? `${symbol}${formatPrice(unitPrice * totalQuantity)}` : ''
  return (
    <View style={styles.row}>
      <ProductImage
        imageURL={data.images?.[0]?.url}
        styles={styles.picture}
        testID="PDPLoggedInUserModalImage:TestID"
      />
      <View style={styles.texts} testID="PDPLoggedInUserModalContentContainer:TestID">
        <Text
          accessibilityLabel={description}
          numberOfLines={2}
          style={KXStyle.preset08}
          testID="PDPLoggedInUserModalDescription:TestID"
        >
          {description}
        </Text>
        <Text accessibilityLabel={each} style={styles.each} testID="PDPLoggedInUserModalListPrice:TestID">
          {each}
        </Text>
      </View>
      <Text
        accessibilityLabel={total}
        style={KXStyle.preset06_bold}
        testID="PDPLoggedInUserModalTotalPrice:TestID"
      >
        {total}
      </Text>
    </View>
  )
}

export function PDPNonLoggedInUserModal() {
  const text = getLocalizedString('pdpAddToCartModal.nonLoggedInUserText')
  return (
    <Text accessibilityLabel={text} style={styles.prompt} testID="PDPNonLoggedInUserModalText:testID">
      {text}
    </Text>
  )
}

/**
 * `texts` takes the width that the picture and the total leave, so a long description wraps and is
 * cut after two lines instead of pushing the total out of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(12),
    paddingBottom: HD(16),
    paddingHorizontal: WD(20),
  },
  picture: {width: WD(72), height: HD(72)},
  texts: {flex: 1, gap: HD(4)},
  each: {...KXStyle.preset08, color: readColor(Core.Neutral.n70)},
  prompt: {
    ...KXStyle.preset08,
    paddingTop: HD(8),
    paddingBottom: HD(24),
    paddingHorizontal: WD(48),
    textAlign: 'center',
  },
})
