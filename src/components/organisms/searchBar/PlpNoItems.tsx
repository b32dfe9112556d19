/*
 * Renders an empty page in three variants: empty cart, no products and no coupons. `isCartScreen`
 * outranks `isProducts` in the texts, and the two flags also decide where the main button leads.
 * The scan button works the same in all three. Mounting the page also starts a delayed analytics
 * report, except for the cart.
 */
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Icons} from '@/assets/icons/Icons'
import KXButton from '@/components/buttons/KXButton'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {resetNavigation} from '@/utils/navigation'
import RouteNames from '@/utils/routeNames'
import {onScanButtonPress} from './scanButton'
import {useEmptySearchReport} from './useEmptySearchReport'

type PlpNoItemsProps = {
  /** True if no products were found, false if no coupons were found. */
  isProducts?: boolean
  /**
   * Becomes part of the message and of the analytics report. The cart uses neither.
   */
  searchKeyword?: string
  isCartScreen?: boolean
}

/**
 * The brand is tested first, so ZV shows the same picture for an empty cart as for an empty
 * search.
 */
const pictureOf = (isCartScreen: boolean) => {
  if (isAppZV()) return Icons.SearchNoResultZV
  return isCartScreen ? Icons.EmptyCartIcon : Icons.SearchNoResult
}

/** Shown for a search without results and for an empty cart. */
export function PlpNoItems({isProducts = false, searchKeyword = '', isCartScreen = false}: PlpNoItemsProps) {
  const navigation = useNavigation()
  // The last argument turns the report off for the cart. The call itself can't be made
  // conditional, because React needs the same hooks in every render.
  useEmptySearchReport(searchKeyword, isProducts, !isCartScreen)

  // `Picture` and `ScanIcon` are capitalised because JSX takes a lower-case tag for a built-in
  // element.
  const Picture = pictureOf(isCartScreen)
  const ScanIcon = isAppZV() ? Glyphs.ZVScanIcon : Glyphs.BarcodeIcon
  const title = isCartScreen
    ? getLocalizedString('emptyCart.heading')
    : getLocalizedString(isProducts ? 'plp.noProductsFound' : 'plp.noCouponsFound')
  // The three pieces are joined without separators, so spaces around the keyword have to come from
  // the localized strings. For "zzz" the result is the first string, "zzz" and the second string.
  const message = isCartScreen
    ? getLocalizedString('emptyCart.description')
    : getLocalizedString('plp.noItemsMessage1') + searchKeyword + getLocalizedString('plp.noItemsMessage2')
  // The cart counts as products even when `isProducts` is left at its default of false. Otherwise
  // its button would offer coupon categories.
  const leadsToProducts = isProducts || isCartScreen
  const buttonTitle = getLocalizedString(
    leadsToProducts ? 'plp.exploreProductCategories2' : 'plp.exploreCouponCategories2',
  )
  const scanTitle = getLocalizedString('plp.scanInStoreProducts')

  // Must stay in step with `buttonTitle`, which depends on the same `leadsToProducts`. For a ZV
  // cart the first test fails and the second holds, so it opens the main categories like an empty
  // product search. The other carts reset the navigation to the shop tab instead of opening a
  // screen on top.
  const explore = () => {
    // Zolvane has no shop tab.
    if (isCartScreen && !isAppZV()) resetNavigation(navigation, RouteNames.tabShop)
    else if (leadsToProducts) navigation.navigate(RouteNames.mainCategory, {showBack: true})
    else navigation.navigate(RouteNames.exploreCouponCategoriesScreen)
  }

  return (
    <View style={styles.page} testID="PlpNoItems:MainContainer">
      <Picture testID="PlpNoItems:SearchIcon" />
      <Text
        accessibilityLabel={title}
        accessibilityRole="header"
        style={styles.title}
        testID="PlpNoItems:Title"
      >
        {title}
      </Text>
      <Text
        accessibilityHint={isCartScreen ? undefined : getLocalizedString('searchProduct.noItemsHint')}
        accessibilityLabel={message}
        style={styles.message}
        testID="PlpNoItems:Message"
      >
        {message}
      </Text>
      <KXButton
        accessibilityLabel={buttonTitle}
        maxFontSizeMultiplier={1.15}
        numberOfLines={1}
        onPress={explore}
        size="medium"
        style={styles.button}
        testID="PlpNoItems:Button"
        title={buttonTitle}
        type="emphasisBold"
      />
      <Touchable
        onPress={() => onScanButtonPress(navigation)}
        style={[styles.scan, !isAppZV() && styles.scanBox]}
        testID="PlpNoItems:ScanTO"
      >
        <ScanIcon size={24} color={readColor(Core.Neutral.n90)} testID="PlpNoItems:ScanIcon" />
        <Text
          accessibilityLabel={scanTitle}
          maxFontSizeMultiplier={1.15}
          style={styles.scanTitle}
          testID="PlpNoItems:ScanTitle"
        >
          {scanTitle}
        </Text>
      </Touchable>
    </View>
  )
}

/**
 * `scan` is the layout for both brands, and `scanBox` adds the outline and the fixed width outside
 * ZV. It has the same width and the same 100% limit as `button`, so the two line up and shrink
 * together on a narrow page.
 */
const styles = StyleSheet.create({
  page: {alignItems: 'center', paddingTop: HD(32), paddingBottom: HD(24), paddingHorizontal: WD(20)},
  title: {...KXStyle.preset05_bold, marginTop: HD(16), textAlign: 'center'},
  message: {...KXStyle.preset08, maxWidth: '100%', marginTop: HD(8), textAlign: 'center'},
  button: {width: WD(300), maxWidth: '100%', marginTop: HD(24)},
  scan: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: WD(8),
    minHeight: HD(48),
    marginTop: HD(12),
  },
  scanBox: {
    width: WD(300),
    maxWidth: '100%',
    borderWidth: 1.5,
    borderRadius: HD(4),
    borderColor: readColor(Core.Neutral.n60),
  },
  scanTitle: {...KXStyle.preset06_bold, flexShrink: 1},
})
