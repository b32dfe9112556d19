/*
 * Draws sweets and salty snacks as SVG markup strings. Small helpers make a single piece around
 * its own origin, and the motifs scatter several pieces by position and turn. Later pieces overlap
 * earlier ones, which gives the look of a pile. Most food colours are fixed, so tint is read only
 * by gummyBear, and there only to choose between two colours.
 */
import {darker, lighter} from '../colors'
import {box, circle, faint, line, oval, place, repeat, shape} from '../svg'
import type {Motif} from './motif'

/**
 * Only the base colour varies. The highlight is derived from it, while the specks keep one brown
 * on every chip.
 */
const chip = (x: number, y: number, turn: number, color = '#f5c242') =>
  place(
    shape('M-24 -4C-20 -20 14 -24 24 -8C30 6 8 18 -8 16C-22 14 -27 6 -24 -4z', color, 'soft') +
      line('M-15 -4C-8 -12 8 -13 16 -5', lighter(color, 0.5), 3) +
      circle(-4, 6, 1.6, '#b9781c') +
      circle(8, 4, 1.3, '#b9781c'),
    x,
    y,
    1,
    turn,
  )

/**
 * Three overlapping lobes with a small yellow core, which is drawn last to cover the spot where
 * they meet.
 */
const popped = (x: number, y: number, size: number) =>
  place(
    circle(-7, 2, 8, '#fff6d8', 'ball') +
      circle(6, 4, 9, '#fff1c4', 'ball') +
      circle(0, -7, 9, '#fffaf0', 'ball') +
      circle(1, 1, 4, '#efc45a'),
    x,
    y,
    size,
  )

/**
 * The six chip positions are fixed relative to the centre, so every cookie has the same pattern,
 * only moved and scaled.
 */
const cookie = (x: number, y: number, size: number, dots = '#4a2613') =>
  place(
    circle(0, 0, 30, '#cf9146', 'ball') +
      [
        [-14, -10],
        [4, -17],
        [15, -2],
        [-3, 2],
        [-16, 9],
        [6, 15],
      ]
        .map(([left, top]) => circle(left, top, 4.4, dots, 'ball'))
        .join(''),
    x,
    y,
    size,
  )

const peanut = (x: number, y: number, turn: number) =>
  place(
    shape(
      'M-30 0C-32 -16 -10 -18 0 -10C10 -18 32 -16 30 0C32 16 10 18 0 10C-10 18 -32 16 -30 0z',
      '#d9a45b',
      'ball',
    ) +
      [-18, -6, 8, 20].map(left => line(`M${left} -8v16`, '#b67f38', 1.6)).join('') +
      line('M-24 0h48', '#b67f38', 1.4),
    x,
    y,
    1,
    turn,
  )

const almond = (x: number, y: number, turn: number, color = '#a5642e') =>
  place(shape('M-16 0C-10 -11 8 -11 18 0C8 11 -10 11 -16 0z', color, 'ball'), x, y, 1, turn)

/**
 * Subtracting 1 from column and row centres the three by three holes on the origin: hole 5 gives
 * column 2 and row 1, so 14, 0. Hole colour is derived from the cracker, so it suits any shade.
 */
const cracker = (x: number, y: number, turn: number, color: string) =>
  place(
    box(-26, -26, 52, 52, 8, color, 'soft') +
      repeat(9, index =>
        circle(((index % 3) - 1) * 14, (Math.floor(index / 3) - 1) * 14, 2, darker(color, 0.3)),
      ),
    x,
    y,
    1,
    turn,
  )

/**
 * Takes the top left corner, not the centre as the helpers above do. It does not call place,
 * because the chocolate motif moves and tilts all its blocks together.
 */
const chocolateBlock = (x: number, y: number) =>
  box(x, y, 24, 20, 3, '#5a3019', 'soft') + box(x + 4, y + 4, 16, 12, 2, '#6d3d22', 'soft')

