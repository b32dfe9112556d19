/*
 * Draws the two states of a cart icon: the selected one fills the basket first and strokes the
 * cart over it, the other has only the strokes, and both share one viewBox.
 */
import {Path} from 'react-native-svg'
import {drawing} from './drawing'
import {palette} from './palette'
import {cart, cartBasket} from './shapes'

const tabMark = {viewBox: '1 1 22 22'}

export const CartSelected = drawing(
  30,
  30,
  color => (
    <>
      <Path d={cartBasket} fill={color} />
      <Path d={cart} stroke={color} />
    </>
  ),
  {...tabMark, color: palette.orange},
)

export const CartUnSelected = drawing(30, 30, color => <Path d={cart} stroke={color} />, {
  ...tabMark,
  color: palette.slate,
})
