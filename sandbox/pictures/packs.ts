/*
 * Turns a pack name and a product into a string of SVG markup, drawn on a square of 400 by 400.
 * drawPack looks the name up in one table and calls the function found there, which joins shapes,
 * a label or motif, and shading into one string. SVG paints in document order, so the order of the
 * joined parts is the stacking order: a part hides the ones before it, and a closing gradient or
 * crinkle lies over the label. Frames are given as x, y, width and height. The url(#...) fills
 * work only inside an SVG document that defines those ids.
 */
import {darker, inkOn, lighter, tints} from './colors'
import {type Goods, ground, hangTag, label, lookOf, plate, wordmark, wrapped} from './label'
import {motif} from './motifs'
import {box, circle, cut, faint, line, oval, place, repeat, roundedBox, shadow, shape} from './svg'
import {writeIn} from './text'

/**
 * The result is a fragment without an svg element around it, so fragments can be joined or nested
 * with plain string concatenation.
 */
type DrawPack = (goods: Goods) => string

/** The y coordinate of the line on which packs stand, in a square of 400 by 400. */
const FLOOR = 372

/**
 * The main colour goes mostly to caps, lids and other trim, while bodies take ground(goods), the
 * tint or a fixed colour.
 */
const mainOf = (goods: Goods) => lookOf(goods).main
const tintOf = (goods: Goods) => tints[goods.tint]

/** Front, side and top of a carton. */
const carton = (goods: Goods, x: number, y: number, width: number, height: number, depth = 30) => {
  // The front is filled with the ground colour because the label is laid straight onto it. The
  // side is darkened and the top lightened from the same colour, so the three faces stay in step.
  const color = ground(goods)
  // The slant of the receding edges. With depth 34 it is 14.28, so a front at x 74, y 54, 226
  // wide, reaches right to 334 and up to 39.72. Callers have to leave that room. The shadow
  // follows y + height rather than FLOOR, because some cartons end higher up.
  const rise = depth * 0.42
  return (
    shadow(x + width / 2 + depth / 2, y + height + 2, width * 0.62, 13) +
    shape(`M${x + width} ${y}l${depth} ${-rise}v${height}l${-depth} ${rise}z`, darker(color, 0.28)) +
    shape(`M${x} ${y}l${depth} ${-rise}h${width}l${-depth} ${rise}z`, lighter(color, 0.35)) +
    box(x, y, width, height, 2, color) +
    label(goods, [x + width * 0.05, y + height * 0.045, width * 0.9, height * 0.92]) +
    box(x, y, width, height, 2, 'url(#soft)')
  )
}

/** A soft bag with crimped ends. */
const pillow = (goods: Goods, x: number, y: number, width: number, height: number) => {
  // The shadow lies at FLOOR whatever y and height are, so the two should add up to about 370, as
  // 34 + 336 does for the bag.
  const color = ground(goods)
  const [right, bottom] = [x + width, y + height]
  // The sides bulge up to about 5 beyond x and x + width, while the corners sit 6 inside. The
  // upper and lower control points lie 70 from the ends, so a height well above 140 is needed to
  // keep the sides from folding back.
  const outline = `M${x + 6} ${y}H${right - 6}C${right - 2} ${y + 24} ${right + 7} ${y + 70} ${right + 5} ${y + height / 2}C${right + 7} ${bottom - 70} ${right - 2} ${bottom - 24} ${right - 6} ${bottom}H${x + 6}C${x + 2} ${bottom - 24} ${x - 7} ${bottom - 70} ${x - 5} ${y + height / 2}C${x - 7} ${y + 70} ${x + 2} ${y + 24} ${x + 6} ${y}z`
  // Draws one crimped strip, 17 high, from its top edge. Ribs are 9 apart, so a width of 248 asks
  // for 27 of them. The lower strip is passed bottom - 17 to end exactly on the bottom edge.
  const crimp = (top: number) =>
    box(x + 5, top, width - 10, 17, 0, lighter(color, 0.3)) +
    repeat(Math.floor(width / 9), index =>
      line(`M${x + 10 + index * 9} ${top + 2}v13`, darker(color, 0.2), 1.6),
    )
  return (
    shadow(x + width / 2, FLOOR, width * 0.56, 12) +
    shape(outline, color) +
    label(goods, [x + width * 0.07, y + 26, width * 0.86, height - 52]) +
    crimp(y) +
    crimp(bottom - 17) +
    shape(outline, 'url(#crinkle)')
  )
}

