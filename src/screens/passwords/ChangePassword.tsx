import type {ScreenProps} from '@/types/routes'
import {ChangePasswordComponent} from './ChangePasswordComponent'
import {useChangePassword} from './useChangePassword'

/** `code` comes with the link in the recovery mail. */
export function ChangePassword({navigation, route}: ScreenProps<'ChangePassd'>) {
  return <ChangePasswordComponent {...useChangePassword(navigation, route.params?.code)} />
}
