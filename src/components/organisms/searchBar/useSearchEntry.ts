/*
 * Supplies handlers that open the search screen and the scanner, together with the flag that makes
 * the bar a pressable.
 */
import {Keyboard} from 'react-native'
import {useNavigation} from '@/hooks/useNavigation'
import {useAppDispatch} from '@/slices/hooks'
import {navigationOnClickOfCancel} from '@/slices/search'
import type {RouteParams} from '@/types/routes'
import {onScanClick} from '@/utils/navigation'
import RouteNames from '@/utils/routeNames'

/** The props of a search bar that only opens the search and the scanner. */
export const useSearchEntry = (params?: RouteParams['SearchProductListing']) => {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  return {
    isDisable: false,
    // The bar's `cancel` calls `onClicked` as well, but its button isn't rendered while
    // `isDisable` is false.
    onClicked: () => {
      navigation.navigate(RouteNames.searchProductListing, params)
      dispatch(navigationOnClickOfCancel({isCancel: false}))
      Keyboard.dismiss()
    },
    onScanClick: () => {
      // This is the imported function, not the property of the same name.
      onScanClick(navigation, {showBack: true})
    },
  }
}
