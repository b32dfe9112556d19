/*
 * Draws the larger pictures for empty pages and savings, and a few small filled icons. `scene`
 * pictures take their colours from the tones passed in; `drawing` ones have a default colour or
 * fixed ones. Shapes made for a small grid are moved and scaled into place, and later elements
 * cover earlier ones.
 */
import type {ReactNode} from 'react'
import {Circle, G, Path} from 'react-native-svg'
import {drawing} from './drawing'
import {lens} from './lens'
import {palette} from './palette'
import {disc, dollar, percent, ticket} from './shapes'
import {kovex, scene} from './tones'

const {white, red, yellow, orange, orangeSoft, orangeDeep, blue} = palette

/** A torn chain under the lens, for a link that leads nowhere. */
export const LargeSearch = scene(
  kovex,
  tones =>
    lens(
      tones,
      <Path
        d="M11 6l1.5-1.5a5 5 0 0 1 8.41 3.51 5 5 0 0 1-1.41 3.49L18 13M13 18l-1.5 1.5a5 5 0 0 1-8.41-3.51A5 5 0 0 1 4.5 12.5L6 11M17 20v2M2 7h2M20 17h2M7 2v2"
        stroke={tones.accent}
        strokeWidth={2.4}
        transform="translate(52 52) scale(1.83)"
      />,
    ),
  96,
)

/**
 * The basket comes after the handle and covers its edge, and the slats must follow the basket or
 * its filling would hide them.
 */
export const EmptyCartIcon = scene(kovex, ({main, soft, accent}) => (
  <>
    <Path d="M34 50h9a5 5 0 0 1 5 4l9 48a6 6 0 0 0 6 5h47" stroke={accent} strokeWidth={6} />
    <Path d="M52 64h66a4 4 0 0 1 4 5l-5 22a6 6 0 0 1-6 5H58Z" fill={main} />
    <Path d="M74 72l2 16M90 72v16M106 72l-2 16" stroke={soft} strokeWidth={4} />
    <Circle cx={68} cy={121} r={7} fill={accent} />
    <Circle cx={104} cy={121} r={7} fill={accent} />
    <Path d="M76 50a6 6 0 0 0-6-6M87 34v8M98 50a6 6 0 0 1 6-6" stroke={soft} strokeWidth={5} />
  </>
))

/**
 * The rim comes first because its filled disc would cover the sign. The transform takes the point
 * 12 12 to 38 + 12 x 3.5 = 80, the centre of the rims, and enlarges the stroke as well.
 */
const coin = (rim: ReactNode) => (
  <>
    {rim}
    <Path d={dollar} stroke={white} transform="translate(38 38) scale(3.5)" />
  </>
)

/**
 * The ring lies inside the disc: its outer edge is at 43.5, which leaves a band of 6.5.
 */
export const CircularDollarIcon = scene(
  kovex,
  ({main, soft}) =>
    coin(
      <>
        <Circle cx={80} cy={80} r={50} fill={main} />
        <Circle cx={80} cy={80} r={42} stroke={soft} strokeWidth={3} />
      </>,
    ),
  120,
)
/**
 * The dashes repeat every 12.34 units and the circle is 2π x 55 = 345.6 long, which gives 28
 * dashes with no visible seam. A new radius needs a new gap.
 */
export const CircularDottedDollarIcon = scene(
  kovex,
  ({main, soft}) =>
    coin(
      <>
        <Circle cx={80} cy={80} r={44} fill={main} />
        <Circle cx={80} cy={80} r={55} stroke={soft} strokeWidth={5} strokeDasharray="1 11.34" />
      </>,
    ),
  120,
)

/**
 * `color` changes the disc; the sign stays white. The crop to 22 units makes its stroke 2 x 18 /
 * 22 = 1.6 points.
 */
export const DollarRedIcon = drawing(
  18,
  18,
  color => (
    <>
      <Path d={disc} fill={color} />
      <Path d="M15 9h-4.5a1.6 1.6 0 0 0 0 3.2h3a1.6 1.6 0 0 1 0 3.2H9M12 17V7.4" stroke={white} />
    </>
  ),
  {color: red, viewBox: '1 1 22 22'},
)

/**
 * Not the `ExploreIcon` of `Glyphs`, which is a shop. The two tables are separate, so the names
 * don't clash.
 */
export const ExploreIcon = drawing(
  28,
  28,
  color => (
    <>
      <Path d={ticket} fill={color} />
      <Path d={percent} stroke={white} />
    </>
  ),
  {color: orange, viewBox: '0 0 24 24'},
)

/** A piggy bank, for a savings milestone. */
export const SavingsMilestoneIcon = drawing(
  120,
  120,
  () => (
    <G>
      <Circle cx={10.8} cy={3.3} r={2.5} fill={yellow} stroke={orangeDeep} strokeWidth={0.7} />
      <Path d="M2 10v1a2 2 0 0 0 2 2h1" stroke={orangeDeep} strokeWidth={1.6} />
      <Path
        d="M11 19h3v2a1 1 0 0 0 1 1h2a1 1 0 0 0 1-1v-3a3.2 3.2 0 0 0 2-2h1a1 1 0 0 0 1-1v-2a1 1 0 0 0-1-1h-1a5 5 0 0 0-2-4V5a4 4 0 0 0-3.2 1.6l-.3.4H11a6 6 0 0 0-6 6v1a5 5 0 0 0 2 4v3a1 1 0 0 0 1 1h2a1 1 0 0 0 1-1z"
        fill={orange}
        stroke={orange}
        strokeWidth={0.8}
      />
      <Path d="M9 9.5h4" stroke={orangeDeep} strokeWidth={1.2} />
      <Path d="M16.5 11.5h.01" stroke={blue} strokeWidth={1.8} />
      <Path d="M7.5 14a4 4 0 0 0 2.5 3" stroke={orangeSoft} strokeWidth={1.2} />
    </G>
  ),
  {viewBox: '0 0 24 24'},
)

/**
 * The radius is half the side, so the disc touches all four edges. A stroke would be cut off.
 */
export const EllipseIcon = drawing(120, 120, color => <Circle cx={60} cy={60} r={60} fill={color} />, {
  color: orangeSoft,
})
