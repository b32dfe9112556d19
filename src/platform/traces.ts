/*
 * Measures a duration and collects metrics in a closure, then reports both together.
 */
import {tellVendor} from './vendor'

export type Trace = {putMetric: (name: string, value: number) => void; stop: () => void}

/** Starts a performance trace, which is sent when it stops. */
export const startTrace = (name: string): Trace | undefined => {
  const start = Date.now()
  const metrics: Record<string, number> = {}
  let isRunning = true
  return {
    putMetric: (metric, value) => {
      // A repeated name replaces the earlier value.
      metrics[metric] = value
    },
    stop: () => {
      // A second call must not report the trace again.
      if (!isRunning) return
      isRunning = false
      tellVendor('traces', {name, duration: Date.now() - start, metrics})
    },
  }
}
