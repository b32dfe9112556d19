import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {readEcommToken} from '@/components/organisms/pickupCart/useCart'
import {isEcommerceEnabled} from '@/config/switches'
import {isUsableId} from '@/config/urls'
import {useIsFocused} from '@/hooks/useFocus'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {STATUS_CODE} from '@/network/statusCodes'
import type {OrderDetailError} from '@/normalize/orders'
import {showAlert} from '@/platform/alert'
import {useAppDispatch} from '@/slices/hooks'
import {resetOrderDetailReducer} from '@/slices/orderDetail'
import type {ShownOrder} from '@/types/order'
import {Constants, eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {resetNavigation} from '@/utils/navigation'
import RouteNames from '@/utils/routeNames'
import {getOrderTitle} from '../orderTexts'
import {showOrderUnavailable, useIsOrderLoading, useOrderRequest} from '../useOrderDetail'
import type {OrderStatusParams} from './useShownOrder'

type Detail = 'shownLines' | 'wholeOrder'

/** Zolvane's last onboarding step sets the flag for signed-in shoppers too. */
const isGuest = () =>
  !isUserAlreadyLoggedIn() && LocalStorage.getItem<boolean>(StorageKeys.IS_USER_GUEST) === true

/** Loads the order for a deep link and for the detail screen, and asks for a sign-in if the token is missing. */
export const useStatusRequests = (params: OrderStatusParams, shownOrder: ShownOrder) => {
  const {isFullOrder, isComingFromDeepLink} = params
  const orderId = params.orderDetails?.orderId ?? ''
  const isOpenedByLink = Boolean(isFullOrder && isComingFromDeepLink)
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const [showModalOpen, setShowModalOpen] = useState(false)
  const askedDetail = useRef<Detail>(undefined)
  const isLoading = useIsOrderLoading()

  const askForLogin = ({isReported}: {isReported: boolean}) => {
    if (!isUserAlreadyLoggedIn()) {
      // `navigate` would return to a form that is open below, and close this page and what has been typed above that form.
      return navigation.push(RouteNames.login, {navigateToSameScreen: true})
    }
    setShowModalOpen(true)
    if (isReported)
      GAManager.trackEvent(eventName.MODAL_VIEW, {event_parameter1: Constants.REFRESH_TOKEN_LOGIN_MODAL})
  }

  const onLinkError = (error: OrderDetailError) => {
    const refusal = typeof error === 'string' ? undefined : error
    if (refusal?.status === STATUS_CODE.AUTHORIZATION_ERROR) return askForLogin({isReported: false})
    const leave = () => {
      dispatch(resetOrderDetailReducer())
      resetNavigation(navigation, RouteNames.tabHome)
    }
    showAlert({
      title: getOrderTitle(orderId),
      message:
        refusal?.data?.errors?.[0]?.message ||
        getLocalizedString('orderConfirmation.OrderDetailsAPIErrorMessage'),
      buttons: [{text: getLocalizedString('error.okBtnTitle'), onPress: leave}],
    })
  }

  const requestOrder = useOrderRequest(orderId, {
    onOrder: order => {
      if (!askedDetail.current) return
      const isWhole = isFullOrder ?? askedDetail.current === 'wholeOrder'
      askedDetail.current = undefined
      navigation.navigate(RouteNames.viewOrderDetails, {
        orderDetails: isWhole ? order : shownOrder,
        isFullOrder: isWhole,
      })
    },
    onError: error => (isOpenedByLink ? onLinkError(error) : showOrderUnavailable(orderId)),
  })

  /** Without `detail` the order is loaded for this screen, even for a guest or with e-commerce turned off. */
  const readOrder = async (detail?: Detail) => {
    if (!isUsableId(orderId)) return
    askedDetail.current = detail
    const ecommToken = await readEcommToken()
    if (!navigation.isFocused()) return
    if (!ecommToken && !isGuest()) askForLogin({isReported: true})
    else if (!detail || (ecommToken && isEcommerceEnabled())) requestOrder(ecommToken)
  }

  // Sends the request for each arrival of the link, which brings new params, and again if the shopper returns signed in
  // and the order is still missing. For a guest who returns from the login form the page would stay empty, so it closes.
  const isFocused = useIsFocused()
  const answeredLink = useRef<OrderStatusParams>(undefined)
  const followLink = useEffectEvent((link: OrderStatusParams) => {
    if (!isOpenedByLink) return
    const isNew = answeredLink.current !== link
    answeredLink.current = link
    if (isNew || (!shownOrder.orderId && isUserAlreadyLoggedIn())) readOrder()
    else if (!shownOrder.orderId && !isLoading) navigation.goBack()
  })
  useEffect(() => {
    if (isFocused) followLink(params)
  }, [isFocused, params])

  return {
    askForDetail: readOrder,
    loginSheet: {showModalOpen, setShowModalOpen, sendOrderRequest: requestOrder},
  }
}
