/*
 * Feeds codes from the camera into the store, marked as scanned and not typed. Gaining focus asks
 * for the camera permission, a grant starts a short timer, and the timer turns the camera on.
 * Losing focus undoes whichever of these steps has been reached.
 */
import {useState} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import {useOnFocus} from '@/hooks/useFocus'
import {BarcodeCamera} from '@/platform/BarcodeCamera'
import {useAppDispatch} from '@/slices/hooks'
import {scanProductUsingBarcode} from '@/slices/scanProduct'
import {eventName} from '@/utils/analyticsNames'
import {requestCameraPermissionsIfNeeded, showCameraPrompt} from '@/utils/cameraPermission'
import {GAManager} from '@/utils/GAManager'

type BarcodeScannerProps = {dataCaptureStyle: StyleProp<ViewStyle>; isTorchOn: boolean}

/** Lets the screen transition finish first. */
const cameraDelayMs = 300

/** The camera, which runs only while the scanner has focus. Stores each code in the slice, but doesn't look it up. */
export function BarcodeScanner({dataCaptureStyle, isTorchOn}: BarcodeScannerProps) {
  const dispatch = useAppDispatch()
  const [isCameraOn, setIsCameraOn] = useState(false)

  useOnFocus(() => {
    // The permission answer can arrive after focus is lost. This flag belongs to one period of
    // focus, so a late answer neither starts the timer nor shows the prompt.
    let isShown = true
    let timer: ReturnType<typeof setTimeout> | undefined
    requestCameraPermissionsIfNeeded().then(
      () => {
        if (isShown) timer = setTimeout(() => setIsCameraOn(true), cameraDelayMs)
      },
      () => isShown && showCameraPrompt(),
    )
    return () => {
      // The flag alone isn't enough: if focus goes within the 300 ms after a grant, the timer is
      // already running and would turn the camera on behind another screen.
      isShown = false
      clearTimeout(timer)
      setIsCameraOn(false)
    }
  })

  return (
    <BarcodeCamera
      isActive={isCameraOn}
      isTorchOn={isTorchOn}
      onCode={data => dispatch(scanProductUsingBarcode({data, barcodeScanned: true}))}
      onReady={() =>
        GAManager.trackEvent(eventName.BARCODE_INITIATION, {event_parameter1: '', event_parameter2: ''})
      }
      onError={({message}) =>
        GAManager.trackEvent(eventName.BARCODE_INITIATION_ERROR, {event_parameter1: message})
      }
      style={dataCaptureStyle}
      testID="BarcodeScanner:Camera"
    />
  )
}
