/*
 * Makes product labels, coupon marks and small line icons. pill builds the worded labels, whose
 * widths are fixed numbers, so a longer word needs a wider pill. mark makes the line icons, and
 * the local helpers weeklyPage and tavloMark draw one picture at several sizes by keeping its
 * viewBox fixed.
 */
import {Path, Rect} from 'react-native-svg'
import {drawing, mark} from './drawing'
import {Lettering} from './lettering'
import {palette} from './palette'
import {pill} from './pills'
import {cart, percent, pin, pinEye, tick, ticket} from './shapes'

const {white, orange, blue, red, green, purple, slate, yellow} = palette

export const Coupon = drawing(
  14,
  14,
  color => (
    <>
      <Path d={ticket} stroke={color} />
      <Path d={percent} stroke={color} />
    </>
  ),
  {color: white, viewBox: '0 0 24 24'},
)

export const CloseOut = pill('CLOSEOUT', {width: 80, height: 24, ground: red, color: white})
/**
 * The border differs from the ground here, so the pill shows a red outline. The long text is set
 * at 7.5 instead of the default 8.
 */
export const SmallerQuantities = pill('SMALLER QUANTITIES', {
  width: 134,
  height: 24,
  ground: white,
  border: red,
  color: red,
  size: 7.5,
})
export const New = pill('NEW', {width: 60, height: 24, ground: purple, color: white, size: 9})

/**
 * The ends stay 1.5 from the edges because half the stroke, 1.25, reaches past the line.
 */
export const StrikeThrough = drawing(
  72,
  12,
  color => <Path d="M1.5 10.5 70.5 1.5" stroke={color} strokeWidth={2.5} />,
  {
    color: red,
  },
)

/** A page of the weekly ad. */
const weeklyPage = (width: number, height: number, color: string) =>
  drawing(
    width,
    height,
    fill => (
      <>
        <Path d="M3.5 1H12l6 6v13a3 3 0 0 1-3 3H3.5a3 3 0 0 1-3-3V4a3 3 0 0 1 3-3Z" fill={fill} />
        <Path d="M12 1v4a2 2 0 0 0 2 2h4Z" fill={white} opacity={0.5} />
        <Path d="M12.5 10.5l-6.5 7.5M6.3 11.5h.01M12.2 17h.01" stroke={white} strokeWidth={2.2} />
      </>
    ),
    {color, viewBox: '0 0 19 24'},
  )

export const WeeklyDealsIcon = weeklyPage(19, 24, orange)
export const WeeklyDealsLarge = weeklyPage(19, 24, red)
/**
 * 13 x 16 is not quite 19 : 24, so the height sets the scale: 16/24 is 0.667, under 13/19 at
 * 0.684.
 */
export const WeeklyDealsRedIcon = weeklyPage(13, 16, red)

export const SnapEligibleIcon = drawing(48, 24, () => (
  <>
    <Rect width={48} height={24} rx={6} fill={green} />
    <Lettering text="SNAP" x={24} y={12} size={9} color={white} weight={2} />
  </>
))

export const ShoppingCart = mark(cart, {size: 20, color: slate})
export const LocationOn = mark(pin + pinEye, {size: 20, color: slate})
export const PdpTickIcon = mark(tick, {size: 16, color: green, strokeWidth: 3})
export const CategoryIcon = mark(
  'M4 3h5a1 1 0 0 1 1 1v5a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1V4a1 1 0 0 1 1-1M15 3h5a1 1 0 0 1 1 1v5a1 1 0 0 1-1 1h-5a1 1 0 0 1-1-1V4a1 1 0 0 1 1-1M15 14h5a1 1 0 0 1 1 1v5a1 1 0 0 1-1 1h-5a1 1 0 0 1-1-1v-5a1 1 0 0 1 1-1M4 14h5a1 1 0 0 1 1 1v5a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1v-5a1 1 0 0 1 1-1',
  {size: 16, color: slate},
)

/** The mark of the Tavlo coupons: a ticket with a T. */
const tavlo = (
  <>
    <Path d={ticket} fill={blue} stroke={blue} strokeWidth={1} />
    <Path d="M8.5 8.5h7M12 8.5v7.5" stroke={yellow} strokeWidth={2.6} />
  </>
)

/**
 * The ticket with its stroke spans 4.5 to 19.5 in height, which the viewBox matches, so no empty
 * band is left above or below. At 44 x 30 the scale is exactly 2. Both sizes can share one element
 * because React elements are immutable.
 */
const tavloMark = (width: number, height: number) =>
  drawing(width, height, () => tavlo, {viewBox: '1 4.5 22 15'})

export const TavloCouponIcon = tavloMark(29, 20)
export const BigTavloCouponIcon = tavloMark(44, 30)

/**
 * The arcs of radius 3 cut a notch into each end, reaching x 3 and x 100. The words are two
 * letterings because they differ in colour and weight.
 */
export const Tag = drawing(103, 20, () => (
  <>
    <Path
      d="M4 0h95a4 4 0 0 1 4 4v3a3 3 0 0 0 0 6v3a4 4 0 0 1-4 4H4a4 4 0 0 1-4-4v-3a3 3 0 0 0 0-6V4a4 4 0 0 1 4-4Z"
      fill={blue}
    />
    <Lettering text="TAVLO" x={27} y={10} size={7} color={yellow} weight={2} />
    <Lettering text="COUPON" x={70} y={10} size={7} color={white} />
  </>
))
