/*
 * Shows the ad's categories as a horizontal row of chips and marks the selected one. Marking and
 * scrolling have separate inputs: the mark follows `selectedCategory` by name, while the row moves
 * only when `selectedCategoryIndex` changes to a valid position. A press hands the chip's name to
 * the caller, which owns the selection.
 */
import {useEffect, useRef} from 'react'
import {FlatList, StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import type {AdCategories} from './useAdsAndBooksLanding'

type MenuProps = {
  categories: AdCategories
  /** The selected category's name. */
  selectedCategory?: string
  /**
   * A position in `categories`. A negative value leaves the row where it is, even though a chip
   * may be marked.
   */
  selectedCategoryIndex: number
  setSelectedCategory: (name?: string) => void
}

export function AdsAndBooksTopCategoryMenu({
  categories,
  selectedCategory,
  selectedCategoryIndex,
  setSelectedCategory,
}: MenuProps) {
  // The list has no `getItemLayout`, so it can't compute the position of a chip that isn't
  // measured yet. The empty `onScrollToIndexFailed` turns such a request into no movement, where
  // FlatList would otherwise throw.
  const list = useRef<FlatList>(null)
  useEffect(() => {
    // FlatList rejects a negative index, hence the check. A `viewPosition` of 0.5 puts the chip in
    // the middle of the row, as far as the ends allow.
    if (selectedCategoryIndex >= 0)
      list.current?.scrollToIndex({index: selectedCategoryIndex, viewPosition: 0.5})
  }, [selectedCategoryIndex])

  return (
    <View style={styles.band}>
      <FlatList
        ref={list}
        testID="AdsAndBooksLanding:TopCategoryMenuList"
        data={categories}
        keyExtractor={({name}, index) => name ?? String(index)}
        renderItem={({item: {name}}) => (
          <Chip name={name} isMarked={name === selectedCategory} onPress={() => setSelectedCategory(name)} />
        )}
        onScrollToIndexFailed={() => undefined}
        contentContainerStyle={styles.chips}
        showsHorizontalScrollIndicator={false}
        horizontal
      />
    </View>
  )
}

/**
 * The bar takes up its height in both states and only gains a colour when marked, so selecting a
 * chip doesn't move its label.
 */
function Chip({name, isMarked, onPress}: {name?: string; isMarked: boolean; onPress: () => void}) {
  return (
    <Touchable
      testID="AdsAndBooksLanding:TopCategory"
      accessibilityLabel={isMarked ? `${name} selected` : name}
      accessibilityHint={isMarked ? '' : getLocalizedString('accessibilityHint.adsAndBooksCategoryPressed')}
      onPress={onPress}
      style={styles.chip}
    >
      <Text testID="AdsAndBooksLanding:TopCategoryLabel" style={[styles.label, !isMarked && styles.light]}>
        {name}
      </Text>
      <View style={[styles.bar, isMarked && styles.markedBar]} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  band: {borderBottomWidth: HD(1), borderColor: readColor(Core.Neutral.n20)},
  chips: {paddingHorizontal: WD(10)},
  // The space above the label is part of the touch area.
  chip: {minHeight: HD(44), justifyContent: 'flex-end', paddingHorizontal: WD(10)},
  label: {...KXStyle.preset07_bold, marginBottom: HD(8)},
  light: {color: readColor(Core.Neutral.n70)},
  bar: {height: HD(4)},
  markedBar: {backgroundColor: readColor(Core.Primary.p60)},
})
