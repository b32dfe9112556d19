import {useInsertionEffect} from 'react'

/** A browser draws the words at once in its own face and swaps them when the file has come. */
export const useFontFiles = (files: Record<string, unknown>): boolean => {
  useInsertionEffect(() => {
    for (const [name, address] of Object.entries(files)) {
      document.fonts.add(new FontFace(name, `url(${address})`, {display: 'swap'}))
    }
  }, [files])
  return true
}
