import {askVendor} from './vendor'

type Values = Record<string, string>

const defaultExpirySeconds = 12 * 60 * 60

let active: Values = {}
let fetched: {values: Values; time: number} | undefined
let running: Promise<void> | undefined

const load = async () => {
  const {values} = await (await askVendor('remote-config')).json()
  if (typeof values !== 'object' || values === null) throw new Error('The configuration has no values')
  fetched = {values, time: Date.now()}
}

const fetchValues = async (expirySeconds: number): Promise<void> => {
  // The age is negative after the device's clock was set back.
  if (fetched && Math.abs(Date.now() - fetched.time) < expirySeconds * 1000) return
  running ??= load().finally(() => {
    running = undefined
  })
  await running
}

/** The values are kept in memory only, because some of them are secrets. */
export const remoteConfig = {
  /** Fetches the values unless the last response is newer than `expirySeconds`. Doesn't activate them. */
  fetch: fetchValues,

  /** Activates the fetched values. Fetches them first if they are older than 12 hours. */
  fetchAndActivate: async (): Promise<void> => {
    await fetchValues(defaultExpirySeconds)
    active = fetched?.values ?? {}
  },

  getText: (key: string): string => active[key] ?? '',
  getBoolean: (key: string): boolean => /^(1|true|t|yes|y|on)$/i.test(active[key] ?? ''),
  getNumber: (key: string): number => Number(active[key] ?? 0) || 0,
  /** The record in which the app stores some of the values. */
  getValue: (key: string): {_value: string} => ({_value: active[key] ?? ''}),
}
