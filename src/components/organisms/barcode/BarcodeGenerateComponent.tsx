import {Barcode} from './Barcode'

type BarcodeGenerateComponentProps = {
  code: string
  /** The width of the narrow bar; less where the code would not fit on the screen. */
  width?: number
}

/** Code 39 as the registers read it. It needs a white ground. */
export function BarcodeGenerateComponent({code, width = 1}: BarcodeGenerateComponentProps) {
  return <Barcode value={code} options={{width, height: 67}} />
}
