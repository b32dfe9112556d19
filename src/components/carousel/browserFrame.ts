import type {RefObject} from 'react'
import type {View} from 'react-native'

/** Phones neither scroll a carousel by themselves nor press what was dragged. */
export const useBrowserFrame = (_frame: RefObject<View | null>, _onReached: (index: number) => void): void =>
  undefined
