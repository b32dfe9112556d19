/*
 * Draws coupon categories as a four-column grid under a heading, beside a link that opens the list
 * of all coupons. The caller loads the categories and passes them in; the block handles the link
 * itself and leaves each category to its `CategoryTile`. `isInHub` changes the heading's size and
 * test ID, and makes the link reset the coupon state before it navigates.
 */
import {StyleSheet, View} from 'react-native'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import KXGridView from '@/components/layout/KXGridView'
import {CategoryTile} from '@/components/organisms/contentTiles/CategoryTile'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {CouponListType} from '@/localStorage/constants'
import {resetCoupons} from '@/slices/coupons'
import {useAppDispatch} from '@/slices/hooks'
import type {CategoryRecord} from '@/types/category'
import {linkName} from '@/utils/analyticsNames'
import {ALL_COUPONS} from '@/utils/constants/coupons'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'

type CategoryBlockProps = {categories: CategoryRecord[]; isInHub?: boolean}

/** "Explore By Category", with the link to all coupons. */
export function CategoryBlock({categories, isInHub = false}: CategoryBlockProps) {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  // Hooks must run in the same order on each render, so this return has to stay below them.
  // Without categories, the heading and the link to all coupons disappear too.
  if (categories.length === 0) return null

  const allCoupons = getLocalizedString('CouponsCategory.allCoupons')
  const openAllCoupons = () => {
    GAManager.trackLinkClick(linkName.ALL_COUPONS)
    // Dispatched before navigating, so that the list opens on a reset state. Outside the hub, the
    // state is left as it is.
    if (isInHub) dispatch(resetCoupons())
    navigation.navigate(RouteNames.couponCategoryListScreen, {
      category: {id: ALL_COUPONS, name: allCoupons},
      couponListType: CouponListType.ALL_COUPON_LIST,
    })
  }

  // The grid doesn't scroll itself, so its initial number covers all categories and none waits for
  // a scroll that never comes. Nine categories fill two rows and put one tile in a third.
  return (
    <View testID="CouponsCategories:Container" style={styles.block}>
      <View
        testID={isInHub ? 'CouponsCategories:CategoriesTitleView' : 'CouponsCategories:CategoriesTitle'}
        style={styles.titleRow}
      >
        <Text
          accessibilityRole="header"
          style={[isInHub ? KXStyle.preset05_bold : KXStyle.preset06_bold, styles.title]}
        >
          {getLocalizedString('CouponsCategory.categoryTitle')}
        </Text>
        <Touchable
          testID="CouponsCategories:AllCoupons"
          accessibilityLabel={allCoupons}
          onPress={openAllCoupons}
          style={styles.reach}
        >
          <Text style={styles.link}>{allCoupons}</Text>
        </Touchable>
      </View>
      <KXGridView
        testID="CouponsCategories:CategoriesList"
        columns={4}
        scrollEnabled={false}
        data={categories}
        initialNumToRender={categories.length}
        renderItem={({item}) => <CategoryTile item={item} />}
        contentContainerStyle={styles.grid}
      />
    </View>
  )
}

/**
 * `title` takes the free width, which moves the link to the end of the row and makes a long title
 * wrap before it.
 */
const styles = StyleSheet.create({
  block: {
    flexGrow: 1,
    paddingVertical: HD(16),
    borderTopLeftRadius: WD(16),
    borderTopRightRadius: WD(16),
    backgroundColor: readColor(Core.white),
  },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(8),
    paddingBottom: HD(12),
    paddingHorizontal: WD(20),
  },
  title: {flex: 1},
  reach: reachBeyond(0, 12),
  link: {
    ...KXStyle.preset08_bold,
    color: readColor(Core.Support.informationLink),
    textDecorationLine: 'underline',
  },
  grid: {paddingHorizontal: WD(10)},
})
