/*
 * Draws underlined text that opens one of two consent pages through the navigation object and then
 * tells its caller, which chooses only the wording, the page and the look.
 */
import {type StyleProp, StyleSheet, type TextStyle} from 'react-native'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {fontFamily} from '@/components/tokens/fonts'
import {useNavigation} from '@/hooks/useNavigation'
import {openConsentPage} from '../form/consentLinks'

/**
 * Each key equals its value, because the `type` prop accepts keys but is compared with a value.
 */
export const WebViewLinkType = {TermsCondition: 'TermsCondition', PrivacyPolicy: 'PrivacyPolicy'} as const

type TermsLinkProps = {
  type: keyof typeof WebViewLinkType
  text: string
  onOpened?: () => void
  style?: StyleProp<TextStyle>
  testID: string
  textTestID?: string
}

/** A link inside a sentence, to the terms or the privacy policy. */
export function TermsLink({type, text, onOpened, style, testID, textTestID}: TermsLinkProps) {
  const navigation = useNavigation()
  const open = () => {
    // Everything except TermsCondition opens the privacy policy, so a third link type would need
    // its own case here.
    openConsentPage(
      navigation,
      type === WebViewLinkType.TermsCondition ? 'termsAndCondition' : 'privacyPolicy',
    )
    // Comes after the page was requested, so a caller may close its own sheet in this callback.
    onOpened?.()
  }
  return (
    <Text onPress={open} style={[styles.link, style]} testID={testID}>
      <Text testID={textTestID}>{text}</Text>
    </Text>
  )
}

const styles = StyleSheet.create({
  link: {
    fontFamily: fontFamily.AgendaBold,
    color: readColor(Core.Support.informationLink),
    textDecorationLine: 'underline',
  },
})
