import {configureStore} from '@reduxjs/toolkit'
import createSagaMiddleware from 'redux-saga'
import {watchAnswers, watchRejectedTokens} from '@/network/AppRepository'
import {resetLogin} from '@/slices/login'
import {rootReducer} from '@/slices/reducers'
import {forgetEcommToken} from '@/utils/userStorage'
import {RESET_ALL_STATE} from './actions'
import {followAnswers} from './followAnswers'
import {cancelRunningWorkflows, watcherSaga} from './watcherSaga'

const runner = createSagaMiddleware()

export const store = configureStore({
  reducer: rootReducer,
  // Actions contain callbacks, and the slices freeze their state, so both checks would only cost time.
  middleware: defaults => defaults({serializableCheck: false, immutableCheck: false}).concat(runner),
})

runner.run(watcherSaga)
watchAnswers(followAnswers(store))

/**
 * Removes the rejected token and forgets the sign-in that brought it, which a password sheet would take for a new one.
 * If another sign-in has stored a newer token by now, returns that one instead.
 */
const endShopSession = async (rejectedToken: string) => {
  const newerToken = await forgetEcommToken(rejectedToken)
  if (!newerToken) store.dispatch(resetLogin())
  return newerToken
}
watchRejectedTokens(endShopSession)

/**
 * The last step of a logout. No response from the old session may arrive after the reset, so the workflows are
 * cancelled first, then the queries.
 */
export const endSession = (emptyQueryCache: () => void) => {
  cancelRunningWorkflows()
  emptyQueryCache()
  store.dispatch(RESET_ALL_STATE())
}
