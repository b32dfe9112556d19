import {Dimensions, PixelRatio} from 'react-native'
import {fontPercentage} from '../../utils/constants/display'

const frame = {width: 360, height: 640}

// Read once: a turned or split screen changes no size.
const {width, height} = Dimensions.get('window')

export const PAGE_WIDTH = width

const snapToWholePoints = (size: number): number => {
  const pixelRatio = PixelRatio.get()
  return Math.round(Math.round(size * pixelRatio) / pixelRatio)
}

export const wp = (size: number): number => snapToWholePoints((size * width) / frame.width)

export const hp = (size: number): number => snapToWholePoints((size * height) / frame.height)

/** @public */
export const fp = (size: number): number => {
  const scaled = (size * height) / frame.height
  return snapToWholePoints(scaled - scaled * fontPercentage)
}

export const WD = snapToWholePoints
export const HD = snapToWholePoints
export const KX = snapToWholePoints
