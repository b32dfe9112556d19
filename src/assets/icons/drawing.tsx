import type {ComponentType, ReactNode} from 'react'
import {type ColorValue, type StyleProp, StyleSheet, type ViewStyle} from 'react-native'
import Svg, {Path} from 'react-native-svg'
import {palette} from './palette'

export type IconProps = {
  width?: number
  height?: number
  /** The colour of a single-colour icon. Multicoloured images ignore it. */
  color?: ColorValue
  style?: StyleProp<ViewStyle>
  testID?: string
}

export type Icon = ComponentType<IconProps>

/** Otherwise a browser shrinks an icon next to a long text. */
export const keepSize = (style: StyleProp<ViewStyle>): ViewStyle => ({
  flexShrink: 0,
  ...StyleSheet.flatten(style),
})

type Canvas = {color?: ColorValue; viewBox?: string}

/** Creates an SVG image with a default size of `width` by `height` points. Lines have round ends and corners. */
export const drawing =
  (
    width: number,
    height: number,
    paint: (color: ColorValue) => ReactNode,
    {color: ownColor = palette.ink, viewBox = `0 0 ${width} ${height}`}: Canvas = {},
  ): Icon =>
  ({width: givenWidth, height: givenHeight, color = ownColor, style, testID}) => {
    const placement = keepSize(style)
    return (
      <Svg
        // A size in `style` is used too: on phones these props would override it.
        width={givenWidth ?? (placement.width as number) ?? width}
        height={givenHeight ?? (placement.height as number) ?? height}
        viewBox={viewBox}
        fill="none"
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
        style={placement}
        testID={testID}
      >
        {paint(color)}
      </Svg>
    )
  }

type Line = {size?: number; color?: ColorValue; strokeWidth?: number; fill?: ColorValue; ground?: string}

/** Creates a line icon with a 24 x 24 `viewBox`. `ground` is a shape behind the lines, filled with `fill`. */
export const mark = (
  lines: string,
  {size = 24, color, strokeWidth = 2, fill, ground = lines}: Line = {},
): Icon =>
  drawing(
    size,
    size,
    stroke => (
      <>
        {fill && <Path d={ground} fill={fill} />}
        <Path d={lines} stroke={stroke} strokeWidth={strokeWidth} />
      </>
    ),
    {color, viewBox: '0 0 24 24'},
  )
