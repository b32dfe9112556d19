import {useInsertionEffect} from 'react'

/** A browser renders text at once in a fallback font, and swaps it when the font file has loaded. */
export const useFontFiles = (files: Record<string, unknown>): boolean => {
  useInsertionEffect(() => {
    for (const [name, address] of Object.entries(files)) {
      document.fonts.add(new FontFace(name, `url(${address})`, {display: 'swap'}))
    }
  }, [files])
  return true
}
