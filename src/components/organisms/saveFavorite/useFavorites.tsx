/*
 * Provides hearts for the favorites kept on the device, along with the two sheets that can answer
 * a press. A heart passes its state and product to one shared handler, which changes the stored
 * list or opens a sheet: one asks for a login, the other says that the list is full. The caller
 * has to render both sheets itself, once, next to its products. The hook also raises a short
 * notice when a shopping list has been created.
 */
import {useState} from 'react'
import {Glyphs} from '@/assets/icons/Glyphs'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {Core, readColor} from '@/components/tokens/colors'
import {useNavigation} from '@/hooks/useNavigation'
import {useStored} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {useAppSelector} from '@/slices/hooks'
import {favoriteProductSelector} from '@/slices/selectors'
import type {ProductRecord} from '@/types/product'
import {MAX_DEVICE_FAVORITES} from '@/utils/constants/favorites'
import {
  addToMyFavorites,
  getMyFavouriteList,
  isMyFavourite,
  removeFromMyFavourite,
} from '@/utils/deviceFavorites'
import RouteNames, {myFavoriteScreen} from '@/utils/routeNames'
import {FavoritesModal} from './FavoritesModal'
import {useNotice} from './useNotice'
import {useOnRise} from './useOnRise'

export const favoriteIconTestId = 'FavoriteIcon'

type HeartProps = {
  product: ProductRecord
  /**
   * `isFavorite` is the state before the press, so `true` asks for removal.
   */
  onAddToMyFavoritePress: (isFavorite: boolean, product: ProductRecord) => void
}

/** Subscribes to its own product, so that a press re-renders neither the other hearts nor the list. */
function Heart({product, onAddToMyFavoritePress}: HeartProps) {
  const isFavorite = useStored(() => isMyFavourite(product))
  // Used for the fill of an empty heart and for the outline of a filled one, so just one of the
  // two is visible at a time.
  const clear = readColor(Core.Common.transparent)
  return (
    <Touchable
      accessibilityLabel={isFavorite ? 'Unfavorite' : 'Favorite'}
      onPress={() => onAddToMyFavoritePress(isFavorite, product)}
      style={reachBeyond(2)}
      testID={favoriteIconTestId}
    >
      <Glyphs.FavoriteIcon
        size={40}
        color={isFavorite ? readColor(Core.Support.error) : clear}
        borderColor={readColor(Core.Neutral.n30)}
        outlineHeartColor={isFavorite ? clear : readColor(Core.Neutral.n60)}
      />
    </Touchable>
  )
}

/** Zolvane's hearts and their two sheets. One call is enough for a whole list of products. */
export const useFavorites = () => {
  const navigation = useNavigation()
  const [loginModalVisible, setLoginModalVisible] = useState(false)
  const [isLimitShown, setIsLimitShown] = useState(false)

  const {notice, showNotice} = useNotice()
  const isListCreated = useAppSelector(state => favoriteProductSelector(state).createFavoriteListSuccess)
  // Reacts to the change to success, not to success itself; otherwise each render during that
  // state would show the notice again.
  useOnRise(isListCreated, () => showNotice(getLocalizedString('shoppingList.yourListCreated')))

  // The order matters. Login comes first, so a signed-out press changes nothing. Removal comes
  // before the limit, so that a full list can still be made shorter. With `MAX_DEVICE_FAVORITES`
  // entries stored the next addition is refused; with one fewer it still fits.
  const onAddToMyFavoritePress = (isFavorite: boolean, product: ProductRecord) => {
    if (!isUserAlreadyLoggedIn()) setLoginModalVisible(true)
    else if (isFavorite) removeFromMyFavourite(product)
    else if (getMyFavouriteList().length >= MAX_DEVICE_FAVORITES) setIsLimitShown(true)
    else addToMyFavorites(product)
  }

  const renderFavoriteCTA = (product: ProductRecord) => (
    <Heart product={product} onAddToMyFavoritePress={onAddToMyFavoritePress} />
  )

  const renderLoginAlert = () => (
    <FavoritesModal
      visible={loginModalVisible}
      title={getLocalizedString('myFavoriteModal.loginTitle')}
      linkTitle={getLocalizedString('myFavoriteModal.loginCTATitle')}
      onClose={() => setLoginModalVisible(false)}
      onLinkPress={() => {
        // Closes the sheet before leaving, as its visibility is state of this screen and would
        // otherwise still be set on return.
        setLoginModalVisible(false)
        navigation.navigate(RouteNames.login, {navigateToSameScreen: true})
      }}
    />
  )

  const renderMaxFavoriteAlert = () => (
    <FavoritesModal
      visible={isLimitShown}
      title={getLocalizedString('myFavoriteModal.title')}
      subTitle={getLocalizedString('myFavoriteModal.subTitle')}
      linkTitle={getLocalizedString('myFavoriteModal.linkTitle')}
      onClose={() => setIsLimitShown(false)}
      onLinkPress={() => {
        setIsLimitShown(false)
        navigation.navigate(myFavoriteScreen, {})
      }}
    />
  )

  // `listCreatedSuccessfull` follows the notice and not the slice, so it turns false again once
  // the notice is gone.
  return {
    renderFavoriteCTA,
    renderLoginAlert,
    renderMaxFavoriteAlert,
    loginModalVisible,
    setLoginModalVisible,
    listCreatedSuccessfull: notice !== undefined,
  }
}
