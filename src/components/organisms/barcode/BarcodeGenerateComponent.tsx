import {Barcode} from './Barcode'

type BarcodeGenerateComponentProps = {
  code: string
  /** The width of the narrow bars. Reduced if the code wouldn't fit on the screen. */
  width?: number
}

/** A Code 39 barcode for the scanners at checkout. Needs a white background. */
export function BarcodeGenerateComponent({code, width = 1}: BarcodeGenerateComponentProps) {
  return <Barcode value={code} options={{width, height: 67}} />
}
