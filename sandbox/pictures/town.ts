import {seeded} from '../data/random'
import {box, line, shape} from './svg'

// One endless, made-up town. It is laid out on a square grid, in pixels of zoom 16, and then distorted.
type Point = [x: number, y: number]

const TILE = 256
const BLOCK = 64
const [LAND, GREEN, WATER] = ['#f1eee7', '#c9e6bd', '#a9d3ee']

// biome-ignore format: one kind of road a line
const roads = [
  {every: BLOCK,       fromZoom: 14, width: 7,  least: 0.7, color: '#ffffff', edge: '#e0dcd2'},
  {every: BLOCK * 8,   fromZoom: 12, width: 13, least: 1.2, color: '#ffffff', edge: '#d0cabd'},
  {every: BLOCK * 40,  fromZoom: 10, width: 17, least: 1.8, color: '#fde9a9', edge: '#e6cb7e'},
  {every: BLOCK * 320, fromZoom: 7,  width: 24, least: 1.4, color: '#fbc687', edge: '#e2a45c'},
]

/** The map is divided into squares with the side `every`, and this `share` of them contains a patch. */
type Patch = {every: number; fromZoom: number; share: number; color: string}

const woods: Patch[] = [
  {every: BLOCK * 2000, fromZoom: 4, share: 0.8, color: '#e3ecd6'},
  {every: BLOCK * 120, fromZoom: 8, share: 0.5, color: '#dbebcd'},
]

const parksAndLakes: Patch[] = [
  {every: BLOCK * 26, fromZoom: 11, share: 0.4, color: GREEN},
  {every: BLOCK * 14, fromZoom: 11, share: 0.12, color: WATER},
]

const RIVERS_EVERY = BLOCK * 110

const sway = (along: number) =>
  14_000 * Math.sin(along / 90_000) +
  2000 * Math.sin(along / 14_000) +
  260 * Math.sin(along / 1900 + 1) +
  28 * Math.sin(along / 310)

const bend = ([x, y]: Point): Point => [x + sway(y + x * 0.3), y + sway(x - y * 0.3 + 5000)]

/** The inverse of `bend`, found by iteration. */
const unbend = ([x, y]: Point) => {
  let guess: Point = [x, y]
  for (let round = 0; round < 40; round += 1) {
    const [bentX, bentY] = bend(guess)
    guess = [guess[0] + x - bentX, guess[1] + y - bentY]
  }
  return guess
}

/** The multiples of `step` that enclose a range. Neighbouring tiles get the same ones. */
const steps = (from: number, to: number, step: number) => {
  const first = Math.floor(from / step)
  return Array.from({length: Math.ceil(to / step) - first + 1}, (_, index) => (first + index) * step)
}

const viewOf = (zoom: number, column: number, row: number) => {
  const scale = 2 ** (zoom - 16)
  const span = TILE / scale
  const corners = [0, 1].flatMap(x => [0, 1].map(y => unbend([(column + x) * span, (row + y) * span])))
  const along = (axis: 0 | 1, step: number) => {
    const values = corners.map(corner => corner[axis])
    const margin = span / 8 + BLOCK
    return steps(Math.min(...values) - margin, Math.max(...values) + margin, step)
  }
  const toPixel = (point: Point) => {
    const [x, y] = bend(point)
    return `${(x * scale - column * TILE).toFixed(1)} ${(y * scale - row * TILE).toFixed(1)}`
  }
  return {
    zoom,
    scale,
    along,
    /** The length of the straight pieces that a curve consists of. */
    piece: span / 32,
    squares: (side: number) => along(0, side).flatMap(x => along(1, side).map((y): Point => [x, y])),
    path: (points: Point[]) => `M${points.map(toPixel).join('L')}`,
  }
}

type View = ReturnType<typeof viewOf>

const chanceAt = (name: string | number, [x, y]: Point) => {
  const random = seeded(`${name} ${x} ${y}`)
  random()
  return random
}

