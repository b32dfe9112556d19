import {Dimensions, PixelRatio} from 'react-native'
import {fontPercentage} from '@/utils/constants/display'

const frame = {width: 360, height: 640}

// Read once, so that sizes don't change when the screen is rotated or split.
const {width, height} = Dimensions.get('window')

export const PAGE_WIDTH = width

export const isNarrowScreen = width < 360

/** The `maxFontSizeMultiplier` of a text whose box grows with the screen. `at320` is what fits at 320 points. */
export const fontLimit = (at320: number) => Math.min(1.3, Math.max(1, (at320 * width) / 320))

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
