/*
 * Scans barcodes in the browser. While `isActive` is set, an effect plays the camera stream in a
 * video element and repeatedly hands a strip of the picture to a detector. Codes under the
 * viewfinder's middle go through the filter to `onCode`. One abort signal ends the stream, the
 * loop and the test listener. The detector and the canvas live at module level and are reused when
 * the camera opens again.
 */
import type {BarcodeDetector, BarcodeFormat} from 'barcode-detector/ponyfill'
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import {View} from 'react-native'
import {
  type BarcodeCameraProps,
  createCodeFilter,
  pointOfInterest,
  type ScannedCode,
  type Symbology,
  viewfinder,
} from './barcodes'
import {hasTestSwitches} from './browserDevice'
import {Viewfinder} from './Viewfinder'

/**
 * The keys are also the formats that the detector looks for, so a new entry is both detected and
 * reported.
 */
const symbologies: Partial<Record<BarcodeFormat, Symbology>> = {
  ean_13: 'ean13',
  upc_a: 'ean13',
  ean_8: 'ean8',
  upc_e: 'upc_e',
  code_39: 'code39',
  code_128: 'code128',
  qr_code: 'qr',
}
/**
 * In milliseconds, counted from the end of one look to the start of the next.
 */
const pauseBetweenLooks = 100
/** In pixels. A larger image takes longer and doesn't find more codes. */
const widestLook = 1280

/**
 * Shows the camera preview and reports the barcodes under the middle of the viewfinder. Tests can send codes without a
 * camera with the window event "device:barcode", whose detail is {data, symbologyType}.
 */
export const BarcodeCamera = (
  props: BarcodeCameraProps & {style?: StyleProp<ViewStyle>; testID?: string},
) => {
  const {isActive, isTorchOn = false, style, testID} = props
  const video = useRef<HTMLVideoElement>(null)
  const [track, setTrack] = useState<MediaStreamTrack>()
  // Passed as an initializer, so one filter lasts across renders.
  const [filter] = useState(createCodeFilter)
  // Effect events call the latest props without being dependencies. Otherwise a new `onCode`
  // function on each render would restart the camera.
  const reportCode = useEffectEvent((data: string, symbologyType: Symbology) => {
    const code = filter(data, symbologyType)
    if (code) props.onCode(code)
  })
  const reportReady = useEffectEvent(() => props.onReady?.())
  const reportError = useEffectEvent((error: Error) => props.onError?.(error))

  useEffect(() => {
    if (!isActive) return
    const closing = new AbortController()

    const handleTestCode = (event: Event) => {
      const {data, symbologyType = 'ean13'} = (event as CustomEvent<Partial<ScannedCode>>).detail
      reportCode(data ?? '', symbologyType)
    }
    if (hasTestSwitches) window.addEventListener('device:barcode', handleTestCode, {signal: closing.signal})

    const run = async (picture: HTMLVideoElement) => {
      const stream = await openCamera(closing.signal)
      picture.srcObject = stream
      await picture.play()
      setTrack(stream.getVideoTracks()[0])
      const detector = await loadDetector()
      // Readiness is reported only once the picture plays and the detector is loaded.
      reportReady()
      while (!closing.signal.aborted) {
        // Each look is awaited before the pause, so looks don't overlap on the shared canvas.
        for (const [data, symbology] of await look(picture, detector)) reportCode(data, symbology)
        await new Promise(resolve => setTimeout(resolve, pauseBetweenLooks))
      }
    }
    if (video.current) {
      run(video.current).catch(error => {
        // Closing the camera can make a pending step fail, such as `play()`. That isn't an error
        // to report.
        if (!closing.signal.aborted) reportError(error)
      })
    }
    return () => {
      closing.abort()
      setTrack(undefined)
    }
  }, [isActive])

  useEffect(() => {
    // Only some cameras have a light, and only some browsers switch it.
    const constraints = {advanced: [{torch: isTorchOn} as MediaTrackConstraintSet]}
    if (track && 'torch' in track.getCapabilities())
      track.applyConstraints(constraints).catch(() => undefined)
  }, [track, isTorchOn])

  return (
    <View style={style} testID={testID}>
      {isActive && <video ref={video} muted playsInline aria-hidden style={videoStyle} />}
      <Viewfinder />
    </View>
  )
}

