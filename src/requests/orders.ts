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
import {GetAllOrdersAPICall, GetAllOrdersFailure, GetAllOrdersSuccess} from '@/slices/order'
import {getOrderDetailAPICall, getOrderDetailAPIFailure, getOrderDetailAPISuccess} from '@/slices/orderDetail'
import {placeOrderAPICall, placeOrderFailure, placeOrderSuccess, resetPlaceOrder} from '@/slices/placeOrder'
import type {OrderRecord, OrdersResponse} from '@/types/order'
import {GET_CART_ACTION, type GET_ORDER_DETAIL_ACTION, type PLACE_NEW_ORDER} from './actions'
import {getCartHandler} from './cart'
import {closeOrder, isOrderOpen, keepOrderOpen} from './openOrder'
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

/** After a timeout, an unexpected success status or a server error, the order may have been placed anyway. */
const isUncertain = ({status}: NonNullable<ApiCallResult>) =>
  status === undefined || status < STATUS_CODE.FOUND || status >= STATUS_CODE.SERVER_ERROR

export const placeOrderHandler = workflow(
  error => placeOrderFailure({errorMessage: error.message}),
  function* ({payload}: ReturnType<typeof PLACE_NEW_ORDER>) {
    yield put(placeOrderAPICall())
    const answer: ApiCallResult<OrderRecord> = yield call(placeOrder, payload)
    if (!answer) {
      yield put(placeOrderFailure())
      return
    }
    if (isSuccess(answer)) {
      closeOrder()
      yield put(placeOrderSuccess(normalizePlaceOrderResponse(answer)))
      return
    }
    // An ordered cart can't be ordered again and is returned as empty, so reloading it shows what happened.
    if (isUncertain(answer) || isOrderOpen(payload.orderId)) {
      keepOrderOpen(payload.orderId)
      const {queryParam, ecommToken} = payload
      yield call(getCartHandler, GET_CART_ACTION({...queryParam, ecommToken, checkout: true}))
      if (!isOrderOpen(payload.orderId)) {
        yield put(resetPlaceOrder())
        return
      }
    }
    // Normalized only now, because the normalizer shows an alert.
    yield put(placeOrderFailure(normalizePlaceOrderResponse(answer)))
  },
)
