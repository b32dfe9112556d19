/*
 * Draws household and garden objects as SVG strings on a canvas of about 100 by 100, with later
 * fragments covering earlier ones. Where an entry takes a tint, lighter and darker usually derive
 * its companion shades, so one colour restyles the object while details such as metal or flowers
 * stay fixed. Raw path and circle tags supply thick unfilled strokes for handles and rings.
 * Handles tend to be painted before bodies so that their ends are hidden.
 */
import {darker, lighter} from '../colors'
import {box, circle, cut, faint, line, oval, place, repeat, roundedBox, shape} from '../svg'
import type {Motif} from './motif'

/**
 * The outer tines reach 9 + 1.6 = 10.6 from the centre, matching the width of the head, and
 * overlap it by 2 in height. Changing the tine spacing means changing the head path too.
 */
const fork = (x: number, color: string) =>
  place(
    box(-3, -6, 6, 52, 3, color, 'round') +
      [-9, -3, 3, 9].map(left => box(left - 1.6, -46, 3.2, 24, 1.6, color)).join('') +
      shape('M-10.6 -24H10.6C10 -10 4 -6 0 -4C-4 -6 -10 -10 -10.6 -24z', color, 'round'),
    x,
    50,
  )

const spoon = (x: number, color: string) =>
  place(box(-3, -10, 6, 56, 3, color, 'round') + oval(0, -28, 11, 17, color, 'ball'), x, 50)

/**
 * The handle ends at local y 46, as on the fork and spoon, so the three line up at the bottom when
 * placed side by side.
 */
const knife = (x: number, color: string) =>
  place(box(-3.5, 6, 7, 40, 3, color, 'round') + shape('M-4 6V-44C6 -40 9 -20 7 6z', color, 'soft'), x, 50)

