/*
 * Keeps the cart, the number of items in it and whether the cart screen is in use. A success sets
 * cart and count together; the other reducers mostly touch the cart alone, so the count can
 * outlast it. Read the count from its own field and don't derive it from the cart.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {CartData} from '@/normalize/cart'
import type {ListResult} from '@/normalize/result'

type CartState = {
  cartLoading: boolean
  cartData: CartData
  /** Unchanged when `cartData` is reset or can't be loaded. */
  cartCount: number
  /** True from when the cart tab gains focus until the checkout opens. */
  isCartScreen: boolean
}

const initialState: CartState = {
  cartLoading: false,
  cartData: undefined,
  cartCount: 0,
  isCartScreen: false,
}

/**
 * Adds quantities and not entries: two entries with 2 and 3 give 5. A missing cart, one without
 * the items field and one with empty items give 0.
 */
const countItems = (cart: CartData) =>
  cart && 'items' in cart ? (cart.items ?? []).reduce((count, {quantity}) => count + quantity, 0) : 0

const slice = createSlice({
  name: 'cart',
  initialState,
  reducers: {
    cartAPICall: state => ({...state, cartLoading: true, cartData: undefined}),
    // Unlike cartAPICall, this keeps the current cart while the change is under way.
    updateCartAPICall: state => ({...state, cartLoading: true}),
    cartSuccess: (state, {payload}: PayloadAction<ListResult<CartData>>) => ({
      ...state,
      cartLoading: false,
      cartData: payload.responseData,
      cartCount: countItems(payload.responseData),
    }),
    cartFailure: state => ({...state, cartLoading: false, cartData: undefined}),
    resetCart: state => ({...state, cartLoading: false, cartData: undefined}),
    // Also sets the count to 0, which resetCart leaves alone.
    resetCartCount: state => ({...state, cartLoading: false, cartData: undefined, cartCount: 0}),
    isCartScreen: (state, {payload}: PayloadAction<boolean>) => ({...state, isCartScreen: payload}),
  },
})

export const cartReducer = slice.reducer
export const {
  cartAPICall,
  updateCartAPICall,
  cartSuccess,
  cartFailure,
  resetCart,
  resetCartCount,
  isCartScreen,
} = slice.actions
