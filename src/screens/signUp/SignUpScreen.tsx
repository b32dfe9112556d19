import type {JourneyScreenProps} from '../../components/organisms/onboardingFlow/onboardingFlow'
import {SignUpComponent} from './SignUpComponent'
import {useSignUpComponent} from './useSignUpComponent'

export function SignUpScreen(props: JourneyScreenProps) {
  return <SignUpComponent {...useSignUpComponent(props)} />
}
