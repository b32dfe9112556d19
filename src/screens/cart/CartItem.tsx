/*
 * Draws one cart line with picture, amounts and name, a quantity selector and a delete button. A
 * new quantity goes through changeQuantity: it is shown at once as a wish, reported, and handed to
 * addToCart. A new item from the parent ends the wish, and so does a false result. The component
 * changes no cart data itself; requests, removal and navigation are left to the callbacks.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {formatAmount} from '@/components/organisms/pickupCart/cartRecord'
import {KXQuantitySelector} from '@/components/organisms/pickupCart/KXQuantitySelector'
import {ProductImage} from '@/components/organisms/productInfo/ProductImage'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import type {CartItemRecord} from '@/types/cart'
import {eventName} from '@/utils/analyticsNames'
import {PRODUCT_COUNTER_MAX_COUNT, PRODUCT_COUNTER_MIN_COUNT} from '@/utils/constants/cart'
import {currencyType, decodeHtmlEntities} from '@/utils/formats'
import {GAManager} from '@/utils/GAManager'

type CartItemProps = {
  item: CartItemRecord
  handleDeleteItem: () => void
  /** Resolves with whether a request was sent. */
  addToCart: (quantity: number, productId: string) => Promise<boolean>
  navigateToPDP: (productId: string) => void
}

const reportQuantity = ({displayName, productId, price}: CartItemRecord, count: number) => {
  // The || lets a sale price of 0 fall back to the list price, which ?? would not. With salePrice
  // 2.5, listPrice 3 and a count of 4, metric2 is 2.5 and value is 10.
  const unitPrice = price?.salePrice || price?.listPrice || 0
  // The name goes out as it is stored, without decoding. metric3 is the amount from before the
  // change, since no response has arrived yet.
  GAManager.trackEvent(eventName.UPDATE_QUANTITY, {
    product_name: displayName,
    metric1: count,
    metric2: unitPrice,
    event_parameter5: productId,
    currency: price?.currency,
    value: unitPrice * count,
    metric3: price?.amount,
  })
}

/**
 * When formatAmount gives nothing for an amount, the currency sign stands alone instead of being
 * followed by the word 'undefined'.
 */
const withSign = (amount?: number, currency?: string) =>
  `${currencyType(currency)}${formatAmount(amount) ?? ''}`

export function CartItem({item, handleDeleteItem, addToCart, navigateToPDP}: CartItemProps) {
  // The chosen quantity is shown until the next response replaces the item.
  const [wish, setWish] = useState<{count: number; item: CartItemRecord}>()
  const {itemId, productId, image, price} = item
  const name = decodeHtmlEntities(item.displayName)

  // A wish counts only while the very item object it was made for is passed in. With quantity 2
  // and a choice of 5 the selector shows 5; if the response brings a new item with quantity 4, it
  // shows 4, although wish still holds 5. When no request was sent there is no response to replace
  // the item, so the wish is cleared here and the selector returns to 2.
  const changeQuantity = async (count: number) => {
    setWish({count, item})
    reportQuantity(item, count)
    if (!(await addToCart(count, productId))) setWish(undefined)
  }

  return (
    <View style={styles.line}>
      <Touchable
        onPress={() => navigateToPDP(productId)}
        style={styles.product}
        testID={`CartProduct:Item-${itemId}`}
      >
        <ProductImage
          imageURL={image?.url}
          accessibilityLabel=""
          styles={styles.picture}
          testID="CartProduct:Image"
        />
        <View style={styles.texts}>
          <Text style={KXStyle.preset05_bold} testID="CartProduct:Amount">
            {withSign(price?.amount, price?.currency)}
          </Text>
          <UnitPrice {...price} />
          <Text numberOfLines={2} style={KXStyle.preset09} testID="CartProduct:Name">
            {name}
          </Text>
        </View>
      </Touchable>
      <View style={styles.editRow}>
        <View style={styles.counter}>
          <KXQuantitySelector
            hideMaxLabel
            minCount={PRODUCT_COUNTER_MIN_COUNT}
            maxCount={PRODUCT_COUNTER_MAX_COUNT}
            count={wish?.item === item ? wish.count : item.quantity}
            setCount={changeQuantity}
          />
        </View>
        <Touchable
          accessibilityLabel={`${getLocalizedString('notificationsInbox.deleteButton')}, ${name}`}
          onPress={handleDeleteItem}
          style={styles.delete}
          testID="CartProduct:Delete"
        >
          <Glyphs.TrashIcon size={24} color={readColor(Core.Neutral.n80)} />
        </Touchable>
      </View>
    </View>
  )
}

function UnitPrice({listPrice, salePrice, currency}: NonNullable<CartItemRecord['price']>) {
  const each = (amount?: number) =>
    `${withSign(amount, currency)} ${getLocalizedString('productDetail.each')}`
  // An item without a price spreads to no props at all and also lands here, as does a sale price
  // of 0.
  if (!salePrice) {
    return (
      <Text accessibilityLabel={each(listPrice)} style={KXStyle.preset09} testID="CartProduct:ListPrice">
        {each(listPrice)}
      </Text>
    )
  }
  return (
    <View style={styles.prices}>
      <Text accessibilityLabel={each(salePrice)} style={styles.sale} testID="CartProduct:SalePrice">
        {`${getLocalizedString('productDetail.sale')} ${each(salePrice)}`}
      </Text>
      <Text accessibilityLabel={each(listPrice)} style={styles.was} testID="CartProduct:WasPrice">
        {`${getLocalizedString('productDetail.was')} ${each(listPrice)}`}
      </Text>
    </View>
  )
}

/**
 * editRow starts at WD(96), which is the picture's width of 84 plus the gap of 12, so the selector
 * lines up with the texts. Change the three together.
 */
const styles = StyleSheet.create({
  line: {gap: HD(4), paddingHorizontal: WD(20), paddingVertical: HD(16)},
  product: {flexDirection: 'row', gap: WD(12)},
  picture: {width: WD(84), height: HD(84), borderRadius: WD(8), overflow: 'hidden'},
  texts: {flex: 1, gap: HD(4)},
  prices: {flexDirection: 'row', flexWrap: 'wrap', columnGap: WD(8)},
  sale: {...KXStyle.preset09_bold, color: readColor(Core.Support.error)},
  was: {...KXStyle.preset09, textDecorationLine: 'line-through'},
  editRow: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginLeft: WD(96)},
  counter: {width: WD(116)},
  delete: reachBeyond(10),
})