/**
 * A lid with faint vertical ribs 12 apart: a width of 78 gives 6. The ribs stop 6 short of the top
 * and bottom, so the height must be more than 12.
 */
const roundLid = (x: number, y: number, width: number, height: number, color: string) =>
  box(x, y, width, height, 7, color, 'round') +
  repeat(Math.floor(width / 12), index =>
    faint(0.18, line(`M${x + 8 + index * 12} ${y + 6}v${height - 12}`, '#000000', 2)),
  )

/**
 * Shared by two bottles. The neck runs from x 164 to 236 and starts at y 78, so a lid has to reach
 * a little below 78 to cover the open top edge.
 */
const bottleBody =
  'M164 78C164 118 106 126 104 176V344Q104 370 135 370H265Q296 370 296 344V176C294 126 236 118 236 78z'

/** A round pack with straight walls and a label all around. */
const drum = (
  goods: Goods,
  x: number,
  y: number,
  width: number,
  height: number,
  color: string,
  margin: number,
) =>
  shadow(x + width / 2, FLOOR, width * 0.58, 12) +
  box(x, y, width, height, 12, color) +
  wrapped(goods, [x, y + margin, width, height - margin * 2]) +
  box(x, y, width, height, 12, 'url(#round)')

/**
 * Coordinates are fixed to suit a neck centred on x 200. The white collar ends at y 112 and has to
 * overlap a body whose neck starts at 108. The head is painted after the collar and hides its top.
 */
const trigger = (color: string) =>
  box(180, 78, 40, 34, 4, '#ffffff', 'round') +
  shape(
    'M150 26H236Q252 26 252 42V58Q252 66 242 66H222V84H180V62C168 62 160 58 154 52L138 86Q134 92 128 88L126 84L140 46H134Q126 46 126 38V32Q126 26 134 26z',
    color,
    'soft',
  ) +
  box(112, 30, 20, 13, 3, darker(color, 0.3), 'soft')

/**
 * The top edge at y 104 lies 2 above the end of the pump's collar at 106, so painting the flask
 * after the collar hides the joint.
 */
const flask = 'M110 120Q110 104 132 104H268Q290 104 290 120L300 340Q300 370 268 370H132Q100 370 100 340z'

/**
 * The keys are the names that drawPack accepts. An entry usually paints shadow, body, closure,
 * label and shading, but a closure comes before the body where the body should overlap it. Most
 * outlines end at y 370, just above FLOOR, and neighbouring parts overlap by a few units so that
 * no gap shows.
 */
