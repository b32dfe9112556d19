/*
 * Changes which favorite lists hold a product, and loads, creates, renames and deletes those
 * lists. Simple requests describe their steps to recordWorkflow, while changes and deletions write
 * out their own saga because they put additional actions. Numbers from nextNumber travel with the
 * data, so that the slice can tell a newer state from an older answer that arrives late. An
 * expired session is reported in addition to the failure of the request itself.
 */
import type {PayloadAction} from '@reduxjs/toolkit'
import {call, put} from 'redux-saga/effects'
import {
  addOrRemoveFavoriteProduct,
  createShoppingList,
  deleteShoppingList,
  getAllFavoriteLists,
  getShoppingListDetail,
  renameShoppingList,
} from '@/api/favorites'
import {getCidValue} from '@/config/configuration'
import {nextNumber} from '@/network/AppRepository'
import {STATUS_CODE} from '@/network/statusCodes'
import {
  normalizeAddRemoveFavoriteResponse,
  normalizeDeleteFavoriteLists,
  normalizeFetchAllFavoriteLists,
  normalizeShoppingListDetailContentResponse,
} from '@/normalize/favorites'
import {normalizeRecordResponse} from '@/normalize/result'
import {
  createFavoriteListAPICall,
  createFavoriteListFailure,
  createFavoriteListSuccess,
  deleteFavoriteListFailure,
  deleteFavoriteListSuccess,
  favoriteAPICall,
  favoriteAPIFailure,
  favoriteAPISuccess,
  fetchAllFavoritesAPICall,
  fetchAllFavoritesAPIFailure,
  fetchAllFavoritesAPISuccess,
  forgetFavoriteList,
  LIST_UPDATE_TYPE,
  membershipsAnswered,
  renameFavoriteListAPICall,
  renameFavoriteListFailure,
  renameFavoriteListSuccess,
  setRemovedFromList,
} from '@/slices/favorite'
import {
  shoppingListDetailContentAPICall,
  shoppingListDetailContentFailure,
  shoppingListDetailContentSuccess,
} from '@/slices/shoppingListDetailContent'
import type {AddRemoveFavoriteResponse, FavoriteListRecord} from '@/types/favorite'
import {getSortByValueForFavoriteList} from '@/utils/sortOptions'
import {getStoreId} from '@/utils/stores'
import {type DELETE_SHOPPING_LIST, type FAVORITE_PRODUCT_ACTION, FETCH_FAVORITE_LISTS_ACTION} from './actions'
import {recordWorkflow, reportExpiredSession, workflow} from './workflow'

/**
 * A missing or null list counts as 0. One added and none removed is ADD, none added and one
 * removed is REMOVE; the rest is CHANGE, such as 1 and 1 for a move, 2 and 0, or 0 and 0 when
 * nothing changed.
 */
const updateTypeOf = ({addedToLists, removedFromLists}: AddRemoveFavoriteResponse) => {
  const added = addedToLists?.length ?? 0
  const removed = removedFromLists?.length ?? 0
  if (added === 1 && removed === 0) return LIST_UPDATE_TYPE.ADD
  return added === 0 && removed === 1 ? LIST_UPDATE_TYPE.REMOVE : LIST_UPDATE_TYPE.CHANGE
}

/** Screens treat any string, even an empty one, as a failed request. */
const textOf = ({errorMessage = ''}: {errorMessage?: string}) => errorMessage

/**
 * The failure names the product even after a thrown error, which is why the first function also
 * takes the request. Its text is empty then, so the words of an internal error stay off the
 * screen.
 */
