import {askVendor} from './vendor'

export type EventParameters = Record<string, string | number | boolean | null | undefined>

/** Reports an event; rejects when the service refuses it. */
export const logEvent = async (name: string, params: EventParameters = {}): Promise<void> => {
  await askVendor('analytics', {method: 'POST', body: {name, params}})
}
