import {type ComponentType, lazy} from 'react'
import {isBrowser} from '../platform/system'

const pause = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds))

/** A browser loads a screen's code over the network: it asks again until the connection is back. */
const loadPatiently = async <Module>(load: () => Promise<Module>, wait = 500): Promise<Module> => {
  try {
    return await load()
  } catch (error) {
    if (!isBrowser) throw error
    console.log('Screen not loaded yet:', error)
    await pause(wait)
    return loadPatiently(load, Math.min(wait * 2, 8000))
  }
}

/** A screen whose code is loaded when it is first opened: `name` is its export. */
export const lazyScreen = <Name extends string>(
  // biome-ignore lint/suspicious/noExplicitAny: each screen has its own properties
  load: () => Promise<Record<Name, ComponentType<any>>>,
  name: Name,
) => lazy(async () => ({default: (await loadPatiently(load))[name]}))
