import {useEffect, useEffectEvent} from 'react'
import {closeUpperModals} from '@/components/sheet/modalQueue'
import {useIsFocused} from '@/hooks/useFocus'
import {readProfile} from '@/localStorage/profile'
import {takeFoundOrder} from '@/requests/openOrder'
import {useAppSelector} from '@/slices/hooks'
import {getCartSelector} from '@/slices/selectors'
import {whenActive} from '@/utils/whenActive'
import {readEcommToken} from './useCart'
import {useOpenOrders} from './useOpenOrders'

/** For screens that show the cart: opens the orders if an order whose response was lost turns out to be placed. */
export const useFoundOrder = (close?: () => void) => {
  const isFocused = useIsFocused()
  const {cartData} = useAppSelector(getCartSelector)
  const openOrders = useOpenOrders()

  const tell = useEffectEvent(async () => {
    if (!takeFoundOrder()) return
    const ecommToken = await readEcommToken()
    closeUpperModals(() => {
      openOrders({email: readProfile()?.email, ecommToken})
      close?.()
    })
  })
  useEffect(() => {
    if (isFocused && cartData) whenActive(() => tell())
  }, [isFocused, cartData])
}
