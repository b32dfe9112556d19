import type {ViewStyle} from 'react-native'
import {isAppZV} from '@/config/brand'
import {isBrowser} from '@/platform/system'
import {Core, readColor} from '../tokens/colors'

/** Hides the browser's focus ring, which would surround only the text input and not the whole field. */
export const noRing = isBrowser && ({outlineStyle: 'none'} as unknown as ViewStyle)

/** Shows in a browser which field has the focus. Phones don't need it, because they show the keyboard. */
export const getFocusRing = (hasFocus: boolean): ViewStyle | false =>
  isBrowser &&
  hasFocus && {
    outlineStyle: 'solid',
    outlineWidth: 2,
    outlineOffset: -1,
    outlineColor: readColor(isAppZV() ? Core.Primary.p70 : Core.Neutral.n90),
  }
