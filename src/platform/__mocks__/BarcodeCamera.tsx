import {View} from 'react-native'
import type {BarcodeCameraProps} from '../barcodes'

/** Keeps its properties: `fireEvent(camera, 'code', {data, symbologyType, symbology})` shows it a code. */
export const BarcodeCamera = (props: BarcodeCameraProps) => <View {...(props as object)} />
