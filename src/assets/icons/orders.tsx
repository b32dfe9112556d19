/*
 * Makes the icons and pictures for orders: line icons for the timeline, a success scene, a small
 * map, a marker and a scene for an empty history. mark takes joined path strings, while drawing
 * and scene take functions that paint shapes in order, later ones on top. The timeline icons share
 * one options object, so a change to it reaches them all.
 */
import {Circle, Path, Rect} from 'react-native-svg'
import {drawing, mark} from './drawing'
import {palette} from './palette'
import {awning, bag, box, boxEdges, house, houseDoor, pin, shopWalls, truck} from './shapes'
import {kovex, scene} from './tones'

const {
  white,
  orange,
  orangeSoft,
  orangeDark,
  blue,
  blueLight,
  green,
  greenPale,
  greySoft,
  greyPale,
  yellow,
  amber,
} = palette

/**
 * The awning is passed as the ground, apart from the full outline, so that the fill colour goes
 * with the roof and not with the walls.
 */
export const InStorePickup = mark(awning + shopWalls, {
  size: 28,
  strokeWidth: 1.6,
  fill: orangeSoft,
  ground: awning,
})

// The icons of the order's timeline.
const onTimeline = {size: 20, color: white}
export const OrderPlacedIcon = mark(
  'M9 2h6a1 1 0 0 1 1 1v2a1 1 0 0 1-1 1H9a1 1 0 0 1-1-1V3a1 1 0 0 1 1-1M16 4h2a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2h2M9 14l2 2 4-4',
  onTimeline,
)
/**
 * Repeats the bag's top line from bagHandle but not the handle's arc, which would cross the check
 * mark.
 */
export const OrderReadyForPickup = mark(`${bag}M3.1 6.03h17.8M9 14l2.2 2.2 4-4.4`, onTimeline)
export const orderPickedUp = mark(
  'M11 14h2a2 2 0 0 0 0-4h-3c-.6 0-1.1.2-1.4.6L3 16M7 20l1.6-1.4c.3-.4.8-.6 1.4-.6h4c1.1 0 2.1-.4 2.8-1.2l4.6-4.4a1 1 0 0 0-2.75-2.91l-4.2 3.9M2 15l6 6M10.5 2h6v5h-6z',
  onTimeline,
)
export const shipping = mark(truck, onTimeline)
export const Home = mark(house + houseDoor, onTimeline)

export const OrderTileIcon = mark(box + boxEdges, {color: orange, strokeWidth: 1.8})

/**
 * Only the ground colour is replaced. The brand stays KX, so the background is still a circle. At
 * 96 the 160-unit scene shrinks to 0.6, and the disc of radius 42 to about 25.
 */
export const OrderSuccessIcon = scene(
  {...kovex, ground: greenPale},
  () => (
    <>
      <Circle cx={80} cy={80} r={42} fill={green} />
      <Path d="M61 81l13 13 26-28" stroke={white} strokeWidth={10} />
      <Path d="M26 52l8 5M134 104l-8-5M56 18l4 8" stroke={orange} strokeWidth={5} />
      <Path d="M124 36l-6 7M30 112l8-5M106 138l-4-8" stroke={blue} strokeWidth={5} />
      <Path d="M92 17h.01M20 82h.01M140 70h.01M66 141h.01" stroke={yellow} strokeWidth={9} />
    </>
  ),
  96,
)

/**
 * The blocks come before the streets and the main road last: 7 wide at x 92, it lies from 88.5 to
 * 95.5, over the street ends that meet there. Butt caps keep the lines from running past their end
 * points.
 */
export const OrderMap = drawing(144, 96, () => (
  <>
    <Rect width={144} height={96} fill={greyPale} />
    <Path d="M96 0h48v34Q116 32 106 14Z" fill={blueLight} opacity={0.45} />
    <Path d="M0 71h45v25H0ZM98 56h46v20H98Z" fill={green} opacity={0.25} />
    <Path d="M8 8h30v15H8ZM10 41h25v15H10ZM56 8h26v15H56ZM56 41h26v15H56ZM56 74h26v14H56Z" fill={greySoft} />
    <Path
      d="M0 32h92M48 0v96M0 65h92M92 50h52M92 79h52"
      stroke={white}
      strokeWidth={6}
      strokeLinecap="butt"
    />
    <Path d="M92 0v96" stroke={amber} strokeWidth={7} strokeLinecap="butt" opacity={0.6} />
  </>
))

/**
 * The viewBox crops the empty sides of the pin, which with its stroke spans about 3.25 to 20.75.
 */
export const OrderMarker = drawing(
  28,
  32,
  color => (
    <>
      <Path d={pin} fill={color} stroke={white} strokeWidth={1.5} />
      <Circle cx={12} cy={10} r={3} fill={white} />
    </>
  ),
  {color: orange, viewBox: '2 0 20 24'},
)

/** An open, empty parcel. */
export const ZeroOrderHistoryIcon = scene(kovex, ({main, soft, deep, accent}) => (
  <>
    <Path d="M42 76l38-14 38 14-38 15Z" fill={deep} />
    <Path d="M42 76l38 15v42l-34-13a6 6 0 0 1-4-5Z" fill={main} />
    <Path d="M118 76 80 91v42l34-13a6 6 0 0 0 4-5Z" fill={orangeDark} />
    <Path d="M42 76 30 90l37 14 13-13ZM118 76l12 14-37 14-13-13Z" fill={soft} stroke={soft} strokeWidth={3} />
    <Path d="M71 29a9 9 0 1 1 13 8q-4 2.5-4 6.5M80 55h.01" stroke={accent} strokeWidth={6} />
  </>
))
