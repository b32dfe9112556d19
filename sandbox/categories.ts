/*
 * Answers category requests from the state's category tree. Both handlers check the catalog before
 * they search, and a category at any depth can be found by its id. The answer holds its whole
 * subtree.
 */
import type {CategoryData} from './data/types'
import {type Handler, ok, Refusal, type Route} from './router'
import type {State} from './state'

/**
 * `Required` reaches only the top level, so the children are typed again as full records.
 */
type CategoryRecord = Omit<Required<CategoryData>, 'childCategories'> & {childCategories: CategoryRecord[]}

const record = (category: CategoryData): CategoryRecord => ({
  id: category.id,
  name: category.name,
  dimensionId: category.dimensionId,
  image: category.image,
  isCouponMapped: category.isCouponMapped ?? false,
  childCategories: (category.childCategories ?? []).map(record),
})

/**
 * Depth first, parent before children: a match ends the search, so its own subtree and later
 * siblings aren't looked at.
 */
export const findCategory = (
  categories: readonly CategoryData[],
  fits: (category: CategoryData) => boolean,
): CategoryData | undefined => {
  for (const category of categories) {
    const found = fits(category) ? category : findCategory(category.childCategories ?? [], fits)
    if (found) return found
  }
  return undefined
}

/** The category's id and those of all categories below it. */
export const idsBelow = (category: CategoryData): string[] => [
  category.id,
  ...(category.childCategories ?? []).flatMap(idsBelow),
]

const byId = (state: State, id: string) =>
  findCategory(state.categories.all(), category => category.id === id)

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
  // An unknown id becomes an empty array, which `flatMap` drops. With no category 9, "5, 9,5"
  // returns category 5 twice.
  return ok(ids.flatMap(id => byId(state, id.trim()) ?? []).map(record))
}

export const categoryRoutes: Route[] = [
  ['GET', '/category-exp-svc/v1/categories', someCategories],
  ['GET', '/category-exp-svc/v1/categories/:id', oneCategory],
]
