/*
 * Keeps the server's values apart from the active ones. The getters read the active ones, so
 * `fetch` alone changes nothing for them.
 */
import {device} from './device'

const fetchValues = async () => {
  if (!device.remoteConfig) throw new Error('No remote configuration')
}

export const remoteConfig = {
  fetch: fetchValues,
  fetchAndActivate: async () => {
    await fetchValues()
    device.activeConfig = {...device.remoteConfig}
  },
  getText: (key: string) => device.activeConfig[key] ?? '',
  getBoolean: (key: string) => device.activeConfig[key] === 'true',
  // A missing key gives 0, and so does "abc", which becomes NaN first.
  getNumber: (key: string) => Number(device.activeConfig[key] ?? 0) || 0,
  getValue: (key: string) => ({_value: device.activeConfig[key] ?? ''}),
}
