/*
 * Keeps the shopper's favorite lists and the progress of changes to them. A product change is held
 * as `pendingChange` from its start until its success or failure, while `membershipsAnswered`
 * records what responses say about each product's lists. Request numbers put the answers in order,
 * so that an old response can be told from a newer one. Creating, renaming and deleting a list
 * have their own outcome fields and resets. Two reducers, `membershipsAnswered` and
 * `forgetFavoriteList`, change the Immer draft; the others return a new object.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {NormalizedResult} from '@/normalize/result'
import type {AddRemoveFavoriteResponse, FavoriteChange, FavoriteListRecord} from '@/types/favorite'
import type {FavoriteListEntry, ProductRecord} from '@/types/product'
import {type Answers, keepLatest} from './latestAnswers'

/**
 * The members are numbers from 0, so `ADD` is falsy. Compare `listUpdateType` with null instead of
 * testing its truth.
 */
export enum LIST_UPDATE_TYPE {
  ADD,
  REMOVE,
  CHANGE,
}

/** Contained in the `category` field of the shopper's default list. */
export const defaultShoppingListKey = 'default'

/**
 * Looks for an exact entry in the array, so ['default', 'x'] matches and ['defaults'] does not. A
 * list without `category` is not the default one.
 */
export const isDefaultList = ({category}: {category?: string[]}) =>
  Boolean(category?.includes(defaultShoppingListKey))

/** Written but never read: `createFavoriteListLoading`, `renameFavoriteListLoading`. */
type FavoriteState = {
  favoriteProductLoading: boolean
  favoriteProductError?: string
  favoriteProductSuccess: boolean
  favoriteProductId?: string
  addedToLists: FavoriteListEntry[] | null
  removedFromLists: FavoriteListEntry[] | null
  listUpdateType: LIST_UPDATE_TYPE | null
  /**
   * Null until the first successful load, which differs from an empty array: a shopper without
   * lists.
   */
  listOfLists: FavoriteListRecord[] | null
  /** The number of the request that returned `listOfLists`. */
  listsNumber: number
  fetchAllFavoritesLoading: boolean
  /** Every list that holds the product after the last change. */
  updatedFavLists: FavoriteListEntry[] | null
  /** The lists that refused the product because they are full. */
  addItemErrorLists: FavoriteListEntry[] | null
  createFavoriteListLoading: boolean
  createFavoriteListError?: {error?: string; isError: boolean}
  createFavoriteListSuccess: boolean
  renameFavoriteListLoading: boolean
  renameFavoriteListError?: string
  renameFavoriteListSuccess: boolean
  renameFavoriteListData?: NormalizedResult<FavoriteListRecord>
  deleteFavoriteListError?: string
  deleteFavoriteListSuccess: boolean
  showListManipulationDrawer: boolean
  /** Whether the "saved to" sheet opens again when the list drawer closes. */
  showBottomFavoriteListOnCreate: boolean
  /** The list to which empty hearts add, as the latest response with products or with a change names it. */
  primaryFavoriteId?: string
  /**
   * The number of the response that set `primaryFavoriteId`. It starts at 0, so a first response
   * with a positive number is accepted.
   */
  primaryNumber: number
  isRemovedFromList: boolean
  /** The change that is being sent. Hearts show it before the response arrives. */
  pendingChange?: FavoriteChange
  /** The latest known lists of each product. Loaded product records may be older. */
  confirmedLists: Answers<FavoriteListEntry[]>
  /** The number of each list's deletion. Responses to earlier requests may still contain the list. */
  deletedLists: Record<string, number | undefined>
}

const initialState: FavoriteState = {
  favoriteProductLoading: false,
  favoriteProductError: undefined,
  favoriteProductSuccess: false,
  favoriteProductId: undefined,
  addedToLists: null,
  removedFromLists: null,
  listUpdateType: null,
  listOfLists: null,
  listsNumber: 0,
  fetchAllFavoritesLoading: false,
  updatedFavLists: null,
  addItemErrorLists: null,
  createFavoriteListLoading: false,
  createFavoriteListError: undefined,
  createFavoriteListSuccess: false,
  renameFavoriteListLoading: false,
  renameFavoriteListError: undefined,
  renameFavoriteListSuccess: false,
  renameFavoriteListData: undefined,
  deleteFavoriteListError: undefined,
  deleteFavoriteListSuccess: false,
  showListManipulationDrawer: false,
  showBottomFavoriteListOnCreate: false,
  primaryFavoriteId: undefined,
  primaryNumber: 0,
  isRemovedFromList: false,
  pendingChange: undefined,
  confirmedLists: {},
  deletedLists: {},
}

