/*
 * Builds food pictures as strings of SVG markup, on a canvas of roughly 100 by 100. Helpers return
 * fragments that are joined with + or join(''), and since SVG paints in document order, whatever
 * comes later in a string lies on top. Reused outlines come first; many are drawn around a local
 * origin so that place can move and turn them. The functions in foodMotifs combine these into
 * finished pictures and keep no state between calls.
 */
import {darker, lighter} from '../colors'
import {box, circle, cut, faint, line, oval, place, repeat, shape, star} from '../svg'
import type {Motif} from './motif'

/**
 * The stem end sits at the local origin, so x and y name the point of attachment and turn swings
 * the blade around it.
 */
const leafOn = (x: number, y: number, turn = 0) =>
  place(shape('M0 0C4 -14 18 -16 26 -10C20 2 8 6 0 0z', '#4c9a2f', 'soft'), x, y, 1, turn)

/**
 * The whole fruit goes behind, the cut half in front. One upright wedge is repeated in 45 degree
 * steps; its outer corners, 7 either side at height 21, span about 37 degrees, which leaves some 8
 * degrees of pale pith between neighbours.
 */
const citrus = (peel: string, flesh: string) =>
  circle(58, 44, 34, peel, 'ball') +
  circle(36, 62, 30, peel, 'soft') +
  circle(36, 62, 26, '#fff7df') +
  repeat(8, index => place(shape('M0 -2L7 -21A22 22 0 0 0 -7 -21z', flesh, 'soft'), 36, 62, 1, index * 45)) +
  leafOn(62, 14, -8)

/**
 * Only the start point is absolute. The rest of the curve is relative, so one wisp shape serves
 * all three x values, rising from y 26 to y 9.
 */
const steam = (color = '#ffffff') =>
  faint(0.85, [38, 50, 62].map(x => line(`M${x} 26c-6 -6 6 -9 0 -17`, color, 3)).join(''))

/**
 * The handle is drawn before the body so that its ends vanish behind the cup wall. Markup passed
 * as more lands on the drink but under the steam, and uses picture coordinates, with the drink
 * centred at 48, 37.
 */
const cupOf = (drink: string, cup: string, more = '') =>
  oval(48, 86, 40, 7, '#e8e1d8', 'under') +
  line('M74 44c18 -3 18 24 -2 25', darker(cup, 0.12), 7) +
  shape('M18 36h60c0 26 -6 44 -18 48h-24c-12 -4 -18 -22 -18 -48z', cup, 'round') +
  oval(48, 36, 30, 8, lighter(cup, 0.35)) +
  oval(48, 37, 26, 6, drink) +
  more +
  steam('#d8cfc6')

/**
 * The food is clipped to an ellipse from x 13 to 87 and y 35 to 57, just inside the rim. Callers
 * pass a base box from y 30 to 60 so that no gap shows at the edges. Anything meant to rise above
 * the bowl must be added after this call.
 */
const bowlOf = (food: string, bowl: string) =>
  shape('M10 46h80c0 26 -16 42 -30 44h-20c-14 -2 -30 -18 -30 -44z', bowl, 'round') +
  oval(50, 46, 40, 13, lighter(bowl, 0.5)) +
  cut('M13 46a37 11 0 0 1 74 0a37 11 0 0 1 -74 0z', food)

const berryAt = (x: number, y: number, size: number, color: string) => circle(x, y, size, color, 'ball')

/**
 * Seeds form a three by three grid: the remainder picks the column and the quotient the row, so
 * index 5 gives x 12, y 5.
 */
const strawberry = (x: number, y: number, size: number, turn = 0) =>
  place(
    shape('M0 34C-24 20 -30 -4 -20 -14C-10 -22 10 -22 20 -14C30 -4 24 20 0 34z', '#e0283c', 'ball') +
      repeat(9, index => oval(((index % 3) - 1) * 12, Math.floor(index / 3) * 11 - 6, 1.5, 2.4, '#ffd98a')) +
      shape('M-18 -15L-6 -17L-8 -27L0 -19L8 -27L6 -17L18 -15L6 -10L0 -6L-6 -10z', '#4c9a2f'),
    x,
    y,
    size,
    turn,
  )

