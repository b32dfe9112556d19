/*
 * Installs the packages, builds the web app and runs the sandbox with the given arguments until it
 * ends.
 */
import {spawnSync} from 'node:child_process'
import {installPackages, root} from './install.mjs'

installPackages()
const {build} = await import('./build.mjs')
await build('web')
const {status} = spawnSync(
  process.execPath,
  ['--import', 'tsx', 'sandbox/main.ts', ...process.argv.slice(2)],
  {
    cwd: root,
    stdio: 'inherit',
  },
)
process.exitCode = status ?? 0
