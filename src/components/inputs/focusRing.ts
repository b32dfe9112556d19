import type {ViewStyle} from 'react-native'
import {isAppZV} from '@/config/brand'
import {isBrowser} from '@/platform/system'
import {Core, readColor} from '../tokens/colors'

/** A browser's own ring would surround only the part of a field that takes the text. */
export const noRing = isBrowser && ({outlineStyle: 'none'} as unknown as ViewStyle)

/** Shows in a browser which field has the keyboard; a phone shows its keyboard. */
export const getFocusRing = (hasFocus: boolean): ViewStyle | false =>
  isBrowser &&
  hasFocus && {
    outlineStyle: 'solid',
    outlineWidth: 2,
    outlineOffset: -1,
    outlineColor: readColor(isAppZV() ? Core.Primary.p70 : Core.Neutral.n90),
  }
