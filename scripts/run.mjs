import {spawn} from 'node:child_process'
import {quiet, root} from './install.mjs'

/** Runs a package's command. If it fails, its output is printed at the end, so that commands can run in parallel. */
export function run(title, words, {env = {}, live = false} = {}) {
  const started = Date.now()
  return new Promise(resolve => {
    const child = spawn('npx', ['--no-install', ...words], {
      cwd: root,
      env: {...process.env, ...quiet, ...env},
      stdio: ['ignore', live ? 'inherit' : 'pipe', live ? 'inherit' : 'pipe'],
      shell: process.platform === 'win32',
    })
    const output = []
    child.stdout?.on('data', data => output.push(data))
    child.stderr?.on('data', data => output.push(data))
    child.on('close', code => {
      const passed = code === 0
      const seconds = ((Date.now() - started) / 1000).toFixed(1)
      if (!passed && !live) process.stdout.write(Buffer.concat(output))
      console.log(`${passed ? 'ok    ' : 'FAILED'} ${title} (${seconds} s)`)
      resolve(passed)
    })
  })
}
