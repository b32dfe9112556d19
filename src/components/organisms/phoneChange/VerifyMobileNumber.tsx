/*
 * Lays out the second step: the text that names the number, a link to send the code again, the
 * result banner, the code input and the verify button. The code, the requests and their results
 * live in `useVerifyMobileNumber` and arrive through `step`. Only the completeness of the code is
 * kept here, because nothing but the button needs it.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {KXLoader} from '@/components/loader/KXLoader'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getOTPTimeout} from '@/config/configuration'
import {useStored} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {phoneNumberFormat} from '@/utils/formats'
import {PanelTitle} from '../form/PanelTitle'
import {OTPInput} from '../phoneCode/OTPInput'
import {PhoneVerificationBanner} from '../phoneCode/PhoneVerificationBanner'
import {StepButton} from './StepButton'
import type {useVerifyMobileNumber} from './useVerifyMobileNumber'

/** The second step: the code that was texted to the new number. */
export function VerifyMobileNumber(step: ReturnType<typeof useVerifyMobileNumber>) {
  // `OTPInput` reports this through `setIsVerificationCodeAvailable`. It starts as false, so the
  // button is disabled until the input reports a complete code.
  const [isCodeComplete, setIsCodeComplete] = useState(false)
  // A string because it replaces the `%otptimeout` placeholder. With a value of 5, "%otptimeout
  // minutes" becomes "5 minutes". `replace` with a string pattern changes the first match only, so
  // a translation may contain the placeholder just once.
  const minutes = String(useStored(getOTPTimeout))
  // For display and the accessibility label only. The number in `step` stays as it is.
  const number = phoneNumberFormat(step.phoneNumber)
  const verify = getLocalizedString('profileUpdate.verify')

  // The info text exists twice: the visible one is put together from several strings, while the
  // accessibility label is a single string with placeholders for number and minutes. A change to
  // the wording has to be made in both. The banner is left out until there is either a success or
  // a failure text.
  return (
    <View testID="VerifyMobileNumber:Component">
      <PanelTitle
        title={getLocalizedString('phoneVerification.heading')}
        onClose={step.handleCancel}
        titleTestID="VerifyMobileNumber:Header"
        closeTestID="VerifyMobileNumber:CancelButton"
      />
      <View style={styles.body}>
        <Text
          accessibilityLabel={getLocalizedString('phoneVerification.subHeading')
            .replace('%@', number)
            .replace('%otptimeout', minutes)}
          style={KXStyle.preset08}
          testID="VerifyMobileNumber:OtpInfo"
        >
          {`${getLocalizedString('phoneNumberEdit.otpVerifyInfo')} ${number}`}
          {getLocalizedString('phoneNumberEdit.otpVerifySubInfo').replace('%otptimeout', minutes)}
          <Text onPress={step.handleSendAgain} style={styles.link} testID="VerifyMobileNumber:sendAgain">
            {getLocalizedString('phoneVerification.sendAgain')}
          </Text>
        </Text>
        {(step.isSuccess || step.failureText !== '') && (
          <PhoneVerificationBanner isSuccess={step.isSuccess} failureText={step.failureText} />
        )}
        <View style={styles.code}>
          <OTPInput
            maxLength={6}
            verificationCode={step.smsCode}
            setVerificationCode={step.handleOtpChange}
            setIsVerificationCodeAvailable={setIsCodeComplete}
            responseString={step.responseString}
            isContainerFocus={step.isContainerFocus}
            setIsContainerFocus={step.setIsContainerFocus}
          />
        </View>
        <StepButton
          title={verify}
          accessibilityLabel={verify + getLocalizedString('accessibilityRole.button')}
          disable={!isCodeComplete}
          onPress={step.onVerifyPress}
          testID="VerifyMobileNumber:VerifyButton"
        />
        {step.isLoading && <KXLoader testID="verifyMobileNumber:ResponceBanner" />}
      </View>
    </View>
  )
}

/**
 * `body` has no `gap`, so the margins of `code` make the space between the info or banner above
 * and the button below.
 */
const styles = StyleSheet.create({
  body: {marginTop: HD(16)},
  link: {
    ...KXStyle.preset08_bold,
    color: readColor(Core.Support.informationLink),
    textDecorationLine: 'underline',
  },
  code: {marginVertical: HD(24)},
})