const bean = (x: number, y: number, turn: number, color: string) =>
  place(
    shape('M-16 -2C-15 -12 -2 -12 3 -7C8 -3 14 -8 17 -1C19 8 6 12 -3 10C-12 9 -17 4 -16 -2z', color, 'ball'),
    x,
    y,
    1,
    turn,
  )

/**
 * Multiplying by side mirrors both offset and tilt, so row 2 puts grains at x -8 and 8, y 6,
 * tilted -32 and 32. A single upright grain caps the stem.
 */
const wheatEar = (x: number, y: number, turn: number) =>
  place(
    line('M0 42V-26', '#c08a2b', 3) +
      repeat(4, index =>
        [-1, 1]
          .map(side => place(oval(0, 0, 5, 11, '#e6b448', 'ball'), side * 8, -20 + index * 13, 1, side * 32))
          .join(''),
      ) +
      oval(0, -34, 5, 11, '#e6b448', 'ball'),
    x,
    y,
    1,
    turn,
  )

/**
 * Using satisfies checks each entry against Motif yet keeps the exact keys in the type, which a
 * Record annotation would widen to string. Entries that ignore the tint still fit, as functions
 * may take fewer parameters.
 */
export const foodMotifs = {
  bubbles: () =>
    [
      [34, 60, 24],
      [66, 42, 19],
      [64, 74, 13],
      [38, 24, 11],
      [82, 66, 7],
      [18, 32, 6],
    ]
      .map(
        ([x, y, size]) =>
          circle(x, y, size, '#d7f1ff', 'ball') +
          circle(x - size * 0.35, y - size * 0.4, size * 0.2, '#ffffff'),
      )
      .join(''),
  drop: () =>
    shape('M50 6C66 32 80 48 80 64A30 30 0 0 1 20 64C20 48 34 32 50 6z', '#4aa8e8', 'ball') +
    line('M33 62c0 10 6 17 14 19', '#ffffff', 5),
  lemon: () => citrus('#f7d32b', '#fbe476'),
  orange: () => citrus('#f58a17', '#fbab3e'),
  apple: () =>
    shape(
      'M50 30C40 20 14 22 14 50C14 76 34 94 44 92C48 91 52 91 56 92C66 94 86 76 86 50C86 22 60 20 50 30z',
      '#d42b2b',
      'ball',
    ) +
    line('M50 30C50 20 54 14 60 10', '#6b4423', 5) +
    leafOn(54, 24, -10),
  cherry: () =>
    line('M30 62C34 36 50 20 66 12C66 30 70 44 72 56', '#4d7a2a', 4) +
    circle(30, 70, 20, '#c31f36', 'ball') +
    circle(72, 66, 20, '#c31f36', 'ball') +
    leafOn(60, 18, 12),
  berry: () =>
    berryAt(34, 62, 22, '#3f4fa0') +
    berryAt(66, 60, 22, '#5160b8') +
    berryAt(50, 36, 22, '#4656ab') +
    shape(star(50, 32, 9), '#2b3676') +
    shape(star(32, 58, 8), '#2b3676') +
    leafOn(64, 26, 8),
  peach: () =>
    circle(50, 56, 36, '#f6a05a', 'ball') +
    line('M52 20C40 34 42 70 54 91', '#d9743a', 3) +
    leafOn(50, 24, -14),
  // This calls the constant above, not itself, because a property name creates no variable in
  // scope.
  strawberry: () => strawberry(38, 52, 1.15, -12) + strawberry(72, 60, 0.85, 16),
  tomato: () =>
    shape(
      'M50 26C24 18 8 34 10 56C12 78 30 92 50 92C70 92 88 78 90 56C92 34 76 18 50 26z',
      '#da3423',
      'ball',
    ) +
    shape(star(50, 28, 22, 6, 0.3), '#4c8f2e') +
    line('M50 28v-14', '#4c8f2e', 5),
  // Cob, kernels and husks share one place call so they tilt together, and the husks come last to
  // wrap the lower kernels.
  corn: () =>
    place(
      shape('M-15 -34C-10 -46 10 -46 15 -34C20 -10 16 24 0 40C-16 24 -20 -10 -15 -34z', '#f5c62c', 'ball') +
        repeat(5, row =>
          repeat(3, column => circle((column - 1) * 9, row * 11 - 28, 4.2, '#fbdc62', 'ball')),
        ) +
        shape('M-6 46C-30 30 -30 4 -22 -8C-20 14 -10 26 2 44z', '#5aa03a', 'soft') +
        shape('M6 46C30 30 30 4 22 -8C20 14 10 26 -2 44z', '#6fb24a', 'soft'),
      50,
      50,
      1,
      14,
    ),
  // The tint is not painted; it only selects one of two bean colours. The comparison is on the
  // exact string, so the same green written in capitals would give the dark colour.
  beans: tint => {
    const color = tint === '#3a9a4e' ? '#63ab3f' : '#4b2c3c'
    return (
      bean(32, 34, 20, color) +
      bean(66, 30, -30, color) +
      bean(50, 52, 70, color) +
      bean(26, 62, -10, color) +
      bean(72, 62, 24, color) +
      bean(48, 78, -6, color)
    )
  },
  soup: () =>
    bowlOf(
      box(0, 30, 100, 30, 0, '#f0b437') +
        line('M20 42c10 -6 14 8 24 2s14 6 26 -2', '#fff0bf', 4) +
        circle(36, 50, 4, '#e8711f') +
        circle(62, 48, 4, '#e8711f') +
        circle(50, 40, 3, '#5a9a34'),
      '#2c6aa8',
    ) + steam('#e9dcc9'),
  // The chopsticks reach up to y 6, so they are added outside bowlOf; as part of the food they
  // would be cut off at the opening.
  noodles: () =>
    bowlOf(
      box(0, 30, 100, 30, 0, '#e2992b') +
        line('M16 48c8 -12 14 8 22 -2s14 8 22 -2s14 8 24 -4', '#ffe9ad', 5) +
        line('M22 42c8 -8 14 8 22 -2s14 6 30 0', '#fff3cd', 4),
      '#cf3a24',
    ) +
    line('M58 40L88 6', '#8a4b22', 4) +
    line('M64 42L95 12', '#8a4b22', 4),
  macaroni: () =>
    bowlOf(
      box(0, 30, 100, 30, 0, '#f2a11e') +
        [22, 38, 54, 70]
          .map((x, index) => line(`M${x} ${48 - (index % 2) * 5}q7 -12 14 0`, '#ffc94d', 7))
          .join(''),
      '#2f73c9',
    ),
  pasta: () =>
    repeat(7, index =>
      line(`M${26 + index * 4} 12L${50 + index * 4} 88`, index % 2 ? '#f3cf72' : '#e8b94b', 3.4),
    ) + box(34, 42, 38, 13, 5, '#c5362b', 'soft'),
  // Remainders scatter the flakes without randomness, so repeated calls give the same picture.
  // Index 3 gives 69 % 62 = 7 and 21 % 15 = 6, placing it at 27, 46.
  oats: () =>
    bowlOf(
      box(0, 30, 100, 30, 0, '#ecd9b0') +
        repeat(12, index => oval(20 + ((index * 23) % 62), 40 + ((index * 7) % 15), 5, 2.6, '#d2b27c')),
      '#a8452f',
    ),
  cereal: () =>
    bowlOf(
      box(0, 30, 100, 30, 0, '#fdfaf2') +
        repeat(9, index => {
          // Index 3 lands at 45, 42. The ring's hole is a dot in the milk colour, not a real gap,
          // so the two colours must change together.
          const [x, y] = [20 + ((index * 29) % 62), 40 + ((index * 5) % 13)]
          return circle(x, y, 6, '#dc9a2e', 'ball') + circle(x, y, 2.2, '#fdfaf2')
        }),
      '#3d7fc4',
    ) + place(box(-3, -40, 6, 46, 3, '#c9d0d6', 'round'), 82, 40, 1, 28),
  // Layers are painted from the bottom up, at y 68, 57, 46 and 35. Being 13 high and 11 apart,
  // they overlap by 2 and leave no gap.
  pancakes: () =>
    oval(50, 84, 46, 8, '#e9eef2', 'under') +
    repeat(4, index => box(14, 68 - index * 11, 72, 13, 6.5, index % 2 ? '#e6a94e' : '#d8913a', 'under')) +
    shape(
      'M22 35C30 28 70 28 78 35C78 42 74 42 72 56C70 62 66 60 66 46C60 42 54 42 50 52C46 62 40 58 38 44C30 44 24 42 22 35z',
      '#a1541a',
      'soft',
    ) +
    box(40, 22, 20, 11, 3, '#ffe27a', 'soft'),
  wheat: () => wheatEar(50, 46, 0) + wheatEar(26, 54, -20) + wheatEar(74, 54, 20),
  sugar: () =>
    box(18, 44, 30, 30, 4, '#ffffff', 'soft') +
    box(52, 50, 30, 30, 4, '#f5f3f0', 'soft') +
    box(36, 18, 30, 30, 4, '#fbfaf7', 'soft'),
  // Each flame ends at y 18, exactly where its candle begins, so the two must move together.
  cake: () =>
    oval(50, 86, 44, 7, '#dfe6ea', 'under') +
    box(14, 44, 72, 40, 6, '#f7d98b', 'round') +
    shape(
      'M14 50C14 40 18 36 24 36H76C82 36 86 40 86 50C86 60 78 62 76 54C72 64 64 62 62 54C58 66 48 64 46 54C42 64 32 62 32 54C28 62 14 62 14 50z',
      '#f6a2b6',
      'under',
    ) +
    [30, 50, 70]
      .map(x => box(x - 2.5, 18, 5, 19, 2, '#5fb8d8') + shape(`M${x} 6q6 7 0 12q-6 -5 0 -12z`, '#ffb629'))
      .join(''),
  // Pleats lean inwards with the tapering wrapper: x 33 shifts by 17 * 0.22 = 3.74, and x 67 by as
  // much the other way.
  cupcake: () =>
    shape('M24 56h52l-8 36h-36z', '#7fc1e0', 'round') +
    [33, 42, 58, 67].map(x => line(`M${x} 58l${(50 - x) * 0.22} 32`, '#5a9fc0', 2)).join('') +
    shape(
      'M18 56C14 42 30 40 32 34C34 22 44 20 50 10C58 20 66 24 68 34C72 40 88 42 82 56C76 64 24 64 18 56z',
      '#6a3d26',
      'ball',
    ) +
    circle(50, 11, 7, '#d8263b', 'ball'),
  cinnamon: () =>
    [-12, 6, 24]
      .map((offset, index) =>
        place(
          box(-6, -40, 13, 80, 6, index % 2 ? '#a8602c' : '#8e4a20', 'round') +
            oval(0.5, -38, 4, 2.5, '#5f2e12'),
          40 + offset,
          50,
          1,
          22,
        ),
      )
      .join('') + box(24, 48, 50, 6, 3, '#e9d3a8', 'soft'),
  pepper: () =>
    repeat(11, index =>
      circle(
        20 + ((index * 27) % 64),
        26 + ((index * 17) % 54),
        8 - (index % 3),
        index % 3 ? '#3a3330' : '#5c504a',
        'ball',
      ),
    ),
  garlic: () =>
    shape(
      'M50 14C52 30 84 38 84 64C84 84 66 92 50 92C34 92 16 84 16 64C16 38 48 30 50 14z',
      '#f4eee6',
      'ball',
    ) + line('M50 26C42 50 40 72 46 90M50 26C58 50 60 72 54 90', '#d3c3c9', 2.4),
  oil: () =>
    shape('M50 10C64 34 76 46 76 62A26 26 0 0 1 24 62C24 46 36 34 50 10z', '#f3c21d', 'ball') +
    leafOn(62, 76, 0),
  milk: () =>
    shape('M28 12h44l-5 78h-34z', '#eaf4fb', 'glass') +
    shape('M30 34h40l-4 54h-32z', '#ffffff', 'round') +
    oval(50, 34, 20, 4, '#f5faff'),
  cheese: () =>
    shape('M8 62L70 22C84 26 92 40 92 54L92 62z', '#fbd04a', 'soft') +
    shape('M8 62h84v24h-84z', '#f2b02c', 'soft') +
    [
      [30, 74, 7],
      [58, 72, 9],
      [80, 78, 5],
      [62, 44, 6],
      [76, 50, 4],
    ]
      .map(([x, y, size]) => circle(x, y, size, '#d98f17'))
      .join(''),
  iceCream: () =>
    shape('M32 50L50 96L68 50z', '#dfa356', 'round') +
    line('M38 56l18 24M62 56l-18 24', '#b97a31', 2) +
    circle(36, 40, 18, '#fbeecb', 'ball') +
    circle(64, 40, 18, '#f7b7c8', 'ball') +
    circle(50, 24, 18, '#fff8e6', 'ball'),
  pizza: () =>
    circle(50, 50, 44, '#d99143', 'ball') +
    circle(50, 50, 37, '#e2502c') +
    circle(50, 50, 35, '#f9cf5b', 'soft') +
    [
      [36, 34],
      [62, 30],
      [70, 56],
      [48, 54],
      [32, 64],
      [56, 74],
    ]
      .map(([x, y]) => circle(x, y, 6.5, '#c4332a', 'ball'))
      .join('') +
    line('M42 44l6 -3M64 44l5 4M40 74l5 2M56 62l5 -2', '#4c8f2e', 3.4),
  fish: () =>
    shape('M8 50C22 26 52 24 70 46L92 30C88 44 88 56 92 70L70 54C52 76 22 74 8 50z', '#5d9fc9', 'soft') +
    circle(24, 46, 4, '#16324a') +
    line('M38 38c6 8 6 16 0 24M50 38c5 8 5 16 0 24', '#34759d', 2.6),
  coffeeBean: () =>
    [
      [36, 40, -24],
      [66, 52, 20],
      [40, 74, 60],
    ]
      .map(([x, y, turn]) =>
        place(
          oval(0, 0, 16, 23, '#6a3d20', 'ball') + line('M0 -20C-7 -8 7 6 0 20', '#2f180b', 3.4),
          x,
          y,
          1,
          turn,
        ),
      )
      .join(''),
  coffeeCup: () => cupOf('#5a3219', '#ffffff'),
  cocoaCup: () =>
    cupOf(
      '#6b3d25',
      '#c8372f',
      box(34, 31, 9, 7, 3, '#ffffff', 'soft') + box(50, 32, 9, 7, 3, '#fff3ef', 'soft'),
    ),
  leaf: () =>
    place(
      shape('M0 44C-34 22 -30 -22 0 -46C30 -22 34 22 0 44z', '#56a84b', 'soft') +
        line('M0 42V-30M0 20L-15 4M0 20L15 4M0 0L-13 -14M0 0L13 -14', '#d9f2b4', 2.6),
      50,
      50,
      1,
      24,
    ),
  coconut: () =>
    circle(40, 46, 30, '#6d4527', 'ball') +
    circle(62, 60, 29, '#7a4e2d', 'ball') +
    circle(62, 60, 25, '#ffffff') +
    circle(62, 60, 18, '#eef6fa', 'soft'),
  // Six cells ring the one at 50, 54, with spacing fitted to the 24 by 28 hexagon.
  honey: () =>
    [
      [50, 28],
      [28, 41],
      [72, 41],
      [28, 67],
      [72, 67],
      [50, 54],
      [50, 80],
    ]
      .map(([x, y]) => place(shape('M0 -14L12 -7V7L0 14L-12 7V-7z', '#f3a917', 'ball'), x, y))
      .join('') + shape('M50 52q10 16 0 24q-10 -8 0 -24z', '#fde08a'),
  // Five petals at 72 degree steps close the circle, and the yellow centre covers the point where
  // they meet.
  vanilla: () =>
    repeat(5, index =>
      place(shape('M0 0C-12 -16 -8 -34 0 -42C8 -34 12 -16 0 0z', '#fff7df', 'soft'), 46, 44, 1, index * 72),
    ) +
    circle(46, 44, 7, '#e7b93c', 'ball') +
    line('M58 92C70 76 74 60 90 40M66 94C80 80 86 64 96 52', '#4a2b16', 4),
} satisfies Record<string, Motif>
