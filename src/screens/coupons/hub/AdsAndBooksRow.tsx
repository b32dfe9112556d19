/*
 * Renders one row that leads to the ads and books, in one of two layouts chosen by whether
 * usePreferredStore yields a store. With a store, KXRowView draws the row and takes its press.
 * Without one, the row is built by hand because it has two targets: the row as a whole goes to the
 * ads, while the link in its text goes to the store finder. Both layouts share the heading and
 * openAds.
 */
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Icons} from '@/assets/icons/Icons'
import {Touchable} from '@/components/buttons/Touchable'
import KXRowView from '@/components/layout/KXRowView'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useNavigation} from '@/hooks/useNavigation'
import {usePreferredStore} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {navigateToCouponTab} from '@/utils/navigation'
import RouteNames from '@/utils/routeNames'

/**
 * Stands outside the component, so KXRowView gets the same function at each render. It reads
 * styles only when called, by which time the constant at the end of the module is set.
 */
const renderDrawing = () => (
  <View style={styles.drawing}>
    <Icons.TabAddBookSelected width={32} height={32} color={readColor(Core.Primary.p60)} />
  </View>
)

/** Opens the weekly ads, which require a store. */
export function AdsAndBooksRow() {
  const navigation = useNavigation()
  // Any falsy value, also while no store is known yet, selects the layout with the link to the
  // store finder.
  const store = usePreferredStore()
  const heading = getLocalizedString('CouponsCategory.exploreAdsBook')
  // Shared by KXRowView, the touchable behind the row and the sentence beside the link, so all
  // three lead to the same place with the same parameter.
  const openAds = () =>
    navigateToCouponTab(navigation, RouteNames.adsAndBooks, {isNotComingFromBottomTab: true})

  // In the layout without a store, the touchable comes first among its siblings, so the later ones
  // are drawn over it and must let touches through. The sentence takes touches itself and
  // therefore repeats openAds, while a press on the nested link goes to the innermost handler and
  // opens only the store finder. With a store that has no address, the second line of the title
  // stays empty.
  return (
    <View testID="CouponsCategories:addsAndBookMainView" style={styles.band}>
      {store ? (
        <View testID="CouponsCategories:addsAndBookSubView" style={styles.white}>
          <KXRowView
            isExploreAddView
            showLeftImage
            showRightIcon
            renderLocalAssetsImage={renderDrawing}
            titleHeader={heading}
            title={`${getLocalizedString('CouponsCategory.exploreViaAddsDescription')}\n${store.address?.address1 ?? ''}`}
            onPress={openAds}
          />
        </View>
      ) : (
        <View testID="CouponsCategories:StoreNotSelectedMainContainer" style={[styles.white, styles.row]}>
          {/* Behind the texts, not around them, because the link is a separate touchable. */}
          <Touchable
            testID="CouponsCategories:addsAndBookClick"
            accessibilityLabel="Click on adsAndBook"
            onPress={openAds}
            style={StyleSheet.absoluteFill}
          />
          <View style={styles.untouchable}>
            <Icons.ExploreIcon width={28} height={28} />
          </View>
          <View testID="CouponsCategories:StoreNotSelectedDataContainer" style={styles.texts}>
            <View style={styles.untouchable}>
              <Text style={KXStyle.preset06_bold}>{heading}</Text>
            </View>
            <Text suppressHighlighting accessibilityRole="none" onPress={openAds} style={KXStyle.preset08}>
              <Text
                testID="CouponsCategories:selectAStoreClick"
                accessibilityRole="button"
                onPress={() => navigation.push(RouteNames.storeFinder)}
                style={styles.link}
              >
                {getLocalizedString('noStoreSelectedBannerHomeScreen.linkText')}
              </Text>
              {` ${getLocalizedString('noStoreSelectedBannerHomeScreen.forText')}`}
            </Text>
          </View>
          <View style={styles.untouchable}>
            <Glyphs.RightCaratIcon size={14} color={readColor(Core.Neutral.n90)} />
          </View>
        </View>
      )}
    </View>
  )
}

/**
 * The pointerEvents values carry the layering: 'none' passes touches on the icons and the heading
 * to the touchable behind them, and 'box-none' does so for the gaps of the text column while its
 * children stay pressable. With 'none' on texts, the store link would be dead.
 */
const styles = StyleSheet.create({
  band: {paddingVertical: HD(8), backgroundColor: readColor(Core.Neutral.n15)},
  white: {backgroundColor: readColor(Core.white)},
  drawing: {padding: WD(12), backgroundColor: readColor(Core.Primary.p10)},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(16),
    paddingVertical: HD(16),
    paddingHorizontal: WD(20),
  },
  texts: {flex: 1, pointerEvents: 'box-none'},
  untouchable: {pointerEvents: 'none'},
  link: {
    ...KXStyle.preset08_bold,
    color: readColor(Core.Support.informationLink),
    textDecorationLine: 'underline',
  },
})
