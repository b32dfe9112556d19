/*
 * Makes tile icons for shopping, coupons, favourites and alerts, and one larger scene. Each paint
 * function takes a brand's Tones and returns shapes, later ones covering earlier ones. tile scales
 * the 24 units by 1.333 and moves them by 12, so they fill 12 to 44 of its 56 units. A paint
 * function kept in a constant serves both brands.
 */
import {Path} from 'react-native-svg'
import {palette} from './palette'
import {bell, heart, percent, pin, ticket} from './shapes'
import {kovex, scene, type Tones, tile, zolvane} from './tones'

const {white} = palette

/**
 * The rim is 4 wide at y 11, so it covers 9 to 13 and hides the lower ends of the handles at 10.5
 * and the top of the body at 12.
 */
const basket = ({main, deep, soft}: Tones) => (
  <>
    <Path d="M7 10.5 10.5 4M17 10.5 13.5 4" stroke={deep} />
    <Path d="M4 12h16l-1.6 7.4a2 2 0 0 1-2 1.6H7.6a2 2 0 0 1-2-1.6Z" fill={soft} />
    <Path d="M3 11h18" stroke={main} strokeWidth={4} />
    <Path d="M9 15.5v2.5M12 15.5v2.5M15 15.5v2.5" stroke={main} strokeWidth={1.6} />
  </>
)
export const ShoppingBasket = tile(kovex, basket)
export const ShoppingBasketZV = tile(zolvane, basket)

/**
 * The tilted ticket comes first, then a rectangle in the ground colour hides it below y 6. The
 * front ticket, moved down by 2, starts at y 7, which leaves a gap of 1 between them. This works
 * only while the rectangle has the colour of the tile's background.
 */
export const ExploreCoupon = tile(kovex, ({main, soft, ground}) => (
  <>
    <Path d={ticket} fill={soft} transform="rotate(-12 12 12) translate(0 -3.5)" />
    <Path d="M-1 6h26v15H-1Z" fill={ground} />
    <Path d={ticket} fill={main} transform="translate(0 2)" />
    <Path d={percent} stroke={white} transform="translate(0 2)" />
  </>
))

export const RedeemCoupons = tile(kovex, ({main}) => (
  <>
    <Path d={ticket} fill={main} />
    <Path d="M7.5 9v6M10 9v6M13 9v6M16.5 9v6" stroke={white} strokeWidth={1.6} />
  </>
))

/**
 * The roof comes last to cover the top of the wall at y 9. Its lower edge is four arcs of width 5,
 * from x 22 back to 2.
 */
export const MystoreDetails = tile(kovex, ({main, soft, deep}) => (
  <>
    <Path d="M4 9h16v10a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2Z" fill={soft} />
    <Path d="M13 21v-5a1 1 0 0 1 1-1h2a1 1 0 0 1 1 1v5Z" fill={deep} />
    <Path d="M7 15h3v2.5H7Z" fill={white} stroke={white} strokeWidth={1} />
    <Path
      d="M5.5 3h13L22 9a2.5 2.5 0 0 1-5 0 2.5 2.5 0 0 1-5 0 2.5 2.5 0 0 1-5 0 2.5 2.5 0 0 1-5 0Z"
      fill={main}
    />
  </>
))

const lovedItems = ({main}: Tones) => (
  <>
    <Path d={heart} fill={main} />
    <Path d="M5.5 9.8a2.2 2.2 0 0 1 2-2.3" stroke={white} strokeWidth={1.6} />
  </>
)
export const KXFavoriteIcon = tile(kovex, lovedItems)
/**
 * Puts the accent in place of main, so the heart is orange here. The background stays pale blue,
 * because tile paints it from the unchanged zolvane tones.
 */
export const FavoriteIcon = tile(zolvane, ({accent, ...tones}) =>
  lovedItems({...tones, accent, main: accent}),
)

const ringingBell = ({main, accent}: Tones) => (
  <>
    <Path d="M9 19a3 3 0 0 0 6 0Z" fill={accent} stroke={accent} strokeWidth={1} />
    <Path d={bell} fill={main} />
    <Path d="M9 8a3 3 0 0 1 2-2.8" stroke={white} strokeWidth={1.5} />
  </>
)
export const Bell = tile(kovex, ringingBell)
export const BellZV = tile(zolvane, ringingBell)

export const LocationIconBigZV = tile(zolvane, ({main, accent}) => (
  <>
    <Path d={pin} fill={main} />
    <Path d="M9 10a3 3 0 1 0 6 0 3 3 0 1 0-6 0" fill={accent} stroke={white} strokeWidth={1.5} />
  </>
))

/** An open envelope, for the empty inbox. */
export const Notifications = scene(
  kovex,
  ({main, soft, deep, accent}) => (
    <>
      <Path d="M38 70 74 43a10 10 0 0 1 12 0l36 27v44a8 8 0 0 1-8 8H46a8 8 0 0 1-8-8Z" fill={deep} />
      <Path d="M54 52h52v50H54Z" fill={white} stroke={white} strokeWidth={8} />
      <Path d={`${bell}M9 19a3 3 0 0 0 6 0Z`} fill={accent} transform="translate(62 48) scale(1.5)" />
      <Path d="M38 72l36 25a10 10 0 0 0 12 0l36-25v42a8 8 0 0 1-8 8H46a8 8 0 0 1-8-8Z" fill={main} />
      <Path d="M40 118l28-24M120 118 92 94" stroke={soft} strokeWidth={4} />
    </>
  ),
  200,
)
