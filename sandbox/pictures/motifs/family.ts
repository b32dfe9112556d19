/*
 * Draws pets, baby things and toys as SVG markup, in squares of 100 units. The helpers supply
 * parts that several motifs share, and they take coordinates either in the square or around the
 * origin of a part that `place` moves later. Many entries turn rows of positions, colours and
 * turns into copies of one drawing. Markup is joined from back to front, so limbs and ears mostly
 * come before bodies and heads, and faces after them. The few scenes extend their backgrounds past
 * the square, from -6 to 106.
 */
import {darker, lighter} from '../colors'
import {box, circle, line, oval, place, repeat, shape, star} from '../svg'
import type {Motif} from './motif'

/**
 * `y` is the line of the eyes and `size` their radius; all else hangs from these two. With size
 * 3.8 at 46 the nose lies at 54.4 and the mouth begins at about 62. The white dots sit up and to
 * the left, as if lit from there.
 */
const face = (x: number, y: number, gap: number, size: number, nose = '#3a2418') =>
  circle(x - gap, y, size, '#2a1a12') +
  circle(x + gap, y, size, '#2a1a12') +
  circle(x - gap - size * 0.3, y - size * 0.3, size * 0.35, '#ffffff') +
  circle(x + gap - size * 0.3, y - size * 0.3, size * 0.35, '#ffffff') +
  oval(x, y + size * 2.2, size * 1.3, size, nose, 'ball') +
  line(
    `M${x - size * 1.6} ${y + size * 4.2}Q${x} ${y + size * 5.6} ${x + size * 1.6} ${y + size * 4.2}`,
    nose,
    size * 0.55,
  )

/**
 * The two knobs at each end are 16 apart with a radius of 10, so they overlap. The shaft comes
 * last and covers their inner halves. The bone is 68 units long and is not scaled.
 */
const bone = (x: number, y: number, turn: number, color = '#f3e3c3') =>
  place(
    [
      [-24, -8],
      [-24, 8],
      [24, -8],
      [24, 8],
    ]
      .map(([left, top]) => circle(left, top, 10, color, 'ball'))
      .join('') + box(-24, -8, 48, 16, 4, color, 'under'),
    x,
    y,
    1,
    turn,
  )

/**
 * Written as markup because a seam needs a dash pattern, 3 units drawn and 2.4 left out.
 */
