/*
 * Thanks the shopper for an order and links to its details. A press on the link reads the shopping
 * token, and with that token asks useOrderRequest for the order; the answer comes back through one
 * of two callbacks. A loaded order is handed to the details screen as a route parameter, and a
 * failed request leaves the shopper here with a message.
 */
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {OrderSuccessIcon} from '@/assets/icons/orders'
import {Touchable} from '@/components/buttons/Touchable'
import {ThinLine} from '@/components/organisms/orderBlocks/dividers'
import {readEcommToken} from '@/components/organisms/pickupCart/useCart'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isEcommerceEnabled} from '@/config/switches'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import RouteNames from '@/utils/routeNames'
import {OrderText} from '../OrderText'
import {getOrderTitle} from '../orderTexts'
import {showOrderUnavailable, useOrderRequest} from '../useOrderDetail'

/** Thanks the shopper, and opens the order's details. */
export function KXOrderConfirmationComponent({orderId = ''}: {orderId?: string}) {
  const navigation = useNavigation()
  // The hook only prepares the request here; nothing is sent until requestOrder is called with a
  // token. Both callbacks belong to this orderId, which falls back to an empty string when the
  // caller has none.
  const requestOrder = useOrderRequest(orderId, {
    // The details screen sends no request of its own, so navigation has to wait for this callback.
    // isFullOrder makes that screen read the order from the store by its id.
    onOrder: orderDetails =>
      navigation.navigate(RouteNames.viewOrderDetails, {orderDetails, isFullOrder: true}),
    onError: () => showOrderUnavailable(orderId),
  })
  // The token is read on each press and not kept from the first render, so a press works with the
  // token stored at that moment.
  const onViewOrderClick = async () => {
    const ecommToken = await readEcommToken()
    // Both conditions must hold. Otherwise the press ends here, no request goes out and neither
    // callback runs.
    if (ecommToken && isEcommerceEnabled()) requestOrder(ecommToken)
  }

  return (
    <View style={styles.band}>
      <View style={styles.card} testID="KXOrderConfirmation:Card">
        <View style={styles.thanks}>
          <OrderSuccessIcon />
          <OrderText
            accessibilityRole="header"
            style={styles.title}
            testID="KXOrderConfirmation:SuccessMessage"
          >
            {getLocalizedString('orderConfirmation.successMessage')}
          </OrderText>
          <OrderText style={KXStyle.preset07} testID="KXOrderConfirmation:OrderId">
            {getOrderTitle(orderId)}
          </OrderText>
        </View>
        <ThinLine />
        <Touchable
          onPress={onViewOrderClick}
          style={styles.link}
          testID="KXOrderConfirmation:ViewOrderDetails"
        >
          <OrderText style={KXStyle.preset07}>
            {getLocalizedString('orderConfirmation.viewOrderDetails')}
          </OrderText>
          <Glyphs.RightCaratIcon size={14} color={readColor(Core.Neutral.n90)} />
        </Touchable>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  band: {paddingHorizontal: WD(20), paddingVertical: HD(16), backgroundColor: readColor(Core.Neutral.n15)},
  card: {
    borderWidth: 1,
    borderRadius: WD(8),
    borderColor: readColor(Core.Neutral.n20),
    backgroundColor: readColor(Core.white),
  },
  thanks: {alignItems: 'center', gap: HD(4), padding: WD(16)},
  title: {...KXStyle.preset05_bold, marginTop: HD(8), textAlign: 'center'},
  link: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: WD(16)},
})
