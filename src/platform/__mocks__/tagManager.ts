/*
 * Records views and events in one list, `device.tags`, in call order and told apart by `kind`.
 */
import {device} from './device'

const report =
  (kind: 'view' | 'event') =>
  (name: string, data: Record<string, unknown> = {}) => {
    device.tags.push({kind, name, data})
  }

export const tagManager = {
  initialise: () => undefined,
  trackView: report('view'),
  trackEvent: report('event'),
}
