/*
 * Reports views and events to the tag manager service. `initialise` keeps the settings in module
 * state, and each report takes its account fields from there.
 */
import {tellVendor} from './vendor'

export type TagManagerSettings = {
  account: string
  profile: string
  environment: string
  dispatchers: string[]
  collectors: string[]
  dataSource: string
  visitorServiceEnabled?: boolean
}
export type DataLayer = Record<string, unknown>

let started: TagManagerSettings | undefined

const tell = (kind: 'start' | 'view' | 'event', name?: string, data?: DataLayer) => {
  if (!started) return
  const {account, profile, environment, dataSource} = started
  tellVendor('tag-manager', {kind, account, profile, environment, dataSource, name, data})
}

/** Before `initialise` nothing is sent. */
export const tagManager = {
  initialise: (settings: TagManagerSettings): void => {
    // Must come before `tell`, which returns early while `started` is undefined and would drop the
    // start report.
    started = settings
    tell('start')
  },
  trackView: (name: string, data: DataLayer = {}): void => tell('view', name, data),
  trackEvent: (name: string, data: DataLayer = {}): void => tell('event', name, data),
}
