/*
 * Checks that the clip state of a coupon follows the request that was made last, not the answer
 * that arrives last. Each story mixes slow loads, quick reloads, clips and changes of user, and
 * then the store must hold the expected state. Every story uses the same coupon, so each answer
 * competes for one entry in clipStates.
 */
import {waitFor} from '@testing-library/react-native'
import {sandbox} from '@/test/sandbox'
import {getCoupons} from '@/api/coupons'
import {logOutUser, setLogoutHandler} from '@/localStorage/session'
import {resetDevice} from '@/platform/__mocks__/device'
import type {CouponState} from '@/types/coupon'
import {saveUserDataInStorage} from '@/utils/userStorage'
import {CLIP_COUPON} from './actions'
import {whenRequestEnds} from './requestEnds'
import {endSession, store} from './store'

const path = '/coupons-exp-svc/v2/coupons'
const id = '500118'

const signIn = (email?: string) => saveUserDataInStorage(sandbox.user(email), 'test', true)

beforeEach(() => {
  resetDevice()
  // Set before the logout below, so that this logout already ends the session in the store and
  // clears what an earlier story left.
  setLogoutHandler(() => endSession(() => undefined))
  logOutUser()
  signIn()
})

/** Loads the coupon. Resolves when the request has arrived, with a function that waits for the response. */
const load = async (state: CouponState, delay = 0) => {
  // Earlier requests of the same story stay in the sandbox's record, so arrival is seen as one
  // more than before.
  const earlier = sandbox.requests(path).length
  sandbox.answer({method: 'GET', path, status: 200, body: {coupons: [{id, state}]}, delay})
  const answer = getCoupons({})
  await waitFor(() => expect(sandbox.requests(path)).toHaveLength(earlier + 1))
  // Returns a function instead of the promise itself. An async function that returned the promise
  // would resolve only with the response, and no story could act while the load is on its way.
  return () => answer
}
const loadSlowly = (state: CouponState) => load(state, 300)
const reload = async (state: CouponState) => (await load(state))()

const clip = async (answer?: {status?: number; drop?: boolean}) => {
  if (answer) sandbox.answer({method: 'PUT', path: `${path}/${id}`, ...answer})
  const request = CLIP_COUPON({id, selectionToken: `select-${id}`, actionType: 'CLIP', couponIndex: 0})
  // Compares the action object itself, so the end of another clip cannot be taken for this one.
  // The listener has to be in place before the dispatch.
  const end = new Promise(resolve => whenRequestEnds(action => action === request, resolve))
  store.dispatch(request)
  await end
}

type Story = () => Promise<unknown>

// Each row gives a name, the story and the state that must remain; undefined means that no state
// may be kept.
it.each<[string, Story, CouponState | undefined]>([
  [
    'an unclip on the web site',
    async () => {
      await reload('CLIPPED')
      await reload('AVAILABLE')
    },
    'AVAILABLE',
  ],
  [
    'a clip on the web site, and a press while the page reloads',
    async () => {
      const late = await loadSlowly('CLIPPED')
      // The refused clip must not make the slower load count as outdated, since that load alone
      // knows of the clip on the web site.
      await clip({status: 409})
      await late()
    },
    'CLIPPED',
  ],
  [
    'two reloads around a clip on the web site',
    async () => {
      const late = await loadSlowly('AVAILABLE')
      await reload('CLIPPED')
      await late()
    },
    'CLIPPED',
  ],
  [
    'a reload that was on its way before a clip',
    async () => {
      const late = await loadSlowly('AVAILABLE')
      // The clip was sent after the slow load, so the AVAILABLE that arrives last describes an
      // older state.
      await clip()
      await late()
    },
    'CLIPPED',
  ],
  [
    'a clip whose response is lost between two reloads',
    async () => {
      const late = await loadSlowly('AVAILABLE')
      // The response is dropped, so only the reload that follows can tell that the coupon is
      // clipped.
      await clip({drop: true})
      await reload('CLIPPED')
      await late()
    },
    'CLIPPED',
  ],
  [
    'a guest’s late list after a sign-in',
    async () => {
      logOutUser()
      const late = await loadSlowly('AVAILABLE')
      signIn()
      await reload('CLIPPED')
      await late()
    },
    'CLIPPED',
  ],
  [
    'the last shopper’s late list after the next sign-in',
    async () => {
      const late = await loadSlowly('CLIPPED')
      logOutUser()
      signIn('bob@example.com')
      await reload('AVAILABLE')
      await late()
    },
    'AVAILABLE',
  ],
  [
    'the last shopper’s late list before the next one’s',
    async () => {
      const late = await loadSlowly('CLIPPED')
      logOutUser()
      signIn('bob@example.com')
      // The next shopper has loaded nothing yet, so there is no newer state to outrank this
      // answer; it must be ignored because it belongs to the session before.
      await late()
    },
    undefined,
  ],
])('keeps the state that was asked for last: %s', async (_, story, state) => {
  // The stories with a slow load end by waiting for it, so the late answer has arrived before the
  // store is read.
  await story()
  expect(store.getState().couponsReducer.clipStates[id]?.value).toBe(state)
})
