import {whenIdle} from './idle'
import {log} from './log'

const page = globalThis as unknown as {__loadBundleAsync?: (path: string) => Promise<void>}
const sharedFile = document.querySelector<HTMLMetaElement>('meta[name="shared-code"]')?.content

const timeLimit = 30_000
const longestPause = 8000

/** The bundler's own loader takes a page of HTML for a loaded script, and never asks for that file again. */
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

// What several screens share is a file of its own, which the page names. A screen's file travels beside it but runs
// after it: a module that was once required without the shared ones stays broken.
if (sharedFile) {
  page.__loadBundleAsync = async path => {
    const preload = Object.assign(document.createElement('link'), {rel: 'preload', as: 'script', href: path})
    if (!files.has(path)) document.head.append(preload)
    try {
      await loadFile(sharedFile)
      await loadFile(path)
    } finally {
      preload.remove()
    }
  }
}

const pause = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds))

/** Loads code that was not needed before. It comes over the network: rejects when the last of the tries fails. */
export const loadCode = async <Module>(load: () => Promise<Module>, tries = 3): Promise<Module> => {
  for (let failures = 0; ; failures += 1) {
    try {
      return await load()
    } catch (error) {
      log('Code not loaded:', error)
      if (failures + 1 >= tries) throw error
      await pause(Math.min(500 * 2 ** failures, longestPause))
    }
  }
}

/** Loads code that the shopper will probably need next, one after the other, while nothing else happens. */
export const loadAhead = async (loads: (() => Promise<unknown>)[]): Promise<void> => {
  // The bundler would have to make each file first.
  if (__DEV__) return
  for (const load of loads) {
    await whenIdle()
    // Whoever needs it asks again.
    await load().catch(() => undefined)
  }
}
