/*
 * Renders one pressable row that leads to the full list of product or coupon categories. Two
 * factories build the row's data, and the component derives both the icon and the destination from
 * its `id`, while the title is only displayed. The destination is decided at the moment of the
 * press, so the brand and the e-commerce switch are read then and not when the row renders.
 */
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV, isKXApp} from '@/config/brand'
import {isEcommerceEnabled} from '@/config/switches'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {buttonName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {resetNavigation} from '@/utils/navigation'
import RouteNames from '@/utils/routeNames'

/**
 * A function and not a constant, so that the title is looked up on each call instead of once when
 * the module loads.
 */
export const productCategoriesTile = () => ({
  id: 1,
  title: getLocalizedString('Home.exploreAllProductCategories'),
})
export const couponCategoriesTile = () => ({
  id: 2,
  title: getLocalizedString('Home.exploreAllCouponCategories'),
})

/**
 * An `id` of 1 means products, and any other value is treated as coupons, so a new kind of tile
 * needs its own branch here.
 */
export function ExploreCategoryComponent({data: {id, title}}: {data: {id: number; title: string}}) {
  const navigation = useNavigation()
  const isForProducts = id === 1
  const Basket = isAppZV() ? Glyphs.ShoppingBasketIconZV : Glyphs.ShoppingBasketIcon
  const Glyph = isForProducts ? Basket : Glyphs.ExploreCouponIcon

  const open = () => {
    // Only the coupon row reports its press to analytics from here.
    if (!isForProducts) {
      GAManager.trackButtonClick(buttonName.EXPLORE_ALL_COUPON_CATEGORIES)
      navigation.navigate(RouteNames.exploreCouponCategoriesScreen, {showBack: true})
    } else if (isKXApp() && isEcommerceEnabled()) {
      // Needs both Kovex and enabled e-commerce. If either is missing, the product row opens the
      // main category screen with a back button.
      resetNavigation(navigation, RouteNames.tabShop)
    } else {
      navigation.navigate(RouteNames.mainCategory, {showBack: true})
    }
  }

  return (
    <Touchable
      accessibilityLabel={title}
      onPress={open}
      style={styles.row}
      testID="TopCategoryExploreView:MainView"
    >
      <View testID="TopCategoryExploreView:LeftView">
        <Glyph size={32} color={readColor(Core.brand)} />
      </View>
      <Text style={styles.title} testID="TopCategoryExploreView:Title">
        {title}
      </Text>
      <Glyphs.RightCaratIcon size={14} color={readColor(Core.Neutral.n90)} />
    </Touchable>
  )
}

/**
 * The title's `flex: 1` takes the width left by the two icons, which keeps the caret at the right
 * edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(12),
    paddingVertical: HD(16),
    paddingHorizontal: WD(20),
  },
  title: {...KXStyle.preset07_bold, flex: 1},
})
