/*
 * Lays out the button for a new list, the shopper's lists and, when there is something to apply, a
 * bar below them. All data and handlers come from `useListOfLists`, which the parent calls and
 * spreads into the props. The bar is outside the scroll view, so it stays in sight while the lists
 * scroll.
 */
import {Animated, ScrollView, StyleSheet, View} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {RowBoundary} from '@/components/layout/RowBoundary'
import {KXLoader} from '@/components/loader/KXLoader'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {getLocalizedString} from '@/localization/localization'
import {CreateNewListButton} from './CreateNewListButton'
import {ShoppingListListItem} from './ShoppingListListItem'
import {useGlide} from './useGlide'
import type {useListOfLists} from './useListOfLists'

/**
 * `KXFavoriteAddedBottomSheet` adds the same height to its middle position, so the sheet makes
 * room for exactly this bar.
 */
export const applyBarHeight = HD(72)

/** The shopper's lists. Those that contain the product are ticked. */
export function ListOfLists({
  listOfLists,
  loading,
  applyVisible,
  isTicked,
  onPressItem,
  onApplyPress,
}: ReturnType<typeof useListOfLists>) {
  // The hook runs even without a bar, so the height can grow from 0 when the bar appears. The bar
  // is unmounted as soon as `applyVisible` is false, without shrinking first.
  const {value: barHeight} = useGlide(applyVisible ? applyBarHeight : 0, {duration: 500})
  return (
    <>
      <ScrollView bounces={false} contentContainerStyle={styles.lists}>
        <CreateNewListButton listCount={listOfLists?.length ?? 0} />
        <View style={styles.rule} />
        {loading && !listOfLists && <KXLoader style={styles.loader} />}
        {listOfLists?.map(list => (
          <RowBoundary key={list.favoriteId} item={list}>
            <ShoppingListListItem item={list} isSelected={isTicked(list)} onPress={onPressItem} />
          </RowBoundary>
        ))}
      </ScrollView>
      {applyVisible && (
        <Animated.View style={{height: barHeight}}>
          <View style={styles.rule} />
          <KXButton
            type="emphasisBold"
            size="medium"
            title={getLocalizedString('listmanipulation.apply')}
            onPress={onApplyPress}
            style={styles.apply}
            testID="ListOfLists:Apply"
          />
        </Animated.View>
      )}
    </>
  )
}

/**
 * The loader shows only when there are no lists yet. During a reload the old ones stay in place.
 */
const styles = StyleSheet.create({
  lists: {paddingBottom: HD(50)},
  rule: {height: 1, backgroundColor: readColor(Core.Neutral.n20)},
  loader: {alignItems: 'center', padding: HD(24)},
  apply: {marginTop: HD(12), marginHorizontal: WD(20)},
})
