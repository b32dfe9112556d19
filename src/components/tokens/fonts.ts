import {FontDisplay, type FontSource} from 'expo-font'
import {isBrowser} from '../../platform/system'

// A browser draws the words at once in its own face and swaps them when the file has come.
const named = (face: string): string => (isBrowser ? `${face}, system-ui, sans-serif` : face)

export const fontFamily = {
  AgendaRegular: named('AgendaRegular'),
  AgendaBold: named('AgendaBold'),
}

/** For `useFonts` or `loadAsync` of expo-font. */
export const fontFiles: Record<keyof typeof fontFamily, FontSource> = {
  AgendaRegular: {uri: require('../../assets/fonts/Figtree-Regular.ttf'), display: FontDisplay.SWAP},
  AgendaBold: {uri: require('../../assets/fonts/Figtree-Bold.ttf'), display: FontDisplay.SWAP},
}
