import {CODE39} from 'jsbarcode/bin/barcodes/CODE39'
import {log} from '@/platform/log'

/** A bar's position and width, in modules. */
type Bar = {start: number; length: number}

/** The bars of a value in Code 39, with start and stop character. Undefined if the value can't be encoded. */
export const barPatternOf = (value: string): {bars: Bar[]; modules: number} | undefined => {
  const encoder = new CODE39(value, {})
  if (!encoder.valid()) {
    log('Failed to generate barcode:', 'the value has characters outside Code 39')
    return undefined
  }
  // The encoder adds a space after the stop character.
  const modules = encoder.encode().data.replace(/0+$/, '')
  const bars = [...modules.matchAll(/1+/g)].map(run => ({start: run.index, length: run[0].length}))
  return {bars, modules: modules.length}
}
