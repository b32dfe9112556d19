import {cpSync, rmSync} from 'node:fs'
import {join} from 'node:path'
import {root} from './install.mjs'

const folder = 'dist-public'

/** Copies the app's public files into the gallery, as Expo needs them inside the project. Returns Expo's settings. */
export const copyGalleryFiles = () => {
  const copy = join(root, 'gallery', folder)
  rmSync(copy, {recursive: true, force: true})
  cpSync(join(root, 'public'), copy, {recursive: true})
  // The app's page limits it to the size of a phone, but the gallery uses the whole window.
  rmSync(join(copy, 'index.html'))
  return {EXPO_PUBLIC_FOLDER: folder, EXPO_NO_TYPESCRIPT_SETUP: '1'}
}
