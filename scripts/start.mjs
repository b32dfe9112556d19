/*
 * Runs the sandbox server and the app's bundler side by side and treats them as one unit: when
 * either exits, or the terminal sends a signal, end() stops both. Packages are installed first.
 * Then both ports are chosen before either process starts, because each one is told the other's
 * address through its environment. At last the script polls the sandbox until a page comes back
 * and prints how to open the app.
 */
import {spawn} from 'node:child_process'
import {createServer} from 'node:net'
import {networkInterfaces} from 'node:os'
import {installPackages, quiet, root} from './install.mjs'

installPackages()

// Only with `--lan` can a phone or another computer reach the sandbox and the bundler.
const isOpen = process.argv.includes('--lan')

const canListen = (port, host) =>
  new Promise(resolve => {
    // Resolves only after the trial server has closed, so the port is free again when the caller
    // hands it on.
    const server = createServer()
    server.once('error', () => resolve(false))
    server.listen(port, host, () => server.close(() => resolve(true)))
  })
// Some systems let one program listen on all addresses and another on localhost with the same port.
const isFree = async port => (await canListen(port)) && (await canListen(port, '127.0.0.1'))

async function freePort(wanted) {
  // Tries 50 ports in turn: for 4700 these are 4700 to 4749.
  for (let port = wanted; port < wanted + 50; port++) {
    if (await isFree(port)) return port
  }
  throw new Error(`No free port between ${wanted} and ${wanted + 49}.`)
}

const lanAddress = () =>
  Object.values(networkInterfaces())
    .flat()
    .find(address => address?.family === 'IPv4' && !address.internal)?.address ?? 'localhost'

const wantedPort = Number(process.env.SANDBOX_PORT ?? 4700)
const port = await freePort(wantedPort)
const bundlerPort = await freePort(8081)
if (port !== wantedPort) console.log(`Port ${wantedPort} is taken, using ${port}.`)

const children = []
let ending = false
function end(code) {
  // A stopped child calls end() again from its exit handler. The flag ignores that call, so the
  // first exit code stays.
  if (ending) return
  ending = true
  for (const child of children) {
    try {
      // Each child has its own process group, so that the processes it started end too.
      process.kill(-child.pid, 'SIGTERM')
    } catch {
      child.kill()
    }
  }
  process.exitCode = code
  // Forces the exit if a child is still running after 1.5 seconds. Thanks to unref() the timer
  // itself doesn't delay an earlier end.
  setTimeout(() => process.exit(code), 1500).unref()
}
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => end(0))

function start(name, words, env, onLine = () => {}) {
  const child = spawn(process.execPath, words, {
    cwd: root,
    env: {...process.env, ...env},
    stdio: ['ignore', 'pipe', 'pipe'],
    detached: process.platform !== 'win32',
  })
  const show = data => {
    for (const line of data.toString().split('\n').filter(Boolean)) {
      onLine(line)
      console.log(`${name} | ${line}`)
    }
  }
  child.stdout.on('data', show)
  child.stderr.on('data', show)
  child.on('exit', code => {
    if (!ending) console.error(`${name} ended unexpectedly.`)
    // The code is null when a signal ended the child; that counts as failure 1.
    end(code ?? 1)
  })
  children.push(child)
}

// The sandbox forwards all other requests to the bundler, so that the app and its services have the same origin.
start('sandbox', ['--import', 'tsx', 'sandbox/main.ts', ...(isOpen ? ['--lan'] : [])], {
  SANDBOX_PORT: String(port),
  SANDBOX_WEB: `http://localhost:${bundlerPort}`,
})
const bundler = ['node_modules/expo/bin/cli', 'start', '--port', String(bundlerPort)]
start('app    ', [...bundler, isOpen ? '--lan' : '--localhost'], {
  ...quiet,
  CI: '',
  EXPO_PUBLIC_SANDBOX_URL: `http://${isOpen ? lanAddress() : 'localhost'}:${port}`,
})

const address = `http://localhost:${port}`
const deadline = Date.now() + 120_000
const answers = async () => {
  try {
    return (await fetch(address)).ok
  } catch {
    return false
  }
}
// A refused connection and an error status both mean "not yet". The sandbox forwards this request,
// so a good answer shows that the bundler is up too.
while (!ending && !(await answers())) {
  if (Date.now() > deadline) {
    console.error('The app does not answer after two minutes.')
    end(1)
  }
  await new Promise(resolve => setTimeout(resolve, 300))
}
if (!ending) {
  const network = isOpen
    ? `http://${lanAddress()}:${port}, open to everybody there`
    : 'closed; for a real phone or in a container: npm start -- --lan'
  console.log(`
  Browser   ${address}          (brand Zolvane: ${address}/?brand=ZV)
  Phone     in a second terminal: npm run android -- --port ${bundlerPort}   (or: npm run ios -- --port ${bundlerPort})
            the steps are under "On a phone" in README.md
  Network   ${network}
  Sign in   ann@example.com, password Kovex2026!
  End       Ctrl-C
`)
}
