import {PhoneNumberVerificationComponent} from './PhoneNumberVerificationComponent'
import {type PhoneVerificationProps, usePhoneNumberVerification} from './usePhoneNumberVerification'

export function PhoneNumberVerificationScreen(props: PhoneVerificationProps) {
  return <PhoneNumberVerificationComponent {...usePhoneNumberVerification(props)} />
}