/** What a response says about a product's lists. */
export type ProductMemberships = Required<Pick<ProductRecord, 'id' | 'favorites'>> &
  Pick<ProductRecord, 'primaryFavoriteId'>

type Answer<Data> = {responseData: NormalizedResult<Data>}

/**
 * Names the error explicitly as undefined, so that spreading it over the state removes an old
 * error.
 */
const noCreation = {
  createFavoriteListLoading: false,
  createFavoriteListError: undefined,
  createFavoriteListSuccess: false,
}

const slice = createSlice({
  name: 'favorite',
  initialState,
  reducers: {
    // Clears the previous outcome, so that a result seen later belongs to this change. Without a
    // payload no change is pending, and hearts have nothing to show early. `updatedFavLists` and
    // `addItemErrorLists` keep their values until a success replaces them.
    favoriteAPICall: (state, {payload}: PayloadAction<FavoriteChange | undefined>) => ({
      ...state,
      pendingChange: payload,
      favoriteProductLoading: true,
      favoriteProductSuccess: false,
      favoriteProductError: undefined,
      favoriteProductId: undefined,
      addedToLists: null,
      removedFromLists: null,
      listUpdateType: null,
    }),
    favoriteAPISuccess: (
      state,
      {payload}: PayloadAction<Answer<AddRemoveFavoriteResponse> & {updateType: LIST_UPDATE_TYPE}>,
    ) => {
      // Fields missing from the response become null below, so readers need to check for one empty
      // value only.
      const answer = payload.responseData.apiResponse
      return {
        ...state,
        pendingChange: undefined,
        favoriteProductLoading: false,
        favoriteProductSuccess: true,
        favoriteProductError: undefined,
        favoriteProductId: answer.itemId,
        addedToLists: answer.addedToLists ?? null,
        removedFromLists: answer.removedFromLists ?? null,
        addItemErrorLists: answer.addItemErrorLists ?? null,
        updatedFavLists: answer.updatedLists ?? null,
        listUpdateType: payload.updateType,
      }
    },
    // Clearing `pendingChange` takes back what the hearts showed early. The product's id comes
    // from the caller, since there is no response to read it from.
    favoriteAPIFailure: (state, {payload}: PayloadAction<{errorMessage?: string; productId?: string}>) => ({
      ...state,
      pendingChange: undefined,
      favoriteProductLoading: false,
      favoriteProductSuccess: false,
      favoriteProductError: payload.errorMessage,
      favoriteProductId: payload.productId,
      addedToLists: null,
      removedFromLists: null,
    }),
    /** After every response that contains products with their lists, and every change of a product's lists. */
    membershipsAnswered: (
      state,
      {payload: {products, number}}: PayloadAction<{products: ProductMemberships[]; number: number}>,
    ) => {
      // Runs before the early return below, so the products' lists are recorded even if the
      // primary list is not updated.
      for (const {id, favorites} of products) keepLatest(state.confirmedLists, id, {value: favorites, number})
      // If the products name different lists, each heart follows its own.
      const [primaryFavoriteId, ...others] = new Set(
        products.flatMap(product => product.primaryFavoriteId ?? []),
      )
      // Products without a primary list are skipped, and equal ids count once: 'a', 'a' and
      // undefined give 'a', while 'a' and 'b' leave the state as it is. An equal number passes:
      // with `primaryNumber` 7, an answer numbered 7 is accepted and one numbered 6 is ignored.
      if (!primaryFavoriteId || others.length > 0 || number < state.primaryNumber) return
      state.primaryFavoriteId = primaryFavoriteId
      // Must be stored together with the id, or an older response could later replace it.
      state.primaryNumber = number
    },
    setRemovedFromList: (state, {payload}: PayloadAction<boolean>) => ({
      ...state,
      isRemovedFromList: payload,
    }),

    fetchAllFavoritesAPICall: state => ({...state, fetchAllFavoritesLoading: true}),
    // Stores the lists as they came, even one that `forgetFavoriteList` has already removed. A
    // reader can find it by comparing `listsNumber` with the list's number in `deletedLists`.
    fetchAllFavoritesAPISuccess: (
      state,
      {payload}: PayloadAction<Answer<FavoriteListRecord[]> & {number: number}>,
    ) => ({
      ...state,
      listOfLists: payload.responseData.apiResponse,
      listsNumber: payload.number,
      fetchAllFavoritesLoading: false,
    }),
    // Keeps the lists loaded earlier and their number.
    fetchAllFavoritesAPIFailure: state => ({...state, fetchAllFavoritesLoading: false}),

    // The loading flag must follow `noCreation`, which contains it as false.
    createFavoriteListAPICall: state => ({...state, ...noCreation, createFavoriteListLoading: true}),
    createFavoriteListSuccess: state => ({
      ...state,
      createFavoriteListLoading: false,
      createFavoriteListSuccess: true,
    }),
    createFavoriteListFailure: (state, {payload}: PayloadAction<{error?: string; isError: boolean}>) => ({
      ...state,
      ...noCreation,
      createFavoriteListError: {error: payload.error, isError: payload.isError},
    }),
    resetCreateFavoriteList: state => ({...state, ...noCreation}),

    // Unlike the start of a creation, this leaves the previous outcome in place, so use
    // `resetRenameFavoriteList` between two renames.
    renameFavoriteListAPICall: state => ({...state, renameFavoriteListLoading: true}),
    renameFavoriteListSuccess: (state, {payload}: PayloadAction<Answer<FavoriteListRecord>>) => ({
      ...state,
      renameFavoriteListLoading: false,
      renameFavoriteListSuccess: true,
      renameFavoriteListData: payload.responseData,
    }),
    renameFavoriteListFailure: (state, {payload}: PayloadAction<{error?: string}>) => ({
      ...state,
      renameFavoriteListLoading: false,
      renameFavoriteListError: payload.error,
      renameFavoriteListSuccess: false,
    }),
    // `renameFavoriteListData` survives the reset, so its presence does not prove that a rename
    // has just succeeded.
    resetRenameFavoriteList: state => ({
      ...state,
      renameFavoriteListLoading: false,
      renameFavoriteListError: undefined,
      renameFavoriteListSuccess: false,
    }),

    // Only reports the outcome. Removing the list from the state is the work of
    // `forgetFavoriteList`.
    deleteFavoriteListSuccess: state => ({...state, deleteFavoriteListSuccess: true}),
    forgetFavoriteList: (
      state,
      {payload: {favoriteId, number}}: PayloadAction<{favoriteId: string; number: number}>,
    ) => {
      // Recorded even if the lists are not loaded yet, because a response to an earlier request
      // may still bring the deleted list.
      state.deletedLists[favoriteId] = number
      // If `listOfLists` is null, `&&=` assigns nothing and it stays null, still meaning "not
      // loaded".
      state.listOfLists &&= state.listOfLists.filter(list => list.favoriteId !== favoriteId)
    },
    deleteFavoriteListFailure: (state, {payload}: PayloadAction<{error?: string}>) => ({
      ...state,
      deleteFavoriteListError: payload.error,
      deleteFavoriteListSuccess: false,
    }),
    // Clears the rename error as well, but not the rename's success flag.
    resetDeleteFavoriteList: state => ({
      ...state,
      renameFavoriteListError: undefined,
      deleteFavoriteListError: undefined,
      deleteFavoriteListSuccess: false,
    }),

    showManipulationDrawerAction: (state, {payload}: PayloadAction<boolean>) => ({
      ...state,
      showListManipulationDrawer: payload,
    }),
    showBottomFavoriteListOnCreateAction: (state, {payload}: PayloadAction<boolean>) => ({
      ...state,
      showBottomFavoriteListOnCreate: payload,
    }),
  },
})

export const favoriteReducer = slice.reducer
export const {
  favoriteAPICall,
  favoriteAPISuccess,
  favoriteAPIFailure,
  membershipsAnswered,
  setRemovedFromList,
  fetchAllFavoritesAPICall,
  fetchAllFavoritesAPISuccess,
  fetchAllFavoritesAPIFailure,
  createFavoriteListAPICall,
  createFavoriteListSuccess,
  createFavoriteListFailure,
  resetCreateFavoriteList,
  renameFavoriteListAPICall,
  renameFavoriteListSuccess,
  renameFavoriteListFailure,
  resetRenameFavoriteList,
  deleteFavoriteListSuccess,
  forgetFavoriteList,
  deleteFavoriteListFailure,
  resetDeleteFavoriteList,
  showManipulationDrawerAction,
  showBottomFavoriteListOnCreateAction,
} = slice.actions
