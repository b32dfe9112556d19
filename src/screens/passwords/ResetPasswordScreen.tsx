import {ResetPassword} from './ResetPassword'
import type {PasswordScreenProps} from './toLogin'
import {useResetPassword} from './useResetPassword'

export function ResetPasswordScreen({navigation}: PasswordScreenProps) {
  return <ResetPassword {...useResetPassword(navigation)} />
}
