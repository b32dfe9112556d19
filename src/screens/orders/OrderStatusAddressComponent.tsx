/*
 * Shows where an order goes and who receives it, in a box with two forms chosen by isWebOrder. A
 * shipped order has the customer's address above and the carrier below; a pickup has the store's
 * address with two ways to open the map, and below it the person who collects the order. The data
 * comes in as props, except that a pickup without a customer name takes the name from the stored
 * profile. Carrier and PickupPerson receive the same props as the whole box and pick out their
 * part, and Line draws the texts of both blocks.
 */
import {StyleSheet, View} from 'react-native'
import {OrderMap, OrderMarker} from '@/assets/icons/orders'
import {Touchable} from '@/components/buttons/Touchable'
import {CartCheckoutHeader} from '@/components/organisms/orderBlocks/CartCheckoutHeader'
import {ThinLine} from '@/components/organisms/orderBlocks/dividers'
import {TextAction} from '@/components/organisms/orderBlocks/TextAction'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAndroid} from '@/config/device'
import {useProfile} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {openUrl} from '@/platform/links'
import {escapeMapQuery} from '@/utils/stores'
import {OrderText} from './OrderText'
import {getCustomerName, getStreetLine} from './orderTexts'

type OrderStatusAddressProps = {
  /** For an order that is shipped, not picked up. */
  isWebOrder?: boolean
  name?: string
  /**
   * For a pickup this line alone is what the map searches for.
   */
  addressLine1?: string
  addressLine2?: string
  addressLine3?: string
  /**
   * Part of the address for a shipped order, but shown in the lower block for a pickup.
   */
  customerName?: string
  email?: string
  phoneNo?: string
  /**
   * Used for a shipped order only, like the tracking number.
   */
  orderEstimate?: string
  orderTrackingNumber?: string
  /**
   * Leaves out the reminder to bring an ID for a pickup.
   */
  isOrderConfirmation?: boolean
}

/**
 * The coordinates 0,0 are only a filler, since the search text in q decides the place. It is
 * escaped once and used twice, as query and as label: a place P becomes "geo:0,0?q=P(P)" on
 * Android. If the link can't be opened, the press has no effect, as the rejection is swallowed.
 */
const handleGetDirection = (street?: string) => {
  const place = escapeMapQuery(street ?? '')
  openUrl(isAndroid() ? `geo:0,0?q=${place}(${place})` : `maps://0,0?q=${place}@${place}`).catch(
    () => undefined,
  )
}

/**
 * Joins label and number into one string, because Line accepts a single string as its child.
 */
const getTrackingNumber = (number: string) => `${getLocalizedString('orderStatus.trackingNumber')} ${number}`

/** Where the order is picked up or shipped to, and when. */
export function OrderStatusAddressComponent(props: OrderStatusAddressProps) {
  const {isWebOrder = false, name, addressLine1, addressLine2, addressLine3, customerName} = props
  // A shipped order has the customer's name on the first line, so both street lines move into the
  // second. A pickup already shows addressLine1 there, and only addressLine2 is left.
  const secondLine = isWebOrder ? getStreetLine(addressLine1, addressLine2) : addressLine2
  // Shared by the link and the map picture, so both lead to the same place.
  const openMap = () => handleGetDirection(addressLine1)
  return (
    <View style={styles.box} testID="OrderStatusAddress:Container">
      <CartCheckoutHeader
        showLeftIcon={false}
        heading={getLocalizedString(isWebOrder ? 'orderStatus.shippingDetails' : 'orderStatus.pickupDetails')}
      />
      <ThinLine />
      <View style={[styles.block, styles.row]}>
        <View style={styles.column}>
          <Line isBold part="Name">
            {name}
          </Line>
          <Line isBold part="FirstLine">
            {isWebOrder ? customerName : addressLine1}
          </Line>
          {secondLine ? <Line part="SecondLine">{secondLine}</Line> : null}
          {addressLine3 ? <Line part="CityLine">{addressLine3}</Line> : null}
          {!isWebOrder && (
            <View style={styles.directions}>
              <TextAction
                title={getLocalizedString('storeDirectionAndCall.getDirectionText')}
                onPress={openMap}
                textStyle={styles.link}
                testID="OrderStatusAddress:GetDirections"
              />
            </View>
          )}
        </View>
        {!isWebOrder && (
          <Touchable
            accessibilityLabel={getLocalizedString('orderConfirmation.viewMapLabel')}
            onPress={openMap}
            style={styles.map}
            testID="OrderStatusAddress:Map"
          >
            <OrderMap />
            <View style={styles.marker}>
              <OrderMarker />
            </View>
          </Touchable>
        )}
      </View>
      <ThinLine />
      <View style={styles.block}>{isWebOrder ? <Carrier {...props} /> : <PickupPerson {...props} />}</View>
    </View>
  )
}

/**
 * The carrier's name is a fixed localized text. The estimate and the tracking number are left out
 * while they are missing or empty, so that they leave no blank lines.
 */
function Carrier({orderEstimate, orderTrackingNumber}: OrderStatusAddressProps) {
  return (
    <>
      <Line isBold part="Carrier">
        {getLocalizedString('orderStatus.upsGround')}
      </Line>
      {orderEstimate ? <Line part="Estimate">{orderEstimate}</Line> : null}
      {orderTrackingNumber ? (
        <Line part="TrackingNumber">{getTrackingNumber(orderTrackingNumber)}</Line>
      ) : null}
    </>
  )
}

function PickupPerson({customerName, email, phoneNo, isOrderConfirmation}: OrderStatusAddressProps) {
  // The fallback uses ||, so an empty customer name is also replaced by the one from the profile.
  const profile = useProfile()
  return (
    <>
      <Line isBold part="PickupPerson">
        {getLocalizedString('orderStatus.pickupPerson')}
      </Line>
      <Line part="CustomerName">{customerName || getCustomerName(profile)}</Line>
      <Line part="Email">{email}</Line>
      <Line part="Phone">{phoneNo}</Line>
      {!isOrderConfirmation && (
        <View style={styles.reminder}>
          <Line part="BringId">{getLocalizedString('orderStatus.bringId')}</Line>
        </View>
      )}
    </>
  )
}

/**
 * part completes the test ID: "Email" gives "OrderStatusAddress:Email". It should be unique within
 * the box, or a test would find two lines.
 */
function Line({isBold, part, children}: {isBold?: boolean; part: string; children?: string}) {
  return (
    <OrderText
      style={isBold ? KXStyle.preset08_bold : KXStyle.preset08}
      testID={`OrderStatusAddress:${part}`}
    >
      {children}
    </OrderText>
  )
}

/**
 * The hidden overflow clips the map picture to the rounded corners. The marker is placed in
 * percent of the map: in a box of 144 by 96 it starts 57.6 from the left and 28.8 from the top.
 */
const styles = StyleSheet.create({
  box: {backgroundColor: readColor(Core.white)},
  block: {paddingHorizontal: WD(20), paddingVertical: HD(16)},
  row: {flexDirection: 'row', gap: WD(8)},
  column: {flex: 1},
  directions: {marginTop: HD(16), alignItems: 'flex-start'},
  link: {fontSize: KXStyle.preset08.fontSize},
  map: {width: WD(144), height: HD(96), borderRadius: WD(8), overflow: 'hidden'},
  marker: {position: 'absolute', top: '30%', left: '40%'},
  reminder: {marginTop: HD(8)},
})
