import {ChangePasswordComponent} from './ChangePasswordComponent'
import type {PasswordScreenProps} from './toLogin'
import {useChangePassword} from './useChangePassword'

/** `code` comes with the link in the recovery mail. */
type ChangePasswordProps = PasswordScreenProps & {route: {params?: {code?: string}}}

export function ChangePassword({navigation, route}: ChangePasswordProps) {
  return <ChangePasswordComponent {...useChangePassword(navigation, route.params?.code)} />
}
