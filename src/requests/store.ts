import {configureStore} from '@reduxjs/toolkit'
import createSagaMiddleware from 'redux-saga'
import {watchAnswers} from '../network/AppRepository'
import {rootReducer} from '../slices/reducers'
import {RESET_ALL_STATE} from './actions'
import {followHearts} from './heartAnswers'
import {cancelRunningWorkflows, watcherSaga} from './watcherSaga'

const runner = createSagaMiddleware()

export const store = configureStore({
  reducer: rootReducer,
  // Actions carry callbacks, and the slices freeze what they hold: both checks would only cost time.
  middleware: defaults => defaults({serializableCheck: false, immutableCheck: false}).concat(runner),
})

runner.run(watcherSaga)
watchAnswers(followHearts(store))

/**
 * What a logout ends with. Nothing of the old session may arrive after the reset, so the workflows go first and
 * the one-off reads next.
 */
export const endSession = (emptyQueryCache: () => void) => {
  cancelRunningWorkflows()
  emptyQueryCache()
  store.dispatch(RESET_ALL_STATE())
}
