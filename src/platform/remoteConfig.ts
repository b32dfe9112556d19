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
  if (fetched && Date.now() - fetched.time < expirySeconds * 1000) return
  running ??= load().finally(() => {
    running = undefined
  })
  await running
}

/** The values hold for this run of the app only: some of them are secrets. */
export const remoteConfig = {
  /** Fetches anew unless the last answer is younger than `expirySeconds`; the values don't count yet. */
  fetch: fetchValues,

  /** Makes the fetched values count. */
  fetchAndActivate: async (): Promise<void> => {
    await fetchValues(defaultExpirySeconds)
    active = fetched?.values ?? {}
  },

  getText: (key: string): string => active[key] ?? '',
  getBoolean: (key: string): boolean => /^(1|true|t|yes|y|on)$/i.test(active[key] ?? ''),
  getNumber: (key: string): number => Number(active[key] ?? 0) || 0,
  /** The raw record, as the app stores some of them. */
  getValue: (key: string): {_value: string} => ({_value: active[key] ?? ''}),
}
