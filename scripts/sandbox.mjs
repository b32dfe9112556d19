import {spawnSync} from 'node:child_process'
import {existsSync} from 'node:fs'
import {join} from 'node:path'
import {installPackages, root} from './install.mjs'

installPackages()
if (!existsSync(join(root, 'dist', 'index.html'))) {
  const {build} = await import('./build.mjs')
  await build('web')
}
const {status} = spawnSync(process.execPath, ['--import', 'tsx', 'sandbox/main.ts'], {
  cwd: root,
  stdio: 'inherit',
})
process.exitCode = status ?? 0
