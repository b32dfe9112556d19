/*
 * Fills the page when no favourites are stored and offers two ways to find products: scanning a
 * barcode or browsing the categories. Each button first reports its press and then navigates.
 */
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import KXButton from '@/components/buttons/KXButton'
import {EmptyPage} from '@/components/layout/EmptyPage'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {buttonName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {onScanClick} from '@/utils/navigation'
import RouteNames from '@/utils/routeNames'

export function NoFavorites() {
  const navigation = useNavigation()

  // The press is reported first, so it counts even if the shopper never gets as far as scanning a
  // product.
  const scan = () => {
    GAManager.trackButtonClick(buttonName.SCAN_BARCODE)
    onScanClick(navigation, {showBack: true})
  }

  // Goes straight to the main category route, while scan leaves the way there to onScanClick. Both
  // pass showBack.
  const browse = () => {
    GAManager.trackButtonClick(buttonName.BROWSE_PRODUCTS)
    navigation.navigate(RouteNames.mainCategory, {showBack: true})
  }

  // The icon has no text of its own. Making its wrapper one accessible element with the image role
  // gives a screen reader the label to announce.
  return (
    <EmptyPage
      drawing={
        <View
          accessible
          accessibilityRole="image"
          accessibilityLabel={getLocalizedString('accessibilityLabel.favoriteIcon')}
        >
          <Icons.FavoriteCircleIcon />
        </View>
      }
      title={getLocalizedString('myFavorites.myListError')}
      description={getLocalizedString('myFavorites.subtitle')}
      testID="MyFavorite:NoFavorite"
    >
      <View style={styles.buttons}>
        <KXButton
          type="emphasisSubtle"
          size="medium"
          title={getLocalizedString('myFavorites.scanBarcode')}
          onPress={scan}
          style={styles.button}
          textStyle={styles.title}
          testID="MyFavorite:ScanBarcode"
        />
        <KXButton
          type="emphasisBrand"
          size="medium"
          title={getLocalizedString('myFavorites.browseProducts')}
          onPress={browse}
          style={styles.button}
          textStyle={styles.title}
          testID="MyFavorite:BrowseProducts"
        />
      </View>
    </EmptyPage>
  )
}

/**
 * The row is stretched to the full width, and flex 1 on both buttons divides it evenly. The
 * minimum height holds for a title of one line, while height 'auto' lets a button grow with a
 * longer one.
 */
const styles = StyleSheet.create({
  buttons: {flexDirection: 'row', alignSelf: 'stretch', gap: WD(16), marginTop: HD(24)},
  // As high as its neighbour, whose title may need two lines.
  button: {flex: 1, height: 'auto', minHeight: HD(48), paddingVertical: HD(4)},
  title: {fontSize: KXStyle.preset07.fontSize},
})
