export type Symbology = 'ean13' | 'ean8' | 'upc_e' | 'code39' | 'code128' | 'qr'

/** A recognised code. */
export type ScannedCode = {
  data: string
  symbologyType: Symbology
  /** The symbology's readable name. */
  symbology: string
}

export const qrSymbology: Symbology = 'qr'

export const symbologyNames: Record<Symbology, string> = {
  ean13: 'EAN-13/UPC-A',
  ean8: 'EAN-8',
  upc_e: 'UPC-E',
  code39: 'Code 39',
  code128: 'Code 128',
  qr: 'QR Code',
}

/** Only codes under this point are reported. Given as fractions of the preview's width and height. */
export const pointOfInterest = {x: 0.5, y: 0.4}

export const viewfinder = {width: 0.8, height: 0.2}

const duplicateTime = 1000

export type BarcodeCameraProps = {
  /** Whether the camera runs and codes are recognised. The camera permission must have been granted. */
  isActive: boolean
  isTorchOn?: boolean
  onCode: (code: ScannedCode) => void
  /** Called when the camera preview has started. */
  onReady?: () => void
  /** Called when the camera can't start. */
  onError?: (error: Error) => void
}

/** Lets the same code through at most once a second. */
export const createCodeFilter = () => {
  const lastSeen = new Map<string, number>()
  return (text: string, symbologyType: Symbology): ScannedCode | undefined => {
    const data = toPrintedDigits(text, symbologyType)
    const name = `${symbologyType} ${data}`
    const now = Date.now()
    if (now - (lastSeen.get(name) ?? 0) < duplicateTime) return undefined
    lastSeen.set(name, now)
    return {data, symbologyType, symbology: symbologyNames[symbologyType]}
  }
}

/** A UPC-A code is an EAN-13 code that begins with 0; it counts as the 12 digits printed under it. */
export const toPrintedDigits = (data: string, symbologyType: Symbology): string =>
  symbologyType === 'ean13' && /^0\d{12}$/.test(data) ? data.slice(1) : data
