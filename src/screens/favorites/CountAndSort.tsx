/*
 * Shows a count beside a box with the chosen sort order, and the sheet for changing it. The parent
 * owns the choice: the sheet passes a label to onApplySort, and the box changes when a new
 * selectedSort comes back. Just the visibility of the sheet is kept here.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {SortModal} from '@/components/organisms/productSort/SortModal'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'

type CountAndSortProps = {
  /**
   * Shown as it is, so the caller does the formatting and the wording.
   */
  count: string
  /**
   * What a screen reader says in place of the count.
   */
  countLabel: string
  sortOptions: readonly string[]
  /**
   * Shown in the box and also given to the sheet as its initial position.
   */
  selectedSort: string
  /**
   * The spoken name of the sort control. If it is left out, the selected order is read; an empty
   * string would not fall back.
   */
  sortLabel?: string
  onApplySort: (label: string) => void
  /** The sheet has no "Reset" and sends no event. */
  isFavoriteSort?: boolean
  testIDs: {count: string; sort: string; selectedSort: string}
}

/** The row above a list: how many entries it has, and the control that opens the sort sheet. */
export function CountAndSort({
  count,
  countLabel,
  sortOptions,
  selectedSort,
  sortLabel = selectedSort,
  onApplySort,
  isFavoriteSort,
  testIDs,
}: CountAndSortProps) {
  // Applying a sort doesn't reset this, so the sheet closes when SortModal calls onClose.
  const [isSorting, setIsSorting] = useState(false)
  return (
    <View style={styles.row}>
      <Text accessibilityLabel={countLabel} numberOfLines={1} style={styles.count} testID={testIDs.count}>
        {count}
      </Text>
      <Touchable
        accessibilityLabel={sortLabel}
        onPress={() => setIsSorting(true)}
        style={styles.sort}
        testID={testIDs.sort}
      >
        <View style={styles.box}>
          <Text numberOfLines={1} style={styles.label} testID={testIDs.selectedSort}>
            {selectedSort}
          </Text>
          <Glyphs.DownCaratIcon size={14} color={readColor(Core.Neutral.n90)} />
        </View>
      </Touchable>
      <SortModal
        visible={isSorting}
        options={sortOptions}
        initialPosition={selectedSort}
        isFavoriteSort={isFavoriteSort}
        onSort={onApplySort}
        onClose={() => setIsSorting(false)}
      />
    </View>
  )
}

/**
 * The sort control has a width of 55% and the count takes what is left. Both texts are held to one
 * line, so a long one is cut and doesn't push the other aside.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(12),
    paddingVertical: HD(8),
    paddingHorizontal: WD(20),
    borderBottomWidth: 1,
    borderColor: readColor(Core.Neutral.n20),
  },
  count: {...KXStyle.preset07_bold, flex: 1},
  sort: {width: '55%', paddingVertical: HD(4)},
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(8),
    height: HD(36),
    paddingHorizontal: WD(12),
    borderWidth: 1,
    borderRadius: WD(8),
    borderColor: readColor(Core.Neutral.n60),
  },
  label: {...KXStyle.preset08, flex: 1},
})
