/*
 * Answers requests for a shopper's favourite lists: reading, creating, renaming and deleting them,
 * and adding one product to or removing it from several lists at once. Each handler first finds
 * the account through owner and then works on its favoriteLists, so a change shows in the next
 * request. The order of that array matters, because the first list answers to the id 'default'.
 * Stored items hold only a product id and a date; names, prices and coupons are looked up anew for
 * each answer.
 */
import type {Account, FavoriteList} from '../accounts'
import {type Call, type Handler, noContent, ok, Refusal, type Route} from '../router'
import type {State} from '../state'
import {round} from './cart'
import {savingsOf} from './coupons'
import {createProductRecords, isDefaultList, listEntry, listsWith} from './productRecord'

const MOST_LISTS = 16
const MOST_ITEMS = 50
const LONGEST_NAME = 50

/** Requests for favourites contain no token. The id in the path or in a header identifies the shopper. */
const owner = (call: Call, state: State) => {
  // The id in the path wins. The header is read only when no account has that id, so an unknown id
  // in the path still works together with a known header.
  const account =
    state.accounts.byId(call.params.cid) ?? state.accounts.byId(String(call.headers.ciamuuid ?? ''))
  if (!account) throw new Refusal(401, 'Please log in to see your lists')
  return account
}

const findList = (account: Account, id: string) => {
  // 'default' is a position and not a stored id: it means whichever list is first at the moment.
  // An account without lists gets the 404 here too.
  const list =
    id === 'default' ? account.favoriteLists[0] : account.favoriteLists.find(other => other.favoriteId === id)
  if (!list) throw new Refusal(404, 'We could not find this list')
  return list
}

const productsOf = (
  state: State,
  account: Account,
  list: FavoriteList,
  storeId: string,
  withCoupons: boolean,
) => {
  const toRecord = createProductRecords(state, {account, storeId, withCoupons})
  // An item whose product is no longer in the catalogue is skipped, so the result can be shorter
  // than list.items. The order of the items is kept.
  return list.items.flatMap(({productId}) => state.products.get(productId) ?? []).map(toRecord)
}

const listRecord = (state: State, account: Account, list: FavoriteList, storeId: string) => {
  const products = productsOf(state, account, list, storeId, true)
  return {
    favoriteId: list.favoriteId,
    name: list.name,
    category: isDefaultList(account, list) ? ['default'] : [],
    itemCount: products.length,
    maxItemCount: MOST_ITEMS,
    products,
    weeklyDealsAvailable: products.some(({weeklyDeals}) => weeklyDeals.length > 0),
  }
}

const byName = (one: {name: string}, other: {name: string}) => one.name.localeCompare(other.name)

/**
 * The later of the creation date and the newest item's date, compared as text, which works for ISO
 * dates. A list made on 2026-01-01 with an item added on 2026-02-01 counts as changed in February.
 * Removing that item takes the list back to January.
 */
const lastChanged = ({madeOn = '', items}: FavoriteList) =>
  [madeOn, ...items.map(({addedOn}) => addedOn)].sort().at(-1) ?? ''

const getLists: Handler = (call, state) => {
  const account = owner(call, state)
  // Sorting works in place, so it needs a copy. Sorting the account's own array would change which
  // list is the default one.
  const lists = [...account.favoriteLists]
  const sortBy = call.query.get('sortBy')
  if (sortBy === 'NAME_ASC') lists.sort(byName)
  else if (sortBy === 'NAME_DESC') lists.sort((one, other) => byName(other, one))
  else lists.sort((one, other) => lastChanged(other).localeCompare(lastChanged(one)))
  return ok(lists.map(list => listRecord(state, account, list, call.query.get('storeId') ?? '')))
}

/**
 * Returns the trimmed name or refuses it. On renaming, own is the list itself, which is left out
 * of the comparison, so that "soup" can become "Soup". Another list called "SOUP" leads to a 409,
 * because case is ignored.
 */
const checkName = (account: Account, wanted: unknown, own?: FavoriteList) => {
  const name = String(wanted ?? '').trim()
  if (!name) throw new Refusal(400, 'Please enter a name for your list')
  if (name.length > LONGEST_NAME) throw new Refusal(400, `A name has at most ${LONGEST_NAME} characters`)
  const isTaken = account.favoriteLists.some(
    list => list !== own && list.name.toLowerCase() === name.toLowerCase(),
  )
  if (isTaken) throw new Refusal(409, 'You already have a list with this name')
  return name
}

const createList: Handler = (call, state) => {
  const account = owner(call, state)
  if (account.favoriteLists.length >= MOST_LISTS)
    throw new Refusal(400, `You can have up to ${MOST_LISTS} lists`)
  const name = checkName(account, call.body.name)
  // The new id is one above the highest number in use, not the count of lists: with L1 and L4
  // left, the next is L5, while the count would give L3 and could later meet an existing id. An id
  // without digits counts as 0, and an account without lists starts at L1.
  const numbers = account.favoriteLists.map(({favoriteId}) => Number(favoriteId.replace(/\D/g, '')) || 0)
  const favoriteId = `L${Math.max(0, ...numbers) + 1}`
  const list = {favoriteId, name, madeOn: new Date().toISOString(), items: []}
  account.favoriteLists.push(list)
  return ok(listRecord(state, account, list, ''))
}

