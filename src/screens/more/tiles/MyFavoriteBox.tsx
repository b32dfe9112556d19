/*
 * Shows how many favorite lists the shopper has and opens them on a press. The count comes from
 * the store and follows its changes, while the profile is read only when the tile is pressed.
 */
import {Icons} from '@/assets/icons/Icons'
import {showIncompleteProfilePrompt} from '@/components/organisms/couponClip/showIncompleteProfilePrompt'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {readProfile} from '@/localStorage/profile'
import {useAppSelector} from '@/slices/hooks'
import {favoriteProductSelector} from '@/slices/selectors'
import RouteNames from '@/utils/routeNames'
import {withBack} from '../ways'
import {Tile} from './Tile'

export function MyFavoriteBox() {
  const navigation = useNavigation()
  // 1 until the lists have loaded, because every shopper has a default list.
  const listCount = useAppSelector(state => favoriteProductSelector(state).listOfLists?.length ?? 1)
  const title = getLocalizedString('plp.myFavorites')
  // With three lists this is "3 " and the localized word. It serves as the tile's second line and,
  // followed by the title, as its accessibility label.
  const detail = `${listCount} ${getLocalizedString('favorite.lists')}`

  const openLists = () => {
    // The lists open only for a profile with a cid; otherwise the prompt appears and no navigation
    // happens here.
    if (readProfile()?.cid) navigation.navigate(RouteNames.shoppingList, withBack)
    else showIncompleteProfilePrompt(navigation, true)
  }

  return (
    <Tile
      icon={<Icons.KXFavoriteIcon />}
      title={title}
      detail={detail}
      accessibilityLabel={`${detail} ${title}`}
      onPress={openLists}
      testID="PlpIdleSearch:myFavoriteBox"
      titleTestID="MyFavoriteBox:Messages"
      detailTestID="MyFavoriteBox:lists"
    />
  )
}
