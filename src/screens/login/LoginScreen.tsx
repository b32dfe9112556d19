/*
 * Joins the hook's values and handlers to the form by spreading them as props.
 */
import type {ScreenProps} from '@/types/routes'
import {LoginComponent} from './LoginComponent'
import {useLoginComponent} from './useLoginComponent'

export function LoginScreen({navigation, route}: ScreenProps<'Login'>) {
  return <LoginComponent {...useLoginComponent(navigation, route.params)} />
}
