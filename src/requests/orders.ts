import {call, put} from 'redux-saga/effects'
import {getAllOrdersData, getOrderDetail, placeOrder} from '@/api/orders'
import type {ApiCallResult} from '@/network/AppRepository'
import {STATUS_CODE} from '@/network/statusCodes'
import {
  normalizeGetAllOrdersResponse,
  normalizeGetOrderDetailResponse,
  normalizePlaceOrderResponse,
} from '@/normalize/orders'
import {isSuccess} from '@/normalize/result'
import {setSignInTarget} from '@/slices/login'
import {GetAllOrdersAPICall, GetAllOrdersFailure, GetAllOrdersSuccess} from '@/slices/order'
import {getOrderDetailAPICall, getOrderDetailAPIFailure, getOrderDetailAPISuccess} from '@/slices/orderDetail'
import {placeOrderAPICall, placeOrderFailure, placeOrderSuccess, resetPlaceOrder} from '@/slices/placeOrder'
import type {OrderRecord, OrdersResponse} from '@/types/order'
import RouteNames from '@/utils/routeNames'
import {GET_CART_ACTION, type GET_ORDER_DETAIL_ACTION, type PLACE_NEW_ORDER} from './actions'
import {getCartHandler} from './cart'
import {awaitOrder, closeOrder, isOrderOpen, keepOrderOpen} from './openOrder'
import {listWorkflow, workflow} from './workflow'

export const getAllOrdersHandler = listWorkflow({
  start: GetAllOrdersAPICall,
  api: getAllOrdersData,
  normalize: normalizeGetAllOrdersResponse,
  success: GetAllOrdersSuccess,
  failure: GetAllOrdersFailure,
})

export const getOrderDetailData = workflow(
  error => getOrderDetailAPIFailure({errorMessage: error.message}),
  function* ({payload}: ReturnType<typeof GET_ORDER_DETAIL_ACTION>) {
    yield put(getOrderDetailAPICall())
    const answer: ApiCallResult<OrdersResponse> = yield call(getOrderDetail, payload)
    if (!answer) {
      yield put(getOrderDetailAPIFailure())
      return
    }
    const result = normalizeGetOrderDetailResponse(answer)
    const hasFields = Object.keys(result.responseData).length > 0
    yield put(hasFields ? getOrderDetailAPISuccess(result) : getOrderDetailAPIFailure(result))
  },
)

const {FOUND, BAD_REQUEST, AUTHORIZATION_ERROR, ALREADY_EXIST, SERVER_ERROR} = STATUS_CODE

/**
 * After a timeout, an unexpected success status or a server error, the order may have been placed anyway. After a
 * conflict, it was placed before a restart or on another device, or the cart has changed there.
 */
const isUncertain = ({status}: NonNullable<ApiCallResult>) =>
  status === undefined || status < FOUND || status === ALREADY_EXIST || status >= SERVER_ERROR

export const placeOrderHandler = workflow(
  error => placeOrderFailure({errorMessage: error.message}),
  function* ({payload}: ReturnType<typeof PLACE_NEW_ORDER>) {
    const {orderId, queryParam, ecommToken} = payload
    const isSecondTry = isOrderOpen(orderId)
    yield put(placeOrderAPICall())
    awaitOrder(orderId)
    const answer: ApiCallResult<OrderRecord> = yield call(placeOrder, payload)
    if (isSuccess(answer)) {
      closeOrder()
      yield put(placeOrderSuccess(normalizePlaceOrderResponse(answer)))
      return
    }
    const mayExist = isSecondTry || Boolean(answer && isUncertain(answer))
    if (mayExist) keepOrderOpen(orderId)
    else closeOrder()
    if (!answer) {
      yield put(placeOrderFailure())
      return
    }
    if (answer.status === AUTHORIZATION_ERROR) yield put(setSignInTarget(RouteNames.tabCart))
    // An ordered cart can't be ordered again and is returned as empty, so reloading it shows what happened. After a 400
    // it may have been emptied on another device.
    else if (mayExist || answer.status === BAD_REQUEST) {
      yield call(getCartHandler, GET_CART_ACTION({...queryParam, ecommToken, checkout: true}))
      if (mayExist && !isOrderOpen(orderId)) {
        yield put(resetPlaceOrder())
        return
      }
    }
    // Normalized only now, because the normalizer shows an alert.
    const {errorMessage} = normalizePlaceOrderResponse(answer)
    yield put(placeOrderFailure({errorMessage, isAnswerLost: answer.code === 'ERR_NETWORK'}))
  },
)
