/*
 * Draws one row of the filter sheet's main page: the group's name, the options chosen in it and an
 * arrow. The whole row is pressable and hands the group back to the caller, which opens it.
 */
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import type {SelectedFilterMap} from '@/slices/productFilter'
import type {AvailableFilterRecord} from '@/types/product'
import {decodeHtmlEntities} from '@/utils/formats'

type MainFilterItemProps = {
  item: AvailableFilterRecord
  /**
   * Looked up by `refinementName`. A group without an entry counts as having no choice.
   */
  allSelectedFilters: SelectedFilterMap
  handleFilterPress: (item: AvailableFilterRecord) => void
}

/** A filter group with its selected options. */
export function MainFilterItem({item, allSelectedFilters, handleFilterPress}: MainFilterItemProps) {
  const name = item.refinementName
  // The own-property check keeps a group named like an inherited member, such as "constructor",
  // from finding a function instead of an array.
  const chosen = Object.hasOwn(allSelectedFilters, name) ? allSelectedFilters[name] : []
  // With the options "Red" and "Blue" chosen in "Color", the row reads "Color (2)" above "Red,
  // Blue". The joined labels are cut to one line.
  return (
    <Touchable
      testID="ProductFilter: MainFilterItem"
      onPress={() => handleFilterPress(item)}
      style={styles.row}
    >
      <View style={styles.texts}>
        <Text style={KXStyle.preset06_bold}>{chosen.length > 0 ? `${name} (${chosen.length})` : name}</Text>
        {chosen.length > 0 && (
          <Text numberOfLines={1} style={styles.chosen}>
            {decodeHtmlEntities(chosen.map(({label}) => label).join(', '))}
          </Text>
        )}
      </View>
      <View accessibilityRole="image" accessibilityLabel="Right Arrow button">
        <Glyphs.RightCaratIcon size={16} color={readColor(Core.Neutral.n90)} />
      </View>
    </Touchable>
  )
}

/**
 * The height is a minimum, so larger fonts can stretch the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(12),
    minHeight: HD(72),
    marginHorizontal: WD(20),
    paddingVertical: HD(12),
    borderBottomWidth: 1,
    borderBottomColor: readColor(Core.Neutral.n20),
  },
  texts: {flex: 1},
  chosen: {...KXStyle.preset08, color: readColor(Core.Neutral.n70)},
})
