import {spawn} from 'node:child_process'
import {join} from 'node:path'
import {installChromium, installPackages, quiet, root} from './install.mjs'

// Every control of the design system in every state. `--check` looks at it with the accessibility rules and ends.
installPackages()
const isCheck = process.argv.includes('--check')
const port = process.env.GALLERY_PORT ?? '20100'
const address = `http://localhost:${port}`

const server = spawn(process.execPath, [join(root, 'node_modules/expo/bin/cli'), 'start', '--port', port], {
  cwd: join(root, 'gallery'),
  env: {...process.env, ...quiet, CI: isCheck ? '1' : '', EXPO_NO_TYPESCRIPT_SETUP: '1'},
  stdio: ['ignore', isCheck ? 'ignore' : 'inherit', 'inherit'],
})
const end = code => {
  process.exitCode = code
  server.kill()
}
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => end(0))
server.on('exit', code => {
  process.exitCode ??= code ?? 1
})

const isUp = async () => {
  try {
    return (await fetch(address)).ok
  } catch {
    return false
  }
}
while (server.exitCode === null && !(await isUp())) await new Promise(resolve => setTimeout(resolve, 300))

if (isCheck && server.exitCode === null) {
  const {check} = await import('../gallery/check.mjs')
  end((await check(address, installChromium())) ? 0 : 1)
} else {
  console.log(`\n  Kovex     ${address}\n  Zolvane   ${address}/?brand=ZV\n  End       Ctrl-C\n`)
}
