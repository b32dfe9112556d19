/*
 * Sends store-details requests through `useRequest` and the shared store, and records which
 * callbacks run and with what. The id 21749 ends in success and `none` in failure, so an entry
 * shows whose answer arrived. `idle` waits until the hook has no request open and no answer
 * undelivered.
 */
import {act, screen, waitFor} from '@testing-library/react-native'
import {openHook} from '@/test/openHook'
import {logOutUser} from '@/localStorage/session'
import {GET_STORE_DETAILS_API} from '@/requests/actions'
import {store} from '@/requests/store'
import {useRequest} from './useRequest'

const knownStore = {storeId: '21749'}
const unknownStore = {storeId: 'none'}

const open = () => {
  const heard: unknown[] = []
  const settled: unknown[] = []
  const opened = openHook(() =>
    useRequest(GET_STORE_DETAILS_API, {
      select: state => state.storeDetailsReducer.success,
      onSettled: success => settled.push(success),
      onAnswer: (success, payload) => heard.push([payload, success]),
      onReplaced: () => heard.push('replaced'),
    }),
  )
  const send = (payload: {storeId: string}) => act(() => opened.result.current.send(payload))
  const idle = () => waitFor(() => expect(opened.result.current.isBusy).toBe(false))
  return {...opened, heard, settled, send, idle}
}

const stored = () => waitFor(() => expect(store.getState().storeDetailsReducer.success).toBe(true))

// The second failure leaves `success` at false, so a hook that only watched the slice for changes
// would miss it.
it('hands over each answer once, also the same failure twice', async () => {
  const {result, heard, send, idle} = open()
  for (const payload of [knownStore, unknownStore, unknownStore]) {
    send(payload)
    expect(result.current.isBusy).toBe(true)
    await idle()
  }
  expect(heard).toEqual([
    [knownStore, true],
    [unknownStore, false],
    [unknownStore, false],
  ])
})

// When the first is cancelled, `latest` already holds the second, so not even `onReplaced` runs.
it('answers only the last of two own requests that cancel each other', async () => {
  const {heard, send, idle} = open()
  send(unknownStore)
  send(knownStore)
  await idle()
  expect(heard).toEqual([[knownStore, true]])
})

it('does not take the answer to another’s request for its own', async () => {
  const {heard, send, idle} = open()
  send(unknownStore)
  // Dispatched past the hook, so `latest` still holds the cancelled request and `onReplaced` runs.
  act(() => void store.dispatch(GET_STORE_DETAILS_API(knownStore)))
  await stored()
  await idle()
  expect(heard).toEqual(['replaced'])
})

it('keeps the answer, as it was, until the screen shows again', async () => {
  const {heard, send, cover, uncover} = open()
  send(knownStore)
  cover()
  await stored()
  // Turns the slice to false while the screen is covered. The true heard below comes from the
  // state kept when the first request ended.
  store.dispatch(GET_STORE_DETAILS_API(unknownStore))
  await waitFor(() => expect(store.getState().storeDetailsReducer.success).toBe(false))
  expect(heard).toEqual([])
  uncover()
  expect(heard).toEqual([[knownStore, true]])
})

it('does what follows from the answer although the screen has closed', async () => {
  const {heard, settled, send} = open()
  send(knownStore)
  // `onSettled` runs as the request ends, but `onAnswer` needs an effect of the mounted hook.
  screen.unmount()
  await waitFor(() => expect(settled).toEqual([true]))
  expect(heard).toEqual([])
})

it('ends without a word at a logout', async () => {
  const {heard, settled, send, idle} = open()
  send(knownStore)
  // The cancelled request keeps the session it was sent in, which has ended, so `onReplaced` is
  // skipped too.
  act(() => logOutUser())
  await idle()
  expect([heard, settled]).toEqual([[], []])
})
