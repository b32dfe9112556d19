import {rmSync} from 'node:fs'
import {join} from 'node:path'
import {copyGalleryFiles} from './galleryFiles.mjs'
import {root} from './install.mjs'
import {run} from './run.mjs'
import {finishWebPage} from './webPage.mjs'

/** Builds the bundle for "web" (into dist/, where the sandbox serves it), "android" or "ios", or the "gallery". */
export const build = async target => {
  const folder = join(root, target === 'web' ? 'dist' : `dist-${target}`)
  rmSync(folder, {recursive: true, force: true})
  const isGallery = target === 'gallery'
  const words = ['expo', 'export', '--platform', isGallery ? 'web' : target, '--output-dir', folder]
  // As in a release: without source maps the bytecode would itself contain all names and line numbers.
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
