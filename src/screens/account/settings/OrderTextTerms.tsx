/*
 * Shows the terms for order text messages as one running paragraph with two links inside it, one
 * to the terms and one to the privacy policy. The links are nested in the outer Text so that they
 * wrap with the words around them.
 */
import {StyleSheet} from 'react-native'
import {TermsLink, WebViewLinkType} from '@/components/organisms/textUpdates/TermsLink'
import {Text} from '@/components/text/Text'
import {WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'

export function OrderTextTerms() {
  const sentence = getLocalizedString('signUpSmsUpdates.labelMessage1')
  const and = getLocalizedString('signUpSmsUpdates.labelMessage2')
  const viewOur = getLocalizedString('signUpSmsUpdates.labelMessage3')
  const terms = getLocalizedString('smsNotification.termCondition')
  const privacy = getLocalizedString('smsNotification.privacyPolicy')
  // Added after each link's name in the label, because the label describes the paragraph as a
  // whole and the names alone would not tell that they are links.
  const link = getLocalizedString('accessibilityLabel.link')
  return (
    <Text
      accessibilityLabel={`${sentence} ${terms} ${link}\n${and} ${privacy} ${link}\n${viewOur}`}
      style={styles.terms}
      testID="MobileSmsTerm:TestID"
    >
      {`${sentence}\n${viewOur} `}
      <TermsLink
        type={WebViewLinkType.TermsCondition}
        text={terms}
        testID="MobileSmsTerm2:TestID"
        textTestID="MobileSmsTermConditionTestID"
      />
      {`${and} `}
      <TermsLink
        type={WebViewLinkType.PrivacyPolicy}
        text={privacy}
        testID="MobileSmsTermPrivacyPolicy2TestID"
        textTestID="MobileSmsTermPrivacyPolicyTestID"
      />
    </Text>
  )
}

const styles = StyleSheet.create({terms: {...KXStyle.preset09, marginHorizontal: WD(20)}})
