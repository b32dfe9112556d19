import type {ProfileUpdate} from '../api/profile'
import {UPDATE_USER_ACTION} from '../requests/actions'
import {buildProfileUpdate, buildTextChoicesUpdate, type TextChoices} from '../requests/profilePayloads'
import {useAppDispatch} from '../slices/hooks'
import {updateUserResetError} from '../slices/updateUser'
import type {UserProfile, UserRecord} from '../types/user'
import {useRequest} from './useRequest'

type Options = {
  /** The stored profile has been rewritten by then. */
  onSaved?: (user: UserRecord) => void
  /**
   * `error` is the refusal's text, an empty record when no answer came, and empty when there is nothing to tell: a
   * server failure has had its alert.
   */
  onFailed?: (error: unknown) => void
}

/** Sends a change of the profile and hands over its answer. The savers tell what was sent, if anything. */
export const useProfileUpdate = ({onSaved, onFailed}: Options) => {
  const dispatch = useAppDispatch()
  const {send, isBusy} = useRequest(UPDATE_USER_ACTION, {
    select: state => state.updateUserReducer,
    onAnswer: ({data, error}) => {
      // The answer holds tokens.
      dispatch(updateUserResetError())
      if (data.isSuccess) onSaved?.(data.data ?? {})
      else onFailed?.(error)
    },
    onReplaced: () => onFailed?.(''),
  })

  const sendIfBuilt = (payload?: ProfileUpdate) => {
    if (payload) send(payload)
    return payload
  }

  return {
    isBusy,
    saveFields: (changes: UserProfile) => buildProfileUpdate(changes).then(sendIfBuilt),
    saveTextChoices: (switched: TextChoices) => buildTextChoicesUpdate(switched).then(sendIfBuilt),
  }
}
