/*
 * Builds one sentence out of two plain texts and two links, one to the terms and one to the
 * privacy policy. The parts are nested in a single `Text`, so they flow and wrap together instead
 * of standing as separate boxes.
 */
import {StyleSheet} from 'react-native'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {KXStyle} from '@/components/tokens/textPresets'
import {TermsLink, WebViewLinkType} from './TermsLink'

type KXTermPrivacyPolicyProps = {
  labelTextOne: string
  termConditionText: string
  labelTextTwo: string
  privacyPolicyText: string
}

export function KXTermPrivacyPolicy({
  labelTextOne,
  termConditionText,
  labelTextTwo,
  privacyPolicyText,
}: KXTermPrivacyPolicyProps) {
  return (
    <Text
      accessibilityLabel={[labelTextOne, termConditionText, labelTextTwo, privacyPolicyText].join(' ')}
      style={styles.line}
      testID="KXSMSNotificationHeader:HeaderView"
    >
      <Text testID="KXSMSNotificationHeader:labelTextOne">{labelTextOne}</Text>
      <TermsLink
        type={WebViewLinkType.TermsCondition}
        text={termConditionText}
        testID="KXSMSNotificationHeader:TermCondition"
        textTestID="KXSMSNotificationHeader:termConditionText"
      />
      <Text testID="KXSMSNotificationHeader:labelTextTwo">{` ${labelTextTwo} `}</Text>
      <TermsLink
        type={WebViewLinkType.PrivacyPolicy}
        text={privacyPolicyText}
        testID="KXSMSNotificationHeader:PrivacyPolicy"
        textTestID="KXSMSNotificationHeader:privacyPolicyText"
      />
    </Text>
  )
}

const styles = StyleSheet.create({line: {...KXStyle.preset08, color: readColor(Core.Neutral.n80)}})
