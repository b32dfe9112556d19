import {spawnSync} from 'node:child_process'
import {rmSync} from 'node:fs'
import {join} from 'node:path'
import {build} from './build.mjs'
import {installChromium, installPackages, quiet, root} from './install.mjs'
import {packFiles} from './webPage.mjs'

installPackages()
const chromium = installChromium()

const emptyRoot = join(root, 'dist-empty')
rmSync(emptyRoot, {recursive: true, force: true})
await build('web')
spawnSync(
  process.execPath,
  [join(root, 'node_modules/expo/bin/cli'), 'export', '--platform', 'web', '--output-dir', emptyRoot],
  {
    cwd: join(root, 'bench', 'empty'),
    env: {...process.env, ...quiet, EXPO_NO_TYPESCRIPT_SETUP: '1'},
    stdio: ['ignore', 'ignore', 'inherit'],
  },
)
await packFiles(emptyRoot)

const {status} = spawnSync(process.execPath, ['--import', 'tsx', 'bench/run.ts'], {
  cwd: root,
  env: {...process.env, ...(chromium ? {CHROMIUM_PATH: chromium} : {})},
  stdio: 'inherit',
})
process.exitCode = status ?? 1
