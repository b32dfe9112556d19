import type {ComponentType, ReactNode} from 'react'
import {type ColorValue, type StyleProp, StyleSheet, type ViewStyle} from 'react-native'
import Svg, {Path} from 'react-native-svg'
import {palette} from './palette'

export type IconProps = {
  width?: number
  height?: number
  /** The main colour of a one-colour mark; pictures in several colours ignore it. */
  color?: ColorValue
  style?: StyleProp<ViewStyle>
  testID?: string
}

export type Icon = ComponentType<IconProps>

/** In a browser a drawing beside a long text would shrink. */
export const keepSize = (style: StyleProp<ViewStyle>): ViewStyle => ({
  flexShrink: 0,
  ...StyleSheet.flatten(style),
})

type Canvas = {color?: ColorValue; viewBox?: string}

/** A picture that is `width` by `height` points large unless its caller gives a size. Lines are round. */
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
        // A size in the style counts too: on phones the properties would win over it.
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

/** A line drawing on the grid of 24 by 24. `ground` is a shape under the lines, filled with `fill`. */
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
