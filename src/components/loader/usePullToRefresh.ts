/*
 * Keeps the state of a pull to refresh: a pull sets `refreshing`, and the next change of
 * `isLoading` from true to false clears it. The caller has to start loading in `onPullToRefresh`,
 * or `refreshing` stays true.
 */
import {useState} from 'react'
import {Animated, type NativeScrollEvent, type NativeSyntheticEvent} from 'react-native'

type ScrollListener = (event: NativeSyntheticEvent<NativeScrollEvent>) => void

type PullToRefreshOptions = {
  onPullToRefresh?: () => void
  isLoading: boolean
  onScrollEvent?: ScrollListener
}

export const usePullToRefresh = ({onPullToRefresh, isLoading, onScrollEvent}: PullToRefreshOptions) => {
  const [refreshing, setRefreshing] = useState(false)
  const [wasLoading, setWasLoading] = useState(isLoading)
  const [translateY] = useState(() => new Animated.Value(0))

  // `refreshing` ends when loading ends, not when it starts, because it may start some time after the pull.
  if (wasLoading !== isLoading) {
    // Set during render, so React renders again at once; storing the new value makes the condition
    // false and prevents a loop.
    setWasLoading(isLoading)
    if (!isLoading) setRefreshing(false)
  }

  const onRefresh = () => {
    setRefreshing(true)
    onPullToRefresh?.()
  }

  const updatedOnScrollEvent: ScrollListener = event => onScrollEvent?.(event)

  return {onRefresh, refreshing, translateY, updatedOnScrollEvent}
}