const renameList: Handler = (call, state) => {
  const account = owner(call, state)
  const list = findList(account, call.params.listId)
  // checkName throws before the assignment, so a refused name leaves the list as it was.
  list.name = checkName(account, call.body.name, list)
  return ok(listRecord(state, account, list, ''))
}

const deleteList: Handler = (call, state) => {
  const account = owner(call, state)
  const list = findList(account, call.params.listId)
  // One list has to remain, because 'default' needs a first list to point to. An unknown id is
  // refused with 404 before this check.
  if (account.favoriteLists.length === 1) throw new Refusal(400, 'You cannot delete your last list')
  // The next one becomes the default list.
  account.favoriteLists = account.favoriteLists.filter(other => other !== list)
  return noContent
}

const getList: Handler = (call, state) => {
  const {params, query} = call
  const account = owner(call, state)
  const list = findList(account, params.listId)
  const storeId = query.get('storeId') ?? ''
  const withCoupons = query.get('excludeCoupons') !== 'true'
  // The items are sorted in a copy, which leaves the stored order alone. Without sortBy the
  // products are reversed further down and come newest first.
  const oldestFirst = {
    ...list,
    items: [...list.items].sort((one, other) => one.addedOn.localeCompare(other.addedOn)),
  }
  const products = productsOf(state, account, oldestFirst, storeId, withCoupons)
  const sortBy = query.get('sortBy')
  if (sortBy === 'NAME_ASC') products.sort(byName)
  else if (sortBy === 'NAME_DESC') products.sort((one, other) => byName(other, one))
  else if (sortBy !== 'LATELY_ADDED') products.reverse()

  // A list has no quantities, so each product counts once. One without a price adds 0.
  const subTotal = products.reduce((sum, {price}) => sum + (price?.displayPrice ?? 0), 0)
  const {clipped, unclipped} = savingsOf(
    products.flatMap(product => product.productCoupons.flatMap(({coupons}) => coupons)),
  )
  // Only clipped coupons lower the estimate, and it never drops below zero: 10.50 with 3.00
  // clipped gives 7.50, with 12.00 clipped it gives 0. Sums are rounded only here, so that
  // rounding errors don't add up.
  return ok({
    favoriteId: list.favoriteId,
    name: list.name,
    products,
    subTotal: round(subTotal),
    couponSavingTotal: round(clipped),
    unClippedSavingTotal: round(unclipped),
    estimatedTotal: round(Math.max(0, subTotal - clipped)),
  })
}

/** Only this endpoint returns its error message in `title`. */
const titled = (status: number, title: string) => new Refusal(status, title, {title})

/**
 * Finds the product and all lists before it changes anything, so one unknown id refuses the whole
 * request and leaves every list untouched. A full list is no such error: it is reported in the
 * answer while the other lists still get the product.
 */
const changeProduct: Handler = (call, state) => {
  const {productId} = call.params
  const account = owner(call, state)
  if (!state.products.get(productId)) throw titled(404, 'We could not find this product')
  const listsOf = (ids: unknown) =>
    [...new Set(Array.isArray(ids) ? ids : [])].map(id => {
      const list = account.favoriteLists.find(other => other.favoriteId === id)
      if (!list) throw titled(404, 'We could not find this list')
      return list
    })
  const holds = (list: FavoriteList) => list.items.some(item => item.productId === productId)
  const entry = (list: FavoriteList) => listEntry(account, list, productId)
  // Lists that don't change are reported neither as added to nor as removed from.
  const adding = listsOf(call.body.addToLists).filter(list => !holds(list))
  // Both selections are made before any change. A list named in both fields therefore lands in
  // just one of them: it loses the product if it holds it and gets it if not.
  const removing = listsOf(call.body.removeFromLists).filter(holds)

  // These entries are made while the lists still hold the product. After the next step they would
  // describe lists without it.
  const removedFromLists = removing.map(entry)
  for (const list of removing) list.items = list.items.filter(item => item.productId !== productId)
  // Must be worked out before the product is added. A list with 49 items has room, but looked at
  // afterwards it would have 50 and be reported as an error.
  const full = adding.filter(({items}) => items.length >= MOST_ITEMS)
  const free = adding.filter(list => !full.includes(list))
  for (const list of free) list.items = [...list.items, {productId, addedOn: new Date().toISOString()}]
  return ok({
    itemId: productId,
    addedToLists: free.map(entry),
    removedFromLists,
    addItemErrorLists: full.map(entry),
    updatedLists: listsWith(account, productId).map(entry),
    primaryFavoriteId: account.favoriteLists[0]?.favoriteId,
  })
}

export const favoriteRoutes: Route[] = [
  ['GET', '/profile-exp-svc/v1/users/:cid/favorites', getLists],
  ['POST', '/profile-exp-svc/v1/users/:cid/favorites', createList],
  ['POST', '/profile-exp-svc/v1/users/:cid/favorites/items/:productId', changeProduct],
  ['GET', '/profile-exp-svc/v1/users/:cid/favorites/:listId', getList],
  ['PUT', '/profile-exp-svc/v1/users/:cid/favorites/:listId', renameList],
  ['DELETE', '/profile-exp-svc/v1/users/:cid/favorites/:listId', deleteList],
]