/** The camera runs until the signal is aborted. */
const openCamera = async (closing: AbortSignal): Promise<MediaStream> => {
  // The sizes are wishes. A camera with a lower resolution is still accepted.
  const stream = await window.navigator.mediaDevices.getUserMedia({
    video: {facingMode: 'environment', width: {ideal: 3840}, height: {ideal: 2160}},
  })
  const stop = () => {
    for (const track of stream.getTracks()) track.stop()
  }
  // The camera may be closed while the browser still asks for permission. An aborted signal
  // doesn't fire again, so the stream must be stopped directly.
  if (closing.aborted) stop()
  else closing.addEventListener('abort', stop)
  return stream
}

let detector: BarcodeDetector | undefined

const loadDetector = async (): Promise<BarcodeDetector> => {
  if (detector) return detector
  const library = await import('barcode-detector/ponyfill')
  library.prepareZXingModule({
    overrides: {
      // The WebAssembly file is loaded from the site's root: "reader.wasm" becomes "/reader.wasm".
      locateFile: (path: string, folder: string) => (path.endsWith('.wasm') ? `/${path}` : folder + path),
    },
  })
  detector = new library.BarcodeDetector({formats: Object.keys(symbologies) as BarcodeFormat[]})
  return detector
}

let board: HTMLCanvasElement | undefined

/** Reads the codes that lie under the middle of the viewfinder. */
const look = async (picture: HTMLVideoElement, reader: BarcodeDetector): Promise<[string, Symbology][]> => {
  const {videoWidth, videoHeight, clientWidth, clientHeight} = picture
  // Both widths are 0 until the video has data and a layout. A scale of 0 would break the
  // divisions below.
  if (!videoWidth || !clientWidth) return []
  // The video covers its frame, so its edges may be cut off.
  const scale = Math.max(clientWidth / videoWidth, clientHeight / videoHeight)
  // Converts screen pixels to video pixels, with half the viewfinder's height added. In a frame of
  // 400 × 800, a 3840 × 2160 video has scale 0.37. A viewfinder height of 0.2 then gives 240 /
  // 0.37, or 648 video pixels.
  const height = (clientHeight * viewfinder.height * 1.5) / scale
  // The strip is centred on the point of interest. In the same example, a `y` of 0.4 puts the
  // centre at 1080 - 216 = 864 and the top at 864 - 324 = 540.
  const top = videoHeight / 2 + ((pointOfInterest.y - 0.5) * clientHeight) / scale - height / 2
  // A width of 3840 is shrunk to a third, while one of 640 stays as it is.
  const shrink = Math.min(1, widestLook / videoWidth)

  board ??= document.createElement('canvas')
  board.width = videoWidth * shrink
  board.height = height * shrink
  const drawing = board.getContext('2d', {willReadFrequently: true})
  drawing?.drawImage(picture, 0, top, videoWidth, height, 0, 0, board.width, board.height)

  const middle = {x: board.width * pointOfInterest.x, y: board.height / 2}
  const found = await reader.detect(board)
  return found.flatMap(({rawValue, format, boundingBox}) => {
    const symbology = symbologies[format]
    return symbology && holds(boundingBox, middle) ? [[rawValue, symbology]] : []
  })
}

// A barcode is detected along a single line, so its bounding box can be thin.
const tolerance = 24

/**
 * Works in canvas pixels. A box from y 100 to 102 accepts a middle from 76 to 126.
 */
const holds = ({left, right, top, bottom}: DOMRectReadOnly, {x, y}: {x: number; y: number}) =>
  x >= left - tolerance && x <= right + tolerance && y >= top - tolerance && y <= bottom + tolerance

/**
 * `look` computes its scale for `cover`. Another `objectFit` would need another formula there.
 */
const videoStyle = {position: 'absolute', width: '100%', height: '100%', objectFit: 'cover'} as const
