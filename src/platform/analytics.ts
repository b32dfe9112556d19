import {reportToVendor} from './vendor'

export type EventParameters = Record<string, string | number | boolean | null | undefined>

/** Reports an event; rejects when the service refuses it. */
export const logEvent = (name: string, params: EventParameters = {}): Promise<void> =>
  reportToVendor('analytics', {name, params})
