import {useRef, useState} from 'react'
import {useRequest} from '@/hooks/useRequest'
import {readProfile} from '@/localStorage/profile'
import {getSessionNumber} from '@/localStorage/session'
import {log} from '@/platform/log'
import {MAKE_MY_STORE} from '@/requests/actions'
import {useAppDispatch} from '@/slices/hooks'
import {resetPreferredStore, savePreferredStore} from '@/slices/preferredStore'
import type {StoreRecord} from '@/types/store'
import {readUserCredentials, savePreferredStoreInStorage} from '@/utils/userStorage'

/** One press on a store. */
export type StoreChoice = {store: StoreRecord; session: number}

// Choosers in several tabs can be mounted at once: only the latest press in the whole app counts.
let pendingChoice: StoreChoice | undefined

export const isPending = (choice?: StoreChoice): choice is StoreChoice =>
  choice !== undefined && choice === pendingChoice && choice.session === getSessionNumber()

/** Undefined for a record without an id, which must never become the shopper's store. */
export const beginChoice = (store?: StoreRecord) => {
  if (!store?.storeId) return undefined
  pendingChoice = {store, session: getSessionNumber()}
  return pendingChoice
}

export const dropChoice = (choice?: StoreChoice) => {
  if (choice === pendingChoice) pendingChoice = undefined
}

type Options = {
  /** Called when the store is saved in the slice and on the device, even if the chooser has closed. */
  onSaved?: (store: StoreRecord) => void
  /** Called afterwards, if the chooser is still open, to go on from there. */
  onChosen: (store: StoreRecord) => void
  /** Called if the old store stays. `failure` is the server's message, unless an alert has already shown it. */
  onNotChosen: (failure: string | undefined, store: StoreRecord) => void
}

type Sent = {choice: StoreChoice; screenName: string}

/** Saves a store as the preferred one. `screenName` is reported in the analytics events. */
export const useStoreChoice = ({onSaved, onChosen, onNotChosen}: Options) => {
  const dispatch = useAppDispatch()
  const sent = useRef(new WeakMap<object, Sent>())
  const [tokenReads, setTokenReads] = useState(0)

  const keep = (store: StoreRecord, screenName: string) => {
    dispatch(
      savePreferredStore({
        currentSelectedStoreId: store.storeId,
        currentSelectedStoreNumber: store.storeNumber,
      }),
    )
    savePreferredStoreInStorage(store, screenName)
    onSaved?.(store)
  }

  const leadOn = (choice: StoreChoice) => {
    dropChoice(choice)
    onChosen(choice.store)
    dispatch(resetPreferredStore())
  }

  const saveOnDevice = (choice: StoreChoice, screenName: string) => {
    keep(choice.store, screenName)
    leadOn(choice)
  }

  const giveUp = (choice: StoreChoice, failure?: string) => {
    const shownFailure = isPending(choice) ? failure : undefined
    dropChoice(choice)
    onNotChosen(shownFailure, choice.store)
  }

  const {send, isBusy} = useRequest(MAKE_MY_STORE, {
    select: state => state.preferredStoreReducer,
    evenWhenHidden: true,
    // Even if a newer press is pending, because this is the profile's store until the server receives that one.
    onSettled: ({success}, request) => {
      const {choice, screenName} = sent.current.get(request)!
      if (success) keep(choice.store, screenName)
    },
    onAnswer: ({success, failure}, request) => {
      const {choice} = sent.current.get(request)!
      if (success && isPending(choice)) return leadOn(choice)
      giveUp(choice, failure)
      dispatch(resetPreferredStore())
    },
    onReplaced: request => giveUp(sent.current.get(request)!.choice),
  })

  /** Saves the store in the profile, and then on the device. `storeid` is the profile server's id for the store. */
  const saveInProfile = async (choice: StoreChoice, screenName: string, storeid: string) => {
    setTokenReads(count => count + 1)
    const {storeLocatorToken} = await readUserCredentials()
    setTokenReads(count => count - 1)
    if (!isPending(choice)) return giveUp(choice)
    const {cid, ciamId} = readProfile() ?? {}
    if (!storeLocatorToken || !(cid || ciamId)) {
      log('Error in fetching from storage for store')
      return giveUp(choice)
    }
    const request = {
      cid,
      ciamId,
      storeLocatortoken: storeLocatorToken,
      storeid,
      ...(!cid && {nonTavloCouponUser: true}),
    }
    sent.current.set(request, {choice, screenName})
    send(request)
  }

  return {saveOnDevice, saveInProfile, isSaving: isBusy || tokenReads > 0}
}
