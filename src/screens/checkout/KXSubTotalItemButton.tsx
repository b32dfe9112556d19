/*
 * Shows the sum and the item count of the order above the button that places it, framed by two
 * thin lines. The parent owns all the data: this component formats the texts, leaves out those
 * without a value and passes a press on. Whether the order may be placed is decided outside and
 * arrives as `buttonEnable`.
 */
import {StyleSheet, View} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {ThinLine} from '@/components/organisms/orderBlocks/dividers'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, KX, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'

type KXSubTotalItemButtonProps = {
  /**
   * An amount that is already formatted, without a currency sign: '5.30' is shown as '$5.30' and
   * the label. Without it the text is left out.
   */
  subTotal?: string
  /**
   * Zero hides the count. On screen, 1 takes the singular word and 2 or more the plural.
   */
  quantity?: number
  buttonTitle: string
  /**
   * When false, the button is disabled and also gets the grey background, which is laid over its
   * normal style.
   */
  buttonEnable: boolean
  onPlaceOrderClick: () => void
}

export function KXSubTotalItemButton({
  subTotal,
  quantity = 0,
  buttonTitle,
  buttonEnable,
  onPlaceOrderClick,
}: KXSubTotalItemButtonProps) {
  const items = getLocalizedString('supportInfoSection.items')
  return (
    <View testID="KXSubTotalItemButton:Container">
      <ThinLine />
      <View style={styles.block}>
        <View style={styles.sum}>
          {subTotal ? (
            <Text style={KXStyle.preset09_bold} testID="KXSubTotalItemButton:SubTotal">
              {`$${subTotal} ${getLocalizedString('supportInfoSection.subTotal')}`}
            </Text>
          ) : null}
          {quantity > 0 && (
            <Text
              accessibilityLabel={`(${quantity} ${items})`}
              style={styles.count}
              testID="KXSubTotalItemButton:Count"
            >
              {`(${quantity} ${quantity > 1 ? items : getLocalizedString('supportInfoSection.item')})`}
            </Text>
          )}
        </View>
        <KXButton
          type="emphasisBrand"
          size="small"
          title={buttonTitle}
          accessibilityLabel={buttonTitle}
          disable={!buttonEnable}
          onPress={() => onPlaceOrderClick()}
          style={[styles.button, !buttonEnable && styles.disabled]}
          textStyle={styles.title}
          testID="KXSubTotalItemButton:Button"
        />
      </View>
      <ThinLine />
    </View>
  )
}

/**
 * `minHeight` keeps the row of the sum open while both of its texts are absent, so the button does
 * not jump once they appear.
 */
const styles = StyleSheet.create({
  block: {alignItems: 'center', gap: HD(8), paddingHorizontal: WD(20), paddingVertical: HD(12)},
  sum: {flexDirection: 'row', gap: WD(4), minHeight: HD(16)},
  count: {...KXStyle.preset09, color: readColor(Core.brand)},
  button: {width: WD(320), maxWidth: '100%'},
  disabled: {backgroundColor: readColor(Core.Neutral.n40)},
  title: {fontSize: KX(18)},
})
