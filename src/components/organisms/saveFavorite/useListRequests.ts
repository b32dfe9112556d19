/*
 * Connects the three list requests to the drawer, to analytics and to the reload of the lists.
 * Each request splits its work: `onSettled` reports the event and reloads, while `onAnswer` talks
 * to the drawer and the caller's callbacks. Both act on the slice fields they are given, so a
 * result is read from there and not from an earlier render.
 */
import {useRequest} from '@/hooks/useRequest'
import {getLocalizedString} from '@/localization/localization'
import {readProfile} from '@/localStorage/profile'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {
  CREATE_SHOPPING_LIST,
  DELETE_SHOPPING_LIST,
  FETCH_FAVORITE_LISTS_ACTION,
  RENAME_SHOPPING_LIST,
} from '@/requests/actions'
import {resetDeleteFavoriteList, resetRenameFavoriteList} from '@/slices/favorite'
import {useAppDispatch} from '@/slices/hooks'
import {favoriteProductSelector} from '@/slices/selectors'
import {eventName, screenName} from '@/utils/analyticsNames'
import {type AnalyticsEventParams, GAManager} from '@/utils/GAManager'
import {getListsRequest} from './listsRequest'

export type ListRequestOptions = {
  /** The analytics name of the current screen. */
  fromScreen?: string
  onRenamed?: (name: string) => void
  onDeleted?: () => void
  /** The message is empty if an alert has already shown the failure. */
  onDeleteFailed?: (message: string) => void
}

/**
 * An empty message still marks the name as invalid, whereas undefined leaves it unmarked.
 */
type FormCallbacks = {onDone: () => void; onNameRefused: (message?: string) => void}

const ownAnswer = {select: favoriteProductSelector, evenWhenHidden: true}

/**
 * Creates, renames and deletes a list. Only the drawer that sent a request closes, reports the event and reloads the
 * lists. It does the last two even if the shopper has left the screen.
 */
export const useListRequests = (options: ListRequestOptions & FormCallbacks) => {
  const {fromScreen, onRenamed, onDeleted, onDeleteFailed, onDone, onNameRefused} = options
  const dispatch = useAppDispatch()

  const reportAndRefresh = (event: string, params?: AnalyticsEventParams) => {
    GAManager.trackEvent(event, params)
    // The reload needs a signed-in shopper with a customer id; the event is reported either way.
    if (isUserAlreadyLoggedIn() && readProfile()?.cid)
      dispatch(FETCH_FAVORITE_LISTS_ACTION(getListsRequest()))
  }

  const creation = useRequest(CREATE_SHOPPING_LIST, {
    ...ownAnswer,
    onSettled: ({createFavoriteListSuccess}) => {
      if (!createFavoriteListSuccess) return
      // Tells analytics where the list was created: on the lists screen itself, or from the bottom
      // sheet for any other `fromScreen`, including none.
      const isListsScreen = fromScreen === screenName.SHOPPING_LIST_SCREEN
      const place = isListsScreen ? 'shoppingList.favoriteScreen' : 'shoppingList.favoriteBottomList'
      reportAndRefresh(eventName.CREATE_NEW_LIST, {event_parameter6: getLocalizedString(place)})
    },
    onAnswer: ({createFavoriteListSuccess, createFavoriteListError}) => {
      if (createFavoriteListSuccess) onDone()
      else onNameRefused(createFavoriteListError?.error ?? '')
    },
  })

  const renaming = useRequest(RENAME_SHOPPING_LIST, {
    ...ownAnswer,
    onSettled: ({renameFavoriteListSuccess}) => {
      if (renameFavoriteListSuccess) reportAndRefresh(eventName.RENAME_FAVORITE_LIST)
    },
    onAnswer: ({renameFavoriteListSuccess, renameFavoriteListData, renameFavoriteListError}) => {
      // `||` turns an empty error into undefined as well, so a failed renaming without a message
      // leaves the field unmarked, unlike a failed creation.
      if (!renameFavoriteListSuccess) return onNameRefused(renameFavoriteListError || undefined)
      onDone()
      // Clears the result once it has been used. The new name below comes from the answer passed
      // in, so it is still available.
      dispatch(resetRenameFavoriteList())
      onRenamed?.(renameFavoriteListData?.apiResponse.name ?? '')
    },
  })

  const deletion = useRequest(DELETE_SHOPPING_LIST, {
    ...ownAnswer,
    onSettled: ({deleteFavoriteListSuccess}) => {
      if (deleteFavoriteListSuccess) reportAndRefresh(eventName.DELETE_FAVORITE_LIST)
    },
    onAnswer: ({deleteFavoriteListSuccess, deleteFavoriteListError}) => {
      // The drawer stays open after a failed deletion, because `onDone` runs only on success.
      if (!deleteFavoriteListSuccess) return onDeleteFailed?.(deleteFavoriteListError ?? '')
      onDone()
      dispatch(resetDeleteFavoriteList())
      onDeleted?.()
    },
  })

  return {creation, renaming, deletion}
}
