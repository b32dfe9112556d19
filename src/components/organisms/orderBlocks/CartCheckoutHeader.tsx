/*
 * Lays out a section heading in one row: an icon, the heading with up to two smaller lines below
 * it, and a text button. Flags with defaults decide which parts appear, so a caller that passes
 * only a heading gets the pickup icon and that heading.
 */
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {InStorePickup} from '@/assets/icons/orders'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {TextAction} from './TextAction'

type CartCheckoutHeaderProps = {
  /**
   * The default replaces only undefined, so null shows no icon.
   */
  leftIcon?: ReactNode
  showLeftIcon?: boolean
  heading?: string
  /**
   * The flag decides, not the text: a subheading passed without its flag isn't shown. The same
   * holds for the second one.
   */
  showSubheading1?: boolean
  subheading1?: string
  showSubheading2?: boolean
  subheading2?: string
  /**
   * The button needs both this flag and a text that isn't empty.
   */
  showRightActionButton?: boolean
  rightActionButtonText?: string
  onRightButtonClick?: () => void
  /**
   * Applied after the row's own style, so it can override the padding and the gap.
   */
  orderDetailsStyle?: StyleProp<ViewStyle>
  testID?: string
}

/**
 * Created once, so each header that uses the default shares the same element.
 */
const pickupIcon = <InStorePickup />

/** The heading of a section of checkout or of an order. */
export function CartCheckoutHeader({
  leftIcon = pickupIcon,
  showLeftIcon = true,
  heading = '',
  showSubheading1 = false,
  subheading1 = '',
  showSubheading2 = false,
  subheading2 = '',
  showRightActionButton = false,
  rightActionButtonText = '',
  onRightButtonClick,
  orderDetailsStyle,
  testID,
}: CartCheckoutHeaderProps) {
  return (
    <View style={[styles.row, orderDetailsStyle]} testID={testID}>
      {showLeftIcon && leftIcon}
      <View style={styles.texts}>
        <Text accessibilityRole="header" style={KXStyle.preset06_bold} testID="CartCheckoutHeader:Heading">
          {heading}
        </Text>
        {showSubheading1 && (
          <Text style={KXStyle.preset09} testID="CartCheckoutHeader:Subheading1">
            {subheading1}
          </Text>
        )}
        {showSubheading2 && (
          <Text style={KXStyle.preset09_bold} testID="CartCheckoutHeader:Subheading2">
            {subheading2}
          </Text>
        )}
      </View>
      {/* Without a title it would be an invisible button without an accessibility label. */}
      {showRightActionButton && rightActionButtonText !== '' && (
        <TextAction
          title={rightActionButtonText}
          onPress={onRightButtonClick}
          testID="CartCheckoutHeader:RightAction"
        />
      )}
    </View>
  )
}

/**
 * The texts take the free width, which pushes the button to the end of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(12),
    paddingHorizontal: WD(20),
    paddingVertical: HD(16),
  },
  texts: {flex: 1},
})
