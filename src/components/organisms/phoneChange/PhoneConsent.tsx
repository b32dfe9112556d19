/*
 * Renders the disclaimer, the consent checkbox with its three links, and the error for a missing
 * consent. It keeps no state: the checkbox reports through `onChange`, a link reports its page
 * through `onLinkPress`, and the parent decides what both lead to. The checkbox and the sentence
 * beside it share one accessibility label built from the same localized parts.
 */
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import KXCheckBox from '@/components/checkbox/KXCheckBox'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {type ConsentPage, SignUpHyperTextButtons} from '../form/consentLinks'

type PhoneConsentProps = {
  /**
   * Only changes the colour of the links here. The texts and the layout stay the same.
   */
  isSmsLook: boolean
  isChecked: boolean
  onChange: (isChecked: boolean) => void
  onLinkPress: (page: ConsentPage) => void
  /**
   * Set by the parent, not derived from `isChecked`, so the error can stay visible after the box
   * is ticked until the parent clears it.
   */
  showError: boolean
}

export function PhoneConsent({isSmsLook, isChecked, onChange, onLinkPress, showError}: PhoneConsentProps) {
  const start = getLocalizedString('signUP.userConsentPhoneNumber')
  const privacy = getLocalizedString('signUP.privacyPolicyLabel')
  const terms = getLocalizedString('signUP.termsLable')
  const coupons = getLocalizedString('signUP.tavloCouponsLabel')
  // Joined with spaces and without the "and" of the visible sentence. A new link in the sentence
  // has to be added here too, or the label won't mention it.
  const label = [start, privacy, terms, coupons].join(' ')

  // Returns nested `Text`, so the links wrap within the sentence like ordinary words. `smsLink`
  // comes second in the style list because the later entry decides the colour.
  const link = (text: string, page: ConsentPage, testID: string) => (
    <Text
      onPress={() => onLinkPress(page)}
      style={[styles.link, isSmsLook && styles.smsLink]}
      testID={testID}
    >
      {text}
    </Text>
  )

  return (
    <View style={styles.block} testID="UpdatePhoneNumber:RenderConsentView">
      <Text style={styles.info} testID="PhoneNumberEdit:Info">
        {getLocalizedString('phoneNumberEdit.disclaimerMsg')}
      </Text>
      <View style={styles.row}>
        <KXCheckBox
          type="CheckBox"
          checkBoxValue={isChecked}
          onClicked={onChange}
          additionalAccessibilityLabel={label}
          testID="UpdatePhoneNumber:KXCheckBox"
        />
        <Text accessibilityLabel={label} style={styles.line} testID="UpdatePhoneNumber:ConsentLine">
          {start}
          {link(privacy, SignUpHyperTextButtons.privacyPolicy, 'UpdatePhoneNumber:PrivacyPolicy')}{' '}
          {link(terms, SignUpHyperTextButtons.termsAndCondition, 'UpdatePhoneNumber:TermAndConditions')}
          {getLocalizedString('signUP.and')}
          {link(
            coupons,
            SignUpHyperTextButtons.tavloCouponTermsAndCondition,
            'UpdatePhoneNumber:TavloCoupons',
          )}
        </Text>
      </View>
      {showError && (
        <View style={styles.errorRow}>
          <Glyphs.ExclamationIcon size={20} color={readColor(Core.Support.error)} />
          <Text accessibilityRole="alert" style={styles.error} testID="UpdatePhoneNumber:ConsentError">
            {getLocalizedString('phoneNumber.consentError')}
          </Text>
        </View>
      )}
    </View>
  )
}

/**
 * `flex: 1` on `line` and `error` limits the text to the width left beside the checkbox or icon,
 * so that long translations wrap instead of running out of the row.
 */
const styles = StyleSheet.create({
  block: {gap: HD(12), marginBottom: HD(4)},
  info: {...KXStyle.preset09, color: readColor(Core.Neutral.n80)},
  row: {flexDirection: 'row', alignItems: 'flex-start'},
  line: {...KXStyle.preset08, flex: 1},
  link: {...KXStyle.preset08_bold, textDecorationLine: 'underline'},
  smsLink: {color: readColor(Core.Support.informationLink)},
  errorRow: {flexDirection: 'row', alignItems: 'center', gap: WD(6)},
  error: {...KXStyle.preset09, flex: 1, color: readColor(Core.Support.error)},
})
