import {readFileSync} from 'node:fs'
import {join} from 'node:path'
import type {Locator, Page} from '@playwright/test'
import {prepareZXingModule, readBarcodes} from 'zxing-wasm/reader'

// The decoder that the app's own scanner loads in a browser.
const decoder = new Uint8Array(readFileSync(join(__dirname, '../public/zxing_reader.wasm')))
prepareZXingModule({overrides: {wasmBinary: decoder.buffer}})

/** Reads the Code 39 barcode in a screenshot of the element. Undefined if there is none. */
export const readBarcode = async (shown: Locator | Page) => {
  const picture = new Uint8Array(await shown.screenshot())
  const [code] = await readBarcodes(picture, {formats: ['Code39']})
  return code?.text
}
