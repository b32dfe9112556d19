import {type BarcodeScanningResult, CameraView} from 'expo-camera'
import {useState} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import {View} from 'react-native'
import {type BarcodeCameraProps, createCodeFilter, pointOfInterest, type Symbology} from './barcodes'
import {Viewfinder} from './Viewfinder'

type Size = {width: number; height: number}

const barcodeTypes = ['ean13', 'upc_a', 'ean8', 'upc_e', 'code39', 'code128', 'qr'] as const
// Android reports the names above. iOS has its own, such as "org.gs1.EAN-13".
const symbologies: [RegExp, Symbology][] = [
  [/ean-?13|upc_?a$/i, 'ean13'],
  [/ean-?8/i, 'ean8'],
  [/upc-?_?e/i, 'upc_e'],
  [/code-?39/i, 'code39'],
  [/code-?128/i, 'code128'],
  [/qr/i, 'qr'],
]
// The bounds of a bar code can be as thin as a line.
const tolerance = 12

/** Shows the camera preview and reports the barcodes under the middle of the viewfinder. */
export const BarcodeCamera = (
  props: BarcodeCameraProps & {style?: StyleProp<ViewStyle>; testID?: string},
) => {
  const {isActive, isTorchOn = false, onCode, onReady, onError, style, testID} = props
  const [size, setSize] = useState<Size>()
  const [filter] = useState(createCodeFilter)

  const handleScan = ({type, data, bounds}: BarcodeScanningResult) => {
    const symbology = symbologies.find(([name]) => name.test(type))?.[1]
    const code = symbology && isUnderPoint(bounds, size) && filter(data, symbology)
    if (code) onCode(code)
  }
  return (
    <View style={style} testID={testID} onLayout={({nativeEvent}) => setSize(nativeEvent.layout)}>
      {isActive && (
        <CameraView
          style={{flex: 1}}
          facing="back"
          enableTorch={isTorchOn}
          pictureSize="3840x2160"
          barcodeScannerSettings={{barcodeTypes: [...barcodeTypes]}}
          onBarcodeScanned={handleScan}
          onCameraReady={onReady}
          onMountError={({message}) => onError?.(new Error(message))}
        />
      )}
      <Viewfinder />
    </View>
  )
}

const isUnderPoint = (
  place: BarcodeScanningResult['bounds'] | undefined,
  view: Size | undefined,
): boolean => {
  // Some barcode types have no bounds. iOS leaves them undefined, although the library's type says otherwise.
  if (!view || !place || (place.size.width === 0 && place.size.height === 0)) return true
  const {origin, size} = place
  const x = view.width * pointOfInterest.x
  const y = view.height * pointOfInterest.y
  return (
    x >= origin.x - tolerance &&
    x <= origin.x + size.width + tolerance &&
    y >= origin.y - tolerance &&
    y <= origin.y + size.height + tolerance
  )
}
