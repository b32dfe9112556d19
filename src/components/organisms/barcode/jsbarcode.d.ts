// The package's entry brings every symbology and renderers for the DOM; one encoder is all that is needed.
declare module 'jsbarcode/bin/barcodes/CODE39' {
  export class CODE39 {
    constructor(value: string, options: {mod43?: boolean})
    valid(): boolean
    /** `data` holds one character per module: "1" for a bar, "0" for a space. */
    encode(): {data: string; text: string}
  }
}
