import {type FontSource, useFonts} from 'expo-font'

/** Loads the fonts by their `fontFamily`. True once text can be rendered: when they have loaded, or failed to. */
export const useFontFiles = (files: Record<string, FontSource>): boolean => {
  const [areLoaded, error] = useFonts(files)
  return areLoaded || error !== null
}
