/*
 * Moves the shopper between the search field and the results, and resets the filters and sort
 * order that product lists share through the store. Mounting clears the filters and the cancel
 * flag. `openResults` remembers its term, so that `cancel` can reopen the same results after the
 * shopper has come back from them.
 */
import {useEffect, useEffectEvent, useRef} from 'react'
import {Keyboard} from 'react-native'
import {useProducts} from '@/components/organisms/productList/useProducts'
import {useHardwareBack} from '@/hooks/useHardwareBack'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {
  resetFilterHistory,
  resetSelectedProductFilters,
  setInitialPlpApiCallParams,
  setLastAppliedFilterUrl,
  setPlpStackLength,
} from '@/slices/productFilter'
import {navigationOnClickOfCancel} from '@/slices/search'
import {resetSortHistory, setSelectedSortValue} from '@/slices/searchPlp'
import {getProductFilterSelector} from '@/slices/selectors'
import RouteNames from '@/utils/routeNames'
import {FILTER_VALUES_ON_SCREEN} from '@/utils/screenMemory'

const keyboardClosingMs = 100

/** Navigation from the search screen: to the results of a term, or back. */
export const useSearchChoice = (screenName?: string) => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const {addSortAndFiltersToHistory} = useProducts()
  // Raised by `useResultsNavigation` when the results are left, and lowered on mounting and by
  // `cancel`.
  const isCancelClicked = useAppSelector(state => state.searchReducer.isCancelClicked)
  const listDepth = useAppSelector(state => getProductFilterSelector(state).plpStackLength)
  // Stays '' until a term is opened from this screen. Kept in a ref because nothing rendered
  // depends on it.
  const lastTerm = useRef('')
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined)

  // The filters live in three places: the last filter URL, the selection in the store, and the
  // device's storage. Clear them together, or a new list could start with remains of the old one.
  const resetFilters = () => {
    dispatch(setLastAppliedFilterUrl(''))
    dispatch(resetSelectedProductFilters())
    LocalStorage.saveItem(FILTER_VALUES_ON_SCREEN, null)
  }

  const open = useEffectEvent(() => {
    LocalStorage.saveItem(StorageKeys.PLPToPDP, false)
    dispatch(navigationOnClickOfCancel({isCancel: false}))
    resetFilters()
  })
  useEffect(() => {
    open()
    // A timer left running would call `goBack` after this screen is gone and so close another one.
    return () => {
      clearTimeout(closing.current)
      Keyboard.dismiss()
    }
  }, [])

  useHardwareBack(() => {
    Keyboard.dismiss()
    clearTimeout(closing.current)
    // Going back waits for the keyboard to close. A second press within the 100 ms restarts the
    // wait, so the two presses go back one screen, not two.
    closing.current = setTimeout(() => navigation.goBack(), keyboardClosingMs)
  })

  return {
    isBackFromResults: isCancelClicked,
    openResults: (keyword: string) => {
      lastTerm.current = keyword
      // Must come before `navigate`, so that the results do not start with the filters of the
      // previous list.
      resetFilters()
      Keyboard.dismiss()
      navigation.navigate(RouteNames.plpSearchResultScreen, {keyword, screenName, isGlobalSearch: true})
    },
    /** Saves the sort and filters of a list below the search for the way back. The new list starts without any. */
    forgetListChoices: () => {
      // A depth of 0 means that no list is open below. Counting then starts at 1 with empty
      // histories.
      if (listDepth > 0) addSortAndFiltersToHistory()
      else {
        dispatch(setPlpStackLength(1))
        dispatch(resetFilterHistory())
        dispatch(resetSortHistory())
      }
      dispatch(setSelectedSortValue({sortValue: getLocalizedString('searchPlp.defaultSortingOption')}))
      dispatch(setInitialPlpApiCallParams({}))
    },
    cancel: () => {
      // After 'tea' was opened and left, the flag is true and the term is 'tea', so cancelling
      // shows those results again.
      const keyword = lastTerm.current
      Keyboard.dismiss()
      // All tabs share the flag, so this search may not have had any results yet.
      if (isCancelClicked && keyword)
        navigation.navigate(RouteNames.plpSearchResultScreen, {keyword, screenName})
      else navigation.goBack()
      dispatch(navigationOnClickOfCancel({isCancel: false}))
    },
  }
}
