/*
 * Holds drawings for care, cleaning and household goods, as functions that return SVG markup for a
 * square of 100 units. An entry joins its pieces from back to front, since later markup covers
 * earlier markup; changing the order changes what is hidden. Pieces that need a tilt or appear
 * several times are drawn around the origin and then handed to `place` with a position, a scale
 * and a turn. Entries that ignore the tint have fixed colours. `satisfies` checks the entries
 * without losing their exact names.
 */
import {darker, lighter} from '../colors'
import {box, circle, cut, faint, line, oval, place, repeat, roundedBox, shape, star} from '../svg'
import type {Motif} from './motif'

/**
 * Six petals at steps of 60 degrees close the circle. The heart comes last because it hides their
 * inner ends. `size` is a scale, not a radius: petals reach 32 units, so 1.15 makes about 37.
 */
const blossom = (x: number, y: number, size: number, petals: string, heart = '#f7c531') =>
  place(
    repeat(6, index => place(oval(0, -17, 10, 15, petals, 'ball'), 0, 0, 1, index * 60)) +
      circle(0, 0, 9, heart, 'ball'),
    x,
    y,
    size,
  )

const glint = (x: number, y: number, size: number, color = '#ffffff') =>
  shape(star(x, y, size, 4, 0.22), color)

/**
 * Drawn around the origin so that the caller can tilt it. The cuff covers the lower end of the
 * hand, from 34 to 46.
 */
const glove = (color: string) =>
  shape(
    'M-14 44V16C-26 8 -34 -2 -30 -8C-26 -12 -20 -6 -14 0V-30C-14 -38 -6 -38 -5 -30V-36C-5 -44 4 -44 5 -36V-32C6 -40 14 -39 14 -31V-24C15 -30 22 -29 22 -22V10C22 20 18 24 18 30V44z',
    color,
    'soft',
  ) + box(-16, 34, 36, 12, 4, darker(color, 0.12), 'soft')

/**
 * At 15 high, a cloth is one unit taller than the step between cloths in the pile, so no gaps
 * appear.
 */
const fold = (x: number, y: number, color: string) =>
  box(x, y, 66, 15, 7, color, 'under') + line(`M${x + 6} ${y + 9}h50`, darker(color, 0.14), 1.6)

