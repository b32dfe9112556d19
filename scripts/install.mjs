// Uses no packages, because it runs before any are installed.
import {execFileSync, spawnSync} from 'node:child_process'
import {createHash} from 'node:crypto'
import {existsSync, readFileSync, writeFileSync} from 'node:fs'
import {delimiter, join} from 'node:path'
import {fileURLToPath} from 'node:url'

export const root = fileURLToPath(new URL('..', import.meta.url))

const stamp = join(root, 'node_modules', '.installed')

/** Checks a part of the range in package.json, which has the form "^20.19.4" or ">=25.0.0". */
const isNodeIn = part => {
  const [, sign, lowest] = part.match(/^(\^|>=)([\d.]+)$/)
  const {node} = process.versions
  const isSameMajor = parseInt(node, 10) === parseInt(lowest, 10)
  return node.localeCompare(lowest, 'en', {numeric: true}) >= 0 && (sign === '>=' || isSameMajor)
}

export function installPackages() {
  const {engines} = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8'))
  if (!engines.node.split(' || ').some(isNodeIn))
    throw new Error(`This is Node.js ${process.versions.node}, but the app needs ${engines.node}.`)
  const wanted = createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex')
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return
  console.log('Installing packages …')
  execFileSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: ['ignore', 'inherit', 'inherit'],
    shell: process.platform === 'win32',
  })
  writeFileSync(stamp, wanted)
}

const onPath = name =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .map(folder => join(folder, name))
    .find(existsSync)

// The headless shell is first, because it opens a page at half the cost of a full browser.
const browsers = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
]

const findChromium = () => process.env.CHROMIUM_PATH ?? browsers.map(onPath).find(Boolean)

/** The browser for the journeys: the one that is named or on PATH, else one that gets installed. */
export function installChromium() {
  const found = findChromium()
  if (found) return found
  const apt = onPath('apt-get')
  if (apt) {
    const asRoot = process.getuid?.() === 0 ? [] : ['sudo', '-n']
    console.log(
      `Found no Chromium on PATH or in CHROMIUM_PATH. Installing it: ${[...asRoot, 'apt-get install'].join(' ')} …`,
    )
    const run = (...words) => {
      const [command, ...rest] = [...asRoot, ...words]
      return spawnSync(command, rest, {
        stdio: ['ignore', 'ignore', 'inherit'],
        env: {...process.env, DEBIAN_FRONTEND: 'noninteractive'},
      }).status
    }
    run(apt, 'update')
    for (const name of browsers.slice(0, 2)) {
      run(apt, 'install', '-y', '--no-install-recommends', name)
      if (findChromium()) return findChromium()
    }
  }
  console.log('Installing Chromium for Playwright …')
  spawnSync('npx', ['playwright', 'install', 'chromium'], {cwd: root, stdio: 'inherit'})
  // Without a path Playwright takes the browser that it has just fetched.
  return undefined
}

/** Keeps Expo's tools from sending requests to anything but the package registry. */
export const quiet = {EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', CI: '1'}
