// Imported directly, because the package's main entry also bundles all other barcode formats and the DOM renderers.
declare module 'jsbarcode/bin/barcodes/CODE39' {
  export class CODE39 {
    constructor(value: string, options: {mod43?: boolean})
    valid(): boolean
    /** `data` holds one character per module: "1" for a bar, "0" for a space. */
    encode(): {data: string; text: string}
  }
}
