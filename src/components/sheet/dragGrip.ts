import type {ViewStyle} from 'react-native'
import {isBrowser} from '@/platform/system'

/** For what is dragged: without it a browser takes the drag for scrolling or for selecting text. */
export const dragGrip = isBrowser ? ({touchAction: 'none', userSelect: 'none'} as ViewStyle) : undefined