export const performFavoriteProduct = workflow(
  (_, {payload}) => favoriteAPIFailure({errorMessage: '', productId: payload.productId}),
  function* ({payload}: ReturnType<typeof FAVORITE_PRODUCT_ACTION>) {
    const {productId, addToLists, removeFromLists} = payload
    yield put(favoriteAPICall({productId, addToLists, removeFromLists}))
    const change = {cid: getCidValue(), productId, requestBody: {addToLists, removeFromLists}}
    const result = normalizeAddRemoveFavoriteResponse(yield call(addOrRemoveFavoriteProduct, change))
    if (!result.isSuccess) {
      const reported = reportExpiredSession(result)
      if (reported) yield put(reported)
      // A list may have been deleted on another device. With the current lists, the next press works.
      if (result.statusCode === STATUS_CODE.NOT_FOUND)
        yield call(fetchAllFavoriteLists, FETCH_FAVORITE_LISTS_ACTION())
      // Put last, after a 404 has loaded the lists again: call waits for that load, so the current
      // lists have been requested and answered before this change ends.
      yield put(favoriteAPIFailure({errorMessage: textOf(result), productId}))
      return
    }
    const {itemId, updatedLists, removedFromLists, primaryFavoriteId} = result.apiResponse
    // Without both the id and the lists there is no membership to store, but the success below is
    // still put, so the request ends either way.
    if (itemId && updatedLists) {
      const products = [{id: itemId, favorites: updatedLists, primaryFavoriteId}]
      // The number is taken after the answer, which makes it higher than that of any list load
      // already under way. If such a load took 5 and this change takes 6, the late answer with 5
      // counts as older.
      yield put(membershipsAnswered({products, number: nextNumber()}))
    }
    // Only ever sets the flag to true; a change without removals leaves it alone.
    if (removedFromLists?.length) yield put(setRemovedFromList(true))
    yield put(favoriteAPISuccess({responseData: result, updateType: updateTypeOf(result.apiResponse)}))
  },
)

/**
 * Builds the workflow anew for each request, because each one needs its own number. The number is
 * taken before the request is sent, so of two loads the one asked for last wins, whichever answer
 * arrives last.
 */
export const fetchAllFavoriteLists = (request: PayloadAction<{sortBy?: string} | undefined>) => {
  const sortBy = request.payload?.sortBy
  const number = nextNumber()
  return recordWorkflow({
    start: fetchAllFavoritesAPICall,
    // The sort order in the request comes first; without one, the value from
    // getSortByValueForFavoriteList is used.
    api: () =>
      getAllFavoriteLists({
        cid: getCidValue(),
        sortVal: sortBy || getSortByValueForFavoriteList(),
        storeId: getStoreId(),
      }),
    normalize: normalizeFetchAllFavoriteLists,
    success: responseData => fetchAllFavoritesAPISuccess({responseData, number}),
    failure: () => fetchAllFavoritesAPIFailure(),
    report: reportExpiredSession,
  })(request)
}

/**
 * The success action carries nothing of the new list, so a screen that needs its record has to get
 * it from another request.
 */
export const createShoppingListHandler = recordWorkflow({
  start: createFavoriteListAPICall,
  api: ({name}: {name: string}) => createShoppingList({cid: getCidValue(), name}),
  normalize: normalizeRecordResponse,
  success: () => createFavoriteListSuccess(),
  failure: result => createFavoriteListFailure({error: textOf(result), isError: true}),
  report: reportExpiredSession,
})

export const renameShoppingListHandler = recordWorkflow({
  start: renameFavoriteListAPICall,
  // The id goes in a separate argument, apart from the cid and the new name.
  api: ({name, favoriteId}: {name: string; favoriteId: string}) =>
    renameShoppingList({cid: getCidValue(), name}, favoriteId),
  normalize: normalizeRecordResponse<FavoriteListRecord>,
  success: responseData => renameFavoriteListSuccess({responseData}),
  failure: result => renameFavoriteListFailure({error: textOf(result)}),
  report: reportExpiredSession,
})

/**
 * Puts no action at the start, so the slice hears of a deletion only when it has ended. Unlike a
 * product change, a thrown error passes its message on to the slice.
 */
export const deleteShoppingListHandler = workflow(
  error => deleteFavoriteListFailure({error: error.message}),
  function* ({payload: {favoriteId}}: ReturnType<typeof DELETE_SHOPPING_LIST>) {
    const answer = yield call(deleteShoppingList, {cid: getCidValue()}, favoriteId)
    const result = normalizeDeleteFavoriteLists(answer)
    if (result.isSuccess) {
      // The list is forgotten before the success is put, so a screen that reacts to the success no
      // longer finds it. The number marks the deletion as later than loads that are still on their
      // way.
      yield put(forgetFavoriteList({favoriteId, number: nextNumber()}))
      yield put(deleteFavoriteListSuccess())
      return
    }
    const reported = reportExpiredSession(result)
    if (reported) yield put(reported)
    yield put(deleteFavoriteListFailure({error: textOf(result)}))
  },
)

/**
 * The payload goes to getShoppingListDetail as it is, so the request must already have the shape
 * that the API function takes.
 */
export const fetchShoppingListDetailContent = recordWorkflow({
  start: shoppingListDetailContentAPICall,
  api: getShoppingListDetail,
  normalize: normalizeShoppingListDetailContentResponse,
  success: shoppingListDetailContentSuccess,
  failure: shoppingListDetailContentFailure,
  report: reportExpiredSession,
})
