import {cpSync, rmSync} from 'node:fs'
import {join} from 'node:path'
import {root} from './install.mjs'

const folder = 'dist-public'

/** The gallery takes its files from a folder of its own only: it gets a copy of the app's. Returns what Expo is told. */
export const copyGalleryFiles = () => {
  const copy = join(root, 'gallery', folder)
  rmSync(copy, {recursive: true, force: true})
  cpSync(join(root, 'public'), copy, {recursive: true})
  // The app's page holds it to a phone's size; the gallery takes the whole window.
  rmSync(join(copy, 'index.html'))
  return {EXPO_PUBLIC_FOLDER: folder, EXPO_NO_TYPESCRIPT_SETUP: '1'}
}
