/*
 * Sends the two requests of a password change and remembers whether the first succeeded. The
 * caller runs `verify`, waits for `isPasswordVerified` and then runs `change` with both passwords.
 * A successful confirmation shows only in that flag, while a refusal of either step goes to
 * `onRefused`.
 */
import {useState} from 'react'
import {useRequest} from '@/hooks/useRequest'
import {getLocalizedString} from '@/localization/localization'
import {readProfile} from '@/localStorage/profile'
import {PROFILE_CHANGE_PASSWORD_ACTION, USER_LOGIN_API} from '@/requests/actions'
import {readSender} from '@/requests/profilePayloads'
import {useAppDispatch} from '@/slices/hooks'
import {resetLogin} from '@/slices/login'

type Options = {onChanged: (message?: string) => void; onRefused: (message: string) => void}

/** Two steps: a login confirms the current password, then the new one is sent. */
export const usePasswordChange = ({onChanged, onRefused}: Options) => {
  const dispatch = useAppDispatch()
  const [isPasswordVerified, setIsPasswordVerified] = useState(false)

  const confirmation = useRequest(USER_LOGIN_API, {
    select: state => state.userLoginReducer,
    onSettled: ({isLogin}) => {
      // Otherwise the next sign-in form would open with this error.
      if (!isLogin) dispatch(resetLogin())
    },
    onAnswer: ({isLogin, loginError}) => {
      // A refused login also sets the flag back to false, so the new password can't be reached
      // without a confirmed one.
      setIsPasswordVerified(isLogin)
      if (!isLogin) onRefused(loginError || getLocalizedString('error.message'))
    },
  })

  const change = useRequest(PROFILE_CHANGE_PASSWORD_ACTION, {
    select: state => state.profileChangePasswordReducer.data,
    onAnswer: ({isPasswordChange, message}) => {
      if (isPasswordChange) onChanged(message)
      else if (message) onRefused(message)
    },
  })

  return {
    isPasswordVerified,
    isBusy: confirmation.isBusy || change.isBusy,
    verify: (password: string) => {
      // The login needs an email, and the shopper isn't asked for it here, so it comes from the
      // stored profile. Without one nothing is sent.
      const email = readProfile()?.email
      if (email) confirmation.send({email, password})
    },
    change: async (password: string, newPassword: string) => {
      // The identity and tokens are read at the time of sending, not when the form opens. If there
      // is no sender, the request is skipped.
      const sender = await readSender()
      if (!sender) return
      const {identity, token, shopperToken} = sender
      change.send({...identity, token, shopperToken, password, newPassword})
    },
  }
}
