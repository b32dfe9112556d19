
// biome-ignore-all format: one line per circle
import {Core} from '@/components/tokens/colors'

/** `x` and `y` are the distance that the circle moves, not its position. */
export type Circle = {item: number; size: number; color: string; x: number; y: number}

/**
 * The colors are tokens, which the animation resolves with readColor when it draws a circle.
 */
const {saleInverse, badgeNew, emphasisInverse, warning} = Core.Support
const {p50} = Core.Primary

/**
 * Items are numbered from 1 by their place in the group, and the number serves as React key and in
 * the test id. Inserting a row in the middle renumbers those after it.
 */
const group = (...rows: [size: number, color: string, x: number, y: number][]): Circle[] =>
  rows.map(([size, color, x, y], index) => ({item: index + 1, size, color, x, y}))

/**
 * An x close to zero serves mainly to choose the side, since the sideways distance also includes
 * the vertical part: -0.001 with a y of 40 drifts about 120 to the left, 0.001 as far to the
 * right.
 */
export const circleGroups = [
  group(
    [16, saleInverse,     50,     55],
    [10, badgeNew,        70,     50],
    [16, emphasisInverse, -20,    35],
  ),
  group(
    [16, p50,             -10,    55],
    [7,  warning,         -5,     50],
    [10, warning,         -0.1,   20],
    [16, badgeNew,        0,      10],
    [10, saleInverse,     5,      50],
    [16, warning,         10,     50],
    [6,  saleInverse,     15,     30],
  ),
  group(
    [6,  warning,         -0.5,   15],
    [10, saleInverse,     -0.75,  30],
    [16, p50,             30,     50],
  ),
  group(
    [6,  badgeNew,        -0.75,  35],
    [10, emphasisInverse, -0.8,   38],
    [10, p50,             -0.001, 40],
  ),
  group(
    [16, emphasisInverse, 0.001,  20],
    [6,  p50,             0.002,  30],
    [16, warning,         0.75,   40],
    [6,  emphasisInverse, 0.3,    50],
  ),
  group(
    [6,  saleInverse,     -0.01,  30],
    [6,  emphasisInverse, -0.001, 20],
    [16, p50,             0.001,  40],
    [6,  p50,             0.8,    35],
    [6,  saleInverse,     0.9,    40],
  ),
].map((circles, index) => ({id: index + 1, circles}))