const packs: Record<string, DrawPack> = {
  // The label frame runs from x 101 to 299 while the body spans 104 to 296, so the frame is cut to
  // the body outline to stop it sticking out. A sky tint gets its own fixed colour here.
  bottle: goods =>
    shadow(200, FLOOR, 120, 12) +
    shape(bottleBody, goods.tint === 'sky' ? '#d5edfa' : tintOf(goods), 'glass') +
    roundLid(161, 40, 78, 40, mainOf(goods)) +
    cut(bottleBody, wrapped(goods, [101, 164, 198, 172])) +
    shape(bottleBody, 'url(#round)'),
  // The body stays off-white whatever the tint. The label starts at y 150, where the shoulder is
  // still widening, so it depends on the cut to follow the curve.
  bottleWhite: goods =>
    shadow(200, FLOOR, 120, 12) +
    shape(bottleBody, '#fbfaf7') +
    roundLid(156, 38, 88, 44, mainOf(goods)) +
    cut(bottleBody, wrapped(goods, [99, 150, 203, 196])) +
    shape(bottleBody, 'url(#round)'),
  bottleGlass: goods => {
    // The walls are straight only below y 206. The label is narrower than the body, 115 to 285
    // against 102 to 298, which leaves glass showing at both sides.
    const body =
      'M172 76V124C172 150 102 158 102 206V342Q102 370 135 370H265Q298 370 298 342V206C298 158 228 150 228 124V76z'
    return (
      shadow(200, FLOOR, 118, 12) +
      shape(body, tintOf(goods), 'glass') +
      roundLid(165, 40, 70, 38, mainOf(goods)) +
      cut(body, wrapped(goods, [115, 196, 170, 156], 8)) +
      shape(body, 'url(#round)')
    )
  },
  bottleFlip: goods => {
    // The cap ends at y 94 and the body starts at 92, so the body must come after the cap to cover
    // its lower edge. The thin dark bar at y 74 marks the seam in the cap.
    const body = 'M98 118Q98 92 132 92H268Q302 92 302 118L295 344Q292 370 262 370H138Q108 370 105 344z'
    return (
      shadow(200, FLOOR, 120, 12) +
      box(138, 42, 125, 52, 12, mainOf(goods), 'round') +
      box(138, 74, 125, 3, 0, darker(mainOf(goods), 0.3)) +
      shape(body, ground(goods)) +
      label(goods, [115, 106, 170, 246]) +
      shape(body, 'url(#round)')
    )
  },
  squeeze: goods => {
    // The waist is narrowest near y 221, where the left side comes in to x 105.25. The label
    // starts at 107 and ends at 292, just inside the waist, so a wider label would be clipped
    // there first.
    const body =
      'M139 96C100 106 93 140 100 176C107 212 107 232 100 262C93 300 93 340 107 360Q115 370 129 370H271Q285 370 293 360C307 340 307 300 300 262C293 232 293 212 300 176C307 140 300 106 261 96z'
    return (
      shadow(200, FLOOR, 120, 12) +
      shape(body, lighter(tintOf(goods), 0.15), 'glass') +
      box(166, 34, 68, 30, 9, '#ffffff', 'round') +
      box(154, 60, 93, 40, 8, mainOf(goods), 'round') +
      cut(body, wrapped(goods, [107, 132, 185, 200], 20)) +
      shape(body, 'url(#round)')
    )
  },
  spray: goods => {
    // The neck starts at y 108 to meet the collar drawn by trigger, which is painted after the
    // body. Moving the neck means moving the collar too.
    const body =
      'M171 108H229C237 140 302 146 302 196V344Q302 370 271 370H129Q98 370 98 344V196C98 146 163 140 171 108z'
    return (
      shadow(200, FLOOR, 120, 12) +
      shape(body, lighter(tintOf(goods), 0.25), 'glass') +
      trigger(mainOf(goods)) +
      cut(body, wrapped(goods, [105, 178, 190, 178], 10)) +
      shape(body, 'url(#round)')
    )
  },
  pump: goods => {
    // The nozzle, stem, collar and flask are painted from top to bottom, each covering the end of
    // the one before: the stem ends at 68 under the collar, which starts at 64.
    const main = mainOf(goods)
    return (
      shadow(200, FLOOR, 122, 12) +
      shape('M125 22H218Q228 22 228 30V40H172Q150 40 138 48L122 44V28Q122 22 125 22z', main, 'soft') +
      box(191, 38, 18, 30, 2, lighter(main, 0.4), 'round') +
      box(158, 64, 85, 42, 8, main, 'round') +
      shape(flask, ground(goods)) +
      label(goods, [115, 118, 170, 236]) +
      shape(flask, 'url(#round)')
    )
  },
  angleBottle: goods => {
    // The neck is cut at a slant from 132, 62 to 195, 40. The cap has the same tilt and is painted
    // first, so the body hides its lower edge.
    const body =
      'M132 62L195 40L228 92C285 104 305 140 305 186V344Q305 370 272 370H128Q95 370 95 344V200C95 154 128 132 155 112z'
    return (
      shadow(200, FLOOR, 122, 12) +
      shape('M102 46L165 20L195 60L135 84z', mainOf(goods), 'soft') +
      shape(body, ground(goods)) +
      label(goods, [110, 150, 180, 206]) +
      shape(body, 'url(#round)')
    )
  },
  laundryJug: goods => {
    // The body spans x 84 to 330, which is why the shadow is centred on 207 and not on 200.
    const body =
      'M112 120C112 96 132 88 158 88H262C318 88 330 130 330 178V342Q330 370 302 370H112Q84 370 84 342V176C84 150 112 146 112 120z'
    // The opening of the handle starts at x 272 and the label ends at 98 + 172 = 270, so widening
    // the label would run it into the hole. The hole is painted after the shading, first in white
    // and then in the darkened ground colour.
    const hole = 'M272 128C302 128 306 150 306 176V208Q306 220 294 220Q284 220 282 208L272 150z'
    return (
      shadow(207, FLOOR, 142, 14) +
      shape(body, ground(goods)) +
      roundLid(122, 32, 96, 60, mainOf(goods)) +
      label(goods, [98, 134, 172, 224]) +
      shape(body, 'url(#round)') +
      shape(hole, '#ffffff') +
      shape(hole, darker(ground(goods), 0.35), 'soft')
    )
  },
  jug: goods => {
    // The label ends at x 266 to leave the space on the right to the handle, a stroked curve that
    // bends out from 258 and comes back to 270.
    const body =
      'M152 92H232C236 116 306 116 306 176V344Q306 370 280 370H120Q94 370 94 344V176C94 130 148 128 152 92z'
    return (
      shadow(200, FLOOR, 120, 13) +
      shape(body, lighter(tintOf(goods), 0.1), 'glass') +
      roundLid(150, 48, 84, 46, mainOf(goods)) +
      `<path d="M258 142C300 142 304 200 270 206" fill="none" stroke="${darker(tintOf(goods), 0.2)}" stroke-width="9" stroke-linecap="round"/>` +
      cut(body, wrapped(goods, [104, 164, 162, 190], 10)) +
      shape(body, 'url(#round)')
    )
  },
  // The rim is 3 wider than the body on each side and sits between dome and body: it covers the
  // dome's base at y 92, and the body covers the rim's last 2 units.
  aerosol: goods =>
    shadow(200, FLOOR, 107, 11) +
    shape(
      'M130 92C130 66 156 60 162 58V34Q162 26 174 26H226Q238 26 238 34V58C244 60 270 66 270 92z',
      mainOf(goods),
      'round',
    ) +
    box(113, 88, 174, 10, 4, '#cfd6db', 'round') +
    box(116, 96, 168, 274, 8, ground(goods)) +
    label(goods, [128, 112, 145, 244]) +
    box(116, 96, 168, 274, 8, 'url(#round)'),
  // The label leaves 20 units of bare metal above and below: it runs from 104 to 350 on a body
  // from 84 to 370. The ovals of the top come after the shading so that it doesn't darken them.
  can: goods =>
    shadow(200, FLOOR, 134, 14) +
    box(78, 84, 245, 286, 14, '#cfd6db') +
    wrapped(goods, [78, 104, 245, 246]) +
    box(78, 84, 245, 286, 14, 'url(#round)') +
    oval(200, 88, 122, 15, '#e6ebee', 'soft') +
    oval(200, 88, 106, 11, '#c3cbd1', 'soft'),
  // The outer lid oval reaches down to 214 + 34 = 248 in the middle, below the label's top edge at
  // 234. Painting it after the label gives that edge its curve. The motif sits left of centre to
  // leave room for the ring.
  tin: goods =>
    shadow(200, FLOOR, 146, 15) +
    box(62, 208, 276, 162, 16, '#cfd6db') +
    wrapped(goods, [62, 234, 276, 122]) +
    box(62, 208, 276, 162, 16, 'url(#round)') +
    oval(200, 214, 138, 34, '#e6ebee', 'soft') +
    oval(200, 213, 122, 27, lighter(ground(goods), 0.1), 'soft') +
    motif(goods.motif, 170, 213, 44, goods.tint) +
    `<ellipse cx="246" cy="212" rx="20" ry="7" fill="none" stroke="#9aa3ab" stroke-width="5"/>`,
  drinkCan: goods => {
    // The ends taper from y 74 up and from 340 down. The label is slightly wider than the walls
    // and is cut to this outline, leaving metal at both ends.
    const body = 'M132 44H268L292 74V340L270 370H130L108 340V74z'
    return (
      shadow(200, FLOOR, 105, 12) +
      shape(body, '#cfd6db') +
      cut(body, wrapped(goods, [106, 70, 189, 272])) +
      shape(body, 'url(#round)') +
      oval(200, 45, 68, 8, '#e6ebee', 'soft') +
      oval(200, 45, 57, 5.6, '#b9c2c8')
    )
  },
  jar: goods =>
    shadow(200, FLOOR, 139, 14) +
    box(75, 112, 250, 258, 30, lighter(tintOf(goods), 0.05), 'glass') +
    roundLid(84, 66, 231, 52, mainOf(goods)) +
    wrapped(goods, [75, 146, 250, 192]) +
    box(75, 112, 250, 258, 30, 'url(#round)'),
  // The sides slope inwards, so the label must fit the narrow end: its left edge at 106 clears the
  // wall, which is at 94 by y 352. The rim comes after the shading and covers the body's top edge.
  tub: goods =>
    shadow(200, FLOOR, 122, 14) +
    shape('M78 128H322L306 352Q304 370 286 370H114Q96 370 94 352z', ground(goods)) +
    label(goods, [106, 140, 188, 218]) +
    shape('M78 128H322L306 352Q304 370 286 370H114Q96 370 94 352z', 'url(#round)') +
    box(68, 92, 264, 42, 12, mainOf(goods), 'round'),
  // The outer oval is wider than the opening, 132 against 125 from the centre, so it hides the
  // straight top edge of the cup.
  cup: goods =>
    shadow(200, FLOOR, 106, 12) +
    shape('M75 110H325L299 352Q297 370 277 370H123Q103 370 101 352z', ground(goods)) +
    label(goods, [110, 128, 180, 226]) +
    shape('M75 110H325L299 352Q297 370 277 370H123Q103 370 101 352z', 'url(#round)') +
    oval(200, 108, 132, 17, '#e6ebee', 'soft') +
    oval(200, 106, 119, 13, lighter(tintOf(goods), 0.4), 'soft'),
  // The slot comes last because it has to cover the lower edge of the wipe, which ends at y 62
  // within the slot's 58 to 67. The margin of 8 runs the label from 104 to 362.
  wipesTub: goods =>
    drum(goods, 94, 96, 211, 274, ground(goods), 8) +
    box(87, 60, 226, 46, 12, mainOf(goods), 'round') +
    shape('M171 62C176 34 190 50 198 28C210 44 226 34 229 62z', '#ffffff', 'soft') +
    box(152, 58, 96, 9, 4, lighter(mainOf(goods), 0.35), 'round'),
  // The lid reaches down to y 88 and the label starts at 78 + 4 = 82, so the lid hides its first 6
  // units.
  canister: goods =>
    drum(goods, 90, 78, 221, 292, ground(goods), 4) + box(82, 50, 237, 38, 10, mainOf(goods), 'round'),
  shaker: goods =>
    shadow(200, FLOOR, 109, 12) +
    box(99, 116, 203, 254, 18, lighter(tintOf(goods), 0.1), 'glass') +
    roundLid(106, 54, 187, 66, mainOf(goods)) +
    wrapped(goods, [99, 142, 203, 206]) +
    box(99, 116, 203, 254, 18, 'url(#round)'),
  pillBottle: goods =>
    shadow(200, FLOOR, 122, 13) +
    box(85, 126, 230, 244, 22, '#f7f9fb') +
    roundLid(102, 64, 197, 64, mainOf(goods)) +
    wrapped(goods, [85, 146, 230, 200]) +
    box(85, 126, 230, 244, 22, 'url(#round)'),
  tube: goods => {
    // The tube stands on its cap, so it narrows downwards and its shadow is smaller than a
    // bottle's. The label is sized for the lower end, where the body is only 156 wide.
    const body = 'M90 40H310L278 318H122z'
    return (
      shadow(200, FLOOR, 88, 10) +
      box(132, 316, 135, 54, 10, mainOf(goods), 'round') +
      shape(body, ground(goods)) +
      label(goods, [128, 64, 145, 240]) +
      shape(body, 'url(#round)') +
      box(85, 32, 230, 22, 3, lighter(ground(goods), 0.3), 'soft') +
      repeat(17, index => line(`M${118 + index * 10.4} 36v14`, darker(ground(goods), 0.14), 1.6))
    )
  },
  // The carton ends at y 276 to leave room for the tube lying in front. The tube is drawn around
  // the middle of its left end and then placed at 66, 326, so its own coordinates don't depend on
  // the carton.
  tubeBox: goods =>
    carton(goods, 34, 160, 310, 116, 24) +
    place(
      shape('M0 -30L212 -21V21L0 30z', '#ffffff') +
        plate(goods, [18, -19, 140, 38]) +
        shape('M0 -30L212 -21V21L0 30z', 'url(#under)') +
        box(-8, -31, 16, 62, 2, '#dfe6ea', 'soft') +
        box(212, -17, 46, 34, 6, mainOf(goods), 'under'),
      66,
      326,
    ),
  stick: goods =>
    shadow(200, FLOOR, 105, 12) +
    shape('M108 150C108 60 150 36 200 36C250 36 292 60 292 150z', mainOf(goods), 'round') +
    box(102, 146, 195, 224, 20, ground(goods)) +
    label(goods, [120, 158, 160, 196]) +
    box(102, 146, 195, 224, 20, 'url(#round)'),
  box: goods => carton(goods, 74, 54, 226, 316, 34),
  boxFlat: goods => carton(goods, 40, 96, 292, 274, 26),
  // With depth 26 the carton's top face reaches up to 196 - 10.92 = 185.08. The extra strip ends
  // at 184, just above it.
  boxLong: goods =>
    carton(goods, 22, 196, 330, 118, 26) + shape('M30 184H336L348 166H52z', '#dfe6eb', 'crinkle'),
  // The tissue is painted over the dark slot and its lower edge stays within the slot's oval, so
  // it seems to come out of the box.
  tissueBox: goods => {
    const color = ground(goods)
    return (
      shadow(200, FLOOR, 150, 15) +
      shape('M52 206L96 160H348L336 206z', lighter(color, 0.3)) +
      oval(198, 182, 74, 14, darker(color, 0.25)) +
      shape(
        'M140 184C150 130 130 96 168 74C180 96 196 60 226 66C214 100 262 120 250 184C220 194 170 194 140 184z',
        '#ffffff',
        'soft',
      ) +
      line('M176 104C172 134 176 160 184 182M214 100C212 130 220 156 226 180', '#d9e2ea', 3) +
      shape('M336 206L348 160V328L336 370z', darker(color, 0.25)) +
      box(52, 206, 284, 164, 4, color) +
      label(goods, [66, 214, 256, 148]) +
      box(52, 206, 284, 164, 4, 'url(#soft)')
    )
  },
  // This entry draws a carton with a sloping top and a round cap, and doesn't use the carton
  // helper, despite the shared name.
  carton: goods => {
    const color = ground(goods)
    return (
      shadow(206, FLOOR, 112, 13) +
      shape('M282 132L312 118V354L282 370z', darker(color, 0.28)) +
      shape('M102 132L122 72H262L282 132z', lighter(color, 0.25), 'soft') +
      shape('M262 72L282 132L312 118L282 66z', darker(color, 0.12)) +
      box(118, 46, 148, 28, 3, lighter(color, 0.1), 'soft') +
      circle(192, 104, 17, '#ffffff', 'ball') +
      circle(192, 101, 14, mainOf(goods), 'ball') +
      box(102, 132, 180, 238, 0, color) +
      label(goods, [111, 140, 162, 222]) +
      box(102, 132, 180, 238, 0, 'url(#soft)')
    )
  },
  bag: goods => pillow(goods, 76, 34, 248, 336),
  pouch: goods => {
    const color = ground(goods)
    // The label has to fit between the closing lines at y 62 and 67 and the bottom seam. That seam
    // curves up to 341.5 in the middle, and the label ends at 340.
    const body = 'M86 34H314C316 120 322 240 316 344Q314 370 296 370H104Q86 370 84 344C78 240 84 120 86 34z'
    return (
      shadow(200, FLOOR, 124, 13) +
      shape(body, color) +
      label(goods, [100, 74, 200, 266]) +
      box(86, 34, 228, 20, 2, lighter(color, 0.3)) +
      line('M86 62H314', darker(color, 0.22), 3) +
      line('M86 67H314', lighter(color, 0.35), 2) +
      faint(0.4, line('M90 352C150 338 250 338 310 352', darker(color, 0.3), 2.4)) +
      shape(body, 'url(#crinkle)')
    )
  },
  sack: goods => {
    const color = ground(goods)
    // The folded strip at the top comes after the crinkle, so it stays free of that texture and
    // covers the body's upper edge at y 56.
    const body = 'M88 56C84 120 72 220 80 340Q82 370 106 370H294Q318 370 320 340C328 220 316 120 312 56z'
    return (
      shadow(200, FLOOR, 132, 14) +
      shape(body, color) +
      label(goods, [100, 82, 200, 266]) +
      shape(body, 'url(#crinkle)') +
      box(82, 34, 236, 30, 4, lighter(color, 0.4), 'soft') +
      line('M88 50H312', mainOf(goods), 3)
    )
  },
  sleeve: goods => {
    const color = ground(goods)
    // The body ends at y 356, so the shadow lies at 360 instead of FLOOR. The two end flaps are
    // painted first, and the body covers their inner edges.
    const body =
      'M40 172C36 150 46 140 62 140H338C354 140 364 150 360 172V324C364 346 354 356 338 356H62C46 356 36 346 40 324z'
    return (
      shadow(200, 360, 168, 13) +
      shape('M18 150L52 144V352L18 346z', lighter(color, 0.25), 'crinkle') +
      shape('M382 150L348 144V352L382 346z', lighter(color, 0.1), 'crinkle') +
      shape(body, color) +
      label(goods, [58, 150, 286, 196]) +
      shape(body, 'url(#under)')
    )
  },
  bar: goods => {
    const color = ground(goods)
    // The bar is drawn around 0, 0, shadow included, so that place moves and turns it as one
    // piece.
    return place(
      shadow(0, 76, 178, 12) +
        shape(
          'M-186 -62L-150 -58V58L-186 62L-180 46L-186 30L-180 14L-186 0L-180 -16L-186 -32L-180 -48z',
          '#dfe6eb',
          'crinkle',
        ) +
        shape(
          'M186 -62L150 -58V58L186 62L180 46L186 30L180 14L186 0L180 -16L186 -32L180 -48z',
          '#cfd6db',
          'crinkle',
        ) +
        box(-160, -66, 320, 132, 8, color) +
        label(goods, [-150, -60, 300, 120]) +
        box(-160, -66, 320, 132, 8, 'url(#under)'),
      200,
      210,
      1,
      -9,
    )
  },
  softPack: goods => {
    const color = ground(goods)
    // The sides and ends bow outwards: the top edge rises from y 118 to 107.5 in the middle. The
    // label stays within the corner heights.
    const body =
      'M58 118C90 104 310 104 342 118C354 180 354 300 342 356C310 374 90 374 58 356C46 300 46 180 58 118z'
    return (
      shadow(200, FLOOR, 156, 14) +
      shape(body, color) +
      label(goods, [74, 124, 252, 232]) +
      shape(body, 'url(#crinkle)') +
      faint(0.5, line('M62 126C100 140 300 140 338 126', '#ffffff', 4))
    )
  },
  rollPack: goods => {
    const color = ground(goods)
    // The wrapper's front is made by replacing the start of this path with a wavy top. replace
    // returns the text unchanged when it finds no match, so an edit here must be repeated in the
    // search string, or a straight top would cover most of the rolls. The crinkle uses the
    // unchanged outline and so lies over the rolls too.
    const body = 'M52 96Q52 76 72 76H328Q348 76 348 96V350Q348 370 328 370H72Q52 370 52 350z'
    // The wave dips to about y 104 near x 102, 200 and 298, the centres used for the rolls. Each
    // roll reaches down to 102, so its end stays visible.
    const roll = (x: number) =>
      oval(x, 82, 47, 20, '#ffffff', 'soft') + oval(x, 82, 16, 7, '#c9b493') + oval(x, 83, 12, 5, '#8f7a5a')
    return (
      shadow(200, FLOOR, 160, 14) +
      shape('M52 96C52 70 348 70 348 96z', '#f4f8fc') +
      [102, 200, 298].map(roll).join('') +
      shape(
        body.replace(
          'M52 96Q52 76 72 76H328Q348 76 348 96',
          'M52 92C84 108 120 108 151 94C184 108 216 108 249 94C280 108 316 108 348 92',
        ),
        color,
      ) +
      label(goods, [68, 116, 264, 238]) +
      faint(0.5, line('M150 98V366M250 98V366', '#ffffff', 5)) +
      shape(body, 'url(#crinkle)')
    )
  },
  // The bottles stand 50 apart: index 0 starts at x 55 and index 5 ends at 345, inside the
  // wrapper's 42 to 358. The wrapper hides them from y 116 down, while the crinkle starts at 60 to
  // cover the caps as well.
  bundle: goods => {
    const color = ground(goods)
    const lid = mainOf(goods)
    return (
      shadow(200, FLOOR, 160, 14) +
      repeat(
        6,
        index =>
          box(55 + index * 50, 76, 40, 60, 14, lighter(tintOf(goods), 0.55), 'glass') +
          box(61 + index * 50, 60, 28, 22, 5, lid, 'round'),
      ) +
      box(42, 116, 316, 254, 18, color) +
      label(goods, [60, 126, 280, 232]) +
      faint(
        0.35,
        repeat(5, index => line(`M${95 + index * 53} 120V366`, '#ffffff', 3)),
      ) +
      box(42, 60, 316, 310, 18, 'url(#crinkle)')
    )
  },
  packet: goods =>
    shadow(200, FLOOR, 114, 11) +
    box(81, 46, 238, 324, 5, ground(goods)) +
    label(goods, [94, 62, 211, 296]) +
    box(81, 46, 238, 324, 5, 'url(#soft)'),
  candle: goods => {
    // The glass is painted twice, as a body behind the wax and as a sheen over everything. The
    // label gets the colour of the paper box behind it as an extra argument, since it doesn't lie
    // on the ground colour here.
    const wax = tintOf(goods)
    return (
      shadow(200, FLOOR, 140, 14) +
      box(74, 88, 253, 282, 26, lighter(wax, 0.35), 'glass') +
      box(85, 132, 230, 230, 18, lighter(wax, 0.12), 'soft') +
      oval(200, 134, 115, 12, lighter(wax, 0.45)) +
      line('M200 132V112', '#4a3b34', 5) +
      shape('M200 62C216 84 218 98 209 108Q200 116 191 108C182 98 184 84 200 62z', '#ffb629', 'soft') +
      shape('M200 84C207 94 208 102 203 106Q200 109 197 106C192 102 193 94 200 84z', '#fff3c4') +
      box(103, 166, 193, 168, 8, '#fffdf8', 'soft') +
      label(goods, [115, 174, 170, 152], '#fffdf8') +
      box(74, 88, 253, 282, 26, 'url(#glass)')
    )
  },
  card: goods => {
    // Text is set straight on the main colour, so its ink is chosen with inkOn(main) to stay
    // readable.
    const {main, accent} = lookOf(goods)
    // One outline serves as the fill, the cut for the middle panel and the shading. The panel runs
    // from y 116 to 306, and the motif is centred on it at 211. With a size given, the name gets
    // 36 units of height instead of 50 and ends at 349, just above the size at 350. The hanging
    // slot is white paint on top, not a real opening.
    const outline = roundedBox(74, 26, 252, 344, 14)
    return (
      shadow(200, FLOOR, 128, 12) +
      shape(outline, main) +
      cut(
        outline,
        shape('M74 116H326V306H74z', lighter(tintOf(goods), 0.78)) +
          box(74, 112, 252, 5, 0, accent) +
          box(74, 305, 252, 5, 0, accent),
      ) +
      wordmark(goods, [92, 56, 216, 50], inkOn(main), 46) +
      motif(goods.motif, 200, 211, 172, goods.tint) +
      box(84, 122, 232, 178, 16, 'url(#glass)') +
      writeIn(goods.name, [90, 313, 220, goods.size ? 36 : 50], 24, inkOn(main), {lines: 2}) +
      (goods.size ? writeIn(goods.size, [90, 350, 220, 15], 14, inkOn(main), {weight: 400}) : '') +
      shape(outline, 'url(#soft)') +
      shape(
        'M176 38H192A8 8 0 0 1 208 38H224Q229 43 224 48H208A8 8 0 0 1 192 48H176Q171 43 176 38z',
        '#ffffff',
      )
    )
  },
  // The product itself is drawn large instead of a pack. The tag comes after the string so that it
  // lies on top of anything it meets.
  tag: goods =>
    shadow(190, 352, 140, 15) +
    motif(goods.motif, 188, 194, 312, goods.tint) +
    line('M300 266C318 262 322 274 322 288', '#8d8378', 2.4) +
    hangTag(goods, 250, 290, 138),
  /** Products without a pack, drawn without their tag. */
  bare: goods => shadow(200, 352, 140, 15) + motif(goods.motif, 200, 194, 330, goods.tint),
  // The band comes after the motif because it has to lie across the product.
  sockBand: goods =>
    shadow(200, 356, 130, 13) + motif(goods.motif, 200, 200, 320, goods.tint) + hangTag(goods, 96, 216, 176),
}

/** Draws a product in its pack, in a square of 400 by 400. */
export const drawPack = (pack: string, goods: Goods) => {
  // The table's type accepts any string as a key, so a misspelt name passes the type check and
  // shows up only here.
  const draw = packs[pack]
  // An unlisted name such as crate gives undefined. Throwing here names the pack in the message,
  // where the call below would fail with a bare type error.
  if (!draw) throw new Error(`There is no pack ${pack}`)
  return draw(goods)
}
