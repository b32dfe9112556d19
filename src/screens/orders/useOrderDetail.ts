/*
 * Requests order details and reads them back from the shared `orderDetailReducer` state. Since
 * that state holds the latest response, whichever order it was for, both hooks compare its
 * `orderId` with their own before using it.
 */
import {useState} from 'react'
import {useIsFocused} from '@/hooks/useFocus'
import {useRequest} from '@/hooks/useRequest'
import {getLocalizedString} from '@/localization/localization'
import {readProfile} from '@/localStorage/profile'
import type {OrderDetailError} from '@/normalize/orders'
import {GET_ORDER_DETAIL_ACTION} from '@/requests/actions'
import {useAppSelector} from '@/slices/hooks'
import type {OrderRecord, ShownOrder} from '@/types/order'
import {showSingleButtonAlert} from '@/utils/alerts'
import {getOrderTitle} from './orderTexts'

/** The order as last loaded by any detail request. Responses for other orders don't replace it. */
export const useFullOrder = (orderId?: string): ShownOrder | undefined => {
  const latest = useAppSelector(state => state.orderDetailReducer.orderDetailData)
  const [kept, setKept] = useState<OrderRecord>()
  // Setting state during render makes React render again at once with the new order. The `latest
  // !== kept` test ends that loop, and the copy outlives a later reset or replacement in the
  // store.
  if (latest && latest.orderId === orderId && latest !== kept) setKept(latest)
  // After `orderId` changes, the copy belongs to the previous order and is held back.
  return kept?.orderId === orderId ? kept : undefined
}

export const useIsOrderLoading = () => useAppSelector(state => state.orderDetailReducer.dataLoading)

type Outcomes = {onOrder: (order: OrderRecord) => void; onError: (error: OrderDetailError) => void}

/** Requests one order. Calls the callbacks only for this screen's own request, and only while it has focus. */
export const useOrderRequest = (orderId: string, {onOrder, onError}: Outcomes) => {
  const isFocused = useIsFocused()
  const {send} = useRequest(GET_ORDER_DETAIL_ACTION, {
    select: state => state.orderDetailReducer,
    evenWhenHidden: true,
    onAnswer: ({orderDetailData, dataError}) => {
      if (!isFocused) return
      // An error takes precedence over data, and data for another order calls neither callback.
      if (dataError) onError(dataError)
      else if (orderDetailData && orderDetailData.orderId === orderId) onOrder(orderDetailData)
    },
  })
  // The token is optional, and without a stored profile the email is undefined.
  return (ecommToken?: string) => send({orderId, ecommToken, email: readProfile()?.email})
}

export const showOrderUnavailable = (orderId?: string) =>
  showSingleButtonAlert(
    getOrderTitle(orderId),
    getLocalizedString('orderConfirmation.OrderDetailsAPIErrorMessage'),
    getLocalizedString('error.okBtnTitle'),
  )
