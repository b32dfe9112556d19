import type {Action, PayloadAction} from '@reduxjs/toolkit'
import {call, put} from 'redux-saga/effects'
import {createCart, getCart, removeItemCart, updateCart} from '../api/cart'
import type {ApiCallResult} from '../network/AppRepository'
import {STATUS_CODE} from '../network/statusCodes'
import {isCartAnswer, normalizeCartResponse} from '../normalize/cart'
import {cartAPICall, cartFailure, cartSuccess, updateCartAPICall} from '../slices/cart'
import type {CartRequest, CartResponse} from '../types/cart'
import {displayGenericErrorIfRequired} from '../utils/alerts'
import {workflow} from './workflow'

type CartOutcome = {
  /** Type of the request's action. */
  type: string
  isSuccess: boolean
}

let lastOutcome: CartOutcome | undefined

/** In the slice an empty cart and a failed request look alike. Up to date when the slice changes. */
export const getLastCartOutcome = () => lastOutcome

type CartCall = (request: CartRequest) => Promise<ApiCallResult<CartResponse>>

const {BAD_REQUEST, AUTHORIZATION_ERROR, FORBIDDEN_SOURCE} = STATUS_CODE
const refusals: number[] = [BAD_REQUEST, AUTHORIZATION_ERROR, FORBIDDEN_SOURCE]

const isExplainedRefusal = (answer: ApiCallResult) =>
  refusals.includes(answer?.status ?? 0) && answer?.response?.data?.errors !== undefined

const cartWorkflow = (start: () => Action, send: CartCall, {alertsRefusal = false} = {}) =>
  workflow<PayloadAction<CartRequest>>(
    (_, {type}) => {
      lastOutcome = {type, isSuccess: false}
      return cartFailure()
    },
    function* ({type, payload}) {
      yield put(start())
      const answer: ApiCallResult<CartResponse> = yield call(send, payload)
      if (alertsRefusal && isExplainedRefusal(answer)) displayGenericErrorIfRequired()
      lastOutcome = {type, isSuccess: isCartAnswer(answer)}
      yield put(answer ? cartSuccess(normalizeCartResponse(answer)) : cartFailure())
    },
  )

export const getCartHandler = cartWorkflow(cartAPICall, getCart)
export const createCartHandler = cartWorkflow(cartAPICall, createCart, {alertsRefusal: true})
export const updateCartHandler = cartWorkflow(updateCartAPICall, updateCart, {alertsRefusal: true})
export const removeItemCartHandler = cartWorkflow(cartAPICall, removeItemCart)
