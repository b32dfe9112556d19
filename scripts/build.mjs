import {rmSync} from 'node:fs'
import {join} from 'node:path'
import {copyGalleryFiles} from './galleryFiles.mjs'
import {root} from './install.mjs'
import {run} from './run.mjs'
import {finishWebPage} from './webPage.mjs'

/** Builds the app for "web" (the sandbox serves it from dist/), "android" or "ios", or the "gallery" of its controls. */
export const build = async target => {
  const folder = join(root, target === 'web' ? 'dist' : `dist-${target}`)
  rmSync(folder, {recursive: true, force: true})
  const isGallery = target === 'gallery'
  const words = ['expo', 'export', '--platform', isGallery ? 'web' : target, '--output-dir', folder]
  // As for a release: without a map beside it, the byte code itself carries all names and lines.
  if (target === 'android' || target === 'ios') words.push('--source-maps')
  const isBuilt = isGallery
    ? await run('gallery', [...words, 'gallery'], {env: copyGalleryFiles()})
    : await run(`${target} bundle`, words)
  if (isBuilt && target === 'web') await finishWebPage(folder)
  return isBuilt
}

if (process.argv[1] === import.meta.filename) {
  const named = process.argv.slice(2)
  const targets = named.length ? named : ['web', 'android', 'ios']
  let passed = true
  for (const target of targets) passed = (await build(target)) && passed
  process.exitCode = passed ? 0 : 1
}
