import {whenIdle} from './idle'
import {log} from './log'

/** Written into the page by `scripts/splitCode.mjs`. `parts` contains the indexes of each part's files in `files`. */
type LateCode = {folder: string; files: string[]; parts: Record<string, number[]>}

const page = globalThis as unknown as {__loadBundleAsync?: (path: string) => Promise<void>}
const lateCodeText = document.getElementById('late-code')?.textContent

const timeLimit = 30_000
const tries = 3
const startMs = 2000

/** The bundler's own loader accepts an HTML page as a loaded script, and then never requests that file again. */
const runScript = (src: string) => {
  const script = Object.assign(document.createElement('script'), {src})
  const listening = new AbortController()
  return new Promise<void>((resolve, reject) => {
    const fail = () => reject(new Error(`Script not loaded: ${src}`))
    script.onload = () => resolve()
    script.onerror = fail
    window.addEventListener('error', ({filename}) => filename === script.src && fail(), {
      signal: listening.signal,
    })
    setTimeout(fail, timeLimit)
    document.head.append(script)
  }).finally(() => {
    listening.abort()
    script.remove()
  })
}

const files = new Map<string, Promise<void>>()

const loadFile = (path: string) => {
  const file =
    files.get(path) ??
    runScript(path).catch(error => {
      files.delete(path)
      throw error
    })
  files.set(path, file)
  return file
}

// The files of a part load in parallel but run in order: a module that runs before its imports stays broken.
if (lateCodeText) {
  const {folder, files: names, parts}: LateCode = JSON.parse(lateCodeText)
  page.__loadBundleAsync = async part => {
    const paths = parts[part].map(place => `${folder}/${names[place]}`)
    const preloads = paths
      .filter(path => !files.has(path))
      .map(href => Object.assign(document.createElement('link'), {rel: 'preload', as: 'script', href}))
    document.head.append(...preloads)
    try {
      for (const path of paths) await loadFile(path)
    } finally {
      for (const preload of preloads) preload.remove()
    }
  }
}

const pause = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds))

/** Loads code on demand over the network. Retries if that fails, and rejects after the last try. */
export const loadCode = async <Module>(load: () => Promise<Module>): Promise<Module> => {
  for (let failures = 0; ; failures += 1) {
    try {
      return await load()
    } catch (error) {
      log('Code not loaded:', error)
      if (failures + 1 >= tries) throw error
      await pause(500 * 2 ** failures)
    }
  }
}

/** Preloads code that the shopper will probably need next, one part at a time while the browser is idle. */
export const loadAhead = async (loads: (() => Promise<unknown>)[]): Promise<void> => {
  // The development server would have to build each file first.
  if (__DEV__) return
  // The browser is also idle while the first screen waits for its data.
  await pause(startMs)
  for (const load of loads) {
    await whenIdle()
    // If this fails, the code is loaded again when it is needed.
    await load().catch(() => undefined)
  }
}
