import type {FlatList, NativeScrollEvent, NativeSyntheticEvent} from 'react-native'

export type PageScroll = ReturnType<typeof createPageScroll>

/** The page list's scroll position, which the knob, the category overlay and the zoom can change. */
export const createPageScroll = () => {
  let list: FlatList | null = null
  let offset = 0
  return {
    attach: (mounted: FlatList | null) => {
      list = mounted
    },
    onScroll: ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
      offset = nativeEvent.contentOffset.y
    },
    getOffset: () => offset,
    to: (wanted: number, animated = false) => list?.scrollToOffset({offset: Math.max(0, wanted), animated}),
  }
}
