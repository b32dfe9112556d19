import {whenIdle} from './idle'

type LoadFile = (path: string) => Promise<void>

const page = globalThis as unknown as {__loadBundleAsync?: LoadFile}
const sharedFile = document.querySelector<HTMLMetaElement>('meta[name="shared-code"]')?.content

// What several screens share is a file of its own. The page names it, and each screen's own file needs it.
const loadFile = page.__loadBundleAsync
if (sharedFile && loadFile) {
  page.__loadBundleAsync = async path => {
    await Promise.all([loadFile(sharedFile), loadFile(path)])
  }
}

const longestPause = 8000

const pause = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds))

/** Loads code that was not needed before. It comes over the network: asks again until the connection is back. */
export const loadCode = async <Module>(
  load: () => Promise<Module>,
  pauseAfterFailure = 500,
): Promise<Module> => {
  try {
    return await load()
  } catch (error) {
    console.log('Code not loaded yet:', error)
    await pause(pauseAfterFailure)
    return loadCode(load, Math.min(pauseAfterFailure * 2, longestPause))
  }
}

/** Loads code that the shopper will probably need next, one after the other, while nothing else happens. */
export const loadAhead = async (loads: (() => Promise<unknown>)[]): Promise<void> => {
  // The bundler would have to make each file first.
  if (__DEV__) return
  for (const load of loads) {
    await whenIdle()
    await load()
  }
}
