import {qrSymbology} from '@/platform/barcodes'
import type {ScanCodeRecord} from '@/slices/scanProduct'

/** What is looked up: a product by its barcode, or a coupon by its id. */
export type Lookup = {kind: 'product' | 'coupon'; code: string}

const COUPON_ADDRESS = /coupon-details\/([^/?#]*)/

/** Undefined for a QR code that contains no coupon link. */
export const toLookup = ({data = '', symbologyType}: ScanCodeRecord): Lookup | undefined => {
  if (symbologyType !== qrSymbology) return {kind: 'product', code: data}
  const code = COUPON_ADDRESS.exec(data)?.[1].split('coupon-details')[0]
  return code ? {kind: 'coupon', code} : undefined
}

export const isSameLookup = (a?: Lookup, b?: Lookup) => a?.kind === b?.kind && a?.code === b?.code

export const isBarcodeNumber = (text: string) => /^\d{10,18}$/.test(text)
