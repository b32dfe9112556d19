/*
 * Renders the cart's heading with either the subtotal and item count or a default line beneath it.
 * The sign-in state comes from its own hook, while the amount, items and loading flag come from
 * the screen.
 */
import {StyleSheet, View} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useUserLoginStatus} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import type {CartItemRecord} from '@/types/cart'

/**
 * cartValue is already formatted text without a dollar sign, which Subtotal adds.
 */
type KXCartHeaderProps = {cartValue?: string; cartItem?: CartItemRecord[]; cartLoading: boolean}

export function KXCartHeader({cartValue, cartItem = [], cartLoading}: KXCartHeaderProps) {
  const isSignedIn = useUserLoginStatus()
  // True while a signed-in shopper's first amount is still loading; the header then stays blank
  // instead of showing the default line. A reload with an amount at hand keeps that amount on
  // screen.
  const isUnknown = isSignedIn && cartLoading && !cartValue
  return (
    <SafeAreaView edges={['top']}>
      <View style={styles.header}>
        {!isUnknown && (
          <>
            <Text
              accessibilityRole="header"
              style={KXStyle.preset05_bold}
              testID="KXCartHeaderHeading:TestID"
            >
              {getLocalizedString('cart.header')}
            </Text>
            {isSignedIn && cartValue ? (
              <Subtotal amount={cartValue} count={cartItem.reduce((sum, {quantity}) => sum + quantity, 0)} />
            ) : (
              <Text style={KXStyle.preset08} testID="KXCartHeaderSubHeading:TestID">
                {getLocalizedString('cart.defaultSubHeading')}
              </Text>
            )}
          </>
        )}
      </View>
    </SafeAreaView>
  )
}

/**
 * The count is a sum of units, not of lines: quantities 2 and 1 give "(3 Items)".
 */
function Subtotal({amount, count}: {amount: string; count: number}) {
  return (
    <Text style={KXStyle.preset08}>
      <Text style={KXStyle.preset08_bold} testID="KXCartHeaderSubHeading:TestID">
        {`$${amount} ${getLocalizedString('supportInfoSection.subTotal')}`}
      </Text>
      <Text testID="KXCartHeaderSubHeadingItem:TestID">
        {` (${count} ${getLocalizedString('supportInfoSection.items')})`}
      </Text>
    </Text>
  )
}

/**
 * The fixed height keeps the content below in place while the heading is blank.
 */
const styles = StyleSheet.create({
  header: {
    height: HD(74),
    alignItems: 'center',
    justifyContent: 'center',
    gap: HD(2),
    paddingHorizontal: WD(20),
    borderBottomWidth: 1,
    borderBottomColor: readColor(Core.Common.ruleLine),
  },
})
