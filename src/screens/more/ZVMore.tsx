/*
 * Lays out the More page as two rows of two tiles, followed by KXInstaCart, the support section
 * and the social links. The unread count arrives as a prop, while the favourites count is read
 * from stored data. The category and favourites tiles navigate with the shared withBack params,
 * and the store tile leaves its route to openMyStore. A guest who presses favourites gets the
 * login modal instead of a new screen.
 */
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {ViewDivider} from '@/components/layout/ViewDivider'
import {KXInstaCart} from '@/components/organisms/contentTiles/KXInstaCart'
import {useFavorites} from '@/components/organisms/saveFavorite/useFavorites'
import {HD} from '@/components/tokens/scaling'
import {useNavigation} from '@/hooks/useNavigation'
import {useStored} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {getMyFavouriteList} from '@/utils/deviceFavorites'
import RouteNames, {myFavoriteScreen} from '@/utils/routeNames'
import {MorePage} from './MorePage'
import {pageStyles} from './pageStyles'
import {SocialCTA} from './SocialCTA'
import {SupportSection} from './SupportSection'
import {NotificationBox} from './tiles/NotificationBox'
import {Tile, tileStyles} from './tiles/Tile'
import {openMyStore, withBack} from './ways'

/** Zolvane's More page. */
export function ZVMore({unreadCount}: {unreadCount: number}) {
  const navigation = useNavigation()
  // Both values belong to the same hook call: the setter asks for the login modal and
  // renderLoginAlert draws it. The alert is rendered beside MorePage, not inside it, so the press
  // would have no visible result if that call were dropped from the markup.
  const {setLoginModalVisible, renderLoginAlert} = useFavorites()
  const favoriteDataState = useStored(getMyFavouriteList)
  // With 3 favourites the badge gets 3 and the spoken label is "3 " plus the list's name. The
  // detail line joins the number and the localized word without a space, so any space between them
  // has to come from the localized string.
  const favoriteCount = favoriteDataState.length
  const myList = getLocalizedString('myFavorites.myList')

  // The login state is read at the moment of the press, not during rendering, so a login made
  // since the last render is already respected.
  const onPressMyFavorite = () => {
    if (isUserAlreadyLoggedIn()) navigation.navigate(myFavoriteScreen, withBack)
    else setLoginModalVisible(true)
  }

  return (
    <>
      <MorePage>
        <View style={styles.content} testID="zVMore:container">
          <View style={[tileStyles.grid, styles.grid]} testID="zVMore:tilesContainer">
            <View style={tileStyles.row}>
              <Tile
                icon={<Icons.ShoppingBasketZV />}
                title={getLocalizedString('plp.exploreProductCategories')}
                onPress={() => navigation.navigate(RouteNames.mainCategory, withBack)}
                testID="zVMore:productCategories"
              />
              <Tile
                icon={<Icons.LocationIconBigZV />}
                title={getLocalizedString('plp.myStoreDetails')}
                onPress={() => openMyStore(navigation)}
                testID="zVMore:myStoreDetails"
              />
            </View>
            <View style={tileStyles.row}>
              <Tile
                icon={<Icons.FavoriteIcon />}
                badgeCount={favoriteCount}
                title={myList}
                detail={`${favoriteCount}${getLocalizedString('myFavorites.items')}`}
                accessibilityLabel={`${favoriteCount} ${myList}`}
                onPress={onPressMyFavorite}
                testID="zVMore:myFavorites"
              />
              <NotificationBox unreadCount={unreadCount} testID="zVMore:notificationBox" />
            </View>
          </View>
          <KXInstaCart />
          <View style={styles.support}>
            <SupportSection />
          </View>
          <ViewDivider style={pageStyles.deepBand} />
          <SocialCTA />
        </View>
      </MorePage>
      {renderLoginAlert()}
    </>
  )
}

const styles = StyleSheet.create({
  content: {paddingBottom: HD(24)},
  grid: {marginTop: HD(20)},
  support: {marginTop: HD(12)},
})
