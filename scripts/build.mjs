import {rmSync} from 'node:fs'
import {join} from 'node:path'
import {root} from './install.mjs'
import {run} from './run.mjs'
import {finishWebPage} from './webPage.mjs'

/** Builds a bundle; the sandbox serves the web app from dist/. */
export const build = async platform => {
  const folder = platform === 'web' ? 'dist' : `dist-${platform}`
  rmSync(join(root, folder), {recursive: true, force: true})
  const isBuilt = await run(`${platform} bundle`, [
    'expo',
    'export',
    '--platform',
    platform,
    '--output-dir',
    folder,
  ])
  if (isBuilt && platform === 'web') await finishWebPage(join(root, folder))
  return isBuilt
}

if (process.argv[1] === import.meta.filename) {
  const named = process.argv.slice(2)
  const platforms = named.length ? named : ['web', 'android', 'ios']
  let passed = true
  for (const platform of platforms) passed = (await build(platform)) && passed
  process.exitCode = passed ? 0 : 1
}
