import {StyleSheet, View} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {ProductImage} from '@/components/organisms/productInfo/ProductImage'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import type {OrderItemRecord} from '@/types/order'
import {buttonName} from '@/utils/analyticsNames'
import {OrderQuantityType} from '@/utils/constants/orders'
import {decodeHtmlEntities} from '@/utils/formats'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {OrderText} from '../OrderText'
import {countOf, getFormattedListPrice, getFormattedPrice} from './orderLines'

export type LineFlags = {isOrderCancelled?: boolean; isOrderChanged?: boolean; isOrderDetail?: boolean}

export function OrderLine({
  line,
  isOrderCancelled,
  isOrderChanged,
  isOrderDetail,
}: LineFlags & {line: OrderItemRecord}) {
  const navigation = useNavigation()
  const price = getFormattedPrice(line)
  const name = decodeHtmlEntities(line.displayName)
  const description = decodeHtmlEntities(line.description)
  const buyAgain = () => {
    GAManager.trackButtonClick(buttonName.BUY_AGAIN)
    navigation.navigate(RouteNames.productDetail, {productId: line.productId})
  }
  return (
    <View style={styles.line} testID="ItemsOrder:Line">
      <View style={styles.row}>
        <ProductImage
          imageURL={line.image?.url || line.image?.imageURL}
          accessibilityLabel=""
          styles={styles.picture}
          testID="ItemsOrder:Image"
        />
        <View style={styles.texts}>
          {price ? (
            <OrderText style={KXStyle.preset06_bold} testID="ItemsOrder:Price">
              {price}
            </OrderText>
          ) : null}
          {isOrderChanged ? (
            <ChangedQuantities line={line} />
          ) : (
            <QuantityRow amount={line.quantity} unitPrice={getFormattedListPrice(line)} />
          )}
          {description ? (
            <OrderText numberOfLines={2} style={styles.description} testID="ItemsOrder:Description">
              {description}
            </OrderText>
          ) : null}
          {name ? (
            <OrderText numberOfLines={2} style={KXStyle.preset08} testID="ItemsOrder:Name">
              {name}
            </OrderText>
          ) : null}
          {!isOrderCancelled && (
            <KXButton
              type="emphasisBrand"
              size="small"
              title={getLocalizedString('itemSOrder.buyAgain')}
              accessibilityHint={name}
              onPress={buyAgain}
              style={styles.button}
              textStyle={styles.buttonText}
              testID="ItemsOrder:BuyAgain"
            />
          )}
        </View>
      </View>
      {isOrderCancelled && (
        <OrderText style={[KXStyle.preset09, styles.red]} testID="ItemsOrder:Message">
          {getLocalizedString(isOrderDetail ? 'orderDetails.itemNotFulfilled' : 'itemSOrder.message')}
        </OrderText>
      )}
    </View>
  )
}

function ChangedQuantities({line}: {line: OrderItemRecord}) {
  const {quantity, cancelQuantity, returnQuantity, shipQuantity} = line
  return (
    <>
      <QuantityRow kind={OrderQuantityType.Ordered} amount={quantity} />
      {countOf(cancelQuantity) > 0 && (
        <QuantityRow kind={OrderQuantityType.Cancelled} amount={cancelQuantity} />
      )}
      {countOf(returnQuantity) > 0 && (
        <QuantityRow kind={OrderQuantityType.Returned} amount={returnQuantity} />
      )}
      {countOf(shipQuantity) > 0 && (
        <QuantityRow
          kind={OrderQuantityType.Fulfilled}
          amount={shipQuantity}
          unitPrice={getFormattedListPrice(line)}
        />
      )}
    </>
  )
}

function QuantityRow({
  kind = '',
  amount,
  unitPrice,
}: {
  kind?: string
  amount?: number | string
  unitPrice?: string
}) {
  const qty = getLocalizedString('productDetail.qty')
  const count = countOf(amount)
  if (count <= 0)
    return <Text style={KXStyle.preset09} testID="ItemsOrder:Quantity">{`${qty} ${count}`}</Text>
  return (
    <View style={[styles.quantity, !kind && styles.withoutKind]} testID="ItemsOrder:Quantity">
      <Text
        accessibilityLabel={`${kind} ${qty}: ${amount}`}
        style={[KXStyle.preset09, kind === OrderQuantityType.Cancelled && styles.red]}
      >
        {`${kind} ${qty}: ${count}`}
      </Text>
      {unitPrice ? (
        <>
          <Text aria-hidden style={KXStyle.preset09_bold}>
            {' . '}
          </Text>
          <OrderText style={KXStyle.preset09}>{unitPrice}</OrderText>
        </>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  line: {gap: HD(8), paddingHorizontal: WD(20), paddingVertical: HD(16)},
  row: {flexDirection: 'row', gap: WD(16)},
  picture: {width: WD(84), height: HD(84), borderRadius: WD(8), overflow: 'hidden'},
  texts: {flex: 1, gap: HD(4)},
  quantity: {flexDirection: 'row', flexWrap: 'wrap'},
  // Without a kind the text starts with a space, which must not indent it.
  withoutKind: {marginLeft: WD(-3)},
  description: {...KXStyle.preset09, maxWidth: WD(220), color: readColor(Core.Neutral.n70)},
  red: {color: readColor(Core.Support.error)},
  button: {alignSelf: 'flex-start', minWidth: WD(81), height: HD(32), marginTop: HD(4)},
  buttonText: {fontSize: KXStyle.preset09.fontSize},
})
