/*
 * Loads the shopper's lists and provides the state and handlers for their screen. Focus, a
 * successful product change, a return to the foreground and a new sort choice lead to the same
 * request, which carries the chosen order. The lists come back through the store, while the sort
 * label and the limit banner are local state. Success flags in the store become notices when they
 * rise.
 */
import {useState} from 'react'
import {getListsRequest} from '@/components/organisms/saveFavorite/listsRequest'
import {useNotice} from '@/components/organisms/saveFavorite/useNotice'
import {useOnRise} from '@/components/organisms/saveFavorite/useOnRise'
import {useIsFocused, useOnFocus} from '@/hooks/useFocus'
import {useNavigation} from '@/hooks/useNavigation'
import {useOnForeground} from '@/hooks/useOnForeground'
import {getLocalizedString} from '@/localization/localization'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {FETCH_FAVORITE_LISTS_ACTION} from '@/requests/actions'
import {showBottomFavoriteListOnCreateAction, showManipulationDrawerAction} from '@/slices/favorite'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {favoriteProductSelector} from '@/slices/selectors'
import type {FavoriteListRecord} from '@/types/favorite'
import {eventName, screenName} from '@/utils/analyticsNames'
import {MAX_SHOPPING_LIST_LIMIT} from '@/utils/constants/favorites'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {SORT_OPTIONS_SHOPPING_LIST} from '@/utils/sortOptions'

/** The shopper's lists in the chosen order, and the banners about them. */
export const useShoppingLists = () => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const favorite = useAppSelector(favoriteProductSelector)
  const [selectedSort, setSelectedSort] = useState(SORT_OPTIONS_SHOPPING_LIST[0])
  // Lets isLoading be true on the first render, before the focus handler has sent a request.
  // Without it, the missing lists would briefly look like a failure.
  const [hasAsked, setHasAsked] = useState(false)
  const [isLimitShown, setIsLimitShown] = useState(false)
  const {notice, showNotice} = useNotice()

  // The order is a parameter because a handler that has just set a new label still sees the old
  // selectedSort.
  const fetchListData = (sortLabel: string) => {
    setHasAsked(true)
    dispatch(FETCH_FAVORITE_LISTS_ACTION(getListsRequest(sortLabel)))
  }

  // Without a login no request is sent, and the user returns to the first screen of the stack.
  useOnFocus(() => {
    if (isUserAlreadyLoggedIn()) fetchListData(selectedSort)
    else navigation.popToTop()
  })

  // A product removed just before leaving its list may still be in the response to the request at focus.
  useOnRise(favorite.favoriteProductSuccess, () => {
    // Skipped while another screen is on top, because the focus handler reloads the lists on
    // return anyway.
    if (isFocused) fetchListData(selectedSort)
  })

  // The home screen reloads the lists in the default order when the app becomes active. This later request wins.
  useOnForeground(() => {
    // In the default order the home screen's request already gives the right result, so a second
    // one is left out.
    if (selectedSort !== SORT_OPTIONS_SHOPPING_LIST[0] && isUserAlreadyLoggedIn()) fetchListData(selectedSort)
  })

  // Also while the screen is hidden, because a list is deleted on the screen above it.
  useOnRise(favorite.createFavoriteListSuccess, () =>
    showNotice(getLocalizedString('shoppingList.yourListCreated')),
  )
  // A deletion lowers the number of lists, so the limit banner goes away before the notice is
  // shown.
  useOnRise(favorite.deleteFavoriteListSuccess, () => {
    setIsLimitShown(false)
    showNotice(getLocalizedString('shoppingList.yourListDeleted'))
  })

  const onCreateListPress = () => {
    // A count equal to the maximum already blocks a new list. Lists that haven't loaded count as
    // 0, so the drawer can open then.
    const isAtLimit = (favorite.listOfLists?.length ?? 0) >= MAX_SHOPPING_LIST_LIMIT
    // Set on each press, so a banner from an earlier press disappears once the count is below the
    // limit.
    setIsLimitShown(isAtLimit)
    if (isAtLimit) {
      GAManager.trackEvent(eventName.ERROR_MESSAGE, {
        event_parameter18: getLocalizedString('shoppingList.maxLimitTitle'),
        event_parameter10: getLocalizedString('favorite.myFavorite'),
      })
      return
    }
    dispatch(showBottomFavoriteListOnCreateAction(false))
    dispatch(showManipulationDrawerAction(true))
  }

  return {
    lists: favorite.listOfLists,
    isLoading: !hasAsked || favorite.fetchAllFavoritesLoading,
    selectedSort,
    notice,
    isLimitShown,
    onCreateListPress,
    onPressCloseMaxLimitView: () => setIsLimitShown(false),
    // Passes the label on directly, since selectedSort changes with the next render; otherwise the
    // request would use the previous order.
    onApplySort: (label: string) => {
      setSelectedSort(label)
      fetchListData(label)
    },
    // The whole record goes into the route params, from which the detail screen takes favoriteId
    // and the first title.
    onHandlePress: (selectedItem: FavoriteListRecord) => {
      GAManager.trackScreenView(screenName.SHOPPING_LIST_Detail)
      navigation.navigate(RouteNames.shoppingListDetail, {selectedItem})
    },
  }
}
