/*
 * Lists the states in a bottom sheet with a search field above them. Typing filters the rows on
 * each render, and a layout change of the list sets the scroll position: near the chosen state
 * without a search, at the top with one. Pressing a row only reports its code through `onChoose`.
 * The sheet is always `visible`, so the parent closes it by no longer rendering it.
 */
import {useRef, useState} from 'react'
import {type ScrollView, StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import KXTextInput from '@/components/inputs/KXTextInput'
import {fieldBorder} from '@/components/organisms/form/formFields'
import {BottomSheet} from '@/components/sheet/BottomSheet'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {US_STATE_OPTIONS} from './states'

type StateSheetProps = {state: string; onChoose: (state: string) => void; onClose: () => void}

/**
 * Shared by the row style and the scroll calculation. Rows of any other height would make the list
 * open at the wrong place.
 */
const ROW_HEIGHT = HD(48)

/** The states to choose from, searchable by name or code. It opens at the chosen one. */
export function StateSheet({state, onChoose, onClose}: StateSheetProps) {
  const [search, setSearch] = useState('')
  // Attached to the scroll view inside `BottomSheet` through `scrollRef`, and null until that is
  // mounted.
  const list = useRef<ScrollView>(null)
  const title = getLocalizedString('address.accessibilityLabel.state')
  const sought = search.trim().toLowerCase()
  // Names match on any part, codes only as a whole. " NY " becomes "ny", which finds the code NY
  // although "New York" doesn't contain it. An empty search is part of every name, so all states
  // are listed.
  const options = US_STATE_OPTIONS.filter(
    ({label, value}) => label.toLowerCase().includes(sought) || value.toLowerCase() === sought,
  )

  // Called from `onLayout`, because the list can't scroll to a row before it has its height. It
  // runs again when filtering changes that height, so clearing the search returns to the chosen
  // state.
  const showChosen = () => {
    const index = sought ? 0 : options.findIndex(({value}) => value === state)
    // Leaves two rows visible above the chosen one: index 10 scrolls by 8 rows. For index 0 or 1,
    // and for -1 when no state is chosen, `Math.max` keeps the offset at 0.
    list.current?.scrollTo({y: Math.max(0, index - 2) * ROW_HEIGHT, animated: false})
  }

  return (
    <BottomSheet
      visible
      onClose={onClose}
      title={title}
      height="75%"
      scrollRef={list}
      header={
        <View style={styles.search}>
          <KXTextInput
            value={search}
            onChangeText={setSearch}
            placeholder={getLocalizedString('address.searchState')}
            accessibilityLabel={getLocalizedString('address.searchState')}
            placeholderTextColor={readColor(Core.Neutral.n70)}
            autoCorrect={false}
            returnKeyType="search"
            style={fieldBorder(false)}
            testID="Address:StateSearch"
          />
        </View>
      }
      closeTestID="Address:StateClose"
      testID="Address:StateSheet"
    >
      <View accessibilityRole="radiogroup" accessibilityLabel={title} onLayout={showChosen}>
        {options.map(({label, value}) => (
          <Touchable
            key={value}
            accessibilityRole="radio"
            aria-checked={value === state}
            onPress={() => onChoose(value)}
            style={[styles.row, value === state && styles.chosen]}
            testID={`Address:State_${value}`}
          >
            <Text style={value === state ? KXStyle.preset06_bold : KXStyle.preset06}>{label}</Text>
            {value === state && <Glyphs.CheckIcon size={16} color={readColor(Core.Neutral.n90)} />}
          </Touchable>
        ))}
      </View>
    </BottomSheet>
  )
}

/**
 * The height is fixed rather than a minimum, since the scroll offset counts on rows of exactly
 * `ROW_HEIGHT`.
 */
const styles = StyleSheet.create({
  search: {paddingHorizontal: WD(20), paddingVertical: HD(12)},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: ROW_HEIGHT,
    paddingHorizontal: WD(20),
  },
  chosen: {backgroundColor: readColor(Core.Neutral.n15)},
})
