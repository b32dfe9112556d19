import type {RefObject} from 'react'
import type {View} from 'react-native'

/** Not needed on phones, which neither scroll the carousel by themselves nor press a button at the end of a drag. */
export const useBrowserFrame = (_frame: RefObject<View | null>, _onReached: (index: number) => void): void =>
  undefined
