import {tellVendor} from './vendor'

/** Log lines and attributes for crash reports, and errors that didn't crash the app. */
export const crashLog = {
  log: (line: string): void => tellVendor('crash-log', {kind: 'log', line}),

  setAttribute: (name: string, value: string): void =>
    tellVendor('crash-log', {kind: 'attribute', name, value}),

  recordError: (error: unknown): void => {
    const {name, message, stack} = error instanceof Error ? error : new Error(String(error))
    tellVendor('crash-log', {kind: 'error', name, message, stack})
  },
}
