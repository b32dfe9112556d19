import type {Action, PayloadAction} from '@reduxjs/toolkit'
import {call, put, race, select, take} from 'redux-saga/effects'
import {createCart, getCart, removeItemCart, updateCart} from '@/api/cart'
import {getSessionNumber} from '@/localStorage/session'
import type {ApiCallResult} from '@/network/AppRepository'
import {STATUS_CODE} from '@/network/statusCodes'
import {isCartAnswer, normalizeCartResponse} from '@/normalize/cart'
import {cartAPICall, cartFailure, cartSuccess, resetCart, updateCartAPICall} from '@/slices/cart'
import {getCartSelector} from '@/slices/selectors'
import type {CartRequest, CartResponse} from '@/types/cart'
import {displayGenericErrorIfRequired} from '@/utils/alerts'
import {REFRESH_CART_ACTION} from './actions'
import {compareWithOrder} from './openOrder'
import {workflow} from './workflow'

type CartOutcome = {
  /** Type of the request's action. */
  type: string
  isSuccess: boolean
  /** Undefined if there was no response. */
  status?: number
}

let lastOutcome: CartOutcome | undefined

/** Tells an empty cart from a failed request, which look the same in the slice. Updated before the slice changes. */
export const getLastCartOutcome = () => lastOutcome

type CartCall = (request: CartRequest) => Promise<ApiCallResult<CartResponse>>

const {BAD_REQUEST, AUTHORIZATION_ERROR, FORBIDDEN_SOURCE} = STATUS_CODE
const refusals: number[] = [BAD_REQUEST, AUTHORIZATION_ERROR, FORBIDDEN_SOURCE]

const isExplainedRefusal = (answer: ApiCallResult) =>
  refusals.includes(answer?.status ?? 0) && answer?.response?.data?.errors !== undefined

const takeAnswer = (type: string, answer: ApiCallResult<CartResponse>) => {
  lastOutcome = {type, isSuccess: isCartAnswer(answer), status: answer?.status}
  if (!answer) return cartFailure()
  const result = normalizeCartResponse(answer)
  if (lastOutcome.isSuccess) compareWithOrder(type, result.responseData)
  return cartSuccess(result)
}

const fail = (_: Error, {type}: Action) => takeAnswer(type, undefined)

/** Set if the last request was for the checkout's cart, which includes the tax. */
let checkoutSession: number | undefined

type Change = {alertsRefusal?: boolean}

const cartWorkflow = (start: () => Action, send: CartCall, change?: Change) =>
  workflow<PayloadAction<CartRequest>>(fail, function* ({type, payload}) {
    if (payload.checkout !== undefined) checkoutSession = payload.checkout ? getSessionNumber() : undefined
    yield put(start())
    const answer: ApiCallResult<CartResponse> = yield call(send, payload)
    if (change?.alertsRefusal && isExplainedRefusal(answer)) displayGenericErrorIfRequired()
    yield put(takeAnswer(type, answer))
    // A failed change empties the slice, but not the cart on the server, so it is loaded again.
    if (change && !isCartAnswer(answer)) yield put(REFRESH_CART_ACTION(payload))
  })

export const getCartHandler = cartWorkflow(cartAPICall, getCart)
export const createCartHandler = cartWorkflow(cartAPICall, createCart, {alertsRefusal: true})
export const updateCartHandler = cartWorkflow(updateCartAPICall, updateCart, {alertsRefusal: true})
export const removeItemCartHandler = cartWorkflow(cartAPICall, removeItemCart, {})

type CartState = ReturnType<typeof getCartSelector>

/** After a failed request the slice holds no valid cart. */
const holdsCart = ({cartData}: CartState) => Boolean(cartData && lastOutcome?.isSuccess)

/**
 * Reloads the cart in the background, after a new token or a failed change. The shopper may be on any screen, so it
 * lets every other cart request go first, and the current cart stays until the new one has loaded.
 */
export const refreshCartHandler = workflow<PayloadAction<CartRequest>>(fail, function* ({type, payload}) {
  let held: CartState = yield select(getCartSelector)
  while (held.cartLoading) {
    yield take([cartSuccess.type, cartFailure.type, resetCart.type])
    held = yield select(getCartSelector)
    if (holdsCart(held)) return
  }
  const isHeld = holdsCart(held)
  const checkout = held.isCartScreen || checkoutSession === getSessionNumber()
  if (!isHeld) yield put(cartAPICall())
  const {answer, overtaken}: {answer: ApiCallResult<CartResponse>; overtaken?: Action} = yield race({
    answer: call(getCart, {...payload, checkout}),
    overtaken: take([cartAPICall.type, updateCartAPICall.type, cartSuccess.type]),
  })
  if (overtaken) return
  if (isCartAnswer(answer)) yield put(takeAnswer(type, answer))
  // A failure shows no alert, because the shopper hasn't asked for this cart.
  else if (!isHeld)
    yield put(held.cartData ? cartSuccess({responseData: held.cartData}) : takeAnswer(type, undefined))
})
