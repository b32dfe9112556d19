/*
 * Draws the heart icons and two larger pictures for favourites and lists. The hearts reuse one
 * path, `heart`, at different scales, while the large pictures get their colours from the tones
 * that `scene` passes in.
 */
import {G, Path, Rect} from 'react-native-svg'
import {mark} from './drawing'
import {palette} from './palette'
import {heart} from './shapes'
import {kovex, scene, zolvane} from './tones'

const {white, grey, greyLight} = palette

/**
 * No `fill`, so `mark` strokes the outline only. At 36 points the 1.6 becomes 1.6 x 36 / 24 = 2.4
 * points.
 */
export const HeartEmpty = mark(heart, {size: 36, color: grey, strokeWidth: 1.6})
export const KXFavoriteListPlaceholder = mark(heart, {
  size: 36,
  color: greyLight,
  strokeWidth: 1.6,
  fill: greyLight,
})

/**
 * The group keeps the highlight in place on the big heart and scales its stroke to 1.5 x 3.6 =
 * 5.4. Transforms apply from right to left: the small hearts are turned, then scaled, then moved.
 */
export const FavoriteCircleIcon = scene(
  zolvane,
  ({main, soft, accent}) => (
    <>
      <G transform="translate(36 38) scale(3.6)">
        <Path d={heart} fill={main} />
        <Path d="M5.5 10a2.5 2.5 0 0 1 2.3-2.7" stroke={white} strokeWidth={1.5} />
      </G>
      <Path d={heart} fill={soft} transform="translate(108 28) scale(1.1) rotate(14)" />
      <Path d={heart} fill={accent} transform="translate(26 98) scale(.9) rotate(-14)" />
    </>
  ),
  120,
)

/** A shopping list on a clipboard. */
export const BigShoppingListIcon = scene(
  kovex,
  ({main, soft, accent}) => (
    <>
      <Rect x={44} y={38} width={72} height={88} rx={10} fill={main} />
      <Rect x={51} y={47} width={58} height={71} rx={4} fill={white} />
      <Rect x={63} y={31} width={34} height={15} rx={6} fill={accent} />
      <Path d="M59 64l4 4 7-8M59 83l4 4 7-8" stroke={main} strokeWidth={4} />
      <Path d="M79 65h21M79 84h21M79 103h12" stroke={soft} strokeWidth={5} />
      <Path d="M62 103h.01" stroke={soft} strokeWidth={8} />
    </>
  ),
  140,
)
