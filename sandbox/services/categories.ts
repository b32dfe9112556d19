/*
 * Serves the category tree and lets other services search it. Lookups flatten the nested tree with
 * withThoseBelow and search the flat list, and the replies are built by record, which copies a
 * category with its whole subtree. Both routes check the catalog parameter first and refuse with
 * 400 if it does not fit.
 */
import type {CategoryData} from '../data/types'
import {type Handler, ok, Refusal, type Route} from '../router'
import type {State} from '../state'

type CategoryRecord = Omit<Required<CategoryData>, 'childCategories'> & {childCategories: CategoryRecord[]}

/**
 * Calls itself for the children, so a leaf gets an empty list instead of a missing field.
 */
const record = (category: CategoryData): CategoryRecord => ({
  id: category.id,
  name: category.name,
  dimensionId: category.dimensionId,
  image: category.image,
  isCouponMapped: category.isCouponMapped ?? false,
  childCategories: (category.childCategories ?? []).map(record),
})

/**
 * Puts a category before its descendants: A with children B and C, and D under B, gives A, B, D,
 * C.
 */
const withThoseBelow = (category: CategoryData): CategoryData[] => [
  category,
  ...(category.childCategories ?? []).flatMap(withThoseBelow),
]

export const findCategory = (state: State, fits: (category: CategoryData) => boolean) =>
  state.categories.all().flatMap(withThoseBelow).find(fits)

/** The category's id and those of all categories below it. */
export const idsBelow = (category: CategoryData) => withThoseBelow(category).map(({id}) => id)

/** Names by id. */
export const categoryNames = (state: State) =>
  new Map(
    state.categories
      .all()
      .flatMap(withThoseBelow)
      .map(({id, name}) => [id, name]),
  )

const byId = (state: State, id: string) => findCategory(state, category => category.id === id)

const checkCatalogue = (query: URLSearchParams) => {
  if (query.get('catalog') !== 'kovex-2') throw new Refusal(400, 'Unknown catalog')
}

const oneCategory: Handler = ({params, query}, state) => {
  checkCatalogue(query)
  const category = byId(state, params.id)
  if (!category) throw new Refusal(404, 'We could not find this category')
  return ok(record(category))
}

const someCategories: Handler = ({query}, state) => {
  checkCatalogue(query)
  const ids = (query.get('ids') ?? '').split(',')
  // Unknown ids vanish because flatMap flattens the empty array; the others keep the order of the
  // request.
  return ok(ids.flatMap(id => byId(state, id.trim()) ?? []).map(record))
}

export const categoryRoutes: Route[] = [
  ['GET', '/category-exp-svc/v1/categories', someCategories],
  ['GET', '/category-exp-svc/v1/categories/:id', oneCategory],
]
