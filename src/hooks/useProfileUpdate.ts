import {useState} from 'react'
import type {ProfileUpdate} from '../api/profile'
import {getSessionNumber} from '../localStorage/session'
import {UPDATE_USER_ACTION} from '../requests/actions'
import {buildProfileUpdate, buildTextChoicesUpdate, type TextChoices} from '../requests/profilePayloads'
import {whenRequestEnds} from '../requests/requestEnds'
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

let lastSave: Promise<unknown> = Promise.resolve()

/**
 * One save at a time: each sends parts of the stored profile back, and the answer before it rewrites those. Resolves
 * as soon as the request has gone out, with what was sent.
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

/** Sends a change of the profile and hands over its answer. The savers tell what was sent, if anything. */
export const useProfileUpdate = ({onSaved, onFailed}: Options) => {
  const dispatch = useAppDispatch()
  const [waitingCount, setWaitingCount] = useState(0)
  const {send, isBusy} = useRequest(UPDATE_USER_ACTION, {
    select: state => state.updateUserReducer,
    // The answer holds tokens.
    onSettled: () => dispatch(updateUserResetError()),
    onAnswer: ({data, error}) => {
      if (data.isSuccess) onSaved?.(data.data ?? {})
      else onFailed?.(error)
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
