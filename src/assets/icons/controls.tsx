/*
 * Draws the symbols for buttons and input fields. Single-path ones go through `mark`, which
 * strokes the path on a 24 x 24 grid; those with several shapes or another format use `drawing`. A
 * `color` prop overrides the default colours, except in the card picture, which ignores it.
 */
import {Circle, Path, Rect} from 'react-native-svg'
import {drawing, mark} from './drawing'
import {palette} from './palette'

const {white, ink, slate, greyLight, orange, orangePale} = palette

/**
 * The dots reach from 0.1 to 15.9, so none is cut off by the 4 x 16 `viewBox`.
 */
export const KebabIcon = drawing(4, 16, color =>
  [2, 8, 14].map(y => <Circle key={y} cx={2} cy={y} r={1.9} fill={color} />),
)

/** The back of a card with its security code ringed. */
export const CardCVVInfo = drawing(32, 22, () => (
  <>
    <Rect x={1} y={1} width={27} height={18} rx={3} fill={white} stroke={slate} strokeWidth={1.5} />
    <Path d="M1.5 6.5h26" stroke={slate} strokeWidth={3} strokeLinecap="butt" />
    <Path d="M5 12.5h7" stroke={greyLight} />
    <Rect x={15} y={9} width={16} height={11} rx={5.5} fill={orangePale} stroke={orange} strokeWidth={1.5} />
    <Path d="M19.5 14.5h.01M23 14.5h.01M26.5 14.5h.01" stroke={ink} strokeWidth={2.2} />
  </>
))

/**
 * `flatMap` makes one flat list of nine dots. The key needs both numbers, because each x occurs in
 * three rows.
 */
export const KeypadIcon = drawing(24, 24, color =>
  [5, 12, 19].flatMap(y =>
    [5, 12, 19].map(x => <Circle key={`${x} ${y}`} cx={x} cy={y} r={2.2} fill={color} />),
  ),
)

/**
 * Both flash icons use this path, so they differ in default colour alone.
 */
const torch =
  'M17 2a1 1 0 0 1 1 1v4a3 3 0 0 1-.6 1.8l-.6.8A4 4 0 0 0 16 12v8a2 2 0 0 1-2 2h-4a2 2 0 0 1-2-2v-8a4 4 0 0 0-.8-2.4l-.6-.8A3 3 0 0 1 6 7V3a1 1 0 0 1 1-1zM6 6h12M12 13v1'

export const FlashOnIcon = mark(torch, {color: white})
/**
 * Without a colour `drawing` falls back to `palette.ink`.
 */
export const FlashOffIcon = mark(torch)

export const SendIcon = mark(
  'M10.03 15.76a3 3 0 0 0-1.8-1.8l-5.71-2.08a1 1 0 0 1 .1-1.8l17-7a1 1 0 0 1 1.3 1.3l-7 17a1 1 0 0 1-1.86-.04zM20.7 3.3 9.34 14.66',
  {size: 22},
)
/**
 * The two connecting lines start and end on the rim of the circles, 3 from their centres, so that
 * none shows inside a ring.
 */
export const ShareAndroid = mark(
  'M15 5a3 3 0 1 0 6 0 3 3 0 1 0-6 0M3 12a3 3 0 1 0 6 0 3 3 0 1 0-6 0M15 19a3 3 0 1 0 6 0 3 3 0 1 0-6 0M8.59 13.51l6.83 3.98M15.41 6.51l-6.82 3.98',
)
export const ShareIos = mark('M12 2v13M16 6l-4-4-4 4M4 12v8a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2v-8')
export const EmailLinkIcon = mark(
  'M15 3h6v6M10 14 21 3M18 13v6a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V8a2 2 0 0 1 2-2h6',
  {size: 20},
)
/**
 * White by default, so it needs a coloured ground or a `color` from the caller.
 */
export const DeleteFavoriteIcon = mark(
  'M10 11v6M14 11v6M19 6v14a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2V6M3 6h18M8 6V4a2 2 0 0 1 2-2h4a2 2 0 0 1 2 2v2',
  {color: white},
)
