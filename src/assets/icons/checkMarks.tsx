/*
 * Draws check boxes and round consent marks from shared shapes. The colours given here are
 * defaults for `drawing`: a `color` prop replaces the box or disc colour, while white parts stay
 * white.
 */
import {Path, Rect} from 'react-native-svg'
import {drawing} from './drawing'
import {palette} from './palette'
import {check, disc, tickBox, tickInBox} from './shapes'

/**
 * The tick sets no width and inherits the 2 of the SVG root.
 */
const checkedBox = (ground: string) =>
  drawing(
    20,
    20,
    color => (
      <>
        <Rect x={1} y={1} width={18} height={18} rx={4} fill={color} />
        <Path d={tickInBox} stroke={palette.white} />
      </>
    ),
    {color: ground},
  )

export const KXSelectedCheckbox = checkedBox(palette.orange)
export const ZVSelectedCheckbox = checkedBox(palette.blue)

export const UnSelectedCheckbox = drawing(
  20,
  20,
  color => <Path d={tickBox} fill={palette.white} stroke={color} strokeWidth={1.5} />,
  {color: palette.grey},
)

/**
 * Cuts a margin of 1 off the 24 x 24 grid. At 16 points a stroke of 2.5 is then 2.5 x 16 / 22 =
 * 1.8 points.
 */
const onGrid = {viewBox: '1 1 22 22'}

export const UserConsentGreen = drawing(
  16,
  16,
  color => (
    <>
      <Path d={disc} fill={color} />
      <Path d={check} stroke={palette.white} strokeWidth={2.5} />
    </>
  ),
  {...onGrid, color: palette.green},
)

export const UserConsentGrey = drawing(
  16,
  16,
  color => (
    <>
      <Path d={disc} stroke={color} />
      <Path d={check} stroke={color} strokeWidth={2.5} />
    </>
  ),
  {...onGrid, color: palette.grey},
)
