/*
 * Builds the app and an empty Expo project, then runs bench/run.ts with the same arguments and
 * passes on its exit code.
 */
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
const words = process.argv.slice(2)
/**
 * A word right after a plain option counts as its value: `--runs 5 bytecode` gives only the group
 * `bytecode`. After `--runs=5` the next word is a group.
 */
const groups = words.filter((word, place) => !word.startsWith('--') && !/^--\w+$/.test(words[place - 1]))
/**
 * The phone bundles are built only if the bytecode group runs, by name or by default.
 */
const systems = groups.length === 0 || groups.includes('bytecode') ? ['android', 'ios'] : []
if ((await Promise.all(['web', ...systems].map(build))).includes(false)) process.exit(1)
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

const {status} = spawnSync(process.execPath, ['--import', 'tsx', 'bench/run.ts', ...words], {
  cwd: root,
  env: {...process.env, ...(chromium ? {CHROMIUM_PATH: chromium} : {})},
  stdio: 'inherit',
})
process.exitCode = status ?? 1
