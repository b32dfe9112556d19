/*
 * Joins the hook to the component, so the logic stays apart from what is drawn.
 */
import type {ScreenProps} from '@/types/routes'
import {PhoneNumberVerificationComponent} from './PhoneNumberVerificationComponent'
import {usePhoneNumberVerification} from './usePhoneNumberVerification'

export function PhoneNumberVerificationScreen(props: ScreenProps<'PhoneVerification'>) {
  return <PhoneNumberVerificationComponent {...usePhoneNumberVerification(props)} />
}