export const snackMotifs = {
  chips: () =>
    chip(50, 26, -14) + chip(30, 54, 18, '#efb636') + chip(66, 54, -30, '#f8cc52') + chip(50, 78, 6),
  // The same path is stroked twice, 13 wide in dark brown and then 8 wide in a lighter one, which
  // leaves a rim of 2.5 on each side. Both copies must be edited together. The salt grains are
  // placed by hand along the path, and subtracting 2 centres each one on its point.
  pretzel: () =>
    line(
      'M50 84C14 70 4 30 28 22C48 16 56 50 68 70M50 84C86 70 96 30 72 22C52 16 44 50 32 70',
      '#8f4f1d',
      13,
    ) +
    line(
      'M50 84C14 70 4 30 28 22C48 16 56 50 68 70M50 84C86 70 96 30 72 22C52 16 44 50 32 70',
      '#bb7430',
      8,
    ) +
    [
      [20, 36],
      [30, 23],
      [70, 23],
      [81, 37],
      [50, 48],
      [28, 70],
      [72, 70],
      [50, 80],
    ]
      .map(([x, y]) => box(x - 2, y - 2, 4, 4, 1, '#ffffff'))
      .join(''),
  // The third chip is turned by 172 degrees, nearly upside down, so its point fits between the
  // other two.
  tortilla: () =>
    [
      [34, 40, -10],
      [68, 40, 26],
      [50, 70, 172],
    ]
      .map(([x, y, turn]) =>
        place(
          shape('M0 -27C4 -27 28 18 25 22C22 25 -22 25 -25 22C-28 18 -4 -27 0 -27z', '#f2b02f', 'soft') +
            circle(-6, 8, 2, '#c8501a') +
            circle(8, 10, 2, '#c8501a') +
            circle(1, -6, 1.8, '#c8501a'),
          x,
          y,
          1,
          turn,
        ),
      )
      .join(''),
  // A corner radius of 9 is half the height of 18, which makes the ends fully round.
  puffs: () =>
    [
      [32, 30, 20],
      [64, 34, -24],
      [44, 56, 70],
      [74, 66, 12],
      [30, 78, -14],
    ]
      .map(([x, y, turn]) => place(box(-21, -9, 42, 18, 9, '#f79a1e', 'ball'), x, y, 1, turn))
      .join(''),
  // Stripes slant towards the centre to follow the tapering tub: the one at x 28 shifts right by
  // 22 * 0.13 = 2.86 on the way down, the one at 64 shifts left by 1.82. The popcorn comes after
  // the tub so it overlaps the rim, with the smallest piece on top.
  popcorn: () =>
    shape('M24 48h52l-7 46h-38z', '#ffffff', 'round') +
    [28, 46, 64].map(x => shape(`M${x} 48h9l${(50 - x) * 0.13} 46h-7z`, '#d8342a')).join('') +
    popped(30, 42, 1) +
    popped(50, 38, 1.15) +
    popped(70, 42, 1) +
    popped(40, 24, 0.95) +
    popped(60, 22, 0.95) +
    popped(50, 10, 0.7),
  peanut: () => peanut(40, 38, -24) + peanut(62, 66, -16),
  // Each nut is just two open strokes, a wide one of 15 for the body and a narrow pale one for the
  // shine.
  cashew: () =>
    [
      [36, 36, 0],
      [66, 54, 140],
      [38, 76, 60],
    ]
      .map(([x, y, turn]) =>
        place(
          line('M-14 8C-14 -12 14 -12 14 8', '#c9954f', 15) + line('M-13 5C-11 -8 9 -9 12 3', '#f0cd92', 6),
          x,
          y,
          1,
          turn,
        ),
      )
      .join(''),
  trailMix: () =>
    almond(28, 34, 20) +
    almond(66, 26, -30) +
    circle(48, 42, 9, '#d8342a', 'ball') +
    circle(76, 52, 9, '#f3c322', 'ball') +
    almond(30, 62, -40, '#d9a45b') +
    circle(54, 66, 9, '#2f8f4b', 'ball') +
    oval(74, 76, 9, 6, '#4a2136', 'ball') +
    almond(44, 84, 10),
  cookie: () => cookie(36, 40, 1) + cookie(66, 62, 1),
  // Layers run from the bottom biscuit to the top one, each a little higher: y + 9, y + 4, y - 2.
  // The last oval repeats the top biscuit's colour and is 2 smaller than the one before, so all
  // that remains of that one is a thin ring.
  sandwichCookie: () =>
    [
      [36, 40],
      [64, 64],
    ]
      .map(
        ([x, y]) =>
          oval(x, y + 9, 29, 24, '#d59a4b', 'ball') +
          oval(x, y + 4, 28, 23, '#fff6dc') +
          oval(x, y - 2, 29, 24, '#e2ad5e', 'ball') +
          oval(x, y - 2, 19, 15, '#d39a49') +
          oval(x, y - 2, 17, 13, '#e2ad5e'),
      )
      .join(''),
  // These are round crackers drawn in place; the square cracker helper is used by graham instead.
  // Two parallel lists place five holes as a plus sign, so hole 1 of the first cracker is at 22,
  // 40.
  cracker: () =>
    circle(34, 40, 27, '#e6ac4a', 'ball') +
    repeat(5, index => circle(34 + [0, -12, 12, 0, 0][index], 40 + [0, 0, 0, -12, 12][index], 2, '#a86c1c')) +
    circle(66, 64, 27, '#efba5b', 'ball') +
    repeat(5, index => circle(66 + [0, -12, 12, 0, 0][index], 64 + [0, 0, 0, -12, 12][index], 2, '#a86c1c')),
  graham: () => cracker(38, 40, -10, '#d39b50') + cracker(64, 62, 8, '#dfab62'),
  // Steps of 25 and 21 against blocks of 24 by 20 leave a gap of 1 between them. The last row ends
  // at y 30 and the foil starts at 31, so a change to the rows must move the foil as well.
  chocolate: () =>
    place(
      repeat(9, index => chocolateBlock(-37 + (index % 3) * 25, -32 + Math.floor(index / 3) * 21)) +
        shape('M-40 31H40V46L30 40L20 47L8 40L-4 47L-16 40L-28 47L-40 40z', '#d7dde2', 'crinkle'),
      50,
      48,
      1,
      -10,
    ),
  // The wrapper narrows by 7 on each side, from 60 to 46. The oval has the same half width of 30
  // as the wrapper's top edge and hides that straight line.
  peanutCup: () =>
    [
      [36, 42],
      [64, 62],
    ]
      .map(
        ([x, y]) =>
          shape(`M${x - 30} ${y - 8}h60l-7 26h-46z`, '#8f4b22', 'round') +
          oval(x, y - 8, 30, 11, '#a9602f', 'soft') +
          oval(x, y - 8, 22, 7, '#c28a45'),
      )
      .join(''),
  // The caramel comes last and spans x 40 to 86, the width of the second piece, so it seems to run
  // down over it.
  caramel: () =>
    box(12, 26, 42, 34, 5, '#6d3b20', 'soft') +
    box(40, 46, 46, 38, 5, '#7a4526', 'soft') +
    shape('M40 58h46v14c-6 4 -8 10 -13 4c-4 8 -10 6 -13 0c-4 6 -8 4 -20 0z', '#e69a2a', 'soft'),
  // The tint itself is not painted. Exactly '#d8352a' makes the first bear red, and any other
  // value, even the same colour in capitals, makes it green; the second bear is always yellow.
  // Template strings and Number turn the mixed list items back into plain strings and numbers.
  gummyBear: tint =>
    [
      [34, 50, tint === '#d8352a' ? '#e8392f' : '#43b04a'],
      [68, 54, '#f4b81d'],
    ]
      .map(([x, y, color]) =>
        faint(
          0.94,
          place(
            circle(-10, -30, 6, `${color}`, 'ball') +
              circle(10, -30, 6, `${color}`, 'ball') +
              circle(0, -20, 14, `${color}`, 'ball') +
              oval(0, 8, 15, 18, `${color}`, 'ball') +
              oval(-14, 2, 5, 8, `${color}`, 'ball') +
              oval(14, 2, 5, 8, `${color}`, 'ball') +
              oval(-9, 26, 7, 8, `${color}`, 'ball') +
              oval(9, 26, 7, 8, `${color}`, 'ball') +
              circle(-5, -22, 1.8, '#3a1210') +
              circle(5, -22, 1.8, '#3a1210'),
            Number(x),
            Number(y),
          ),
        ),
      )
      .join(''),
  // Each arc is inset by 8 and is also 8 wide, so neighbouring bands touch without gaps. The last
  // one runs from x 42 to 58 with a horizontal radius of 8; a sixth colour would reach a radius of
  // 0 and vanish. The white specks use remainders, so they fall in the same places every time.
  rainbow: () =>
    ['#e8392f', '#f58a17', '#f7d32b', '#43b04a', '#3a86d8']
      .map((color, index) =>
        line(
          `M${10 + index * 8} 78A${40 - index * 8} ${44 - index * 8} 0 0 1 ${90 - index * 8} 78`,
          color,
          8,
        ),
      )
      .join('') +
    repeat(14, index => circle(14 + ((index * 31) % 72), 30 + ((index * 13) % 44), 1.4, '#ffffff')),
  // The stick goes first so the candy covers its upper end, and the swirl goes last. Opposite
  // turns of 14 degrees make the two sticks spread.
  lollipop: () =>
    [
      [36, 38, '#e5397d', -14],
      [68, 46, '#34a6c4', 14],
    ]
      .map(([x, y, color, turn]) =>
        place(
          box(-2.5, 16, 5, 40, 2.5, '#ffffff', 'round') +
            circle(0, 0, 24, `${color}`, 'ball') +
            line('M0 0c4 -6 10 0 6 6s-16 4 -16 -6s12 -18 22 -10', '#ffffff', 3.6),
          Number(x),
          Number(y),
          1,
          Number(turn),
        ),
      )
      .join(''),
  // One curved wedge is repeated every 60 degrees around the centre. The closing circle has no
  // fill, so it can add the ball finish over all the wedges without hiding them.
  mintCandy: () =>
    shape('M4 36L26 50L4 64C10 54 10 46 4 36zM96 36L74 50L96 64C90 54 90 46 96 36z', '#e9f4f7', 'soft') +
    circle(50, 50, 27, '#ffffff') +
    repeat(6, index =>
      place(
        shape('M0 0C6 -8 4 -18 -4 -27A27 27 0 0 1 10 -25C14 -14 10 -4 0 0z', '#d8263b'),
        50,
        50,
        1,
        index * 60,
      ),
    ) +
    circle(50, 50, 27, 'none', 'ball'),
} satisfies Record<string, Motif>
