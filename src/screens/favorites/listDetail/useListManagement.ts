/*
 * Keeps the list's title, the manage drawer's state and the result banners in step with changes to
 * the list. Results arrive in two ways: as flags in the store for created lists and removed
 * products, and as callbacks from the manage drawer for renaming and deleting.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {useNotice} from '@/components/organisms/saveFavorite/useNotice'
import {useOnRise} from '@/components/organisms/saveFavorite/useOnRise'
import {useIsFocused} from '@/hooks/useFocus'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {setRemovedFromList} from '@/slices/favorite'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {favoriteProductSelector} from '@/slices/selectors'

/** The list's title and menu, and the banners with the result of a change. */
export const useListManagement = (firstTitle: string) => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const {createFavoriteListSuccess, isRemovedFromList} = useAppSelector(favoriteProductSelector)
  const [title, setTitle] = useState(firstTitle)
  const [isManageOpen, setIsManageOpen] = useState(false)
  const [isDeleted, setIsDeleted] = useState(false)
  // An empty string means that there is no error, and the screen then leaves the banner out.
  const [deleteError, setDeleteError] = useState('')
  const {notice, showNotice} = useNotice()

  // Clears the error first, so a success isn't shown next to the message of an earlier failure.
  const showSuccess = (text: string) => {
    setDeleteError('')
    showNotice(text)
  }

  useOnRise(createFavoriteListSuccess, () => {
    if (isFocused) showSuccess(getLocalizedString('shoppingList.yourListCreated'))
  })

  // As an effect event it uses the current render's values without being a dependency. Resetting
  // the flag lets the next removal trigger the effect again.
  const reportRemoval = useEffectEvent(() => {
    showSuccess(getLocalizedString('shoppingList.itemRemoved'))
    dispatch(setRemovedFromList(false))
  })
  // Focus is a dependency because a removal can finish while another screen is on top. The flag
  // then stays set, and the banner appears on return.
  useEffect(() => {
    if (isRemovedFromList && isFocused) reportRemoval()
  }, [isRemovedFromList, isFocused])

  // Both conditions have to hold, so a deletion that ends while the screen is covered doesn't
  // navigate until it has focus again.
  useOnRise(isDeleted && isFocused, () => navigation.goBack())

  return {
    title,
    notice,
    deleteError,
    closeDeleteError: () => setDeleteError(''),
    openManageDrawer: () => setIsManageOpen(true),
    manageDrawer: {
      openManipulationDrawer: isManageOpen,
      closeManipulationDrawer: () => setIsManageOpen(false),
      onRenamed: (name: string) => {
        setTitle(name)
        showSuccess(getLocalizedString('shoppingList.listRenamed'))
      },
      onDeleted: () => setIsDeleted(true),
      // A message closes the drawer and appears as a banner on the screen. An empty message clears
      // the banner and leaves the drawer as it is.
      onDeleteFailed: (message: string) => {
        setDeleteError(message)
        if (message) setIsManageOpen(false)
      },
    },
  }
}
