/*
 * Draws rating stars by laying a coloured shape over a full star in the ground colour. The exports
 * differ only in size and in the shape on top.
 */
import {Path} from 'react-native-svg'
import {drawing} from './drawing'
import {palette} from './palette'
import {star} from './shapes'

const {orange, greyLight} = palette
const leftHalf =
  'M12 18.34a2 2 0 0 0-.99.24L6.4 21.01a.53.53 0 0 1-.77-.56l.88-5.14a2.1 2.1 0 0 0-.61-1.88L2.16 9.8a.53.53 0 0 1 .3-.91l5.16-.76a2.1 2.1 0 0 0 1.6-1.16l2.3-4.68A.5.5 0 0 1 12 2Z'

/**
 * The ground star has to come first. Both paths carry the same stroke, so a full star on top
 * covers it to the edge.
 */
const ratingStar = (size: number, filled: string, ground: string) =>
  drawing(
    size,
    size,
    color => (
      <>
        <Path d={star} fill={ground} stroke={ground} strokeWidth={1} />
        {filled && <Path d={filled} fill={color} stroke={color} strokeWidth={1} />}
      </>
    ),
    {color: orange, viewBox: '1 1 22 22'},
  )

export const FullyFilledStar = ratingStar(16, star, greyLight)
/**
 * leftHalf closes along x 12, the middle of the viewBox from 1 to 23, so the right half shows the
 * ground.
 */
export const HalfFilledStar = ratingStar(16, leftHalf, greyLight)
export const EmptyStar = ratingStar(16, '', greyLight)
export const StarFilledColor = ratingStar(32, star, greyLight)
export const StarFull = ratingStar(20, star, greyLight)
