import {startTrace} from '@/platform/traces'

/** Times one call under the given name. */
export const traced = async <Result>(name: string, call: () => Promise<Result>) => {
  const trace = startTrace(name)
  try {
    return await call()
  } finally {
    trace?.stop()
  }
}
