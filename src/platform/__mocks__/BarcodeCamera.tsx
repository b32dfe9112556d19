import {View} from 'react-native'
import type {BarcodeCameraProps} from '../barcodes'

/** Keeps its props: `fireEvent(camera, 'code', {data, symbologyType, symbology})` simulates a scanned code. */
export const BarcodeCamera = (props: BarcodeCameraProps) => <View {...(props as object)} />
