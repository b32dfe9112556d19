import {createContext, use, useDeferredValue, useSyncExternalStore} from 'react'
import {getAppState, onAppStateChange} from '../platform/appState'
import {useIsFocused} from './useFocus'

/** A page that keeps its rows mounted tells them whether they are out of sight: scrolled away, or below a loader. */
export const ScrolledAwayContext = createContext(false)

const isAppShown = () => getAppState() !== 'background'

/** Whether the shopper can be looking at the caller. What plays or polls by itself rests otherwise. */
export const useIsWatched = () => {
  const isShown = useSyncExternalStore(onAppStateChange, isAppShown)
  const isFocused = useIsFocused()
  const isScrolledAway = use(ScrolledAwayContext)
  // The screen that comes is rendered first.
  return useDeferredValue(isShown && isFocused && !isScrolledAway)
}
