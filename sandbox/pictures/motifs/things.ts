/*
 * Draws everyday goods, from electronics and clothing to stationery, as SVG markup strings. The
 * helpers cover shapes that several motifs share, or that one motif repeats with other colours.
 * Some work around their own origin and need place, others already use the coordinates of the full
 * square. Parts are joined from back to front, and shades are usually derived from the tint, so
 * one colour argument recolours a whole object. Pairs are often drawn once and mirrored with a
 * side of -1 or 1.
 */
import {darker, lighter} from '../colors'
import {box, circle, cut, faint, line, oval, place, repeat, roundedBox, shape, star} from '../svg'
import type {Motif} from './motif'

/**
 * Everything hangs on length, measured from the middle of the barrel. With 62 the barrel runs from
 * -31 to 31, the point ends at 46 and the eraser starts at -43, so at y 46 the pencil spans 3 to
 * 92. The lead begins 9.6 into the 15 long cone, where the cone is 1.8 wide on each side, so the
 * edges line up.
 */
const pencil = (x: number, color: string, turn = 0, length = 62) =>
  place(
    box(-5, -length / 2, 10, length, 0, color, 'round') +
      shape(`M-5 ${length / 2}H5L0 ${length / 2 + 15}z`, '#f0d0a0', 'round') +
      shape(`M-1.8 ${length / 2 + 9.6}H1.8L0 ${length / 2 + 15}z`, '#3b3330') +
      box(-5, -length / 2 - 5, 10, 6, 0, '#c4ccd3', 'round') +
      box(-5, -length / 2 - 12, 10, 8, 3, '#f08db0', 'round'),
    x,
    46,
    1,
    turn,
  )

const sock = (color: string, stripes: string) => {
  // Used as base, as clip and as final finish. The circles for heel and toe reach well beyond it
  // and depend on the clip for their shape.
  const outline = 'M-11 -40H13V2C13 10 28 14 30 26C30 38 16 40 6 36C-4 32 -11 26 -11 12z'
  // The finish pass has no fill and comes after the stripes so that it affects them too. The cuff
  // is last and covers the sock's upper edge.
  return (
    shape(outline, color) +
    cut(
      outline,
      box(-14, -32, 30, 4, 0, stripes) +
        box(-14, -24, 30, 4, 0, stripes) +
        circle(27, 34, 13, stripes) +
        circle(-11, 18, 10, stripes),
    ) +
    shape(outline, 'none', 'soft') +
    box(-12, -43, 26, 9, 3, lighter(color, 0.2), 'under')
  )
}

/**
 * Drawn in coordinates of the full square, so tee and hoodie use it directly. A caller that scales
 * it must give the same place values to anything that should stay on the shirt.
 */
const sleeves = (color: string) =>
  shape(
    'M28 10L4 26L12 50L26 44V92Q26 95 30 95H70Q74 95 74 92V44L88 50L96 26L72 10C64 20 36 20 28 10z',
    color,
    'soft',
  )

/**
 * The cover starts at x 18, leaving room on the left for rings or a spine. Whatever is passed as
 * more is painted over the cover.
 */
const book = (cover: string, more: string) =>
  shape('M18 4H80Q85 4 85 9V91Q85 96 80 96H18z', cover, 'soft') + more