export const homeMotifs = {
  // Discs run from largest to smallest; in another order the bigger ones would hide the rest.
  plate: tint =>
    circle(50, 50, 45, lighter(tint, 0.15), 'soft') +
    circle(50, 50, 41, lighter(tint, 0.75)) +
    circle(50, 50, 30, lighter(tint, 0.55)) +
    circle(50, 50, 28, lighter(tint, 0.82), 'soft'),
  // The same outline is painted before and after the contents. The second, faint coat veils the
  // items so they seem to lie inside, and both path strings must stay identical for the walls to
  // line up.
  bin: tint =>
    shape('M12 34H88L80 90Q80 93 76 93H24Q20 93 20 90z', lighter(tint, 0.55), 'glass') +
    faint(
      0.75,
      box(28, 60, 20, 26, 3, '#f08db0', 'soft') +
        circle(62, 74, 12, '#f6c91f', 'ball') +
        box(34, 44, 34, 16, 3, '#3a9a4e', 'soft'),
    ) +
    faint(0.5, shape('M12 34H88L80 90Q80 93 76 93H24Q20 93 20 90z', lighter(tint, 0.7), 'glass')) +
    box(6, 22, 88, 14, 5, tint, 'under') +
    box(2, 28, 10, 18, 3, darker(tint, 0.15), 'soft') +
    box(88, 28, 10, 18, 3, darker(tint, 0.15), 'soft'),
  // The outline is shared by fill and clip so the weave follows the sloping sides. Odd rows shift
  // by 5, half a column, and colours alternate by parity: row 1, column 0 sits at 13, 51 in the
  // lighter shade. The last strip of an odd row reaches x 101 and is trimmed by the clip.
  basket: tint => {
    const body = 'M10 36H90L82 88Q81 92 76 92H24Q19 92 18 88z'
    return (
      `<path d="M26 38C26 4 74 4 74 38" fill="none" stroke="${darker(tint, 0.2)}" stroke-width="6"/>` +
      shape(body, tint, 'round') +
      cut(
        body,
        repeat(6, row =>
          repeat(9, column =>
            box(
              8 + column * 10 + (row % 2) * 5,
              42 + row * 9,
              8,
              5,
              2.4,
              (row + column) % 2 ? lighter(tint, 0.3) : darker(tint, 0.18),
            ),
          ),
        ),
      ) +
      box(7, 32, 86, 10, 5, lighter(tint, 0.12), 'under')
    )
  },
  hanger: tint =>
    [0, 13, 26]
      .map((drop, index) =>
        place(
          line('M0 -20C0 -30 12 -28 10 -36C8 -44 -6 -42 -6 -34', '#b9c0c6', 3.6) +
            line('M0 -20L-42 10H42z', index % 2 ? lighter(tint, 0.2) : tint, 8),
          50,
          44 + drop,
        ),
      )
      .join(''),
  // The front pane starts at y 24, where the zip strip ends, so it veils the contents but not the
  // zip.
  zipBag: () =>
    shape(roundedBox(14, 10, 72, 82, 8), '#d9eefb', 'glass') +
    box(14, 18, 72, 6, 0, '#2f73c9', 'under') +
    circle(38, 58, 12, '#e0455f', 'ball') +
    circle(60, 66, 13, '#f6a52a', 'ball') +
    circle(48, 76, 11, '#7cb342', 'ball') +
    faint(0.4, shape(roundedBox(14, 24, 72, 68, 8), '#eaf6fd', 'glass')),
  // Each row is centre x, top y and width. The tub narrows by 4 on both sides: width 80 gives a
  // top edge of 74 and a base of 66, drawn leftwards as 14 - 80 = -66. Widths must therefore stay
  // above 14.
  container: tint =>
    [
      [50, 74, 80],
      [50, 48, 64],
      [50, 26, 46],
    ]
      .map(
        ([x, y, width]) =>
          shape(`M${x - width / 2 + 3} ${y}h${width - 6}l-4 18h${14 - width}z`, '#e6f1f6', 'glass') +
          box(x - width / 2, y - 5, width, 8, 3, tint, 'under'),
      )
      .join(''),
  mug: tint =>
    `<path d="M74 34C100 30 100 74 72 72" fill="none" stroke="${darker(tint, 0.12)}" stroke-width="9"/>` +
    shape('M14 18H78V78Q78 92 64 92H28Q14 92 14 78z', tint, 'round') +
    oval(46, 18, 32, 8, lighter(tint, 0.45)) +
    oval(46, 19, 28, 6, darker(tint, 0.45)) +
    box(14, 66, 64, 5, 0, lighter(tint, 0.5)) +
    repeat(5, index => circle(22 + index * 12, 56, 2.6, lighter(tint, 0.6))),
  // The pan is built around its own origin, then shrunk and turned as a whole. The handle comes
  // first and tucks 4 units under the disc, and only the outer ring shows the tint.
  pan: tint =>
    place(
      box(24, -6, 46, 12, 6, '#2b2c30', 'under') +
        circle(66, 0, 2.6, '#ffffff') +
        circle(-8, 0, 36, tint, 'soft') +
        circle(-8, 0, 32, '#33353a', 'soft') +
        circle(-8, 0, 25, '#3d4046') +
        shape('M-24 -2C-26 -16 -8 -20 2 -12C14 -10 12 8 2 10C-6 18 -22 10 -24 -2z', '#ffffff') +
        circle(-8, -2, 7.5, '#ffb629', 'ball'),
      38,
      50,
      0.86,
      -24,
    ),
  bowl: tint =>
    [
      [50, 62, 46, tint],
      [50, 46, 37, lighter(tint, 0.3)],
      [50, 32, 28, lighter(tint, 0.55)],
    ]
      .map(([x, y, reach, color]) => {
        // Mixing numbers and a colour in one array makes each element string or number to
        // TypeScript, so these calls narrow the types without changing the values. For the first
        // bowl, wide is 46, which gives sides at 4 and 96 and a base at 62 + 33.12 = 95.12.
        const [left, top, wide, paint] = [Number(x), Number(y), Number(reach), String(color)]
        return (
          shape(
            `M${left - wide} ${top}H${left + wide}C${left + wide} ${top + wide * 0.62} ${left + wide * 0.5} ${top + wide * 0.72} ${left} ${top + wide * 0.72}C${left - wide * 0.5} ${top + wide * 0.72} ${left - wide} ${top + wide * 0.62} ${left - wide} ${top}z`,
            paint,
            'round',
          ) +
          oval(left, top, wide, wide * 0.16, lighter(paint, 0.4)) +
          oval(left, top + 0.6, wide * 0.9, wide * 0.12, darker(paint, 0.2))
        )
      })
      .join(''),
  spatula: tint =>
    place(
      box(-4, -2, 8, 50, 4, '#d9a066', 'round') +
        shape('M-15 -46Q-15 -50 -8 -50L10 -48Q15 -48 15 -42V-6Q15 2 6 2H-6Q-15 2 -15 -6z', tint, 'soft'),
      50,
      50,
      0.94,
      18,
    ),
  tumbler: tint =>
    shape('M26 20H74L66 90Q65 94 61 94H39Q35 94 34 90z', tint, 'round') +
    box(24, 10, 52, 12, 5, '#2f3338', 'round') +
    box(56, 4, 9, 8, 2, '#2f3338') +
    shape('M29 46H71L70 56H30z', '#dfe4e8', 'round'),
  foil: () =>
    shape('M8 30H70L92 74H30z', '#dfe6eb', 'crinkle') +
    box(4, 18, 70, 16, 8, '#c4ccd3', 'under') +
    circle(74, 26, 8, '#f3f6f8', 'ball') +
    circle(74, 26, 3.4, '#8d969e'),
  // The hills are not clipped, so their path has to stay within the picture box, x 30 to 70 and y
  // 20 to 80.
  frame: tint =>
    box(14, 4, 72, 92, 3, tint, 'soft') +
    box(22, 12, 56, 76, 1, '#ffffff') +
    box(30, 20, 40, 60, 0, '#a9d8ec') +
    shape('M30 64L44 46L54 58L62 50L70 60V80H30z', '#4f8f63', 'soft') +
    circle(58, 34, 6, '#ffdf7e'),
  // The stems meet at 50, 40, below the lip, so the vase is painted after them to hide the join.
  vase: tint =>
    line('M50 40C48 24 44 18 36 8M50 40C52 22 58 16 66 10M50 40V6', '#5a9a4d', 2.6) +
    [
      [36, 9, '#f08db0'],
      [66, 11, '#f6c91f'],
      [50, 6, '#ffffff'],
    ]
      .map(
        ([x, y, color]) =>
          circle(Number(x), Number(y), 8, String(color), 'ball') +
          circle(Number(x), Number(y), 2.6, '#b06a1c'),
      )
      .join('') +
    shape(
      'M40 36H60C58 46 76 54 76 70C76 88 64 95 50 95C36 95 24 88 24 70C24 54 42 46 40 36z',
      tint,
      'round',
    ) +
    oval(50, 36, 10, 2.6, darker(tint, 0.3)),
  // Marks sit 30 degrees apart, and index % 3 is zero at the quarters, which get the longer 9 unit
  // mark. The short hand at 305 degrees is just past ten, and the long one at 54 is 54 / 6 = 9
  // minutes.
  clock: tint =>
    circle(50, 50, 46, tint, 'soft') +
    circle(50, 50, 38, '#ffffff', 'soft') +
    repeat(12, index => place(box(-1.5, -35, 3, index % 3 ? 5 : 9, 1, '#2b2523'), 50, 50, 1, index * 30)) +
    place(box(-2.2, -22, 4.4, 25, 2, '#2b2523'), 50, 50, 1, 305) +
    place(box(-1.6, -31, 3.2, 34, 1.6, '#2b2523'), 50, 50, 1, 54) +
    circle(50, 50, 3.6, '#d8352a'),
  cutlery: tint => fork(24, lighter(tint, 0.3)) + knife(50, '#f3a32a') + spoon(76, '#34a6c4'),
  foldingChair: tint =>
    line('M28 8L70 94M72 8L30 94', '#7d868e', 5) +
    shape('M25 8H75L71 44H29z', tint, 'soft') +
    shape('M24 54H80L86 66H18z', lighter(tint, 0.1), 'under') +
    box(10, 44, 16, 6, 3, '#3b4149', 'under') +
    box(74, 44, 16, 6, 3, '#3b4149', 'under') +
    line('M18 50L24 92M82 50L76 92', '#98a1a9', 4) +
    line('M36 14v26M50 14v26M64 14v26', darker(tint, 0.14), 2),
  cooler: tint =>
    `<path d="M22 34C22 2 78 2 78 34" fill="none" stroke="#e8edf1" stroke-width="7"/>` +
    box(8, 42, 84, 50, 7, tint, 'soft') +
    box(5, 28, 90, 18, 7, '#f4f7f9', 'under') +
    box(8, 62, 84, 8, 0, '#ffffff') +
    box(43, 40, 14, 12, 3, '#c6d0d8', 'soft'),
  // Stripes are 6.6 high at steps of 6.4, so a slight overlap prevents hairline seams. Colours
  // repeat after six: index 6 returns to the tint at y 42.4. The last stripe runs past the hem at
  // y 94 and is clipped, while the fringe is added outside the clip so it can hang below.
  beachTowel: tint => {
    const cloth = roundedBox(22, 4, 56, 90, 3)
    const stripes = [tint, '#ffffff', '#1a9a94', '#ffffff', '#e0455f', '#ffffff']
    return (
      shape(cloth, '#ffffff') +
      cut(
        cloth,
        repeat(15, index => box(20, 4 + index * 6.4, 60, 6.6, 0, stripes[index % 6])),
      ) +
      faint(0.08, shape('M22 4H44C40 34 42 66 46 94H22z', '#1a1020')) +
      shape(cloth, 'none', 'soft') +
      repeat(14, index => line(`M${24 + index * 4} 94v4`, '#e6d9c2', 1.8))
    )
  },
  // The ring is a stroke, not a filled disc, so its hole stays transparent: radius 32 with width
  // 24 covers 20 to 44. The white bands are arcs of the same radius and width, repeated each
  // quarter turn.
  poolRing: tint =>
    `<circle cx="50" cy="50" r="32" fill="none" stroke="${tint}" stroke-width="24"/>` +
    repeat(4, index =>
      place(
        `<path d="M-12 -30A32 32 0 0 1 12 -30" fill="none" stroke="#ffffff" stroke-width="24"/>`,
        50,
        50,
        1,
        index * 90,
      ),
    ) +
    `<circle cx="46" cy="46" r="36" fill="none" stroke="#ffffff" stroke-opacity=".45" stroke-width="4"/><circle cx="51" cy="52" r="41" fill="none" stroke="#7a2345" stroke-opacity=".14" stroke-width="6"/>`,
  sprout: () =>
    shape('M8 84C22 66 78 66 92 84C80 94 20 94 8 84z', '#5c3a22', 'soft') +
    line('M50 74C50 56 48 44 50 34', '#5aa03a', 5) +
    shape('M50 40C44 18 24 10 8 16C12 36 30 46 50 40z', '#6fb94a', 'soft') +
    shape('M50 34C54 12 74 4 92 10C88 30 70 42 50 34z', '#84c95c', 'soft'),
  flowerPot: tint =>
    shape('M20 40H80L70 92Q69 95 66 95H34Q31 95 30 92z', tint, 'round') +
    box(14, 24, 72, 18, 4, lighter(tint, 0.08), 'round') +
    oval(50, 25, 32, 4, '#4d3020'),
  // Handle and spout both start inside the body outline, so the body has to follow them to cover
  // the joins.
  wateringCan: tint =>
    `<path d="M60 38C96 26 98 78 70 78" fill="none" stroke="${darker(tint, 0.15)}" stroke-width="7"/>` +
    line('M34 66L10 30', tint, 9) +
    shape('M2 30L20 16L24 24L8 38z', darker(tint, 0.1), 'soft') +
    shape('M30 36H72L76 88Q76 93 71 93H31Q26 93 26 88z', tint, 'round') +
    oval(51, 36, 21, 5, darker(tint, 0.35)),
  pathLight: () =>
    box(47, 44, 6, 52, 2, '#3b4149', 'round') +
    shape('M30 26H70L64 50H36z', '#ffeaa3', 'glass') +
    shape('M22 28C24 14 40 8 50 8C60 8 76 14 78 28z', '#2f3338', 'soft') +
    box(38, 9, 24, 6, 2, '#4a6fa5', 'soft') +
    faint(0.35, oval(50, 62, 34, 20, '#ffe48a')),
  // The perch is drawn after the legs and covers their lower ends.
  bird: () =>
    shape(
      'M20 46C20 26 42 16 58 28C72 38 74 60 92 72C76 78 56 84 40 76C26 70 20 60 20 46z',
      '#d8352a',
      'ball',
    ) +
    shape('M40 50C54 46 68 54 74 70C58 74 42 68 40 50z', '#a92319', 'soft') +
    shape('M22 38L6 44L22 50z', '#f3a32a') +
    shape('M36 24L34 8L48 22z', '#d8352a', 'soft') +
    circle(32, 40, 3.4, '#1c1412') +
    line('M44 80v12M54 80v12', '#8a5a2b', 3) +
    line('M14 93H90', '#8a5a2b', 6),
} satisfies Record<string, Motif>
