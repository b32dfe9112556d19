/*
 * Joins the reset form to its hook, whose result becomes the form's props.
 */
import type {ScreenProps} from '@/types/routes'
import {ResetPassword} from './ResetPassword'
import {useResetPassword} from './useResetPassword'

export function ResetPasswordScreen({navigation}: ScreenProps<'ResetPassd'>) {
  return <ResetPassword {...useResetPassword(navigation)} />
}
