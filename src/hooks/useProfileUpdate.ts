import {useState} from 'react'
import type {ProfileUpdate} from '@/api/profile'
import {getSessionNumber} from '@/localStorage/session'
import {UPDATE_USER_ACTION} from '@/requests/actions'
import {buildProfileUpdate, buildTextChoicesUpdate, type TextChoices} from '@/requests/profilePayloads'
import {whenRequestEnds} from '@/requests/requestEnds'
import {useAppDispatch} from '@/slices/hooks'
import {updateUserResetError} from '@/slices/updateUser'
import type {UserProfile, UserRecord} from '@/types/user'
import {displayGenericErrorIfRequired} from '@/utils/alerts'
import {useRequest} from './useRequest'

type Options = {
  /** Called after the stored profile has been updated. */
  onSaved?: (user: UserRecord) => void
  /**
   * `error` is the server's message, or an empty object if there was no response. It is an empty string if there is
   * nothing left to show, because a server failure has already shown its alert. Until this is called, the error stays
   * in the slice: if the shopper has left the screen, "Communications" shows it.
   */
  onFailed?: (error: unknown) => void
  /** Replaces the usual alert. Called at once with `error`, even if the shopper has left the screen. */
  onRefused?: (error: unknown) => void
}

let lastSave: Promise<unknown> = Promise.resolve()

/**
 * Saves one after the other, because each sends parts of the stored profile, which the previous response updates.
 * Resolves with the payload as soon as the request is sent.
 */
const saveInTurn = (
  build: () => Promise<ProfileUpdate | undefined>,
  send: (payload: ProfileUpdate) => void,
) => {
  const session = getSessionNumber()
  const built = lastSave.then(() => (session === getSessionNumber() ? build() : undefined))
  const ended = built.then(
    payload =>
      payload &&
      new Promise<unknown>(resolve => {
        whenRequestEnds(request => 'payload' in request && request.payload === payload, resolve)
        send(payload)
      }),
  )
  lastSave = ended.catch(() => undefined)
  return built
}

/** Updates the profile on the server. Both save functions resolve with the payload, or undefined if none was sent. */
export const useProfileUpdate = ({onSaved, onFailed, onRefused}: Options = {}) => {
  const dispatch = useAppDispatch()
  const [waitingCount, setWaitingCount] = useState(0)
  const {send, isBusy} = useRequest(UPDATE_USER_ACTION, {
    select: state => state.updateUserReducer,
    // The response contains tokens, which must not stay in the slice.
    onSettled: ({data, error}) => {
      if (data.isSuccess || onRefused) dispatch(updateUserResetError())
      if (data.isSuccess) return
      if (onRefused) onRefused(error)
      else if (error === '') displayGenericErrorIfRequired()
    },
    onAnswer: ({data, error}) => {
      if (data.isSuccess) onSaved?.(data.data ?? {})
      else if (onFailed) {
        dispatch(updateUserResetError())
        onFailed(error)
      }
    },
    onReplaced: () => onFailed?.(''),
  })

  const save = async (build: () => Promise<ProfileUpdate | undefined>) => {
    setWaitingCount(count => count + 1)
    const sent = await saveInTurn(build, send).catch(() => undefined)
    setWaitingCount(count => count - 1)
    return sent
  }

  return {
    isBusy: isBusy || waitingCount > 0,
    saveFields: (changes: UserProfile) => save(() => buildProfileUpdate(changes)),
    saveTextChoices: (switched: TextChoices) => save(() => buildTextChoicesUpdate(switched)),
  }
}
