import {PixelRatio, useWindowDimensions} from 'react-native'
import Svg, {Path} from 'react-native-svg'
import {Core, readColor} from '@/components/tokens/colors'
import {hp, wp} from '@/components/tokens/scaling'
import {barPatternOf} from './barPattern'

type BarcodeProps = {
  value: string
  /** `width` is the width of one module, the narrowest bar. `height` is the height of the bars. */
  options: {width: number; height: number}
}

const sideMargin = wp(10)
const marginBelow = 2 * hp(10)

/** Scanners need ten modules of white at both ends. */
const quietModules = 10

/** The wanted width of a module, or less if the code wouldn't fit. In whole pixels, because others blur the bars. */
export const moduleWidthFor = (wanted: number, modules: number, room: number, pixelRatio: number) => {
  const fitting = room / (modules + 2 * quietModules)
  const pixels = Math.min(Math.round(wanted * pixelRatio), Math.floor(fitting * pixelRatio))
  return Math.max(1, pixels) / pixelRatio
}

/** A Code 39 barcode without text below it. */
export function Barcode({value, options}: BarcodeProps) {
  const window = useWindowDimensions()
  const pattern = barPatternOf(value)
  if (!pattern) return null

  const moduleWidth = moduleWidthFor(options.width, pattern.modules, window.width, PixelRatio.get())
  const barsWidth = pattern.modules * moduleWidth
  const margin = Math.max(sideMargin, Math.ceil(quietModules * moduleWidth))
  // If the window's width is even too, the centred barcode starts on a whole pixel.
  const width = 2 * Math.ceil(barsWidth / 2 + margin)
  const height = options.height + marginBelow
  const outline = pattern.bars
    .map(({start, length}) => {
      const barWidth = length * moduleWidth
      return `M${margin + start * moduleWidth} 0h${barWidth}v${options.height}h${-barWidth}z`
    })
    .join('')
  return (
    <Svg
      testID="Barcode"
      width={width}
      height={height}
      viewBox={`0 0 ${width} ${height}`}
      style={{flexShrink: 0}}
    >
      <Path d={outline} fill={readColor(Core.black)} />
    </Svg>
  )
}
