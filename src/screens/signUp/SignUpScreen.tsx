/*
 * Passes everything the sign-up hook returns to the view as its props.
 */
import type {ScreenProps} from '@/types/routes'
import {SignUpComponent} from './SignUpComponent'
import {useSignUpComponent} from './useSignUpComponent'

export function SignUpScreen(props: ScreenProps<'SignUp'>) {
  return <SignUpComponent {...useSignUpComponent(props)} />
}
