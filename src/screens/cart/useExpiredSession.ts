import {useEffect, useEffectEvent, useState} from 'react'
import {useIsFocused} from '@/hooks/useFocus'
import {expiredSessionMessage} from '@/normalize/orders'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {resetLogin} from '@/slices/login'
import {resetPlaceOrder} from '@/slices/placeOrder'

/** Asks for the password after checkout has closed because the shopper's token is missing or expired. */
export const useExpiredSession = () => {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const isExpired = useAppSelector(
    state => state.placeOrderReducer.placeOrderError === expiredSessionMessage(),
  )
  const [showModalOpen, setShowModalOpen] = useState(false)

  const ask = useEffectEvent(() => {
    dispatch(resetPlaceOrder())
    // Otherwise the sheet would take the previous sign-in for a new one.
    dispatch(resetLogin())
    setShowModalOpen(true)
  })
  useEffect(() => {
    if (isFocused && isExpired) ask()
  }, [isFocused, isExpired])

  return {showModalOpen, setShowModalOpen}
}
