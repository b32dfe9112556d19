import type {ViewStyle} from 'react-native'
import {Core, readColor} from '@/components/tokens/colors'
import {WD} from '@/components/tokens/scaling'

/** The shadow of a panel at the bottom edge: black at an opacity of 0.2. */
export const panelShadow = {boxShadow: `0px -2px 8px ${readColor(Core.black)}33`}

/** A panel above the content, at the bottom edge of its parent. Needs its own `height` and `bottom`. */
export const floatingPanel: ViewStyle = {
  ...panelShadow,
  position: 'absolute',
  right: 0,
  left: 0,
  zIndex: 30,
  overflow: 'hidden',
  borderTopLeftRadius: WD(20),
  borderTopRightRadius: WD(20),
  backgroundColor: readColor(Core.white),
}
