import type {ViewStyle} from 'react-native'
import {isBrowser} from '@/platform/system'

/** Style for draggable elements. Without it browsers would scroll or select text during a drag. */
export const dragGrip = isBrowser ? ({touchAction: 'none', userSelect: 'none'} as ViewStyle) : undefined
