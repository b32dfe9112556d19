import {useEffect, useRef} from 'react'
import {log} from '@/platform/log'
import {startTrace as start, type Trace} from '@/platform/traces'

/** A named performance trace that runs while the calling component is mounted. */
export const usePerformanceTrace = (name: string) => {
  const trace = useRef<Trace>(undefined)

  const startTrace = async () => {
    if (trace.current) return
    try {
      trace.current = start(`${name}_trace`)
      if (trace.current) log(`[Perf] Trace started: ${name}`)
    } catch (error) {
      log(`[Perf] Failed to start trace for ${name}:`, error)
    }
  }

  const stopTrace = async () => {
    const held = trace.current
    trace.current = undefined
    if (!held) return
    try {
      held.stop()
      log(`[Perf] Trace stopped: ${name}`)
    } catch (error) {
      log(`[Perf] Failed to stop trace for ${name}:`, error)
    }
  }

  const addMetric = (metric: string, value: number) => {
    if (!trace.current) return
    trace.current.putMetric(metric, value)
    log(`[Perf] Metric added: ${metric} = ${value}`)
  }

  /** Measures how long the step takes, and returns its result or rethrows its error. */
  const measureApiPerformance = async <Result>(
    step: () => Promise<Result>,
    label: string,
  ): Promise<Result> => {
    const begin = Date.now()
    try {
      const result = await step()
      const duration = Date.now() - begin
      if (trace.current) trace.current.putMetric(`${label}_duration_ms`, duration)
      log(`[Perf] API: ${label} took ${duration}ms`)
      return result
    } catch (error) {
      log(`[Perf] API failed: ${label}`, error)
      throw error
    }
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: the trace runs from mount to unmount
  useEffect(() => {
    startTrace()
    return () => {
      stopTrace()
    }
  }, [])

  return {startTrace, stopTrace, addMetric, measureApiPerformance}
}
