/*
 * Holds two views of the text that stands in for a price, which share the wording from
 * `getMessage` and differ in layout and in what they do without a message.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {Text} from '@/components/text/Text'
import {WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {getMessage, isOutOfStock} from './priceStatus'

export const ProductTileProductNotAvailableTestID = 'ProductTile:ProductNotAvailable'

/**
 * `customStyle` replaces the row style and isn't merged with it, so a caller who passes one must
 * set the direction too if it matters.
 */
type MessageProps = {status?: string; customStyle?: StyleProp<ViewStyle>}

/** Shows why there is no price. */
export function ShowAlternativeToPriceMessaging({status, customStyle}: MessageProps) {
  // While `isKXApp()` is true, an unknown or undefined status still gives "Price Unavailable", so
  // the null below is reached only when it is false.
  const message = getMessage(status)
  if (!message) return null
  return (
    <View style={customStyle ?? styles.row}>
      <Text
        testID="ProductTile:OutOfStockForStore"
        accessibilityLabel={
          isOutOfStock(status) ? getLocalizedString('accessibilityLabel.outOfStockItemForStore') : message
        }
        style={KXStyle.preset06_bold}
      >
        {message}
      </Text>
    </View>
  )
}

/** The same for a narrow card. Without a message it keeps its height. */
export function TileAlternativeToPriceMessaging({status}: Pick<MessageProps, 'status'>) {
  const message = getMessage(status)
  return (
    <View style={styles.inset}>
      <Text
        testID={ProductTileProductNotAvailableTestID}
        accessibilityLabel={
          isOutOfStock(status) ? getLocalizedString('productListTilesText.notAvailableLabel') : message
        }
        numberOfLines={2}
        style={KXStyle.preset06_bold}
      >
        {message}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  inset: {marginLeft: WD(12)},
})