export const careMotifs = {
  sparkle: () => glint(44, 52, 38, '#ffd23f') + glint(78, 26, 17, '#ffe27a') + glint(76, 76, 12, '#ffe9a0'),
  feather: () =>
    place(
      shape('M-2 46C-30 24 -24 -24 14 -46C32 -16 22 26 -2 46z', '#dcebfa', 'soft') +
        line('M-8 56C-4 20 2 -8 13 -40', '#6f9cca', 3) +
        line('M-4 28L-17 16M-2 10L-15 -4M2 -6L-8 -20M-2 28L10 18M0 10L15 0M4 -8L17 -17', '#9dbfe0', 2.2),
      50,
      48,
      1,
      8,
    ),
  // The front blossom holds more white, 0.6 against 0.35, and so stands out from the other
  // although both come from one tint.
  flower: tint => blossom(38, 42, 1.15, lighter(tint, 0.35)) + blossom(72, 68, 0.78, lighter(tint, 0.6)),
  rose: () =>
    circle(50, 42, 30, '#d9486a', 'ball') +
    line('M50 42c4 -8 14 0 8 8s-22 4 -20 -10s22 -18 32 -4s-4 32 -22 30s-28 -18 -22 -32', '#9f2745', 3) +
    shape(
      'M34 74C16 66 8 76 8 88C24 92 34 86 34 74zM62 74C80 66 90 76 90 88C74 92 62 86 62 74z',
      '#4f9a4d',
      'soft',
    ) +
    line('M48 70v26', '#4f9a4d', 4),
  // Seven rows of paired buds climb each stem, 8 units apart but 11 high, so they overlap. The
  // turns of -12, 0 and 12 degrees spread the three stems into a fan.
  lavender: () =>
    [28, 50, 72]
      .map((x, stem) =>
        place(
          line('M0 46V-6', '#6a9a50', 3) +
            repeat(7, index =>
              [-1, 1]
                .map(side =>
                  oval(side * 5.5, -34 + index * 8, 5, 5.5, index % 2 ? '#8c6fd0' : '#a58be0', 'ball'),
                )
                .join(''),
            ) +
            oval(0, -42, 4.5, 6, '#b09ae8', 'ball'),
          x,
          48,
          1,
          (stem - 1) * 12,
        ),
      )
      .join(''),
  // Both waves end on the same base at 88; the front one and the foam line follow so that they
  // stay visible.
  wave: () =>
    shape('M4 60C18 30 44 20 62 34C76 46 66 62 54 56C62 70 82 66 96 56V88H4z', '#2f9fc4', 'soft') +
    shape('M4 72C24 56 40 76 58 72C74 68 84 72 96 66V88H4z', '#66c3de', 'soft') +
    line('M20 52C32 36 48 32 58 40', '#ffffff', 3.4),
  // Twelve rays at 30 degrees fill the circle. They begin 30 units from the centre and the disc
  // ends at 26, which leaves a narrow gap.
  sun: () =>
    repeat(12, index => place(shape('M-5 -30L0 -46L5 -30z', '#ffb629'), 50, 50, 1, index * 30)) +
    circle(50, 50, 26, '#ffcf3a', 'ball'),
  star: () =>
    shape(star(50, 52, 44), '#ffd23f', 'soft') +
    circle(42, 50, 3, '#7a4d10') +
    circle(58, 50, 3, '#7a4d10') +
    line('M43 59q7 7 14 0', '#7a4d10', 3),
  flame: () =>
    shape(
      'M50 4C56 26 82 36 80 64C78 84 64 96 50 96C36 96 20 84 20 64C20 48 30 44 34 30C42 34 44 40 44 46C52 36 54 20 50 4z',
      '#ee5a1c',
      'soft',
    ) +
    shape(
      'M50 46C56 58 66 62 64 76C62 88 56 92 50 92C42 92 34 86 36 74C38 66 48 60 50 46z',
      '#ffcb3a',
      'ball',
    ),
  // A plate is three circles around one centre; the middle one is 2 units wider than the inner one
  // and shows as a ring. The large plate comes first, so the small one leans in front of it.
  dishes: () =>
    circle(58, 44, 32, '#ffffff', 'soft') +
    circle(58, 44, 21, '#e8f4fb') +
    circle(58, 44, 19, '#ffffff', 'soft') +
    circle(34, 64, 28, '#f2f8fc', 'soft') +
    circle(34, 64, 18, '#dceef8') +
    circle(34, 64, 16, '#ffffff', 'soft') +
    glint(70, 28, 14, '#ffd23f'),
  // The bars are not drawn: the panes leave 4 units between them and 6 at the border, where the
  // white frame shows.
  window: () =>
    box(12, 10, 76, 80, 5, '#ffffff', 'soft') +
    box(18, 16, 30, 32, 2, '#9fd8f4', 'soft') +
    box(52, 16, 30, 32, 2, '#9fd8f4', 'soft') +
    box(18, 52, 30, 32, 2, '#b9e4f8', 'soft') +
    box(52, 52, 30, 32, 2, '#b9e4f8', 'soft') +
    line('M58 40L76 20M62 44L78 27', '#ffffff', 4) +
    glint(28, 70, 13, '#ffffff'),
  shirt: () =>
    shape('M30 12L8 28L18 48L28 42V90H72V42L82 48L92 28L70 12C64 22 36 22 30 12z', '#ffffff', 'soft') +
    line('M36 16C42 24 58 24 64 16', '#a9c4dd', 3) +
    glint(62, 62, 14, '#ffcf3a'),
  // The remainder alternates between 0 and 5, so the pores form a zigzag at heights 2 and 7. Both
  // sponges share this pattern.
  sponge: () =>
    place(
      box(-36, -10, 72, 26, 7, '#f7cf2e', 'soft') +
        box(-36, -22, 72, 15, 6, '#3a9a4e', 'soft') +
        repeat(9, index => circle(-28 + index * 7, 2 + ((index * 5) % 10), 2, '#d9a818')),
      50,
      34,
      1,
      -8,
    ) +
    place(
      box(-36, -10, 72, 26, 7, '#f28bb0', 'soft') +
        box(-36, -22, 72, 15, 6, '#2f73c9', 'soft') +
        repeat(9, index => circle(-28 + index * 7, 2 + ((index * 5) % 10), 2, '#cf6289')),
      50,
      74,
      1,
      4,
    ),
  // The broom is 124 units tall, from -66 to 58; the scale of 0.78 brings it down to about 97 so
  // that it fits.
  broom: tint =>
    place(
      box(-3, -66, 6, 86, 3, '#d9a066', 'round') +
        shape('M-12 16H12L18 28H-18z', tint, 'soft') +
        shape('M-18 28H18L28 54C10 50 -14 50 -30 58z', '#e8b94b', 'soft') +
        line('M-12 30L-20 54M-4 30L-8 52M4 30L6 51M12 30L19 52', '#bd8a25', 1.6),
      52,
      50,
      0.78,
      10,
    ),
  // Strands start 3 units apart and end 9 apart, so they fan out. The middle one, index 4, hangs
  // straight down to 56, while the outermost end at 50, which rounds the lower edge.
  mop: tint =>
    place(
      box(-3, -70, 6, 84, 3, '#c9d0d6', 'round') +
        shape('M-8 12H8L14 24H-14z', tint, 'soft') +
        repeat(9, index =>
          line(
            `M${index * 3 - 12} 24C${index * 7 - 28} 36 ${index * 8 - 32} 44 ${index * 9 - 36} ${56 - Math.abs(index - 4) * 1.5}`,
            index % 2 ? '#ffffff' : '#cfe4f4',
            7,
          ),
        ),
      50,
      54,
      0.74,
      -8,
    ),
  // The glove behind is slightly darker, so the two stay distinct where they meet.
  gloves: tint => place(glove(darker(tint, 0.06)), 34, 52, 0.9, -12) + place(glove(tint), 68, 50, 0.95, 12),
  // Builds the pile upwards, from 70 to 14, so each cloth rests on the one before it.
  cloths: () =>
    ['#6fbce8', '#f6c91f', '#7cccae', '#f08db0', '#8064c0']
      .map((color, index) => fold(17, 70 - index * 14, color))
      .join(''),
  // Bristles come first because the body has to cover their upper ends, between 8 and 10.
  scrubBrush: tint =>
    place(
      repeat(11, index => line(`M${index * 7 - 35} 8v20`, index % 2 ? '#ffffff' : '#dfe7ec', 5)) +
        shape('M-42 10C-44 -10 -20 -12 -10 -20C0 -28 16 -26 24 -14C36 -12 44 -4 42 10z', tint, 'soft') +
        oval(4, -12, 12, 5, darker(tint, 0.3)),
      50,
      48,
    ),
  // The red tie is drawn last, over the seam at 30 where the bag and its gathered top meet.
  trashBag: () =>
    shape('M30 30C10 44 10 80 22 90C36 96 66 96 78 90C90 80 90 44 70 30z', '#e9edf0', 'ball') +
    shape('M36 30C28 16 32 8 40 12C46 6 56 6 60 12C68 8 72 16 64 30z', '#f7f9fa', 'soft') +
    line('M32 30h36', '#d8352a', 5),
  tooth: () =>
    shape(
      'M50 22C38 10 14 12 14 38C14 58 24 62 28 80C30 94 40 94 42 80C44 66 46 62 50 62C54 62 56 66 58 80C60 94 70 94 72 80C76 62 86 58 86 38C86 12 62 10 50 22z',
      '#ffffff',
      'ball',
    ) + glint(72, 26, 14, '#5fd4d0'),
  // The bristle rows are 4.6 high and 6 apart, so the coloured head shows through between them.
  toothbrush: () =>
    ['#2f73c9', '#3a9a4e', '#e0455f', '#8064c0']
      .map((color, index) =>
        place(
          box(-4, -20, 8, 64, 4, color, 'round') +
            box(-4.5, -46, 9, 28, 4, color, 'round') +
            repeat(4, row => box(-3.5, -44 + row * 6, 7, 4.6, 1, row % 2 ? '#ffffff' : lighter(color, 0.6))),
          20 + index * 20,
          52,
        ),
      )
      .join(''),
  // The thread comes last, since it runs out of the top and down across the box.
  floss: tint =>
    box(22, 24, 56, 58, 12, lighter(tint, 0.2), 'soft') +
    box(30, 14, 40, 16, 6, '#ffffff', 'soft') +
    circle(50, 56, 16, '#ffffff', 'ball') +
    line('M58 18C80 8 94 20 88 40S70 60 82 74', '#ffffff', 2.6),
  // Both halves meet at the origin, so one turn tilts the whole capsule. The arc radius of 14 is
  // half its height and makes the ends round.
  pill: () =>
    place(
      shape('M-34 -14H0V14H-34A14 14 0 0 1 -34 -14z', '#d8352a', 'under') +
        shape('M0 -14H34A14 14 0 0 1 34 14H0z', '#ffffff', 'under'),
      46,
      42,
      1,
      -28,
    ) +
    oval(66, 74, 17, 12, '#ffffff', 'ball') +
    line('M52 74h28', '#c9d3dc', 2.4),
  // Draws one strip twice, turned by -32 and 32 degrees, so the second crosses over the first. The
  // holes sit at 22 and 30 on both sides, clear of the pad, which ends at 13.
  bandage: () =>
    [-32, 32]
      .map(turn =>
        place(
          box(-42, -13, 84, 26, 13, '#e0a36b', 'soft') +
            box(-13, -13, 26, 26, 2, '#f3cba3') +
            [-30, -22, 22, 30]
              .map(x => circle(x, -4, 1.7, '#b97b44') + circle(x, 4, 1.7, '#b97b44'))
              .join(''),
          50,
          50,
          1,
          turn,
        ),
      )
      .join(''),
  // The tips are centred at 36, just beyond the stick's ends at 34, and hide them.
  cotton: () =>
    [-22, 0, 22]
      .map(turn =>
        place(
          box(-1.8, -34, 3.6, 68, 1.8, '#8fc1ea') +
            oval(0, -36, 5.4, 10, '#ffffff', 'ball') +
            oval(0, 36, 5.4, 10, '#ffffff', 'ball'),
          50,
          50,
          1,
          turn,
        ),
      )
      .join(''),
  // The bristle lines are 16 wide, more than the brush under them, so their ends stick out at its
  // sides.
  mascara: () =>
    place(box(-8, -10, 16, 54, 5, '#2b2230', 'round') + box(-8, 2, 16, 3, 0, '#f2a7bd'), 32, 50, 1, 0) +
    place(
      box(-7, 6, 14, 40, 5, '#2b2230', 'round') +
        box(-1.5, -12, 3, 20, 1, '#9a9aa2') +
        shape('M-5 -12C-8 -24 -6 -40 0 -46C6 -40 8 -24 5 -12z', '#1b1720', 'soft') +
        repeat(6, index => line(`M-8 ${-16 - index * 4.4}h16`, '#1b1720', 1.6)),
      68,
      48,
      1,
      8,
    ),
  // The light face repeats the upper curve of the stick; change both paths together or the edge no
  // longer fits.
  lipstick: tint =>
    box(34, 54, 32, 40, 4, '#2b2230', 'round') +
    box(37, 40, 26, 16, 2, '#d9b46a', 'round') +
    shape('M39 40V20C46 8 56 6 61 8V40z', tint, 'round') +
    shape('M39 20C46 8 56 6 61 8C60 16 50 22 39 20z', lighter(tint, 0.3)),
  nailPolish: tint =>
    box(38, 4, 24, 46, 6, '#2b2230', 'round') +
    shape(
      'M28 60C28 52 34 48 42 48H58C66 48 72 52 72 60V84C72 92 68 96 60 96H40C32 96 28 92 28 84z',
      tint,
      'glass',
    ) +
    box(32, 62, 8, 26, 4, lighter(tint, 0.4)),
  // Tubes are 20 wide and 26 apart, which leaves gaps of 6 and equal margins of 14. The cap
  // overlaps its tube by 2.
  lipBalm: () =>
    ['#d8352a', '#f08db0', '#7a3277']
      .map(
        (color, index) =>
          box(14 + index * 26, 40, 20, 54, 4, color, 'round') +
          box(14 + index * 26, 12, 20, 30, 4, '#ffffff', 'round'),
      )
      .join(''),
  // The remainder gives the column and the quotient the row: index 7 falls in column 3, row 1, at
  // (12, -23).
  hairbrush: tint =>
    place(
      box(-7, 12, 14, 50, 7, tint, 'round') +
        box(-24, -46, 48, 62, 20, tint, 'soft') +
        box(-18, -40, 36, 50, 15, lighter(tint, 0.7), 'soft') +
        repeat(20, index =>
          circle(-12 + (index % 4) * 8, -32 + Math.floor(index / 4) * 9, 1.9, darker(tint, 0.35)),
        ),
      50,
      44,
      0.88,
      16,
    ),
  // These rings have a stroke and no fill, so they are written as markup. Index 5 sits in column
  // 1, row 2, at (72, 78). The pale second ring lies one unit up and to the left, as a highlight.
  hairTies: () =>
    ['#2b2523', '#7a4a2a', '#c99a63', '#7a3277', '#2b2523', '#5d3626']
      .map(
        (color, index) =>
          `<circle cx="${28 + (index % 2) * 44}" cy="${22 + Math.floor(index / 2) * 28}" r="11" fill="none" stroke="${color}" stroke-width="5.5"/><circle cx="${27 + (index % 2) * 44}" cy="${21 + Math.floor(index / 2) * 28}" r="11" fill="none" stroke="#ffffff" stroke-opacity=".28" stroke-width="1.6"/>`,
      )
      .join(''),
  // The inner box has the colour of the soap and nearly covers the darker one, so that a thin
  // groove remains.
  soapBar: () =>
    box(10, 44, 72, 42, 18, '#f6efe2', 'under') +
    box(20, 52, 52, 25, 11, '#ece2cf') +
    box(21, 54, 50, 23, 10, '#f6efe2') +
    circle(76, 36, 13, '#d7f1ff', 'ball') +
    circle(60, 24, 9, '#d7f1ff', 'ball') +
    circle(84, 16, 6, '#d7f1ff', 'ball'),
  // The darker half from 20 to 50 makes the towel look folded. The fringe starts at 92, exactly
  // where the cloth ends.
  towel: tint =>
    shape(roundedBox(20, 8, 60, 84, 6), tint, 'soft') +
    shape('M20 12h30v80h-24q-6 0 -6 -6z', darker(tint, 0.08)) +
    box(20, 70, 60, 4, 0, lighter(tint, 0.55)) +
    box(20, 77, 60, 2.4, 0, lighter(tint, 0.55)) +
    repeat(15, index => line(`M${22 + index * 4} 92v4`, lighter(tint, 0.3), 2)),
  blanket: tint => {
    // The stripes run from 30 to 90, past the cloth's 34 to 88, so they have to be cut to this
    // outline. The rolled edge follows last and hides the cloth's top.
    const cloth = roundedBox(12, 34, 76, 54, 10)
    return (
      shape(cloth, tint, 'under') +
      cut(
        cloth,
        repeat(6, index => box(12 + index * 14, 30, 5, 60, 0, lighter(tint, 0.35))) +
          repeat(4, index => faint(0.6, box(10, 38 + index * 14, 80, 5, 0, lighter(tint, 0.6)))),
      ) +
      shape('M12 60C30 66 70 66 88 60V66C70 72 30 72 12 66z', darker(tint, 0.25)) +
      box(12, 20, 76, 22, 11, lighter(tint, 0.12), 'under')
    )
  },
  // Each crease starts near a corner and bends inwards, which makes the middle look stuffed.
  pillow: tint =>
    shape('M12 26C30 20 70 20 88 26C94 40 94 62 88 76C70 82 30 82 12 76C6 62 6 40 12 26z', tint, 'soft') +
    line(
      'M16 30C28 36 30 42 30 46M84 72C72 66 70 60 70 56M84 30C74 36 70 40 70 44M16 72C26 66 30 62 30 58',
      darker(tint, 0.12),
      2,
    ),
  // The lines widen by 5 units per step to follow the slanting sides, from 15 to 85 at the top to
  // 7.5 to 92.5 at the bottom.
  mat: tint =>
    shape('M14 34H86L96 78H4z', tint, 'soft') +
    shape('M4 78H96V84Q96 87 92 87H8Q4 87 4 84z', darker(tint, 0.25)) +
    repeat(4, index =>
      line(`M${15 - index * 2.5} ${43 + index * 9}H${85 + index * 2.5}`, lighter(tint, 0.35), 3),
    ),
} satisfies Record<string, Motif>
