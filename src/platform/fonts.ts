import {type FontSource, useFonts} from 'expo-font'

/**
 * Loads the app's fonts; the record holds the files by the names that styles use. Tells whether texts can be drawn: also
 * without the fonts when they can't be loaded.
 */
export const useFontFiles = (files: Record<string, FontSource>): boolean => {
  const [areLoaded, error] = useFonts(files)
  return areLoaded || error !== null
}
