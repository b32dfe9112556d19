import type {JourneyScreenProps} from '../../components/organisms/onboardingFlow/onboardingFlow'
import {LoginComponent} from './LoginComponent'
import {type LoginParams, useLoginComponent} from './useLoginComponent'

type LoginScreenProps = Omit<JourneyScreenProps, 'route'> & {route: {params?: LoginParams}}

export function LoginScreen({navigation, route}: LoginScreenProps) {
  return <LoginComponent {...useLoginComponent(navigation, route.params)} />
}
