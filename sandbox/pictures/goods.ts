import {type CatalogueItem, itemOf} from '../data/catalogue'
import {drawPack} from './packs'
import {place} from './svg'

/** Packs stand a little above the lower edge of their square. */
const FLOOR = 372 / 400

export const pack = (item: CatalogueItem) => drawPack(item.pack, item)

/** The tag with the name is drawn only in the product's own picture. */
const staged = (item: CatalogueItem) => drawPack(item.pack === 'tag' ? 'bare' : item.pack, item)

/** Draws a product that stands on the line `floor`, with its middle at `x`. */
export const standing = (id: string, x: number, floor: number, size: number, turn = 0) =>
  place(place(staged(itemOf(id)), -size / 2, -size * FLOOR, size / 400), x, floor, 1, turn)

/** Draws a group of products: the first one in the middle and in front, the others beside and behind it. */
export const group = (ids: string[], x: number, floor: number, size: number) => {
  const spots = [
    [0, 0, 1],
    [-0.43, -0.04, 0.8],
    [0.43, -0.04, 0.8],
    [-0.8, -0.07, 0.66],
    [0.8, -0.07, 0.66],
  ]
  return ids
    .slice(0, spots.length)
    .map((id, index) => {
      const [aside, back, scale] = spots[index]
      return standing(id, x + aside * size, floor + back * size, size * scale)
    })
    .reverse()
    .join('')
}
