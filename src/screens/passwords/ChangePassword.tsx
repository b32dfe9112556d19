import type {ScreenProps} from '@/types/routes'
import {ChangePasswordComponent} from './ChangePasswordComponent'
import {useChangePassword} from './useChangePassword'

/** `code` is part of the link in the recovery email. */
export function ChangePassword({navigation, route}: ScreenProps<'ChangePassd'>) {
  return <ChangePasswordComponent {...useChangePassword(navigation, route.params?.code)} />
}
