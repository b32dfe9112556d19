/*
 * Holds the name field of the list drawer and guards its buttons. A press is checked here first
 * and then handed to `useListRequests`, which reports back through two callbacks: one resets and
 * closes the drawer, the other marks the name as refused. The create, rename and delete handlers
 * each ignore presses while their own request is running.
 */
import {useState} from 'react'
import {Keyboard} from 'react-native'
import {useOnFocus} from '@/hooks/useFocus'
import {getLocalizedString} from '@/localization/localization'
import {resetCreateFavoriteList, resetDeleteFavoriteList, resetRenameFavoriteList} from '@/slices/favorite'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {favoriteProductSelector} from '@/slices/selectors'
import {MAX_SHOPPING_LIST_LIMIT} from '@/utils/constants/favorites'
import {type ListRequestOptions, useListRequests} from './useListRequests'

export type ListManipulationOptions = ListRequestOptions & {
  isOpen: boolean
  close: () => void
  /** The list to rename or delete. */
  favoriteId?: string
}

/**
 * Returns undefined if the name may be sent. Only one fixed name is compared here; other refusals
 * arrive with the answer, through `onNameRefused`.
 */
const getRefusal = (name: string, listCount: number) => {
  if (name === getLocalizedString('listmanipulation.shoppingList'))
    return getLocalizedString('listmanipulation.listNameAlreadyExist')
  if (listCount >= MAX_SHOPPING_LIST_LIMIT)
    return `${getLocalizedString('shoppingList.maxLimitTitle')} ${getLocalizedString('shoppingList.maxLimitDesc')}`
}

/** The state of the drawer's form and the handlers of its buttons. */
export const useListManipulation = (options: ListManipulationOptions) => {
  const {isOpen, close, favoriteId = ''} = options
  const dispatch = useAppDispatch()
  const listCount = useAppSelector(state => favoriteProductSelector(state).listOfLists?.length ?? 0)
  const [name, setName] = useState('')
  const [isRenaming, setIsRenaming] = useState(false)
  // An empty string marks the field as invalid without a message.
  const [error, setError] = useState<string>()
  if (!isOpen && error !== undefined) setError(undefined)

  // Closes the drawer when the screen loses focus, through the returned cleanup.
  useOnFocus(() => () => close())

  // Also runs as `onDone` after each successful request, so it must leave the form ready for the
  // next opening.
  const resetAllStateofDrawer = () => {
    setIsRenaming(false)
    setName('')
    close()
    dispatch(resetCreateFavoriteList())
    Keyboard.dismiss()
  }

  const {creation, renaming, deletion} = useListRequests({
    ...options,
    onDone: resetAllStateofDrawer,
    onNameRefused: setError,
  })

  const canApply = name !== '' && !creation.isBusy && !renaming.isBusy

  return {
    name,
    error,
    isRenaming,
    canApply,
    isDeleting: deletion.isBusy,
    resetAllStateofDrawer,
    renamePressed: () => setIsRenaming(true),
    // Typing withdraws the old refusal here and in the slice, since it was about the previous
    // name.
    onChangeName: (text: string) => {
      setName(text)
      setError(undefined)
      dispatch(resetRenameFavoriteList())
    },
    onCreateListPress: () => {
      if (!canApply) return
      // Trimmed before the comparison, so that spaces around a name can't get it past the check.
      const refusal = getRefusal(name.trim(), listCount)
      if (refusal) setError(refusal)
      else creation.send({name: name.trim()})
    },
    onRenameListPressed: () => {
      if (canApply) renaming.send({name, favoriteId})
    },
    onDeleteListPress: () => {
      if (deletion.isBusy) return
      // Clears the result of an earlier deletion before the new request starts.
      dispatch(resetDeleteFavoriteList())
      deletion.send({favoriteId})
    },
  }
}
