/*
 * Flattens the department rows into one list of items at load and indexes it by id. Rows are
 * positional, so `toItem` names their fields and turns 10601 into `KX10601`. `findItem` returns
 * undefined for an unknown id, while `itemOf` throws.
 */
import {beauty} from './catalogue/beauty'
import {cleaning} from './catalogue/cleaning'
import {baby, pets, toys} from './catalogue/family'
import {food} from './catalogue/food'
import {household} from './catalogue/household'
import {party, seasonal} from './catalogue/occasions'
import type {CatalogueRow, RowExtras} from './catalogue/row'
import {snacks} from './catalogue/snacks'
import {clothing, electronics, outdoor, stationery} from './catalogue/things'

export type CatalogueItem = {
  /** "KX" and the number. */
  id: string
  category: string
  brand: string
  name: string
  size: string
  price: number
  /** The names of drawings in sandbox/pictures, and their colour. */
  pack: string
  motif: string
  tint: string
  tagline: string
  extras: RowExtras
}

const toItem = ([
  number,
  category,
  brand,
  name,
  size,
  price,
  pack,
  motif,
  tint,
  tagline,
  extras = {},
]: CatalogueRow): CatalogueItem => ({
  id: `KX${number}`,
  category,
  brand,
  name,
  size,
  price,
  pack,
  motif,
  tint,
  tagline,
  extras,
})

/**
 * Built from the raw rows, so its prefix must stay the same as in `toItem`.
 */
export const edible = new Set([...food, ...snacks].map(([number]) => `KX${number}`))

/** All products of the chain, by department. */
export const catalogue: CatalogueItem[] = [
  food,
  snacks,
  cleaning,
  household,
  beauty,
  pets,
  baby,
  toys,
  seasonal,
  party,
  electronics,
  clothing,
  stationery,
  outdoor,
]
  .flat()
  .map(toItem)

/**
 * Numbers must be unique across departments: with a duplicate, the later item wins here, though
 * `catalogue` lists both.
 */
const byId = new Map(catalogue.map(item => [item.id, item]))

export const findItem = (id: string) => byId.get(id)

export const itemOf = (id: string) => {
  const item = findItem(id)
  if (!item) throw new Error(`The catalogue has no ${id}`)
  return item
}
