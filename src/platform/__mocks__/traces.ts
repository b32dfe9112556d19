/*
 * Records performance traces in `device.traces`.
 */
import {device} from './device'

export const startTrace = (name: string) => {
  const trace = {name, metrics: {} as Record<string, number>, isStopped: false}
  // The returned methods change this same object, so tests see later metrics and the stop.
  device.traces.push(trace)
  return {
    putMetric: (metric: string, value: number) => {
      trace.metrics[metric] = value
    },
    stop: () => {
      trace.isStopped = true
    },
  }
}
