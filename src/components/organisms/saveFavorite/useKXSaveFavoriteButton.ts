/*
 * Tells a heart whether its product is in a list and handles the press. The filled state comes
 * from the slice and the product record together, through `getMemberships`. A press passes several
 * checks, picks a single list to leave or join, and then reports the event and dispatches the
 * change. The heart follows the store from there on.
 */
import {useStore} from 'react-redux'
import {useNavigation} from '@/hooks/useNavigation'
import {useUserLoginStatus} from '@/hooks/useStored'
import {readProfile} from '@/localStorage/profile'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {tagManager} from '@/platform/tagManager'
import {FAVORITE_PRODUCT_ACTION} from '@/requests/actions'
import {isDefaultList} from '@/slices/favorite'
import {useAppSelector} from '@/slices/hooks'
import type {StoreState} from '@/slices/reducers'
import {favoriteProductSelector} from '@/slices/selectors'
import type {ProductRecord} from '@/types/product'
import {eventName} from '@/utils/analyticsNames'
import {profileTags} from '@/utils/customerTags'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {showIncompleteProfilePrompt} from '../couponClip/showIncompleteProfilePrompt'
import {getListToAddTo, getMemberships} from './memberships'

export type SaveFavoriteProps = {
  productData: ProductRecord
  /** For analytics: a value of `favoriteEventPageName`, or a carousel's name. */
  pageName?: string
}

/** Has no state of its own, so that it works in recycled rows and is the same on every screen. */
export const useKXSaveFavoriteButton = ({productData, pageName}: SaveFavoriteProps) => {
  const store = useStore<StoreState>()
  const navigation = useNavigation()
  const isSignedIn = useUserLoginStatus()
  // Selects a boolean, so a heart re-renders only when its own answer flips, not on each change of
  // the slice.
  const isInList = useAppSelector(
    state => getMemberships(favoriteProductSelector(state), productData).length > 0,
  )

  const change = (event: 'ADD_TO_FAVORITE_LIST' | 'REMOVE_FROM_FAVORITE_LIST', favoriteId: string) => {
    const isAddition = event === 'ADD_TO_FAVORITE_LIST'
    GAManager.trackEvent(eventName[event], {event_parameter8: pageName, event_parameter17: productData.id})
    tagManager.trackEvent(event, profileTags(readProfile()))
    store.dispatch(
      FAVORITE_PRODUCT_ACTION({
        productId: productData.id,
        productIndex: 0,
        addToLists: isAddition ? [favoriteId] : [],
        removeFromLists: isAddition ? [] : [favoriteId],
      }),
    )
  }

  const onPress = () => {
    // Read at the press and not taken from the last render, so that a second quick press already
    // sees the first one loading. The flag is shared, so one running change blocks all hearts.
    const favorite = favoriteProductSelector(store.getState())
    if (favorite.favoriteProductLoading) return
    if (!isUserAlreadyLoggedIn()) return navigation.navigate(RouteNames.login)
    if (!readProfile()?.cid) return showIncompleteProfilePrompt(navigation, true)

    const memberships = getMemberships(favorite, productData)
    if (memberships.length > 0) {
      // Takes one list per press, the default one first. A product in `L2` and the default `L1`
      // leaves `L1`, and its heart stays filled because of `L2`.
      const {favoriteId} = memberships.find(isDefaultList) ?? memberships[0]
      if (favoriteId) change('REMOVE_FROM_FAVORITE_LIST', favoriteId)
    } else if (productData.primaryFavoriteId) {
      const favoriteId = getListToAddTo(favorite, productData)
      if (favoriteId) change('ADD_TO_FAVORITE_LIST', favoriteId)
    }
  }

  return {isSelected: Boolean(isSignedIn) && isInList, onPress}
}
