/*
 * Draws the form for the code from the text message: heading, number and lifetime of the code,
 * result banner, code input, button and login link. It keeps no state of its own except a
 * reference to the scroll view. Values and handlers come from `usePhoneNumberVerification` as one
 * object, which is spread into the frame, the sub-heading and the code input, so a key renamed in
 * the hook changes the props of those parts too.
 */
import {useRef} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {SignUpFrame} from '@/components/organisms/form/SignUpFrame'
import {OTPInput} from '@/components/organisms/phoneCode/OTPInput'
import {PhoneVerificationBanner} from '@/components/organisms/phoneCode/PhoneVerificationBanner'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {codeLength, type PhoneNumberVerification} from './usePhoneNumberVerification'

export function PhoneNumberVerificationComponent(verification: PhoneNumberVerification) {
  // `isVerificationCodeAvailable` controls the button and its grey look together. The hook's
  // `onVerifyPress` still checks the length and whether a request runs, so an enabled button does
  // not by itself mean that a press sends.
  const {isVerificationCodeAvailable, isContainerFocus, result} = verification
  // Null until the scroll view is mounted, hence the optional call in `onLayout`.
  const scrollView = useRef<ScrollView>(null)
  return (
    <SignUpFrame {...verification} onGuestPress={() => verification.handleGuestAlertVisibility(true)}>
      <ScrollView
        ref={scrollView}
        keyboardShouldPersistTaps="handled"
        // When the keyboard leaves little room, the code and its button must stay visible.
        onLayout={() => isContainerFocus && scrollView.current?.scrollToEnd()}
        contentContainerStyle={styles.content}
      >
        <Text accessibilityRole="header" style={KXStyle.preset03_bold} testID="KXPhoneVerification:Heading">
          {getLocalizedString('phoneVerification.heading')}
        </Text>
        <SubHeading {...verification} />
        {result && <PhoneVerificationBanner {...result} />}
        <View style={styles.code}>
          <OTPInput {...verification} maxLength={codeLength} responseString={responseOf(result)} />
        </View>
        <KXButton
          type="emphasisBrand"
          size="medium"
          title={getLocalizedString('profileUpdate.verify')}
          accessibilityLabel={
            getLocalizedString('profileUpdate.verify') + getLocalizedString('accessibilityRole.button')
          }
          disable={!isVerificationCodeAvailable}
          onPress={verification.onVerifyPress}
          style={!isVerificationCodeAvailable && styles.greyed}
          textStyle={!isVerificationCodeAvailable && styles.greyedTitle}
          testID="KXPhoneVerification:CreateAccountButton"
        />
        <Footer onLoginPress={verification.onLoginPress} />
      </ScrollView>
    </SignUpFrame>
  )
}

/**
 * Turns the result into the word for the code input: an empty string before the first answer, then
 * "success" or "failure". A failure stays until the next result replaces it, so it is still passed
 * on while the shopper types a new code.
 */
const responseOf = (result: PhoneNumberVerification['result']) => {
  if (!result) return ''
  return result.isSuccess ? 'success' : 'failure'
}

/**
 * Fills the number and the lifetime into the localized sentence and puts the link for a new code
 * after it. With 757-555-0177 and 5 the text reads "sent to 757-555-0177. Code will expire after 5
 * minutes."
 */
function SubHeading({formattedPhoneNumber, otpTimeout, onSendAgainPress}: PhoneNumberVerification) {
  // `replace` with a string changes only the first match, so a translation can use each
  // placeholder once. A translation without a placeholder is shown unchanged.
  const text = getLocalizedString('phoneVerification.subHeading')
    .replace('%@', formattedPhoneNumber)
    .replace('%otptimeout', String(otpTimeout))
  return (
    <Text accessibilityLabel={text} style={styles.subHeading} testID="KXPhoneVerification:SubHeading">
      {`${text} `}
      <Text onPress={onSendAgainPress} style={styles.link} testID="KXPhoneVerification:SendAgainButton">
        <Text testID="KXPhoneVerification:SendAgainLink">
          {getLocalizedString('phoneVerification.sendAgain')}
        </Text>
      </Text>
    </Text>
  )
}

/**
 * The link is nested inside the sentence, so both wrap as one paragraph and only the inner text
 * reacts to a press. The hook ignores that press once the number is verified.
 */
function Footer({onLoginPress}: {onLoginPress: () => void}) {
  return (
    <Text style={styles.footer} testID="KXPhoneVerification:FooterHeading">
      {`${getLocalizedString('phoneVerification.alreadyHaveAccount')} `}
      <Text onPress={onLoginPress} style={styles.link} testID="KXPhoneVerification:LoginButton">
        <Text testID="KXPhoneVerification:LogInLink">{getLocalizedString('phoneVerification.logIn')}</Text>
      </Text>
    </Text>
  )
}

/**
 * The two grey styles belong together: the button gets both while no complete code is available,
 * or neither.
 */
const styles = StyleSheet.create({
  content: {paddingHorizontal: WD(20), paddingVertical: HD(24)},
  subHeading: {...KXStyle.preset08, marginTop: HD(8)},
  link: {...KXStyle.preset08_bold, textDecorationLine: 'underline'},
  code: {marginVertical: HD(24)},
  greyed: {backgroundColor: readColor(Core.Neutral.n20)},
  greyedTitle: {color: readColor(Core.Neutral.n70)},
  footer: {...KXStyle.preset08, marginTop: HD(24), textAlign: 'center'},
})
