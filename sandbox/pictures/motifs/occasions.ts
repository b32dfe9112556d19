/*
 * Builds party and holiday drawings as strings of SVG markup. Each entry of the exported record
 * joins its parts with plus signs, so the order in the code is the stacking order and later parts
 * cover earlier ones. Helpers above the record draw one object around its own origin, and place
 * moves, scales and turns it into the 100 by 100 square. Nothing is random or kept between calls,
 * so the same tint gives the same drawing.
 */
import {darker, lighter} from '../colors'
import {box, circle, cut, faint, line, oval, place, repeat, roundedBox, shape, star} from '../svg'
import type {Motif} from './motif'

/**
 * Shared palette, picked by position. Several motifs wrap their index with a literal % 6, so the
 * list has to keep six entries or those remainders must change with it.
 */
const party = ['#e5277b', '#f6c91f', '#34a6c4', '#8064c0', '#43b04a', '#f07c14']

/**
 * The string is drawn outside place because its lower end is fixed at 50 98 in the full square,
 * where the strings of several balloons meet. Its upper end must therefore apply size by hand: a
 * balloon at 28, 34 with size 1 starts its string at y 61, just under the body. The second control
 * point moves only 30 percent of the way out, here to x 43.4, so strings bend inwards.
 */
const balloon = (x: number, y: number, color: string, size = 1) =>
  line(`M${x} ${y + 27 * size}C${x - 6} ${y + 40 * size} ${50 + (x - 50) * 0.3} 80 50 98`, '#a5adb4', 1.4) +
  place(
    shape('M0 26C-26 16 -24 -26 0 -26C24 -26 26 16 0 26z', color, 'ball') +
      shape('M-4 30L0 25L4 30z', darker(color, 0.15)) +
      line('M-12 -10c2 -6 5 -8 9 -9', '#ffffff', 3),
    x,
    y,
    size,
  )

/**
 * The zigzag is drawn only when a band colour is given; otherwise an empty string keeps the
 * concatenation valid. The pale highlight comes last so that the band cannot cover it.
 */
const ornament = (x: number, y: number, size: number, color: string, band?: string) =>
  place(
    box(-5, -32, 10, 9, 2, '#dbb04a', 'round') +
      `<circle cx="0" cy="-35" r="4" fill="none" stroke="#dbb04a" stroke-width="2"/>` +
      circle(0, 0, 25, color, 'ball') +
      (band
        ? `<path d="M-24 -5L-14 4L-5 -5L5 4L14 -5L24 4" fill="none" stroke="${band}" stroke-width="3"/>`
        : '') +
      oval(-9, -11, 6, 4, '#ffffff'),
    x,
    y,
    size,
  )

/**
 * The stem goes under the leaf and is darker than it, while the veins go on top and are lighter.
 * Both derive from color, so one argument recolours the whole leaf.
 */
const maple = (x: number, y: number, size: number, turn: number, color: string) =>
  place(
    line('M0 14V36', darker(color, 0.3), 3) +
      shape(
        'M0 -36L7 -22L17 -28L15 -12L31 -14L25 -3L34 5L16 12L18 21L0 16L-18 21L-16 12L-34 5L-25 -3L-31 -14L-15 -12L-17 -28L-7 -22z',
        color,
        'soft',
      ) +
      line('M0 14V-24M0 8L20 -6M0 8L-20 -6', lighter(color, 0.35), 1.6),
    x,
    y,
    size,
    turn,
  )

/**
 * Tails, then loops, then knot: the knot has to come last because it hides the point at the origin
 * where the other four pieces meet.
 */
const bowOf = (x: number, y: number, size: number, color: string) =>
  place(
    shape('M0 0L-14 24L-4 22L2 4zM0 0L14 24L4 22L-2 4z', darker(color, 0.12), 'soft') +
      shape(
        'M0 0C-10 -20 -32 -20 -32 -4C-32 12 -12 12 0 0zM0 0C10 -20 32 -20 32 -4C32 12 12 12 0 0z',
        color,
        'ball',
      ) +
      circle(0, 0, 7, lighter(color, 0.1), 'ball'),
    x,
    y,
    size,
  )

