/*
 * Collects log lines, attributes and errors in `device.crashLog`; setting an attribute again
 * replaces its value.
 */
import {device} from './device'

export const crashLog = {
  log: (line: string) => {
    device.crashLog.lines.push(line)
  },
  setAttribute: (name: string, value: string) => {
    device.crashLog.attributes[name] = value
  },
  recordError: (error: unknown) => {
    device.crashLog.errors.push(error)
  },
}