export const thingMotifs = {
  // One path is stroked twice: a dark cord 6.4 wide, then thin dashes in the tint to suggest
  // braiding. The plugs are placed 2 above the ends of the cord at 18, 78 and 84, 66, so moving
  // the path means moving them too.
  cable: tint =>
    `<path d="M18 78C-2 40 40 8 62 30C84 54 44 86 32 62C22 40 60 30 66 52C70 70 80 78 84 66" fill="none" stroke="#25282c" stroke-width="6.4" stroke-linecap="round"/><path d="M18 78C-2 40 40 8 62 30C84 54 44 86 32 62C22 40 60 30 66 52C70 70 80 78 84 66" fill="none" stroke="${tint}" stroke-width="3" stroke-dasharray="3 3"/>` +
    place(
      box(-6, -2, 12, 18, 3, '#33383d', 'round') + box(-4, 15, 8, 9, 3, '#c9d0d6', 'round'),
      18,
      76,
      1,
      14,
    ) +
    place(
      box(-6, -18, 12, 18, 3, '#33383d', 'round') + box(-4, -26, 8, 9, 3, '#c9d0d6', 'round'),
      84,
      64,
      1,
      10,
    ),
  charger: () =>
    box(20, 24, 52, 58, 12, '#f4f6f8', 'soft') +
    box(30, 10, 7, 16, 2, '#b9c0c6', 'round') +
    box(55, 10, 7, 16, 2, '#b9c0c6', 'round') +
    box(34, 52, 24, 8, 4, '#2b2f33') +
    box(34, 66, 24, 8, 4, '#2b2f33') +
    shape('M50 30L40 42H47L44 50L55 38H48z', '#3ddc84') +
    box(72, 34, 5, 40, 2, '#d5dbe0'),
  // Three of the four charge lights are lit, by the index < 3 test. They sit at -12, -4, 4 and 12,
  // centred on the case.
  powerBank: tint =>
    place(
      box(-24, -42, 48, 84, 9, tint, 'soft') +
        box(-14, -36, 28, 6, 3, '#14181c') +
        repeat(4, index => circle(-12 + index * 8, 30, 2.4, index < 3 ? '#3ddc84' : '#5b636b')) +
        shape('M4 -18L-10 4H-1L-5 20L11 -3H2z', '#3ddc84'),
      50,
      50,
      1,
      -8,
    ),
  // The holder is drawn after the phone and outside its place, so it is not affected by the 0.86
  // scale and covers the phone's lower part and sides.
  phone: tint =>
    place(
      box(-23, -42, 46, 84, 8, '#22262a', 'soft') +
        box(-19, -36, 38, 70, 4, tint, 'soft') +
        shape('M-19 14L-4 -4L8 8L19 -2V34H-19z', lighter(tint, 0.45)) +
        circle(6, -20, 6, '#ffe48a'),
      50,
      42,
      0.86,
      0,
    ) +
    shape('M26 66H74L66 84H34z', '#33383d', 'soft') +
    box(42, 82, 16, 14, 3, '#22262a', 'round') +
    box(20, 42, 8, 26, 4, '#33383d', 'round') +
    box(72, 42, 8, 26, 4, '#33383d', 'round'),
  // Multiplying by side mirrors each earbud: the tip lies 13 to the right of the left bud and 13
  // to the left of the right one, so both face the middle. The wires come first and join at 50,
  // 82, where the small control box hides the joint.
  earbuds: tint =>
    `<path d="M30 40C26 74 48 66 50 82M70 40C74 74 52 66 50 82M50 82V97" fill="none" stroke="${darker(tint, 0.1)}" stroke-width="3.6" stroke-linecap="round"/>` +
    [
      [30, -1],
      [70, 1],
    ]
      .map(([x, side]) =>
        place(
          box(-5, -2, 10, 26, 5, tint, 'round') +
            circle(side * -4, -6, 13, tint, 'ball') +
            oval(side * -13, -8, 6, 8, '#f4f6f8', 'ball'),
          x,
          26,
        ),
      )
      .join('') +
    box(45, 76, 10, 14, 4, '#33383d', 'round'),
  // A thin lighter arc inside the headband gives it a highlight. The cushions overlap the inner
  // edges of the cups and so must follow them.
  headphones: tint =>
    `<path d="M16 58C10 -8 90 -8 84 58" fill="none" stroke="${tint}" stroke-width="10" stroke-linecap="round"/><path d="M18 50C16 4 84 4 82 50" fill="none" stroke="${lighter(tint, 0.4)}" stroke-width="2.4"/>` +
    box(4, 46, 24, 42, 11, tint, 'round') +
    box(72, 46, 24, 42, 11, tint, 'round') +
    box(24, 50, 11, 34, 5.5, '#2b2f33', 'round') +
    box(65, 50, 11, 34, 5.5, '#2b2f33', 'round'),
  speaker: tint =>
    box(16, 10, 68, 82, 16, tint, 'soft') +
    circle(50, 60, 24, '#22262a', 'soft') +
    circle(50, 60, 18, '#3b4149', 'ball') +
    circle(50, 60, 7, '#14181c', 'ball') +
    circle(50, 25, 9, '#22262a', 'ball') +
    repeat(3, index => circle(72, 19 + index * 7, 1.7, '#ffffff')) +
    `<path d="M16 24C2 24 4 46 12 46" fill="none" stroke="#f07c14" stroke-width="4" stroke-linecap="round"/>`,
  // Four cells of width 19 at steps of 24 leave gaps of 5, with centres from 14 to 86. The tinted
  // top overlays the dark case instead of replacing part of it, so both keep the same rounded
  // corners.
  battery: tint =>
    repeat(4, index =>
      place(
        box(-4, -42, 8, 6, 2, '#c9d0d6', 'round') +
          box(-9.5, -37, 19, 76, 3, '#22262a', 'round') +
          box(-9.5, -37, 19, 26, 3, tint, 'round') +
          shape('M2 0L-5 11H0L-2 20L6 9H1z', '#ffffff'),
        14 + index * 24,
        50,
      ),
    ),
  // The glow lies behind everything, and the filament is drawn last because the glass is opaque.
  bulb: () =>
    faint(0.4, circle(50, 38, 46, '#ffe48a')) +
    shape(
      'M50 6C28 6 18 22 20 40C22 56 36 60 38 74H62C64 60 78 56 80 40C82 22 72 6 50 6z',
      '#fff6d0',
      'ball',
    ) +
    box(38, 74, 24, 16, 3, '#c4ccd3', 'round') +
    line('M38 79H62M38 85H62', '#8d969e', 2) +
    shape('M42 90H58L54 96H46z', '#33383d') +
    line('M42 60L38 40L46 48L50 38L54 48L62 40L58 60', '#f2a01e', 2.6),
  // The beam is part of the same group as the torch, so it turns with it. It is drawn first and
  // made faint, and the head covers its narrow end.
  flashlight: tint =>
    place(
      faint(0.5, shape('M-18 -34L-40 -66H40L18 -34z', '#ffe48a')) +
        shape('M-18 -34H18L11 -12H-11z', tint, 'round') +
        box(-19, -39, 38, 7, 3, '#33383d', 'round') +
        box(-11, -12, 22, 56, 5, tint, 'round') +
        box(-4.5, 0, 9, 14, 4, '#ffffff', 'soft') +
        box(-12, 30, 24, 6, 2, '#33383d', 'round'),
      46,
      60,
      0.86,
      24,
    ),
  // The flame block lies over the glass and the bars over both, which makes the light appear to be
  // inside the frame.
  lantern: tint =>
    `<path d="M28 30C22 -6 78 -6 72 30" fill="none" stroke="#7d868e" stroke-width="4"/>` +
    shape('M24 26C28 14 72 14 76 26z', tint, 'soft') +
    box(30, 27, 40, 44, 6, '#fff3c4', 'glass') +
    box(44, 34, 12, 34, 5, '#ffd23f', 'ball') +
    line('M36 27V71M64 27V71', '#7d868e', 2.6) +
    box(20, 70, 60, 24, 7, tint, 'round') +
    circle(50, 82, 5, '#ffffff', 'ball'),
  // The pair swaps its colours: one sock is pale with stripes in the tint, the other is in the
  // tint with pale stripes.
  socks: tint =>
    place(sock(lighter(tint, 0.35), tint), 34, 52, 1, -6) +
    place(sock(tint, lighter(tint, 0.55)), 62, 46, 1, 4),
  // Sole, lining and upper are stacked in that order, so the lining shows only behind the opening.
  // The thick cream line follows the front edge of the upper and hides it.
  slippers: tint =>
    [
      [30, -6],
      [70, 6],
    ]
      .map(([x, turn]) =>
        place(
          shape('M-17 -34C-17 -50 17 -50 17 -34V26C17 48 -17 48 -17 26z', darker(tint, 0.25), 'soft') +
            shape('M-13 -30C-13 -44 13 -44 13 -30V24C13 42 -13 42 -13 24z', '#f6ead8') +
            shape('M-18 -6C-8 -12 8 -12 18 -6V-32C18 -50 -18 -50 -18 -32z', tint, 'ball') +
            line('M-17 -6C-8 -12 8 -12 17 -6', '#fff8ec', 6),
          x,
          50,
          1,
          turn,
        ),
      )
      .join(''),
  tee: tint =>
    sleeves(tint) +
    line('M32 14C42 24 58 24 68 14', darker(tint, 0.2), 3.4) +
    line('M26 46V40M74 46V40', darker(tint, 0.2), 2),
  // The hood covers the neckline of the shirt, and the dark oval on top of it reads as the
  // opening. The pockets end at x 47 and 53, which leaves the zip at 50 uncovered.
  hoodie: tint =>
    sleeves(tint) +
    shape('M28 11C30 -4 70 -4 72 11C66 26 34 26 28 11z', darker(tint, 0.1), 'soft') +
    oval(50, 11, 15, 8, darker(tint, 0.4)) +
    line('M50 22V94', '#e8edf1', 2.4) +
    line('M42 20V40M58 20V40', '#ffffff', 2.2) +
    shape('M32 66H47V86H30V72zM68 66H53V86H70V72z', darker(tint, 0.12), 'soft'),
  // The first five stars use shirt coordinates and repeat the shirt's offset and 0.62 scale, so
  // the star at 50, 58 ends up near 39, 34. The trousers and their stars are already in the
  // coordinates of the full square and are not scaled.
  pajamas: tint =>
    place(sleeves(tint), 8, -2, 0.62) +
    place(
      repeat(5, index => shape(star([38, 62, 50, 38, 62][index], [34, 40, 58, 74, 80][index], 6), '#ffe48a')),
      8,
      -2,
      0.62,
    ) +
    shape('M42 52H92L96 96H76L68 70L60 96H40z', lighter(tint, 0.2), 'soft') +
    repeat(5, index => shape(star([50, 66, 84, 50, 88][index], [62, 60, 66, 84, 86][index], 4), '#ffe48a')),
  // Ribs start lower the further they are from the middle, to stay under the curve of the crown: y
  // 26 at x 50, but 33.2 at x 26. The brim covers their lower ends and has its own finer ribs, 6.6
  // apart from x 17 to 83.
  beanie: tint =>
    circle(50, 12, 13, lighter(tint, 0.45), 'ball') +
    shape('M14 66C12 24 34 16 50 16C66 16 88 24 86 66z', tint, 'round') +
    [26, 38, 50, 62, 74]
      .map(x => line(`M${x} ${26 + Math.abs(50 - x) * 0.3}V62`, darker(tint, 0.16), 2.6))
      .join('') +
    box(10, 60, 80, 24, 9, lighter(tint, 0.12), 'under') +
    repeat(11, index => line(`M${17 + index * 6.6} 64V80`, darker(tint, 0.12), 2)),
  // The hand has a thumb on one side, so a negative x scale mirrors it for the left glove and both
  // thumbs point inwards. The blue fingertip lies outside that group and has to multiply by side
  // itself. The cuff and its ribs are symmetrical and need no mirroring.
  knitGloves: tint =>
    [
      [30, -1],
      [70, 1],
    ]
      .map(([x, side]) =>
        place(
          `<g transform="scale(${side} 1)">` +
            shape(
              'M-15 40V2L-24 -10C-28 -18 -20 -22 -15 -16L-10 -9V-34C-10 -42 -2 -42 -2 -34V-38C-2 -46 7 -46 7 -38V-32C8 -40 16 -39 16 -31V40z',
              tint,
              'soft',
            ) +
            '</g>' +
            circle(side * -6, -36, 3.2, '#6fbce8') +
            box(-17, 28, 34, 16, 4, lighter(tint, 0.2), 'under') +
            repeat(5, index => line(`M${-12 + index * 6} 31v10`, darker(tint, 0.15), 1.8)),
          x,
          52,
        ),
      )
      .join(''),
  // The shaft starts at y 44, under the canopy, which is drawn later and hides that end.
  umbrella: tint =>
    `<path d="M50 44V84C50 98 32 98 32 84" fill="none" stroke="#7a4a2a" stroke-width="5" stroke-linecap="round"/>` +
    shape(
      'M4 50C6 18 30 6 50 6C70 6 94 18 96 50C88 42 76 42 68 50C62 42 38 42 32 50C24 42 12 42 4 50z',
      tint,
      'soft',
    ) +
    shape('M32 50C34 26 42 12 50 6C58 12 66 26 68 50C62 42 38 42 32 50z', lighter(tint, 0.25), 'soft') +
    line('M50 6V0', '#7a4a2a', 4),
  // Frame and lens are built outwards from the centre x of each glass. The lens is 4 narrower on
  // each side, so the left frame spans 5 to 47 and its lens 9 to 43, leaving a visible rim.
  sunglasses: () =>
    line('M10 40L2 30M90 40L98 30', '#22262a', 5) +
    line('M42 44C46 38 54 38 58 44', '#22262a', 5) +
    [26, 74]
      .map(
        x =>
          shape(
            `M${x - 21} 36H${x + 21}C${x + 22} 62 ${x + 10} 68 ${x} 68C${x - 10} 68 ${x - 22} 62 ${x - 21} 36z`,
            '#22262a',
            'soft',
          ) +
          shape(
            `M${x - 17} 40H${x + 17}C${x + 17} 60 ${x + 8} 64 ${x} 64C${x - 8} 64 ${x - 17} 60 ${x - 17} 40z`,
            '#4d6b7c',
            'soft',
          ) +
          line(`M${x - 10} 56L${x + 2} 43`, '#b9d6e4', 3),
      )
      .join(''),
  tote: tint =>
    `<path d="M30 40C30 0 70 0 70 40" fill="none" stroke="${darker(tint, 0.2)}" stroke-width="6"/>` +
    shape('M14 34H86L90 90Q90 95 85 95H15Q10 95 10 90z', tint, 'soft') +
    shape('M50 80C26 62 36 46 45 50C48 51 50 54 50 57C50 54 52 51 55 50C64 46 74 62 50 80z', '#d8352a'),
  // The six colours are fixed. A step of 14.4 spreads them evenly from x 14 to 86, and every
  // second crayon sits 6 lower so the row looks loose.
  crayons: () =>
    ['#d8352a', '#f07c14', '#f6c91f', '#3a9a4e', '#2f73c9', '#7a3277']
      .map((color, index) =>
        place(
          shape('M-6 -20L-2 -36H2L6 -20z', color, 'round') +
            box(-6.5, -20, 13, 58, 1.5, color, 'round') +
            box(-6.5, -12, 13, 3, 0, darker(color, 0.4)) +
            box(-6.5, 28, 13, 3, 0, darker(color, 0.4)) +
            oval(0, 8, 3.6, 11, darker(color, 0.25)),
          14 + index * 14.4,
          50 + (index % 2) * 6,
        ),
      )
      .join(''),
  // Five markers from 14 to 86 in steps of 18. The cap is slightly wider than the barrel, 15.2
  // against 14, and is drawn later so that it closes over it.
  markers: () =>
    ['#d8352a', '#f6c91f', '#3a9a4e', '#2f73c9', '#7a3277']
      .map((color, index) =>
        place(
          box(-7, -8, 14, 48, 4, '#ffffff', 'round') +
            box(-7, 6, 14, 18, 0, color, 'round') +
            box(-7.6, -38, 15.2, 32, 5, color, 'round'),
          14 + index * 18,
          50 + (index % 2) * 6,
        ),
      )
      .join(''),
  // Every second pencil is a little darker, which keeps neighbours in the same tint apart.
  pencils: tint =>
    [18, 34, 50, 66, 82].map((x, index) => pencil(x, index % 2 ? darker(tint, 0.07) : tint)).join(''),
  pens: tint =>
    [20, 40, 60, 80]
      .map(x =>
        place(
          box(-5, -10, 10, 48, 2, '#f4f6f8', 'round') +
            shape('M-5 38H5L0 50z', '#8d969e', 'round') +
            box(-5.6, -42, 11.2, 36, 4, tint, 'round') +
            box(4, -36, 3, 24, 1.5, darker(tint, 0.25)),
          x,
          46,
        ),
      )
      .join(''),
  glueStick: tint =>
    [22, 50, 78]
      .map(
        x =>
          box(x - 11, 34, 22, 60, 3, '#ffffff', 'round') +
          box(x - 11, 48, 22, 28, 0, tint, 'round') +
          box(x - 11, 8, 22, 28, 5, '#f07c14', 'round') +
          circle(x, 62, 6, '#ffffff'),
      )
      .join(''),
  // The blades are mirrored and turned by 14 and -14 degrees around the origin, so they cross
  // there. The screw is painted last over the crossing, and the outer place moves the finished
  // pair to the centre.
  scissors: tint =>
    place(
      place(
        shape('M-4 8L-7 -46Q-2 -52 2 -44L5 8z', '#cfd6db', 'soft') +
          `<ellipse cx="-10" cy="30" rx="11" ry="16" fill="none" stroke="${tint}" stroke-width="8"/>`,
        0,
        0,
        1,
        14,
      ) +
        place(
          shape('M4 8L7 -46Q2 -52 -2 -44L-5 8z', '#e8edf1', 'soft') +
            `<ellipse cx="10" cy="30" rx="11" ry="16" fill="none" stroke="${tint}" stroke-width="8"/>`,
          0,
          0,
          1,
          -14,
        ) +
        circle(0, 4, 3.4, '#7d868e', 'ball'),
      50,
      50,
    ),
  // Thirteen rings run from y 10 to 90.4, centred on x 18, the left edge of the cover, so half of
  // each ring sticks out beyond it.
  notebook: tint =>
    book(
      tint,
      box(34, 22, 38, 24, 3, '#ffffff', 'soft') + line('M40 31h26M40 38h18', lighter(tint, 0.3), 2.4),
    ) +
    repeat(
      13,
      index =>
        `<circle cx="18" cy="${10 + index * 6.7}" r="4.4" fill="none" stroke="#8d969e" stroke-width="2"/>`,
    ),
  // The clip repeats the outline used in book and must change together with it, or the speckles
  // would no longer match the cover. Ninety ovals are scattered by remainders: number 2 lands at
  // 28, 22 with a half width of 1.4. The spine and label follow to cover the speckles beneath
  // them.
  compositionBook: () =>
    book(
      '#f4f6f8',
      cut(
        'M18 4H80Q85 4 85 9V91Q85 96 80 96H18z',
        repeat(90, index =>
          oval(20 + ((index * 37) % 66), 6 + ((index * 53) % 90), 3.4 - (index % 3), 2.2, '#22262a'),
        ),
      ) +
        box(16, 4, 13, 92, 1, '#22262a', 'round') +
        box(38, 26, 38, 28, 3, '#ffffff', 'soft') +
        line('M44 36h26M44 44h26', '#9aa3ab', 2),
    ),
  // The orange folder continues the same steps of 6 and 4.6: a sixth position gives 38 + 30 = 68
  // and 42 + 23 = 65. It is separate only because it has an extra front flap.
  folder: () =>
    ['#d8352a', '#f6c91f', '#3a9a4e', '#2f73c9', '#7a3277']
      .map((color, index) =>
        place(shape('M-30 -34H24Q28 -34 28 -30V34H-30z', color, 'soft'), 38 + index * 6, 42 + index * 4.6),
      )
      .join('') +
    place(
      shape('M-30 -34H24Q28 -34 28 -30V34H-30z', '#f07c14', 'soft') +
        shape('M-30 8L28 2V34H-30z', '#d9690a', 'soft'),
      68,
      65,
    ),
  // Each note first paints a darker square, moved by 2 and 3, as its shadow. Shadow and writing
  // are both derived from the note's colour.
  stickyNotes: () =>
    [
      [10, 10, '#f6e04a'],
      [52, 14, '#f79ac0'],
      [12, 52, '#8fd9f2'],
      [52, 54, '#a8e08a'],
    ]
      .map(
        ([x, y, color]) =>
          box(Number(x) + 2, Number(y) + 3, 36, 36, 1, darker(String(color), 0.18)) +
          box(Number(x), Number(y), 36, 36, 1, String(color), 'soft') +
          line(
            `M${Number(x) + 7} ${Number(y) + 12}h20M${Number(x) + 7} ${Number(y) + 20}h14`,
            darker(String(color), 0.45),
            2,
          ),
      )
      .join(''),
  // Three rings per roll: a pale one, the same ring again with the finish, and the coloured core.
  // The finish is referenced by id, so the drawing has to sit in a document that defines soft. The
  // wide ring covers radii 12 to 22, and the core slightly overlaps its inner edge.
  tape: tint =>
    [
      [34, 34],
      [68, 44],
      [44, 72],
    ]
      .map(
        ([x, y]) =>
          `<circle cx="${x}" cy="${y}" r="17" fill="none" stroke="${lighter(tint, 0.5)}" stroke-width="10"/><circle cx="${x}" cy="${y}" r="17" fill="none" stroke="url(#soft)" stroke-width="10"/><circle cx="${x}" cy="${y}" r="11" fill="none" stroke="${tint}" stroke-width="3.6"/>`,
      )
      .join(''),
  // Handle and side straps come before the body, which hides their inner ends. The front pocket is
  // drawn before its zip and pull, and the zip line at y 60 lies inside the pocket, which spans 52
  // to 88.
  backpack: tint =>
    `<path d="M40 14C40 0 60 0 60 14" fill="none" stroke="${darker(tint, 0.3)}" stroke-width="5"/>` +
    box(6, 44, 14, 38, 7, darker(tint, 0.25), 'round') +
    box(80, 44, 14, 38, 7, darker(tint, 0.25), 'round') +
    shape('M16 40C16 18 32 10 50 10C68 10 84 18 84 40V86Q84 95 75 95H25Q16 95 16 86z', tint, 'soft') +
    line('M24 42C24 24 38 20 50 20C62 20 76 24 76 42', darker(tint, 0.3), 2.6) +
    box(24, 52, 52, 36, 8, lighter(tint, 0.12), 'soft') +
    line('M30 60H70', '#f6c91f', 3.4) +
    box(62, 59, 4, 12, 2, '#f6c91f') +
    faint(0.9, shape(roundedBox(42, 30, 16, 11, 3), '#ffffff')),
} satisfies Record<string, Motif>
