/*
 * Shows the outcome of a code check as a coloured strip with an icon and a text. One flag,
 * `isSuccess`, selects the icon, the text, the colour and the icon's spoken label together, so
 * they can't disagree.
 */
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'

/**
 * Without props the banner is a failure with no text, so callers should render it only once there
 * is an outcome.
 */
type PhoneVerificationBannerProps = {isSuccess?: boolean; failureText?: string}

/** Whether the verification code was correct. */
export function PhoneVerificationBanner({isSuccess = false, failureText = ''}: PhoneVerificationBannerProps) {
  // Capitalised because JSX takes a lower-case name for a built-in element.
  const Mark = isSuccess ? Icons.PhoneVerificationSuccess : Icons.PhoneVerificationFailure
  // `failureText` is ignored after a success.
  const text = isSuccess ? getLocalizedString('PhoneVerificationBanner.success') : failureText
  const color = isSuccess ? Core.Support.success : Core.Support.error
  return (
    <View accessibilityRole="alert" style={[styles.banner, {backgroundColor: readColor(color)}]}>
      <View
        accessibilityRole="image"
        accessibilityLabel={isSuccess ? 'Success' : 'Error'}
        testID="PhoneVerificationBannerImage:TestID"
      >
        <Mark width={WD(24)} height={HD(24)} />
      </View>
      <Text accessibilityLabel={text} style={styles.text} testID="PhoneVerificationBannerHeader:TestID">
        {text}
      </Text>
    </View>
  )
}

/**
 * `flex: 1` gives the text the width left by the icon, so a long message wraps.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(8),
    marginTop: HD(24),
    paddingVertical: HD(10),
    paddingHorizontal: WD(12),
    borderRadius: WD(4),
  },
  text: {...KXStyle.preset09, flex: 1, color: readColor(Core.white)},
})
