/*
 * Draws the bar above the favourites, with a button that removes the ticked products and a tick
 * box that selects all. It keeps no state: the parent says what is selected, and both presses go
 * back to it.
 */
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {TickBox} from './TickBox'

/**
 * Two flags are needed because a selection can be partial. With 1 of 3 favourites ticked,
 * canRemove is true and isAllSelected is false.
 */
type SelectionBarProps = {
  canRemove: boolean
  isAllSelected: boolean
  onRemovePress: () => void
  onSelectAllPress: () => void
}

export function SelectionBar({canRemove, isAllSelected, onRemovePress, onSelectAllPress}: SelectionBarProps) {
  const selectAll = getLocalizedString('myFavorites.selectAll')
  // One colour serves both the icon and the text, so they change together when the button is
  // disabled.
  const color = readColor(canRemove ? Core.Primary.p70 : Core.Neutral.n60)
  // The words "select all" are a plain text without a press handler. The tick box gets them as its
  // name too, since its label would otherwise tell only the state.
  return (
    <View style={styles.bar} testID="MyFavorite:DeleteContainer">
      <Touchable
        activeOpacity={0.5}
        disabled={!canRemove}
        onPress={onRemovePress}
        style={styles.remove}
        testID="MyFavorite:CrossBtn"
      >
        <Glyphs.TrashIcon size={17} color={color} />
        <Text style={[KXStyle.preset08_bold, {color}]}>
          {getLocalizedString('myFavorites.removeSelection')}
        </Text>
      </Touchable>
      <Text style={styles.selectAll}>{selectAll}</Text>
      <TickBox
        isChecked={isAllSelected}
        name={selectAll}
        onPress={onSelectAllPress}
        testID="MyFavorite:CheckboxClick"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(12),
    paddingHorizontal: WD(20),
    borderBottomWidth: 1,
    borderColor: readColor(Core.Neutral.n20),
  },
  remove: {flexDirection: 'row', alignItems: 'center', gap: WD(8), minHeight: HD(48)},
  selectAll: {...KXStyle.preset08, flex: 1, textAlign: 'right'},
})
