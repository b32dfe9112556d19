/*
 * Composes the square pictures of products, categories, coupons and brands. Each function looks up
 * its data first and returns undefined if there is none; otherwise it joins pieces of markup over
 * a background, where later pieces cover earlier ones. `mostPopular` decides which products stand
 * for a category, coupon or brand.
 */
import type {Chain} from '../chains'
import {type CatalogueItem, catalogue, findItem} from '../data/catalogue'
import {categories, categoryTint} from '../data/categories'
import {couponGoods} from '../data/coupons'
import {darker, lighter, tints} from './colors'
import {pack, standing} from './goods'
import {lookOf, plate} from './label'
import {motif} from './motifs'
import {box, circle, picture, place, shadow} from './svg'

/** The product from the front, two of them ("-pair") or a close-up ("-close"). */
export const productPicture = (name: string) => {
  const [id, angle] = name.split('-')
  const item = findItem(id)
  if (!item) return undefined
  const ground = lighter(tints[item.tint], 0.82)
  // The second copy is larger and stands lower, at 568 instead of 520, so it seems nearer.
  if (angle === 'pair') {
    return picture(
      600,
      600,
      box(0, 0, 600, 600, 0, ground) +
        box(0, 452, 600, 148, 0, darker(ground, 0.06)) +
        standing(id, 196, 520, 420) +
        standing(id, 386, 568, 490),
    )
  }
  if (angle === 'close') {
    // At scale 2.7 the pack's 400 units become 1080, more than the picture holds. The offsets
    // leave roughly 93 to 315 across and 78 to 300 down in view.
    return picture(600, 600, box(0, 0, 600, 600, 0, '#ffffff') + place(pack(item), -250, -210, 2.7))
  }
  return picture(600, 600, box(0, 0, 600, 600, 0, '#ffffff') + place(pack(item), 0, 0, 1.5))
}

/**
 * Sorts a copy, since `sort` would reorder the caller's list. A missing popularity counts as 0.
 */
const mostPopular = (items: CatalogueItem[]) =>
  [...items].sort((one, other) => (other.extras.popularity ?? 0) - (one.extras.popularity ?? 0))

/** The app crops these pictures to circles, so the products are in the middle. */
export const categoryPicture = (id: string) => {
  const all = categories().flatMap(({childCategories = []}) => childCategories)
  const department = all.find(category => category.id === id)
  const parent = all.find(({childCategories = []}) => childCategories.some(child => child.id === id))
  if (!department && !parent) return undefined
  // For a subcategory `department` is undefined, so the list holds just its own id.
  const ids = [id, ...(department?.childCategories ?? []).map(child => child.id)]
  const goods = mostPopular(catalogue.filter(({category}) => ids.includes(category)))
  const ground = tints[categoryTint(id)]
  // A department shows two products, its subcategories only one.
  const shown = department ? [goods[1], goods[0]] : goods.slice(0, 1)
  // The most popular product of a department is drawn first, at 152; the second one overlaps it
  // from the right.
  return picture(
    400,
    400,
    box(0, 0, 400, 400, 0, lighter(ground, 0.55)) +
      circle(200, 200, 150, lighter(ground, 0.75)) +
      (shown.length > 1
        ? standing(shown[1].id, 152, 306, 206) + standing(shown[0].id, 252, 322, 206)
        : standing(shown[0].id, 200, 328, 262)),
  )
}

export const couponPicture = (id: string, chain: Chain) => {
  const goods = couponGoods(id)
  if (!goods) return undefined
  // An empty list is not the same as undefined: the coupon exists, but gets a shopping bag instead
  // of products.
  if (goods.length > 0) {
    // With one product `second` is undefined, and the first stands alone and larger.
    const [first, second] = mostPopular(goods)
    return picture(
      400,
      400,
      box(0, 0, 400, 400, 0, '#ffffff') +
        (second
          ? standing(second.id, 132, 330, 240) + standing(first.id, 248, 366, 286)
          : standing(first.id, 200, 366, 340)),
    )
  }
  return picture(
    400,
    400,
    box(0, 0, 400, 400, 0, '#ffffff') +
      shadow(200, 368, 120) +
      motif('shoppingBag', 200, 226, 290, chain.color) +
      motif('coupon', 292, 110, 170, 'red'),
  )
}

/**
 * Any product of the brand will do here, because `lookOf` reads nothing but its brand.
 */
export const brandPicture = (brand: string) => {
  const item = catalogue.find(other => other.brand === brand)
  if (!item) return undefined
  const {main, label} = lookOf(item)
  const ground = label === 'clean' ? '#ffffff' : lighter(main, 0.82)
  return picture(
    400,
    400,
    box(0, 0, 400, 400, 0, ground) +
      plate(item, [58, 100, 284, 92]) +
      standing(mostPopular(catalogue.filter(other => other.brand === brand))[0].id, 200, 366, 170),
  )
}
