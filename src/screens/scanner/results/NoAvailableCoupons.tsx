/*
 * Tells the user that no coupons are available for the product and offers to scan another one.
 */
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import KXButton from '@/components/buttons/KXButton'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'

/**
 * Holds no state and can't close itself, so `onScanAgain` has to take the result away.
 */
export function NoAvailableCoupons({onScanAgain}: {onScanAgain: () => void}) {
  // Title and label share one text, so a screen reader says what the button shows.
  const scanAnother = getLocalizedString('scannedProduct.scanAnother')
  return (
    <View style={styles.block}>
      <Icons.ExploreCoupon />
      <Text style={styles.text} testID="KXQualifyingProducts:NoAvailableCoupons">
        {getLocalizedString('scannedProduct.noAvailableCoupons')}
      </Text>
      <KXButton
        accessibilityLabel={scanAnother}
        onPress={onScanAgain}
        size="small"
        testID="KXQualifyingProducts:scanAnother"
        title={scanAnother}
        type="emphasisLink"
      />
    </View>
  )
}

/**
 * `gap` spaces the icon, text and button, so none needs a margin of its own.
 */
const styles = StyleSheet.create({
  block: {alignItems: 'center', gap: HD(8), paddingTop: HD(24), paddingHorizontal: WD(20)},
  text: {...KXStyle.preset07_bold, textAlign: 'center'},
})
