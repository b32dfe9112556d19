/*
 * Sets up the state and actions for loading the details of a shopping list, by giving
 * `createApiSlice` the field names, action names and empty data.
 */
import type {ShoppingListDetailRecord} from '@/types/favorite'
import {createApiSlice} from './createApiSlice'

const slice = createApiSlice({
  name: 'ShoppingListDetailContent',
  fields: [
    'shoppingListDetailContentLoading',
    'shoppingListDetailContentSuccess',
    'shoppingListDetailContentError',
    'shoppingListDetailContentData',
  ],
  actions: [
    'shoppingListDetailContentAPICall',
    'shoppingListDetailContentSuccess',
    'shoppingListDetailContentFailure',
    'resetShoppingListDetailContent',
  ],
  emptyData: [] as Partial<ShoppingListDetailRecord>,
})

/**
 * The destructured names must match the strings in `actions`, so a rename has to change both
 * places.
 */
export const shoppingListDetailReducer = slice.reducer
export const {
  shoppingListDetailContentAPICall,
  shoppingListDetailContentSuccess,
  shoppingListDetailContentFailure,
  resetShoppingListDetailContent,
} = slice.actions