const seam = (path: string, color: string) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="1.6" stroke-dasharray="3 2.4"/>`

/**
 * The hub and the axle are shares of the radius: a wheel of 14 gets a hub of 7 and an axle of
 * 2.24.
 */
const wheel = (x: number, y: number, size: number, hub = '#e8edf1') =>
  circle(x, y, size, '#25282c', 'ball') +
  circle(x, y, size * 0.5, hub, 'ball') +
  circle(x, y, size * 0.16, '#5b636b')

export const familyMotifs = {
  // The ears lie behind the head, while the dark patch lies on it and is partly covered by the
  // muzzle. The eye highlights sit 1.4 units up and to the left of the eyes.
  dog: () =>
    shape(
      'M18 26C4 30 4 60 16 68C26 64 30 40 30 30zM82 26C96 30 96 60 84 68C74 64 70 40 70 30z',
      '#8a5527',
      'ball',
    ) +
    oval(50, 50, 33, 36, '#d9a05b', 'ball') +
    shape('M50 14C60 14 66 22 64 40C60 50 54 48 50 40z', '#8a5527', 'soft') +
    oval(50, 64, 19, 16, '#f6e3c3', 'soft') +
    circle(37, 44, 4.6, '#2a1a12') +
    circle(63, 44, 4.6, '#2a1a12') +
    circle(35.6, 42.6, 1.5, '#ffffff') +
    circle(61.6, 42.6, 1.5, '#ffffff') +
    oval(50, 56, 7.5, 5.4, '#2a1a12', 'ball') +
    line('M50 61v7M40 68q10 8 20 0', '#2a1a12', 2.6) +
    shape('M44 73q6 14 12 0z', '#e8647a'),
  // The pupils share the centres of the eyes and are almost as tall, 7 against 8, but just 2.6
  // wide, which makes them slits.
  cat: () =>
    shape('M18 44L16 10L42 24zM82 44L84 10L58 24z', '#8d8f99', 'soft') +
    shape('M22 34L21 18L35 26zM78 34L79 18L65 26z', '#f2b8c4') +
    oval(50, 54, 37, 34, '#9c9ea8', 'ball') +
    line('M50 22v14M40 24l3 12M60 24l-3 12', '#6d6f79', 4) +
    oval(35, 50, 7, 8, '#b8d94c') +
    oval(65, 50, 7, 8, '#b8d94c') +
    oval(35, 50, 2.6, 7, '#1d1a16') +
    oval(65, 50, 2.6, 7, '#1d1a16') +
    shape('M45 62h10l-5 6z', '#e8849a') +
    line('M50 68q-5 8 -11 4M50 68q5 8 11 4', '#4b4c54', 2.2) +
    line('M24 62L4 58M24 68L4 72M76 62L96 58M76 68L96 72', '#ffffff', 1.8),
  // The second bone is darker and turned the other way, so the pair does not merge into one shape.
  bone: () => bone(42, 36, -24) + bone(60, 68, 14, '#e9cf9c'),
  // The six stripes move along with the rope, 9.6 across and 7 down per step, from (24, 36) to
  // (72, 71). The balls follow and cover the rope's ends; the loose strands come last.
  dogRope: tint =>
    line('M22 26C40 40 60 60 78 74', tint, 17) +
    repeat(6, index =>
      line(`M${24 + index * 9.6} ${36 + index * 7}l12 -12`, index % 2 ? '#ffffff' : lighter(tint, 0.5), 5),
    ) +
    circle(22, 24, 15, '#f3a32a', 'ball') +
    circle(78, 76, 15, '#f3a32a', 'ball') +
    line('M14 12L6 4M22 10L20 0M10 24L0 24M84 88L92 97M78 91L80 100M92 78L100 80', tint, 5),
  // The same path is drawn twice, a broad strap and a thin dashed stitch on its middle. Both
  // copies have to change together. The clip begins at (83, 66), next to the strap's end at (82,
  // 64).
  leash: tint =>
    `<path d="M30 20C4 30 6 72 36 74C70 76 66 34 42 36C26 38 28 58 46 58C60 58 74 50 82 64" fill="none" stroke="${tint}" stroke-width="7.5" stroke-linecap="round"/><path d="M30 20C4 30 6 72 36 74C70 76 66 34 42 36C26 38 28 58 46 58C60 58 74 50 82 64" fill="none" stroke="${lighter(tint, 0.5)}" stroke-width="1.8" stroke-dasharray="4 3"/>` +
    `<ellipse cx="44" cy="15" rx="17" ry="9" fill="none" stroke="${darker(tint, 0.15)}" stroke-width="7"/>` +
    `<path d="M83 66v8m-5 8a6 8 0 1 0 10 0z" fill="none" stroke="#aab3ba" stroke-width="4.4"/>`,
  // The remainders scatter the food without chance, so the picture is the same at each call: index
  // 3 gives 51 % 48 = 3 and 15 % 8 = 7, thus (29, 40). The centres stay within 26 to 73 across,
  // inside the bowl's opening.
  petBowl: tint =>
    shape('M16 36H84L96 82Q96 88 90 88H10Q4 88 4 82z', tint, 'round') +
    oval(50, 36, 34, 11, '#cfd6db') +
    oval(50, 37, 29, 8.4, '#7d5535') +
    repeat(14, index =>
      oval(
        26 + ((index * 17) % 48),
        33 + ((index * 5) % 8),
        4.6,
        3,
        index % 2 ? '#a8703f' : '#93602f',
        'ball',
      ),
    ) +
    bone(50, 67, 0, '#ffffff'),
  // The head overlaps the body, so it comes second; the beak and the eye need to follow the head.
  plushDuck: tint =>
    shape('M12 58C8 44 22 46 34 50C40 40 80 38 90 58C92 82 72 92 50 92C28 92 14 82 12 58z', tint, 'ball') +
    circle(36, 32, 25, tint, 'ball') +
    shape('M14 34C4 34 0 40 4 44C10 50 22 46 24 40z', '#f07c14', 'soft') +
    circle(32, 27, 4, '#2a1a12') +
    circle(31, 26, 1.3, '#ffffff') +
    shape('M46 62C56 54 76 56 80 66C76 80 54 80 46 62z', darker(tint, 0.1), 'soft') +
    seam('M40 56C42 72 44 82 50 90', darker(tint, 0.3)),
  // The four feathers hang from one point and differ by their turn. The first has the tint and the
  // others fixed colours, taken by index, so a fifth turn would need a fifth colour. The ball at
  // the end hides where they meet.
  catWand: tint =>
    line('M10 94L62 30', '#c9a06a', 4.5) +
    line('M62 30C78 18 86 26 80 40', '#8d9399', 1.8) +
    [-34, -10, 14, 38]
      .map((turn, index) =>
        place(
          shape(
            'M0 0C-10 14 -8 34 0 44C8 34 10 14 0 0z',
            [tint, '#f6c91f', '#34a6c4', '#8064c0'][index],
            'soft',
          ) + line('M0 4v32', '#ffffff', 1.2),
          80,
          42,
          1,
          turn,
        ),
      )
      .join('') +
    circle(80, 42, 5, '#f0c54a', 'ball'),
  // Rows mix text and numbers, so their values have the type of both; `String` and `Number` narrow
  // them for the helpers. The tail comes first and starts under the body.
  catMouse: () =>
    [
      ['#9aa3ab', 28, 26],
      ['#f08db0', 66, 48],
      ['#7cccae', 32, 74],
    ]
      .map(([color, x, y]) =>
        place(
          line('M22 4C34 2 30 -10 42 -8', '#8a5a2b', 2.6) +
            shape('M-28 4C-18 -16 14 -18 24 2C26 12 -16 14 -28 4z', String(color), 'ball') +
            circle(-8, -10, 6.5, darker(String(color), 0.15), 'ball') +
            circle(-18, -2, 1.9, '#2a1a12') +
            circle(-28, 4, 2, '#e8647a'),
          Number(x),
          Number(y),
        ),
      )
      .join(''),
  // The muzzle is drawn before the face, because the nose and the mouth have to lie on it.
  babyBear: () =>
    circle(24, 24, 13, '#b97b44', 'ball') +
    circle(76, 24, 13, '#b97b44', 'ball') +
    circle(24, 24, 6.5, '#f3cba3') +
    circle(76, 24, 6.5, '#f3cba3') +
    oval(50, 52, 37, 35, '#cf9458', 'ball') +
    oval(50, 64, 16, 13, '#f6e0c3') +
    face(50, 46, 14, 3.8) +
    circle(27, 60, 5, '#f2a08a') +
    circle(73, 60, 5, '#f2a08a'),
  // The beak and the eye come after the head, which itself covers part of the body.
  duck: () =>
    shape(
      'M10 62C30 70 30 50 44 50H76C92 50 96 62 90 76C84 88 66 92 46 90C26 90 12 80 10 62z',
      '#ffd23f',
      'ball',
    ) +
    circle(66, 32, 22, '#ffd23f', 'ball') +
    shape('M84 30C96 28 98 36 92 40C88 42 84 40 82 38z', '#f07c14', 'soft') +
    circle(72, 27, 3.6, '#2a1a12') +
    circle(71, 26, 1.2, '#ffffff'),
  // The white filling starts at 56 and follows the bottle's lower outline, so the glass above it
  // looks empty. The marks lie 8 units apart and alternate between 11 and 7 long.
  babyBottle: tint =>
    shape('M46 2C50 -2 54 2 54 8C54 14 64 16 64 24H36C36 16 46 14 46 8z', '#f3cf9f', 'soft') +
    box(30, 22, 40, 14, 4, tint, 'round') +
    shape(
      'M30 36H70C74 42 72 50 72 58C72 66 74 70 72 88Q71 96 64 96H36Q29 96 28 88C26 70 28 66 28 58C28 50 26 42 30 36z',
      '#eef6fa',
      'glass',
    ) +
    shape('M28 56C28 66 26 70 28 88Q29 96 36 96H64Q71 96 72 88C74 70 72 66 72 56z', '#ffffff', 'round') +
    repeat(4, index => line(`M34 ${60 + index * 8}h${index % 2 ? 7 : 11}`, tint, 2)) +
    shape(star(58, 76, 8), lighter(tint, 0.25)),
  // The ring comes first so that the shield covers its upper part. The first pacifier takes the
  // tint, the second stays pink.
  pacifier: tint =>
    [
      [34, 34, tint],
      [66, 70, '#f08db0'],
    ]
      .map(([x, y, color]) =>
        place(
          `<circle cx="0" cy="16" r="11" fill="none" stroke="${lighter(String(color), 0.35)}" stroke-width="5.5"/>` +
            shape(
              'M-28 -4C-28 -18 -10 -16 0 -12C10 -16 28 -18 28 -4C28 10 10 10 0 6C-10 10 -28 10 -28 -4z',
              String(color),
              'soft',
            ) +
            circle(0, -2, 8, '#ffffff', 'ball'),
          Number(x),
          Number(y),
        ),
      )
      .join(''),
  // The badge is built around the origin. Its eyes lie 2 units above the middle, since the nose
  // and mouth hang below them.
  bib: tint =>
    shape(
      'M30 6C36 30 64 30 70 6C82 4 88 14 82 28C92 40 90 60 86 78Q84 94 68 94H32Q16 94 14 78C10 60 8 40 18 28C12 14 18 4 30 6z',
      tint,
      'soft',
    ) +
    shape('M14 70C34 80 66 80 86 70C86 92 78 95 68 95H32C22 95 14 92 14 70z', darker(tint, 0.12), 'under') +
    place(circle(0, 0, 10, '#ffffff', 'soft') + face(0, -2, 4, 1.3), 50, 50),
  // The handle overlaps the ring below and the star above it. The star is drawn later and hides
  // the joint.
  rattle: tint =>
    place(
      `<circle cx="0" cy="42" r="11" fill="none" stroke="${darker(tint, 0.1)}" stroke-width="6"/>` +
        box(-4.5, 6, 9, 28, 4, '#f6c91f', 'round') +
        shape(star(0, -16, 32, 5, 0.6), tint, 'soft') +
        circle(-8, -17, 3, '#ffffff') +
        circle(8, -17, 3, '#ffffff') +
        line('M-7 -7q7 7 14 0', '#ffffff', 3),
      48,
      46,
      0.95,
      14,
    ),
  // The order gives the depth: arms behind the body, feet in front of it, then ears, head, face
  // and bow. Shades of one tint keep the parts apart; the belly and inner ears are halfway to
  // white.
  plushBear: tint =>
    oval(24, 66, 12, 16, tint, 'ball') +
    oval(76, 66, 12, 16, tint, 'ball') +
    oval(50, 70, 27, 25, tint, 'ball') +
    oval(50, 72, 16, 17, lighter(tint, 0.5), 'soft') +
    oval(30, 90, 14, 9, lighter(tint, 0.1), 'ball') +
    oval(70, 90, 14, 9, lighter(tint, 0.1), 'ball') +
    circle(27, 15, 11, tint, 'ball') +
    circle(73, 15, 11, tint, 'ball') +
    circle(27, 15, 5.5, lighter(tint, 0.5)) +
    circle(73, 15, 5.5, lighter(tint, 0.5)) +
    oval(50, 30, 29, 26, lighter(tint, 0.06), 'ball') +
    oval(50, 39, 13, 10, lighter(tint, 0.6), 'soft') +
    face(50, 27, 11, 3) +
    shape('M50 55L34 49V62zM50 55L66 49V62z', '#d8352a', 'soft') +
    circle(50, 55, 4, '#a92319'),
  // The inner ears are the one part in the plain tint. The fur is mixed with 40 to 50 percent
  // white, so they stand out even with a pale tint.
  plushBunny: tint =>
    shape(
      'M36 34C22 14 26 -2 34 0C42 2 46 18 44 34zM64 34C78 14 78 -6 68 -2C58 2 54 18 56 34z',
      lighter(tint, 0.45),
      'soft',
    ) +
    shape('M37 28C30 16 30 6 35 6C39 8 41 18 41 28zM63 28C70 16 72 4 67 5C62 8 59 18 59 28z', tint) +
    oval(25, 66, 9, 15, lighter(tint, 0.45), 'ball') +
    oval(75, 66, 9, 15, lighter(tint, 0.45), 'ball') +
    oval(50, 72, 25, 23, lighter(tint, 0.45), 'ball') +
    oval(50, 75, 14, 14, '#ffffff') +
    oval(32, 91, 14, 8, lighter(tint, 0.4), 'ball') +
    oval(68, 91, 14, 8, lighter(tint, 0.4), 'ball') +
    oval(50, 43, 24, 21, lighter(tint, 0.5), 'ball') +
    face(50, 40, 9, 2.7, '#c2557b') +
    circle(34, 48, 4, lighter(tint, 0.1)) +
    circle(66, 48, 4, lighter(tint, 0.1)),
  // Arms start close together, from 38 to 63, and end spread out, from 8 to 94. The head follows
  // and hides their upper ends. The spots sink by a fifth of their distance from the middle, to
  // 20.8 at 36 and 24 at 20, which follows the round head.
  plushOctopus: tint =>
    [10, 24, 40, 60, 76, 90]
      .map((x, index) =>
        line(
          `M${38 + index * 5} 58C${x} 66 ${x - 4} 78 ${x + (index < 3 ? -2 : 4)} 90`,
          index % 2 ? tint : darker(tint, 0.1),
          13,
        ),
      )
      .join('') +
    oval(50, 38, 36, 34, tint, 'ball') +
    [20, 36, 64, 80].map(x => circle(x, 18 + Math.abs(50 - x) * 0.2, 3.4, lighter(tint, 0.4))).join('') +
    face(50, 42, 13, 4.4, darker(tint, 0.55)) +
    circle(26, 52, 5, '#f2a0c0') +
    circle(74, 52, 5, '#f2a0c0'),
  // A row holds the middle and half the width of a spike. The first one has its base from 31 to 49
  // at height 17 and its tip at (42, -1). The body comes after the spikes and covers their bases.
  plushDino: tint =>
    [
      [40, 8, 9],
      [58, 16, 9],
      [72, 32, 10],
      [82, 50, 9],
    ]
      .map(([x, y, size]) =>
        shape(`M${x - size} ${y + size}L${x + 2} ${y - size}L${x + size} ${y + size}z`, '#f6a52a', 'soft'),
      )
      .join('') +
    shape(
      'M8 24C8 8 40 4 52 18C62 28 74 40 78 58C82 70 92 74 98 72C96 86 80 88 72 82C70 90 60 92 34 92C26 92 26 80 32 76C28 64 32 54 34 48C20 48 8 40 8 24z',
      tint,
      'ball',
    ) +
    shape('M36 56C46 56 54 66 52 90H34C26 90 28 80 33 76C30 68 32 60 36 56z', lighter(tint, 0.55), 'soft') +
    circle(27, 22, 4.4, '#1d2a1a') +
    circle(25.6, 20.6, 1.5, '#ffffff') +
    line('M12 34q10 7 20 1', darker(tint, 0.45), 2.4) +
    oval(42, 62, 5, 8, darker(tint, 0.08), 'ball') +
    oval(36, 92, 9, 5, darker(tint, 0.1)) +
    oval(62, 92, 10, 5, darker(tint, 0.1)),
  // Bands of sky and sea overlap by a few units, so no seams show. The light on the water gets
  // shorter as it comes nearer, from 24 units at 66 to 12 at 94. The beam lies behind the tower
  // and seems to come out of the lamp.
  lighthouse: () =>
    box(-6, 0, 112, 62, 0, '#f7a76c') +
    box(-6, 0, 112, 30, 0, '#41548f') +
    box(-6, 26, 112, 16, 0, '#9a6a96') +
    circle(76, 52, 10, '#ffd98a') +
    box(-6, 60, 112, 46, 0, '#2a5f8c') +
    repeat(5, index => line(`M${56 + index * 6} ${66 + index * 7}h${24 - index * 3}`, '#ffcf8a', 2)) +
    shape('M34 20L80 6V34z', '#ffe9a8') +
    shape('M20 32H38L43 92H15z', '#ffffff', 'round') +
    shape('M19 46H39L40.4 58H17.6zM17 70H41.6L42.4 82H15.8z', '#d8352a', 'round') +
    box(19, 18, 20, 15, 1, '#ffe48a', 'round') +
    shape('M16 18L29 8L42 18z', '#a92319', 'soft') +
    shape('M-6 86C14 76 50 82 62 96V106H-6z', '#33413c', 'soft'),
  // The hill has to follow the sky, whose straight lower edge at 70 it hides, and to precede the
  // barn that stands on it.
  barn: () =>
    box(-6, 0, 112, 70, 0, '#a9dcf2') +
    circle(84, 16, 9, '#ffd23f', 'ball') +
    shape('M-6 60C26 46 70 50 106 60V106H-6z', '#74b84c', 'soft') +
    shape('M18 44L24 26L42 14L60 26L66 44V78H18z', '#c7362a', 'soft') +
    line('M14 46L23 25L42 12L61 25L70 46', '#ffffff', 5) +
    box(32, 52, 20, 26, 0, '#8f2219') +
    line('M32 52L52 78M52 52L32 78M32 52H52V78H32z', '#ffffff', 2.4) +
    oval(82, 72, 12, 8, '#ffffff', 'ball') +
    circle(92, 66, 5.4, '#ffffff', 'ball') +
    circle(84, 70, 3, '#2a1a12') +
    line('M76 78v8M88 78v8', '#2a1a12', 2.6) +
    oval(20, 88, 7, 5, '#ffd23f', 'ball') +
    circle(26, 83, 3.6, '#ffd23f', 'ball'),
  // The shell covers the back of the body. Eyes and stalks come later, with the eyes centred one
  // unit above the stalks' ends.
  snail: tint =>
    shape(
      'M6 82C10 70 24 74 34 76C50 80 74 70 76 48C78 40 86 40 88 48C92 66 84 86 62 88H14C8 88 5 86 6 82z',
      '#f3cf8f',
      'soft',
    ) +
    circle(42, 50, 31, tint, 'ball') +
    `<path d="M42 50c4 -8 14 0 8 8s-24 4 -22 -10s26 -20 36 -2s-8 34 -26 30" fill="none" stroke="#ffffff" stroke-width="4.6" stroke-linecap="round"/>` +
    line('M80 44L76 28M87 44L92 28', '#f3cf8f', 3.6) +
    circle(76, 27, 4, '#2a1a12') +
    circle(92, 27, 4, '#2a1a12') +
    line('M80 60q5 3 8 -1', '#8a5a2b', 2.4),
  // A card reaches from -62 to 4, so it turns about a point near its lower edge, and the three
  // form a fan. The sign merely chooses between a face and a dotted back. The suit depends on the
  // index, so reordering the rows also means changing that test.
  cards: () =>
    [
      [-18, '#22498a', ''],
      [4, '#ffffff', '♥'],
      [24, '#ffffff', '♠'],
    ]
      .map(([turn, color, sign], index) =>
        place(
          box(-23, -62, 46, 66, 5, String(color), 'soft') +
            (sign
              ? index === 1
                ? shape(
                    'M0 -14C-22 -30 -14 -46 -5 -44C-2 -43 0 -40 0 -37C0 -40 2 -43 5 -44C14 -46 22 -30 0 -14z',
                    '#d8352a',
                  )
                : shape(
                    'M0 -46C20 -30 16 -18 6 -20C3 -21 2 -22 2 -24L5 -12H-5L-2 -24C-2 -22 -3 -21 -6 -20C-16 -18 -20 -30 0 -46z',
                    '#25282c',
                  )
              : repeat(12, dot =>
                  circle(-14 + (dot % 3) * 14, -54 + Math.floor(dot / 3) * 16, 3, '#f6c91f'),
                )),
          50,
          84,
          1,
          Number(turn),
        ),
      )
      .join(''),
  // The upper half uses the first entries of the position table: 3 dots form a diagonal, and 5 add
  // the two other corners. More than 5 would read past the table. The lower half shows 4 on both
  // pieces.
  dominoes: () =>
    [
      [30, 44, -16, 5],
      [66, 56, 12, 3],
    ]
      .map(([x, y, turn, dots]) =>
        place(
          box(-17, -36, 34, 72, 5, '#fbf4e4', 'soft') +
            line('M-12 0H12', '#8a5a2b', 2) +
            repeat(dots, index =>
              circle([-8, 8, 0, -8, 8][index], [-27, -9, -18, -9, -27][index], 3.2, '#2a1a12'),
            ) +
            repeat(4, index => circle([-8, 8, -8, 8][index], [9, 9, 27, 27][index], 3.2, '#2a1a12')),
          x,
          y,
          1,
          turn,
        ),
      )
      .join(''),
  // The wheels are centred on the car's lower edge at 74 and come last, to cover it.
  raceCar: tint =>
    shape(
      'M4 62C4 52 14 50 26 48L42 34H64L78 48C90 50 96 54 96 64V70Q96 74 92 74H8Q4 74 4 70z',
      tint,
      'soft',
    ) +
    shape('M44 38H54V49H34zM58 38H63L73 49H58z', '#bfe6f7', 'glass') +
    box(4, 60, 92, 5, 0, '#ffffff') +
    circle(55, 58, 9, '#ffffff', 'soft') +
    shape('M53 53H57V63H54V56H52z', '#25282c') +
    shape('M84 48L98 38V46z', darker(tint, 0.2), 'soft') +
    wheel(24, 74, 12) +
    wheel(76, 74, 12),
  // The load closes along the upper edge of the bed at 24, so it looks heaped inside. The chassis
  // then covers the lower ends of the bed and cab, and the wheels cover the chassis.
  dumpTruck: tint =>
    shape('M4 24H62L56 56H14z', tint, 'soft') +
    shape('M10 24C16 10 26 18 32 12C40 8 48 16 56 24z', '#a87444', 'soft') +
    line('M14 28l5 26M26 28l3 26M38 28v26M50 28l-3 26', darker(tint, 0.18), 2.4) +
    shape('M64 30H82Q86 30 88 36L94 54V74H64z', tint, 'soft') +
    shape('M69 36H81L86 52H69z', '#bfe6f7', 'glass') +
    box(6, 58, 90, 16, 4, '#3b4149', 'under') +
    wheel(22, 78, 14, '#f4b81d') +
    wheel(50, 78, 14, '#f4b81d') +
    wheel(80, 78, 14, '#f4b81d'),
  // Rows go from the bottom up, because an upper block has to hide the studs of those it stands
  // on.
  blocks: () =>
    [
      [10, 66, 38, '#d8352a'],
      [52, 66, 38, '#2f73c9'],
      [30, 40, 38, '#f6c91f'],
      [40, 14, 24, '#3a9a4e'],
    ]
      .map(([x, y, width, color]) => {
        // The row's colour makes its values text or number, so they are narrowed once here. The
        // width gives the number of studs: 38 / 13 rounds to 3 and 24 / 13 to 2. Studs reach 2
        // units into the block, which is drawn after them.
        const [left, top, wide, paint] = [Number(x), Number(y), Number(width), String(color)]
        return (
          repeat(Math.round(wide / 13), index =>
            box(left + 4 + index * 11.6, top - 6, 8, 8, 2, paint, 'round'),
          ) + box(left, top, wide, 24, 2.5, paint, 'soft')
        )
      })
      .join(''),
  robot: tint =>
    line('M50 12V4', '#7d868e', 3) +
    circle(50, 4, 4.4, '#d8352a', 'ball') +
    box(28, 12, 44, 32, 8, tint, 'soft') +
    box(34, 19, 32, 16, 7, '#1d2a33') +
    circle(43, 27, 4.6, '#7ff3ff') +
    circle(57, 27, 4.6, '#7ff3ff') +
    box(24, 47, 52, 34, 7, lighter(tint, 0.15), 'soft') +
    circle(40, 60, 5, '#f6c91f', 'ball') +
    circle(54, 60, 5, '#d8352a', 'ball') +
    box(35, 70, 30, 5, 2.5, '#ffffff') +
    box(10, 48, 11, 28, 5.5, '#9aa3ab', 'round') +
    box(79, 48, 11, 28, 5.5, '#9aa3ab', 'round') +
    box(30, 81, 15, 15, 4, '#5b636b', 'round') +
    box(55, 81, 15, 15, 4, '#5b636b', 'round'),
  // The track is one ellipse drawn twice: a solid bed, then dashes of 3 with gaps of 7 as
  // sleepers. The wheels come last and overlap the lower edges of both the engine and the wagon.
  train: () =>
    box(-6, 0, 112, 106, 0, '#bfe6c8') +
    `<ellipse cx="50" cy="74" rx="52" ry="18" fill="none" stroke="#c99a63" stroke-width="8"/><ellipse cx="50" cy="74" rx="52" ry="18" fill="none" stroke="#8a5a2b" stroke-width="8" stroke-dasharray="3 7"/>` +
    box(50, 40, 34, 24, 4, '#2f73c9', 'soft') +
    box(54, 30, 24, 11, 3, '#f6c91f', 'soft') +
    box(10, 38, 36, 26, 4, '#d8352a', 'soft') +
    box(30, 24, 16, 40, 3, '#d8352a', 'soft') +
    box(33, 29, 10, 11, 2, '#ffe9b0') +
    box(14, 24, 8, 16, 2, '#25282c', 'round') +
    circle(18, 16, 6, '#ffffff', 'ball') +
    circle(27, 8, 8, '#ffffff', 'ball') +
    [18, 36, 58, 76].map(x => wheel(x, 66, 7, '#f6c91f')).join(''),
  // The two curves bend towards each other to 48 and 52. With a stroke of 4 they just touch in the
  // middle, where the star covers them.
  playBall: tint =>
    circle(50, 50, 45, tint, 'ball') +
    `<path d="M8 36C36 52 64 52 92 36M8 64C36 48 64 48 92 64" fill="none" stroke="#ffffff" stroke-width="4"/>` +
    shape(star(50, 50, 12), '#ffe14a'),
  // Blue dashes on the same path as the yellow rope give it two colours. The handles cover its
  // ends at (20, 30) and (80, 84), so moving the path means moving them too.
  jumpRope: tint =>
    `<path d="M20 30C10 96 44 92 48 60C52 26 92 36 80 84" fill="none" stroke="#f6c91f" stroke-width="6" stroke-linecap="round"/><path d="M20 30C10 96 44 92 48 60C52 26 92 36 80 84" fill="none" stroke="#34a6c4" stroke-width="6" stroke-dasharray="7 8"/>` +
    place(box(-5.5, -26, 11, 30, 5, tint, 'round'), 20, 30, 1, 6) +
    place(box(-5.5, -4, 11, 30, 5, tint, 'round'), 80, 70, 1, 12),
  // The whole kite is tinted first, then two opposite quarters are painted over, so the tint
  // remains at the upper left and lower right. Each bow on the tail is two triangles that meet in
  // its point.
  kite: tint =>
    shape('M46 2L82 34L46 78L14 34z', tint, 'soft') +
    shape('M46 2L82 34H46z', '#f6c91f', 'soft') +
    shape('M46 34V78L14 34z', '#e0455f', 'soft') +
    line('M46 2V78M14 34H82', '#ffffff', 2) +
    line('M46 78C56 88 70 78 78 92', '#6d7a84', 1.8) +
    [
      [60, 84],
      [74, 85],
    ]
      .map(([x, y]) => shape(`M${x} ${y}l-7 -5v10zM${x} ${y}l7 -5v10z`, '#1a9a94'))
      .join(''),
  // Every second stick stands 7 units lower and leans the other way, which keeps the row from
  // looking stiff. The pale oval at the top suggests the end face.
  chalk: () =>
    ['#f08db0', '#6fbce8', '#f6c91f', '#7cccae', '#b49be0', '#f5a37c']
      .map((color, index) =>
        place(
          box(-6.5, -30, 13, 62, 6, color, 'round') + oval(0, -29, 6, 2.6, lighter(color, 0.5)),
          15 + index * 14,
          52 + (index % 2) * 7,
          1,
          index % 2 ? 3 : -3,
        ),
      )
      .join(''),
} satisfies Record<string, Motif>
