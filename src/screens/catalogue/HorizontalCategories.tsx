/*
 * Shows a title, a link to the whole category and a sideways scrolling row of chips. The data come
 * from the parent and both kinds of press go back to it, so nothing is stored here. The brand and
 * the first category decide between round picture tiles and text chips.
 */
import {FlatList, StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {ProductImage} from '@/components/organisms/productInfo/ProductImage'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, PAGE_WIDTH, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import type {CategoryRecord} from '@/types/category'

type HorizontalCategoriesProps = {
  data?: CategoryRecord[]
  itemSelected: (category: CategoryRecord) => void
  /**
   * Shown by Kovex; Zolvane's link has a fixed localized text instead.
   */
  showAllTitle: string
  onPressShowAll: () => void
}

/** The subcategories of a list's category as a row of chips. */
export function HorizontalCategories({
  data,
  itemSelected,
  showAllTitle,
  onPressShowAll,
}: HorizontalCategoriesProps) {
  // Missing and empty data both end here with nothing rendered, not even the title. The check also
  // guarantees the first entry that the choice of chip reads.
  const categories = data ?? []
  if (categories.length === 0) return null
  // One choice serves the whole row, so tiles and text chips are never mixed: the first category's
  // image decides for the others too. Both chips are components of this module, so the type stays
  // the same between renders and the chips aren't mounted anew.
  const Chip = isAppZV() && categories[0].image === '' ? TextChip : CategoryTile
  return (
    <View style={styles.block}>
      <View testID="PLPCategories:CategoriesTitleView" style={styles.titleRow}>
        <Text accessibilityRole="header" style={[KXStyle.preset06_bold, isAppZV() && styles.yielding]}>
          {getLocalizedString('productList.categoryTitle')}
        </Text>
        <Touchable
          testID="PLPCategories:AllCategories"
          onPress={onPressShowAll}
          style={[styles.linkArea, !isAppZV() && styles.yielding]}
        >
          <Text numberOfLines={1} style={styles.link}>
            {isAppZV() ? getLocalizedString('productList.viewAll') : showAllTitle}
          </Text>
        </Touchable>
      </View>
      <FlatList
        testID="PLPCategories:CategoriesList"
        horizontal
        showsHorizontalScrollIndicator={false}
        data={categories}
        keyExtractor={({id}) => id}
        renderItem={({item}) => <Chip item={item} itemSelected={itemSelected} />}
        contentContainerStyle={styles.chips}
      />
    </View>
  )
}

/**
 * Both chips take the same props, so the list can render either through one variable.
 */
type ChipProps = Pick<HorizontalCategoriesProps, 'itemSelected'> & {item: CategoryRecord}

/**
 * Picture and name share the width `diameter`. On a page 400 wide that is (400 - 100) / 3 = 100,
 * so three tiles take 300, and the other 100 are left for the padding, the gaps and the visible
 * part of the fourth.
 */
const CategoryTile = ({item, itemSelected}: ChipProps) => (
  <Touchable
    testID={`PLPCategories:CategoryTile-${item.name}`}
    onPress={() => itemSelected(item)}
    style={styles.tile}
  >
    <ProductImage imageURL={item.image} resizeMode="cover" styles={styles.circle} />
    <Text numberOfLines={2} style={styles.name}>
      {item.name}
    </Text>
  </Touchable>
)

/**
 * The width follows the name here, unlike that of a tile, so the name stays on one line.
 */
const TextChip = ({item, itemSelected}: ChipProps) => (
  <Touchable onPress={() => itemSelected(item)} style={styles.textChip}>
    <Icons.CategoryIcon width={16} height={16} />
    <Text numberOfLines={1} style={KXStyle.preset08}>
      {item.name}
    </Text>
  </Touchable>
)

// Three tiles and part of a fourth fill the row.
const diameter = (PAGE_WIDTH - 100) / 3

/**
 * The radius of `circle` is half its diameter and that of `textChip` half its height, 22 of 44,
 * which makes the ends fully round.
 */
const styles = StyleSheet.create({
  block: {gap: HD(12), paddingVertical: HD(16)},
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: WD(12),
    paddingHorizontal: WD(20),
  },
  linkArea: reachBeyond(0, HD(12)),
  // Zolvane's link is never truncated, so the title shrinks. Kovex's link contains a name that may be truncated.
  yielding: {flexShrink: 1},
  link: {...KXStyle.preset08, textDecorationLine: 'underline'},
  chips: {gap: WD(12), paddingHorizontal: WD(20)},
  tile: {gap: HD(8), width: diameter},
  circle: {width: diameter, height: diameter, borderRadius: diameter / 2, overflow: 'hidden'},
  name: {...KXStyle.preset09, textAlign: 'center'},
  textChip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(8),
    height: HD(44),
    paddingHorizontal: WD(16),
    borderRadius: HD(22),
    backgroundColor: readColor(Core.Neutral.n15),
  },
})
