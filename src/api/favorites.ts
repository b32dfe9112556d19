/*
 * Reads, creates, renames and deletes shopping lists, and changes which lists a product is on.
 * Three repositories differ in the check on the response body: a list for all favourite lists, an
 * acknowledgement for a deletion, and no special check for the rest. Reading all lists and
 * changing a product take their headers from `favHeaders`, while the other calls derive them from
 * the request with `couponHeaders`.
 */
import {
  ADD_REMOVE_ITEM_TO_FAVORITE,
  CREATE_SHOPPING_LIST_API,
  GET_ALL_FAVORITE_LISTS,
  GET_SHOPPING_LIST_DETAIL_API,
  MANAGE_SHOPPING_LIST_API,
} from '@/config/urls'
import {AppRepository} from '@/network/AppRepository'
import {isAcknowledgement, isList} from '@/network/bodies'
import type {AddRemoveFavoriteResponse, FavoriteListRecord, ShoppingListDetailRecord} from '@/types/favorite'
import {couponHeaders, favHeaders} from '@/utils/couponStorage'
import {reportStorePassedOn} from './storePassedOn'

const repository = new AppRepository()
const commands = new AppRepository(isAcknowledgement)
const lists = new AppRepository(isList)

export type FavoriteListsRequest = {cid?: string; storeId?: string; sortVal?: string}
/**
 * Shared by creating, renaming and deleting. The first two send only `name` as the body, and
 * deleting ignores it.
 */
export type ShoppingListRequest = {cid?: string; name?: string; shopperToken?: string}
export type ShoppingListDetailRequest = {
  cid?: string
  /** "default" names the default list. */
  favoriteId?: string
  storeId?: string
  sortBy?: string
  excludeCoupons?: boolean
}
export type FavoriteProductChange = {
  cid?: string
  productId?: string
  /**
   * One request can do both: `addToLists: ['a']` with `removeFromLists: ['b']` asks to take the
   * product off b and put it on a.
   */
  requestBody: {addToLists?: string[]; removeFromLists?: string[]}
}

export const getAllFavoriteLists = async (request: FavoriteListsRequest) => {
  reportStorePassedOn('getAllFavoriteLists', request.storeId)
  return lists.getResponse<FavoriteListRecord[]>(GET_ALL_FAVORITE_LISTS(request), favHeaders())
}

export const createShoppingList = async (list: ShoppingListRequest) =>
  repository.postRequest<FavoriteListRecord>(
    CREATE_SHOPPING_LIST_API(list.cid),
    {name: list.name},
    couponHeaders(list),
  )

export const renameShoppingList = async (list: ShoppingListRequest, listId: string) =>
  repository.putRequest<FavoriteListRecord>(
    MANAGE_SHOPPING_LIST_API(list.cid, listId),
    {name: list.name},
    couponHeaders(list),
  )

/**
 * Has the same URL as renaming, so only the HTTP method tells the two apart. No list record is
 * expected back.
 */
export const deleteShoppingList = async (list: ShoppingListRequest, listId: string) =>
  commands.deleteRequest(MANAGE_SHOPPING_LIST_API(list.cid, listId), {headers: couponHeaders(list)})

export const getShoppingListDetail = async (request: ShoppingListDetailRequest) =>
  repository.getResponse<ShoppingListDetailRecord>(
    GET_SHOPPING_LIST_DETAIL_API(request),
    couponHeaders(request),
  )

export const addOrRemoveFavoriteProduct = async ({cid, productId, requestBody}: FavoriteProductChange) =>
  repository.postRequest<AddRemoveFavoriteResponse>(
    ADD_REMOVE_ITEM_TO_FAVORITE(cid, productId),
    requestBody,
    favHeaders(),
  )
