import {useState} from 'react'
import {Keyboard} from 'react-native'
import {useOnFocus} from '../../../hooks/useFocus'
import {useRequest} from '../../../hooks/useRequest'
import {getLocalizedString} from '../../../localization/localization'
import {readProfile} from '../../../localStorage/profile'
import {isUserAlreadyLoggedIn} from '../../../localStorage/session'
import {
  CREATE_SHOPPING_LIST,
  DELETE_SHOPPING_LIST,
  FETCH_FAVORITE_LISTS_ACTION,
  RENAME_SHOPPING_LIST,
} from '../../../requests/actions'
import {
  resetCreateFavoriteList,
  resetDeleteFavoriteList,
  resetRenameFavoriteList,
} from '../../../slices/favorite'
import {useAppDispatch, useAppSelector} from '../../../slices/hooks'
import {favoriteProductSelector} from '../../../slices/selectors'
import {eventName, screenName} from '../../../utils/analyticsNames'
import {MAX_SHOPPING_LIST_LIMIT} from '../../../utils/constants/favorites'
import {type AnalyticsEventParams, GAManager} from '../../../utils/GAManager'
import {getListsRequest} from './listsRequest'

export type ListManipulationOptions = {
  isOpen: boolean
  close: () => void
  /** The list that rename and delete act on. */
  favoriteId?: string
  /** The host's analytics screen name. */
  fromScreen?: string
  onRenamed?: (name: string) => void
  onDeleted?: () => void
  /** The message is empty when an alert has already told of the failure. */
  onDeleteFailed?: (message: string) => void
}

const getRefusal = (name: string, listCount: number) => {
  if (name === getLocalizedString('listmanipulation.shoppingList'))
    return getLocalizedString('listmanipulation.listNameAlreadyExist')
  if (listCount >= MAX_SHOPPING_LIST_LIMIT)
    return `${getLocalizedString('shoppingList.maxLimitTitle')} ${getLocalizedString('shoppingList.maxLimitDesc')}`
}

const ownAnswer = {select: favoriteProductSelector, evenWhenHidden: true}

/** The drawer's form and requests. Only the drawer that sent a request reports it, closes and refreshes. */
export const useListManipulation = (options: ListManipulationOptions) => {
  const {isOpen, close, favoriteId = '', fromScreen, onRenamed, onDeleted, onDeleteFailed} = options
  const dispatch = useAppDispatch()
  const listCount = useAppSelector(state => favoriteProductSelector(state).listOfLists?.length ?? 0)
  const [name, setName] = useState('')
  const [isRenaming, setIsRenaming] = useState(false)
  // The empty text marks the field without a message.
  const [error, setError] = useState<string>()
  if (!isOpen && error !== undefined) setError(undefined)

  useOnFocus(() => () => close())

  const resetAllStateofDrawer = () => {
    setIsRenaming(false)
    setName('')
    close()
    dispatch(resetCreateFavoriteList())
    Keyboard.dismiss()
  }

  const finish = (event: string, params?: AnalyticsEventParams) => {
    GAManager.trackEvent(event, params)
    resetAllStateofDrawer()
    if (isUserAlreadyLoggedIn() && readProfile()?.cid)
      dispatch(FETCH_FAVORITE_LISTS_ACTION(getListsRequest()))
  }

  const creation = useRequest(CREATE_SHOPPING_LIST, {
    ...ownAnswer,
    onAnswer: ({createFavoriteListSuccess, createFavoriteListError}) => {
      if (!createFavoriteListSuccess) return setError(createFavoriteListError?.error ?? '')
      const isListsScreen = fromScreen === screenName.SHOPPING_LIST_SCREEN
      const place = isListsScreen ? 'shoppingList.favoriteScreen' : 'shoppingList.favoriteBottomList'
      finish(eventName.CREATE_NEW_LIST, {event_parameter6: getLocalizedString(place)})
    },
  })

  const renaming = useRequest(RENAME_SHOPPING_LIST, {
    ...ownAnswer,
    onAnswer: ({renameFavoriteListSuccess, renameFavoriteListData, renameFavoriteListError}) => {
      if (!renameFavoriteListSuccess) return setError(renameFavoriteListError || undefined)
      finish(eventName.RENAME_FAVORITE_LIST)
      dispatch(resetRenameFavoriteList())
      onRenamed?.(renameFavoriteListData?.apiResponse.name ?? '')
    },
  })

  const deletion = useRequest(DELETE_SHOPPING_LIST, {
    ...ownAnswer,
    onAnswer: ({deleteFavoriteListSuccess, deleteFavoriteListError}) => {
      if (!deleteFavoriteListSuccess) return onDeleteFailed?.(deleteFavoriteListError ?? '')
      finish(eventName.DELETE_FAVORITE_LIST)
      dispatch(resetDeleteFavoriteList())
      onDeleted?.()
    },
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
    onChangeName: (text: string) => {
      setName(text)
      setError(undefined)
      dispatch(resetRenameFavoriteList())
    },
    onCreateListPress: () => {
      if (!canApply) return
      const refusal = getRefusal(name.trim(), listCount)
      if (refusal) setError(refusal)
      else creation.send({name: name.trim()})
    },
    onRenameListPressed: () => {
      if (canApply) renaming.send({name, favoriteId})
    },
    onDeleteListPress: () => {
      if (deletion.isBusy) return
      dispatch(resetDeleteFavoriteList())
      deletion.send({favoriteId})
    },
  }
}
