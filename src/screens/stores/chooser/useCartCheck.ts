import {useEffect, useEffectEvent, useState} from 'react'
import {showApiErrorAlert} from '@/components/toasts/KXErrorView'
import {isEcommerceEnabled} from '@/config/switches'
import {useIsFocused} from '@/hooks/useFocus'
import {useRequest} from '@/hooks/useRequest'
import {getLocalizedString} from '@/localization/localization'
import {STATUS_CODE} from '@/network/statusCodes'
import {GET_CART_ACTION} from '@/requests/actions'
import {getLastCartOutcome} from '@/requests/cart'
import {resetCart} from '@/slices/cart'
import {useAppDispatch} from '@/slices/hooks'
import type {CartRecord} from '@/types/cart'
import {readUserCredentials} from '@/utils/userStorage'
import {dropChoice, isPending, type StoreChoice} from '../useStoreChoice'

type Check = {
  choice: StoreChoice
  /** The cart at that store, if some of its items are out of stock there. */
  shortCart?: CartRecord
}

/** Loads the cart for a store before the change. Calls `onClear` if no item is out of stock there. */
export const useCartCheck = (onClear: (choice: StoreChoice) => void) => {
  const dispatch = useAppDispatch()
  const [check, setCheck] = useState<Check>()

  const giveUp = () => {
    dropChoice(check?.choice)
    setCheck(undefined)
  }

  const {send} = useRequest(GET_CART_ACTION, {
    select: state => state.cartReducer.cartData,
    onAnswer: (cartData, {storeId}) => {
      if (!check || check.choice.store.storeId !== storeId) return
      const {choice} = check
      const {isSuccess = false, status = 0} = getLastCartOutcome() ?? {}
      // A rejected token is treated like a missing one: the cart waits for the next sign-in.
      const isCartClosed = status === STATUS_CODE.AUTHORIZATION_ERROR
      if (!isPending(choice) || !(isSuccess || isCartClosed)) {
        // After a failed request the slice looks like an empty cart.
        dispatch(resetCart())
        // A server failure has already shown its alert.
        if (isPending(choice) && status >= STATUS_CODE.BAD_REQUEST && status < STATUS_CODE.SERVER_ERROR) {
          showApiErrorAlert(getLocalizedString('error.message'))
        }
        return giveUp()
      }
      const cart = Array.isArray(cartData) ? undefined : cartData
      if (cart?.outOfStockItems?.length) return setCheck({choice, shortCart: cart})
      setCheck(undefined)
      onClear(choice)
    },
    onReplaced: giveUp,
  })

  // Leaving the screen before the response, or while the sheet is open, cancels the choice.
  const isFocused = useIsFocused()
  const leave = useEffectEvent(giveUp)
  useEffect(() => (isFocused ? () => leave() : undefined), [isFocused])

  const checkCart = async (choice: StoreChoice) => {
    setCheck({choice})
    const {ecommToken} = await readUserCredentials()
    const {storeId, address} = choice.store
    if (isPending(choice) && ecommToken && isEcommerceEnabled()) {
      return send({ecommToken, checkout: false, storeId, zipCode: address?.postalCode ?? ''})
    }
    setCheck(current => (current?.choice === choice ? undefined : current))
    if (isPending(choice)) onClear(choice)
  }

  return {check, checkCart, giveUp, endCheck: () => setCheck(undefined)}
}
