/*
 * Draws shop and bargain symbols as SVG markup strings, one function per key of the exported
 * record. Parts are concatenated from back to front. Tilted motifs are built around the origin and
 * passed through a single place, which keeps lettering and details aligned with their background;
 * the others use coordinates of the full square directly.
 */
import {darker, lighter} from '../colors'
import {box, circle, cut, heart, line, oval, place, repeat, roundedBox, shape, star} from '../svg'
import {write} from '../text'
import type {Motif} from './motif'

/**
 * Used for the large star in sparkles, which takes no tint. It is not a default for the other
 * motifs.
 */
const ORANGE = '#f55a00'

export const shopMotifs = {
  heart: tint =>
    shape('M50 90C4 58 6 14 30 12C40 11 47 18 50 26C53 18 60 11 70 12C94 14 96 58 50 90z', tint, 'ball'),
  person: tint =>
    circle(50, 30, 21, tint) + shape('M12 92C12 68 28 57 50 57C72 57 88 68 88 92z', tint, 'soft'),
  // Only the first two rows are ticked. The ticks are a separate path with fixed starts at y 39
  // and 53, so they must keep the same spacing of 14 as the boxes and match the index < 2 test.
  list: tint =>
    box(18, 10, 64, 84, 8, '#ffffff', 'soft') +
    box(18, 10, 64, 16, 8, tint, 'soft') +
    repeat(
      4,
      index =>
        box(27, 35 + index * 14, 9, 9, 2.5, index < 2 ? tint : '#d5dbe0') +
        box(42, 37.5 + index * 14, index % 2 ? 24 : 31, 4, 2, '#b9c0c6'),
    ) +
    line('M29 39l2.4 2.6l4 -5M29 53l2.4 2.6l4 -5', '#ffffff', 1.8),
  // The white disc only looks like a punched hole: it is painted, so it stays white on any
  // background.
  percentTag: tint =>
    place(
      shape('M-42 0L-16 -28H36Q42 -28 42 -22V22Q42 28 36 28H-16z', tint, 'soft') +
        circle(-22, 0, 5.5, '#ffffff') +
        write('%', 15, 15, 42, '#ffffff'),
      50,
      50,
      1,
      -14,
    ),
  // The side notches are half circles of radius 8 that span exactly from y -8 to 8. The dashed
  // line at x 14 separates the amount from the star on the stub.
  coupon: tint =>
    place(
      shape('M-44 -24H44V-8A8 8 0 0 0 44 8V24H-44V8A8 8 0 0 0 -44 -8z', tint, 'soft') +
        `<path d="M14 -22V22" stroke="#ffffff" stroke-width="2.4" stroke-dasharray="4 4"/>` +
        write('$', -14, 14, 38, '#ffffff') +
        shape(star(29, 0, 9), '#ffe14a'),
      50,
      50,
      1,
      -10,
    ),
  // Column is index % 2 and row is the index halved and rounded down. Tile 3 starts at 2, 12 and
  // its disc is centred at 15, 22. Tiles and discs are drawn in two passes from separate lists, so
  // both colour lists must keep the same order.
  newspaper: tint =>
    place(
      box(-34, -40, 68, 80, 4, '#ffffff', 'soft') +
        box(-28, -34, 56, 16, 2, tint, 'soft') +
        write('DEALS', 0, -22, 12, '#ffffff') +
        repeat(4, index =>
          box(
            -28 + (index % 2) * 30,
            -13 + Math.floor(index / 2) * 25,
            26,
            21,
            2,
            ['#ffd23f', '#9fd8f4', '#a8e08a', '#f7b7c8'][index],
            'soft',
          ),
        ) +
        repeat(4, index =>
          circle(
            -15 + (index % 2) * 30,
            -3 + Math.floor(index / 2) * 25,
            6,
            ['#f07c14', '#2f73c9', '#3a9a4e', '#d9486a'][index],
            'ball',
          ),
        ),
      50,
      50,
      1,
      -7,
    ),
  // The handle goes first so the bag hides its ends. Here heart is the imported path builder, not
  // the motif of the same name above.
  shoppingBag: tint =>
    `<path d="M34 36C34 4 66 4 66 36" fill="none" stroke="${darker(tint, 0.3)}" stroke-width="6"/>` +
    shape('M16 30H84L90 88Q90 95 83 95H17Q10 95 10 88z', tint, 'soft') +
    shape(heart(50, 63, 44), '#ffffff'),
  truck: tint =>
    box(4, 26, 56, 44, 5, tint, 'soft') +
    shape('M62 38H80L95 55V70H62z', lighter(tint, 0.25), 'soft') +
    shape('M67 43H78L87 55H67z', '#d6eef9', 'glass') +
    write('$0', 32, 56, 22, '#ffffff') +
    [22, 78].map(x => circle(x, 74, 11, '#25282c', 'ball') + circle(x, 74, 5, '#e8edf1', 'ball')).join(''),
  megaphone: tint =>
    place(
      shape('M-30 -12L26 -34V34L-30 12z', tint, 'soft') +
        box(-42, -13, 15, 26, 5, darker(tint, 0.2), 'soft') +
        box(-26, 8, 11, 26, 4, darker(tint, 0.3), 'round') +
        oval(26, 0, 7, 34, lighter(tint, 0.35), 'soft') +
        line('M40 -18L50 -24M42 0H54M40 18L50 24', '#ffb629', 4.6),
      46,
      50,
      0.95,
      -12,
    ),
  // Wall, sign and awning are stacked first, then window, goods and door, and the pavement strip
  // last to cover the lower edge of the wall.
  storeFront: tint => {
    // The lower edge is four half circles of radius 10.5, each 21 wide, together spanning x 92
    // back to 8. The stripes below use the same step of 21 and are 10.5 wide, so each colours half
    // a scallop. Changing the number of scallops means changing both.
    const awning =
      'M8 34H92V48A10.5 10.5 0 0 1 71 48A10.5 10.5 0 0 1 50 48A10.5 10.5 0 0 1 29 48A10.5 10.5 0 0 1 8 48z'
    return (
      box(12, 30, 76, 62, 2, '#fbf4ea', 'soft') +
      box(10, 10, 80, 24, 3, tint, 'soft') +
      write('OPEN', 50, 28, 16, '#ffffff', {spacing: 0.08}) +
      shape(awning, '#ffffff') +
      cut(
        awning,
        repeat(4, index => box(8 + index * 21, 30, 10.5, 32, 0, tint)),
      ) +
      shape(awning, 'none', 'under') +
      box(19, 63, 34, 22, 2, '#a9dcf2', 'glass') +
      circle(28, 78, 5, '#d8352a', 'ball') +
      box(35, 72, 8, 13, 1, '#f6c91f', 'soft') +
      circle(48, 79, 4.5, '#3a9a4e', 'ball') +
      box(60, 61, 20, 31, 2, '#8a5a2b', 'soft') +
      box(63, 65, 14, 14, 1, '#a9dcf2', 'glass') +
      box(6, 90, 88, 5, 2, '#b9c0c6')
    )
  },
  app: tint => {
    // Used both as the white screen and as the clip for its contents, so the square header cannot
    // spill over the rounded corners.
    const screen = roundedBox(29, 12, 42, 76, 4)
    // Discs sit 8 from the left of their card and 9 from its top, using the same column and row
    // steps. Card 3 starts at 51.5, 59 and its disc is at 59.5, 68. The small bar at y 91 lies
    // below the screen, which ends at 88, so it stays outside the cut.
    return (
      box(25, 4, 50, 92, 10, '#22262a', 'soft') +
      shape(screen, '#ffffff') +
      cut(
        screen,
        box(29, 12, 42, 15, 0, tint) +
          box(34, 16, 32, 7, 3.5, '#ffffff') +
          repeat(
            4,
            index =>
              box(33 + (index % 2) * 18.5, 32 + Math.floor(index / 2) * 27, 16, 23, 2.5, '#f1f3f5') +
              circle(
                41 + (index % 2) * 18.5,
                41 + Math.floor(index / 2) * 27,
                6,
                ['#d8352a', '#f6c91f', '#3a9a4e', '#2f73c9'][index],
                'ball',
              ),
          ),
      ) +
      box(43, 91, 14, 2, 1, '#8d969e')
    )
  },
  // Four points with a small inner ratio of 0.26 give the thin, pinched rays.
  sparkles: () =>
    shape(star(42, 54, 40, 4, 0.26), ORANGE, 'soft') +
    shape(star(78, 24, 18, 4, 0.26), '#ffb629', 'soft') +
    shape(star(80, 76, 12, 4, 0.26), '#ffb629'),
} satisfies Record<string, Motif>
