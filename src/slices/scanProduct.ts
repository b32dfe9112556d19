/*
 * Keeps the last scanned code until the next scan or a reset.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'

/** The scanned code. An empty object if there is none. */
export type ScanCodeRecord = {data?: string; symbology?: string; symbologyType?: string}

/** Written but never read: `isCodeScanned`. */
type ScanProductState = {isCodeScanned: boolean; scanData: ScanCodeRecord}

const initialState: ScanProductState = {isCodeScanned: false, scanData: {}}

const slice = createSlice({
  name: 'scanProduct',
  initialState,
  reducers: {
    // Replaces flag and code together, so a scan without `symbology` doesn't inherit the earlier
    // one. The flag comes from the payload and isn't worked out from the data.
    scanProductUsingBarcode: (
      _,
      {payload}: PayloadAction<{data: ScanCodeRecord; barcodeScanned: boolean}>,
    ) => ({isCodeScanned: payload.barcodeScanned, scanData: payload.data}),
    resetCodeScannedData: () => initialState,
  },
})

export const scanProductReducer = slice.reducer
export const {scanProductUsingBarcode, resetCodeScannedData} = slice.actions