/**
 * Keys such as ornament share a name with a helper. An object key creates no variable, so the call
 * inside still reaches the helper and does not recurse. Using satisfies checks every entry against
 * Motif while keeping the exact key names in the type.
 */
export const occasionMotifs = {
  ornament: tint =>
    ornament(30, 46, 0.95, tint, '#f5dc90') +
    ornament(70, 42, 0.85, '#dbb04a') +
    ornament(54, 76, 0.85, '#2d8a57', '#ffffff'),
  // Each pair is the point where a bulb hangs from the wire. Glow, socket and glass are offset
  // from it, with the glow first so it stays behind. The points are written by hand to sit along
  // the two curves, so changing the path means moving them too.
  stringLights: () =>
    `<path d="M4 18C24 52 40 8 56 34S84 60 96 30M6 62C26 92 46 50 62 74S86 92 94 68" fill="none" stroke="#2c5d3c" stroke-width="3"/>` +
    [
      [18, 32],
      [38, 26],
      [56, 36],
      [78, 50],
      [22, 78],
      [46, 66],
      [66, 80],
      [86, 84],
    ]
      .map(
        ([x, y]) =>
          faint(0.5, circle(x, y + 7, 11, '#ffe48a')) +
          box(x - 3, y - 5, 6, 6, 1, '#2c5d3c') +
          oval(x, y + 6, 4.6, 8, '#ffd23f', 'ball'),
      )
      .join(''),
  // Leaves, berries and bow share a ring of radius 34 around 50, 48. The bow sits at y 82, which
  // is 48 + 34, the lowest point of that ring.
  wreath: tint =>
    repeat(26, index => {
      // Radians for the sine and cosine, turned into degrees below for place. Even leaves are
      // darker and tilt by -30, odd ones take the plain tint and tilt by 30. The count of 26 is
      // even, so the alternation also holds where the last leaf meets the first.
      const angle = (index / 26) * Math.PI * 2
      return place(
        oval(0, 0, 8, 15, index % 2 ? tint : darker(tint, 0.22), 'soft'),
        50 + Math.cos(angle) * 34,
        48 + Math.sin(angle) * 34,
        1,
        (angle * 180) / Math.PI + (index % 2 ? 30 : -30),
      )
    }) +
    repeat(8, index => {
      // The extra 0.3 radians shifts the berries off the first leaf: berry 0 lands near 82.5, 58
      // instead of 84, 48.
      const angle = (index / 8) * Math.PI * 2 + 0.3
      return circle(50 + Math.cos(angle) * 34, 48 + Math.sin(angle) * 34, 3.8, '#d8352a', 'ball')
    }) +
    bowOf(50, 82, 0.72, '#d8352a'),
  // The cuff is drawn after the sock to cover its top edge. The three stars zigzag through index %
  // 2, landing at 40, 46, then 55, 60, then 40, 74.
  stocking: tint =>
    shape('M30 22H66V56C66 66 88 70 90 82C90 94 74 96 62 94C44 92 30 88 30 72z', tint, 'soft') +
    shape('M66 66C80 72 90 74 90 83C89 94 74 96 66 94C76 86 76 74 66 66z', '#ffffff', 'soft') +
    repeat(3, index => shape(star(40 + (index % 2) * 15, 46 + index * 14, 5, 6, 0.35), '#ffffff')) +
    box(25, 8, 46, 20, 9, '#ffffff', 'under') +
    `<path d="M66 8C66 -4 78 -4 74 10" fill="none" stroke="${darker(tint, 0.1)}" stroke-width="3.4"/>`,
  // The scarf follows the head and body to hide their joint, and the hat follows the head to cover
  // its crown. The red band fills y 14 to 19, ending where the brim begins.
  snowman: () =>
    circle(50, 72, 25, '#ffffff', 'ball') +
    circle(50, 38, 18, '#ffffff', 'ball') +
    line('M26 64L8 50M74 64L92 50M12 54L6 58M88 54L94 58', '#7a4a2a', 3.4) +
    shape('M32 48C42 56 58 56 68 48V55C58 62 42 62 32 55z', '#d8352a', 'soft') +
    shape('M58 54L68 74L58 76L52 58z', '#d8352a', 'soft') +
    circle(43, 34, 2.6, '#25282c') +
    circle(57, 34, 2.6, '#25282c') +
    shape('M50 38L66 42L50 44z', '#f07c14') +
    box(36, 2, 28, 20, 3, '#25282c', 'round') +
    box(30, 19, 40, 5, 2.5, '#25282c', 'under') +
    box(36, 14, 28, 5, 0, '#d8352a') +
    circle(50, 68, 2.6, '#25282c') +
    circle(50, 78, 2.6, '#25282c'),
  // Ribs are drawn from the outside in, each pair overlapping the one before, with the widest
  // visible rib in the middle and lightest. Reversing the order would bury the centre.
  pumpkin: tint =>
    oval(26, 58, 22, 31, darker(tint, 0.08), 'ball') +
    oval(74, 58, 22, 31, darker(tint, 0.08), 'ball') +
    oval(38, 58, 21, 34, tint, 'ball') +
    oval(62, 58, 21, 34, tint, 'ball') +
    oval(50, 58, 16, 35, lighter(tint, 0.08), 'ball') +
    shape('M44 28C46 18 42 12 36 8L44 4C52 8 56 16 56 28z', '#6d7f33', 'soft') +
    `<path d="M56 22C70 8 78 20 88 14" fill="none" stroke="#6d7f33" stroke-width="2.8"/>`,
  mapleLeaf: () =>
    maple(34, 40, 1, -16, '#d2521d') + maple(72, 34, 0.66, 22, '#e9a21c') + maple(66, 74, 0.78, 8, '#b23318'),
  // The post and crossbar come first so the shirt covers them. Straw is drawn once per sleeve end,
  // and the test x < 50 flips the horizontal steps so both tufts point outwards: -8 and -10 at x
  // 16, 8 and 10 at x 84.
  scarecrow: () =>
    line('M50 40V98M14 52H86', '#8a5a2b', 5) +
    shape('M22 46H78V60H66V84H34V60H22z', '#2f73c9', 'soft') +
    line('M34 60H66M44 46V84M56 46V84M34 72H66', '#f6c91f', 2) +
    [16, 84]
      .map(x =>
        line(
          `M${x} 46l${x < 50 ? -8 : 8} -5M${x} 52h${x < 50 ? -10 : 10}M${x} 58l${x < 50 ? -8 : 8} 5`,
          '#e0b24a',
          3,
        ),
      )
      .join('') +
    circle(50, 28, 17, '#f0d29a', 'ball') +
    circle(43, 27, 2.5, '#2a1a12') +
    circle(57, 27, 2.5, '#2a1a12') +
    line('M42 35q8 6 16 0', '#8a3b1a', 2.4) +
    shape('M22 20H78C70 12 64 14 62 4C56 -4 44 -4 38 4C36 14 30 12 22 20z', '#a8703f', 'soft') +
    box(37, 9, 26, 5, 0, '#d8352a'),
  // The middle balloon is last and slightly larger, so it stands in front of the other two.
  balloons: () => balloon(28, 34, party[2]) + balloon(72, 36, party[1]) + balloon(50, 28, party[0], 1.08),
  // The first star has a stroke of its own colour, 8 wide with round joins, which softens the
  // sharp points. The second star adds the ball finish over it.
  starBalloon: tint =>
    line('M50 74C44 84 56 88 50 99', '#a5adb4', 1.6) +
    `<path d="${star(50, 42, 40, 5, 0.56)}" fill="${tint}" stroke="${tint}" stroke-width="8" stroke-linejoin="round"/>` +
    shape(star(50, 42, 42, 5, 0.56), tint, 'ball') +
    line('M32 34c2 -6 8 -10 12 -12', '#ffffff', 3.4),
  // Two identical strings, at y 18 and 56. The second row starts two colours further on, so flags
  // above one another differ.
  bunting: () =>
    [18, 56]
      .map(
        (top, row) =>
          `<path d="M2 ${top}Q50 ${top + 16} 98 ${top}" fill="none" stroke="#8d9399" stroke-width="2"/>` +
          repeat(5, index => {
            // The five offsets make the flags follow the sagging string, lowest in the middle:
            // flag 2 of the top row sits at 50, 27. A sixth flag would need a sixth offset, or its
            // y would become NaN.
            const [x, y] = [12 + index * 19, top + [5, 8, 9, 8, 5][index]]
            return (
              shape(`M${x - 8} ${y}H${x + 8}L${x} ${y + 24}z`, party[(index + row * 2) % 6], 'soft') +
              circle(x, y + 8, 2.6, '#ffffff')
            )
          }),
      )
      .join(''),
  partyHat: tint => {
    // Dot positions come from two parallel five-entry lists, one for x and one for y, which must
    // stay equally long. Dot colours start at party[1], so party[0] is not used for dots.
    const hat = (x: number, color: string, turn: number) =>
      place(
        shape('M0 -40L22 30C10 37 -10 37 -22 30z', color, 'soft') +
          repeat(5, index =>
            circle([0, -8, 8, -2, 10][index], [-18, 2, 8, 20, 24][index], 3, party[(index + 1) % 6]),
          ) +
          circle(0, -41, 7, '#ffffff', 'ball'),
        x,
        52,
        1,
        turn,
      )
    return hat(30, party[2], -10) + hat(68, tint, 10)
  },
  // Dots step by 2.4 radians, close to the golden angle, while the radius grows by 1.3, which
  // spreads them in a spiral without visible spokes. The last centre is 8 + 13 * 1.3 = 24.9 from
  // the middle, so with its radius of 2.3 it stays within the white disc of 30.
  confettiPlate: () =>
    [
      [62, 40],
      [40, 60],
    ]
      .map(
        ([x, y]) =>
          circle(x, y, 34, party[0], 'soft') +
          circle(x, y, 30, '#ffffff', 'soft') +
          repeat(14, index =>
            circle(
              x + Math.cos(index * 2.4) * (8 + index * 1.3),
              y + Math.sin(index * 2.4) * (8 + index * 1.3),
              2.3,
              party[index % 6],
            ),
          ),
      )
      .join(''),
  partyCup: tint =>
    [
      [32, tint],
      [66, party[0]],
    ]
      .map(([x, color]) => {
        // The pairs mix numbers and strings, so TypeScript types both items as either one; Number
        // and String narrow them without changing the values.
        const left = Number(x)
        // One outline serves three times: as white base, as the clip for straight stripes on a
        // tapering cup, and as a last pass with no fill that leaves the stripes visible.
        const cup = `M${left - 22} 20H${left + 22}L${left + 15} 86H${left - 15}z`
        return (
          shape(cup, '#ffffff') +
          cut(
            cup,
            repeat(5, index => box(left - 22 + index * 10, 18, 5, 70, 0, String(color))),
          ) +
          shape(cup, 'none', 'round') +
          box(left - 24, 15, 48, 7, 3.5, '#ffffff', 'under')
        )
      })
      .join(''),
  // Multiplying the index and taking a remainder scatters the dots in a repeatable way: dot 3
  // lands at 12 + 93 % 76 = 29 and 44 + 39 % 24 = 59.
  tableCover: tint =>
    shape('M10 30H90L98 76L84 70L70 78L56 70L42 78L28 70L14 78L2 72z', tint, 'soft') +
    oval(50, 31, 40, 8, lighter(tint, 0.2)) +
    repeat(16, index => circle(12 + ((index * 31) % 76), 44 + ((index * 13) % 24), 2.6, '#ffffff')) +
    box(34, 14, 32, 14, 3, '#f6c91f', 'soft') +
    box(48, 4, 4, 10, 1, '#e5277b'),
  // Tissue paper reaches down to y 34 and the bag starts at 32, so drawing the bag later hides the
  // paper's lower edge. Dots form a grid of three by three with the middle row moved 6 to the
  // right; dot 4 lands at 60, 62.
  giftBag: tint =>
    `<path d="M36 34C34 8 64 8 64 34" fill="none" stroke="${darker(tint, 0.25)}" stroke-width="4"/>` +
    shape('M26 34L34 18L42 30L50 12L58 30L66 18L74 34z', '#ffffff', 'soft') +
    shape('M18 32H82L86 94H14z', tint, 'soft') +
    shape('M18 32H30L27 94H14z', darker(tint, 0.16)) +
    repeat(9, index =>
      circle(
        36 + (index % 3) * 18 + (index > 2 && index < 6 ? 6 : 0),
        46 + Math.floor(index / 3) * 16,
        3.4,
        '#f7dfb0',
      ),
    ),
  wrapRoll: tint => {
    // The bands are 60 long on a roll only 22 wide, so they still cross it fully when slanted by
    // 24 degrees, and cut trims the excess. The two ovals at the top form the open end and must
    // follow the outline.
    const roll = (x: number, color: string, other: string, turn: number) => {
      const outline = roundedBox(-11, -46, 22, 92, 4)
      return place(
        shape(outline, color) +
          cut(
            outline,
            repeat(9, index => place(box(-30, -4, 60, 6, 0, other), 0, -44 + index * 12, 1, -24)),
          ) +
          shape(outline, 'none', 'round') +
          oval(0, -46, 11, 3.6, '#f3ead9') +
          oval(0, -46, 5, 1.6, '#8a6a44'),
        x,
        52,
        1,
        turn,
      )
    }
    return (
      roll(26, '#d8352a', '#ffffff', -8) + roll(50, tint, '#f7dfb0', 0) + roll(74, '#25407c', '#e6c35c', 8)
    )
  },
  // Petals are drawn above the origin and then turned around it by the inner place. Eight outer
  // ones are 45 degrees apart; six lighter ones, 60 apart and offset by 20, lie over them. The
  // outer place then moves the finished bow.
  bow: tint =>
    [
      [32, 32, tint],
      [70, 34, '#dbb04a'],
      [50, 72, '#2d8a57'],
    ]
      .map(([x, y, color]) =>
        place(
          repeat(8, index => place(oval(0, -14, 7, 13, String(color), 'ball'), 0, 0, 1, index * 45)) +
            repeat(6, index =>
              place(oval(0, -7, 5, 8, lighter(String(color), 0.18), 'ball'), 0, 0, 1, index * 60 + 20),
            ),
          Number(x),
          Number(y),
        ),
      )
      .join(''),
  // The envelope is drawn first and the card overlaps it. They lean 8 degrees in opposite
  // directions, so each needs its own place.
  greetingCard: tint =>
    place(
      box(-30, -22, 60, 44, 3, darker(tint, 0.05), 'soft') +
        line('M-30 -22L0 6L30 -22', darker(tint, 0.25), 2),
      58,
      66,
      1,
      8,
    ) +
    place(
      box(-25, -34, 50, 68, 3, '#ffffff', 'soft') +
        shape(
          'M0 14C-26 -4 -16 -24 -5 -20C-2 -19 0 -16 0 -13C0 -16 2 -19 5 -20C16 -24 26 -4 0 14z',
          '#e0455f',
          'ball',
        ) +
        line('M-12 24h24', tint, 3),
      38,
      44,
      1,
      -8,
    ),
} satisfies Record<string, Motif>
