import {useEffect, useRef, useState} from 'react'
import {useStore} from 'react-redux'
import {getCartRecord, getPickupQuery} from '@/components/organisms/pickupCart/cartRecord'
import {readEcommToken, useCart} from '@/components/organisms/pickupCart/useCart'
import {useNavigation} from '@/hooks/useNavigation'
import {usePreferredStore} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {CREATE_CART_ACTION, UPDATE_CART_ACTION} from '@/requests/actions'
import {whenRequestEnds} from '@/requests/requestEnds'
import {useAppSelector} from '@/slices/hooks'
import type {StoreState} from '@/slices/reducers'
import {buttonName, eventName} from '@/utils/analyticsNames'
import {DELIVERY_OPTION_PICKUP, PRODUCT_COUNTER_MIN_COUNT} from '@/utils/constants/cart'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {reportAddToCart} from '../productEvents'

/** The state shared by the counter in the pickup box and the one in the sticky bar. */
export type CounterState = {
  count: number
  setCount: (count: number) => void
  isAdding: boolean
  onPressAddToBasket: () => void
}

const isAdd = ({type}: {type: string}) => type === CREATE_CART_ACTION.type || type === UPDATE_CART_ACTION.type

/** Handles "Add to Cart", and shows the confirmation, the sign-in prompt, the re-login sheet or the warning. */
export const useAddToCart = (productId: string, onMaxReached: () => void) => {
  const navigation = useNavigation()
  const {getState} = useStore<StoreState>()
  const store = usePreferredStore()
  const cartId = useAppSelector(state => getCartRecord(state.cartReducer.cartData)?.cartId)
  const [count, setCount] = useState(PRODUCT_COUNTER_MIN_COUNT)
  const [addedCount, setAddedCount] = useState(count)
  const [shown, setShown] = useState<'modal' | 'maxReached' | 'reLogin'>()
  const [isAdding, setIsAdding] = useState(false)
  // A second press can come before the next render.
  const isPressed = useRef(false)
  const {addToCart} = useCart({
    ...getPickupQuery(store),
    productId,
    quantity: count,
    deliveryOption: DELIVERY_OPTION_PICKUP,
    checkout: false,
    cartId,
  })

  const setBusy = (isBusy: boolean) => {
    isPressed.current = isBusy
    setIsAdding(isBusy)
  }
  const hide = (what: typeof shown) => setShown(current => (current === what ? undefined : current))

  const onAnswer = (isCancelled: boolean) => {
    setBusy(false)
    const items = getCartRecord(getState().cartReducer.cartData)?.items
    const line = items?.find(item => item.productId === productId)
    if (isCancelled || !line) return
    reportAddToCart(line, count)
    if (!navigation.isFocused()) return
    setAddedCount(count)
    setShown(line.warning ? 'maxReached' : 'modal')
    if (line.warning) onMaxReached()
  }

  /** Waits for the request that was just sent, because a cart loaded for another reason doesn't confirm it. */
  const followAdd = () => {
    setBusy(true)
    if (getState().cartReducer.cartLoading) whenRequestEnds(isAdd, (_, isCancelled) => onAnswer(isCancelled))
    else onAnswer(false)
  }

  /** Resolves with whether a request was sent. */
  const tryToAdd = async () => {
    const isSignedIn = isUserAlreadyLoggedIn()
    if (isSignedIn && !(await readEcommToken())) {
      setShown('reLogin')
      return false
    }
    GAManager.trackButtonClick(buttonName.ADD_TO_CART)
    if (isSignedIn && store) return addToCart()
    if (isSignedIn) navigation.push(RouteNames.storeFinder)
    else setShown('modal')
    return false
  }

  const onPressAddToBasket = async () => {
    if (isPressed.current) return
    setBusy(true)
    if (await tryToAdd()) followAdd()
    else setBusy(false)
  }

  // No dependencies on purpose: the reports count every render of the page with this warning.
  useEffect(() => {
    if (shown !== 'maxReached') return
    GAManager.trackEvent(eventName.ERROR_MESSAGE, {
      event_parameter3: getLocalizedString('errorMessage.maxQuantityWarningTitle'),
    })
  })

  return {
    counter: {count, setCount, isAdding, onPressAddToBasket},
    confirmation: {isModalOpen: shown === 'modal', totalQuantity: addedCount, onClose: () => hide('modal')},
    reLogin: {
      count,
      showModalOpen: shown === 'reLogin',
      setShowModalOpen: () => hide('reLogin'),
      toggleAddToCartModal: followAdd,
    },
    isMaxReached: shown === 'maxReached',
    hideMaxReached: () => hide('maxReached'),
  }
}