const drawPatches = ({zoom, scale, squares, path}: View, kinds: Patch[]) =>
  kinds
    .filter(({fromZoom}) => zoom >= fromZoom)
    .flatMap(({every, share, color}) =>
      squares(every).map(([x, y]) => {
        const random = chanceAt(every, [x, y])
        if (random() > share) return ''
        const [reach, turn] = [every * (0.1 + random() * 0.12), random() * 6]
        const [middleX, middleY] = [x, y].map(start => start + every * (0.32 + random() * 0.36))
        const shore = steps(0, 2 * Math.PI, Math.PI / (reach * scale > 20 ? 32 : 8)).map((angle): Point => {
          const radius =
            reach * (1 + 0.25 * Math.sin(2 * angle + turn) + 0.14 * Math.sin(3 * angle + 3 * turn))
          return [middleX + radius * Math.cos(angle), middleY + radius * Math.sin(angle)]
        })
        return shape(path(shore), color)
      }),
    )
    .join('')

/** Town parks fill whole blocks. */
const drawParks = ({squares, path}: View) =>
  squares(BLOCK * 4).map(([left, top]) => {
    const random = chanceAt('park', [left, top])
    if (random() > 0.2) return ''
    const [right, bottom] = [left, top].map(start => start + BLOCK * Math.ceil(random() * 2))
    const [across, down] = [steps(left, right, BLOCK), steps(top, bottom, BLOCK)]
    const fence = [
      ...across.map((x): Point => [x, top]),
      ...down.map((y): Point => [right, y]),
      ...across.reverse().map((x): Point => [x, bottom]),
      ...down.reverse().map((y): Point => [left, y]),
    ]
    return shape(path(fence), GREEN)
  })

/** Each block has room for nine houses. */
const drawHouses = ({squares, path}: View) => {
  const houses = squares(BLOCK).flatMap(([left, top]) => {
    const random = chanceAt('houses', [left, top])
    const lots = [10, 26, 42].flatMap(x => [10, 26, 42].map(y => [left + x, top + y]))
    return lots
      .filter(() => random() < 0.55)
      .map(([x, y]) => {
        const [right, bottom] = [x, y].map(start => start + 8 + random() * 5)
        // biome-ignore format: four corners
        return path([[x, y], [right, y], [right, bottom], [x, bottom]])
      })
  })
  return shape(houses.join(''), '#e3ded3')
}

const drawRivers = ({along, piece, path, scale}: View) =>
  along(0, RIVERS_EVERY).map(x => {
    const meander = (y: number) => 1700 * Math.sin(y / 2300 + x) + 300 * Math.sin(y / 420 + x)
    const course = along(1, piece).map((y): Point => [x + meander(y), y])
    return line(path(course), WATER, 130 * scale)
  })

/** Side streets run from corner to corner, and some are missing. */
const sideStreets = ({squares, path}: View) =>
  squares(BLOCK).flatMap(([x, y]) => {
    const random = chanceAt('street', [x, y])
    const ends: Point[] = [
      [x + BLOCK, y],
      [x, y + BLOCK],
    ]
    return ends.filter(() => random() < 0.74).map(end => path([[x, y], end]))
  })

const throughRoads = ({along, piece, path}: View, every: number) => {
  // When zoomed in, they have a point at each corner, where they meet the side streets.
  const step = Math.max(piece, BLOCK)
  return [
    ...along(0, every).map(x => path(along(1, step).map(y => [x, y]))),
    ...along(1, every).map(y => path(along(0, step).map(x => [x, y]))),
  ]
}

const drawRoads = (view: View) =>
  roads.map(({every, fromZoom, width, least, color, edge}) => {
    if (view.zoom < fromZoom) return ''
    const course = (every === BLOCK ? sideStreets(view) : throughRoads(view, every)).join('')
    const wide = Math.max(least, width * view.scale ** 0.7)
    return line(course, edge, wide + Math.min(1.4, wide / 2)) + line(course, color, wide)
  })

/** One tile of the map. Side streets end at parks and water; larger roads cross them. */
export const drawTile = (zoom: number, column: number, row: number) => {
  const view = viewOf(zoom, column, row)
  const [streets, ...largerRoads] = drawRoads(view)
  const layers = [
    box(0, 0, TILE, TILE, 0, LAND),
    drawPatches(view, woods),
    zoom >= 16 ? drawHouses(view) : '',
    streets,
    ...(zoom >= 12 ? drawParks(view) : []),
    drawPatches(view, parksAndLakes),
    ...(zoom >= 9 ? drawRivers(view) : []),
    ...largerRoads,
  ]
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${TILE}" height="${TILE}" viewBox="0 0 ${TILE} ${TILE}">${layers.join('')}</svg>`
}
