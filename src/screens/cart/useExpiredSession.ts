/*
 * Moves a sign-in request from the store into local modal state. An effect sees the target while
 * the screen has focus and hands ask to whenActive; ask then clears the target and opens the
 * modal.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {useIsFocused} from '@/hooks/useFocus'
import {useNavigation} from '@/hooks/useNavigation'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {setSignInTarget} from '@/slices/login'
import {whenActive} from '@/utils/whenActive'

/** Asks for the password if the shopper must sign in to go on with an order, a payment or checkout. */
export const useExpiredSession = () => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const signInTarget = useAppSelector(state => state.userLoginReducer.signInTarget)
  const [targetScreenName, setTargetScreenName] = useState('')
  const [showModalOpen, setShowModalOpen] = useState(false)

  const ask = useEffectEvent(() => {
    // Checked again, because the target or the focus may have changed before whenActive runs the
    // callback.
    if (!signInTarget || !navigation.isFocused()) return
    // The constant still holds the name after the store is cleared.
    dispatch(setSignInTarget())
    setTargetScreenName(signInTarget)
    setShowModalOpen(true)
  })
  useEffect(() => {
    if (isFocused && signInTarget) whenActive(() => ask())
  }, [isFocused, signInTarget])

  return {targetScreenName, showModalOpen, setShowModalOpen}
}
