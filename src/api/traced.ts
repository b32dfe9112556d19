import {startTrace} from '@/platform/traces'

/** Measures how long a call takes, as a performance trace. */
export const traced = async <Result>(name: string, call: () => Promise<Result>) => {
  const trace = startTrace(name)
  try {
    return await call()
  } finally {
    trace?.stop()
  }
}
