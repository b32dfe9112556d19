import {createContext, use, useDeferredValue, useSyncExternalStore} from 'react'
import {getAppState, onAppStateChange} from '@/platform/appState'
import {useIsFocused} from './useFocus'

/** Tells the mounted rows of a page whether they are out of sight: scrolled away, or covered by a loader. */
export const ScrolledAwayContext = createContext(false)

const isAppShown = () => getAppState() !== 'background'

/** Whether the shopper can see the caller. Autoplay and polling pause while this is false. */
export const useIsWatched = () => {
  const isShown = useSyncExternalStore(onAppStateChange, isAppShown)
  const isFocused = useIsFocused()
  const isScrolledAway = use(ScrolledAwayContext)
  // Deferred, so that the screen being opened renders first.
  return useDeferredValue(isShown && isFocused && !isScrolledAway)
}
