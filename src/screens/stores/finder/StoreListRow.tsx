/*
 * Draws one store of the finder's list: its facts, a chevron that leads to the details and a
 * switch that makes it the shopper's store. The values are prepared first, for the visible lines
 * and for one spoken label. The row keeps no state: presses go to two callbacks, and the switch
 * shows whatever `isSelected` the parent passes. `closed` and `comingSoon` decide which controls
 * appear.
 */
import {Pressable, StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {SwitchToggle} from '@/components/organisms/settingsRows/SwitchToggle'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import type {StoreRecord} from '@/types/store'
import {getCityLine} from '@/utils/stores'
import {getListStatus, getStoreNumber} from '../storeStatus'

type StoreListRowProps = {
  storeItem: StoreRecord
  /** Called by the chevron. */
  onPress: () => void
  /** Called by the row and its switch. */
  onSelectStore: () => void
  /**
   * Turns the switch on and disables it. The facts and the label stay pressable, so the caller has
   * to ignore a repeated choice, as `StoreList` does.
   */
  isSelected?: boolean
  showDivider?: boolean
}

export function StoreListRow({
  storeItem,
  onPress,
  onSelectStore,
  isSelected = false,
  showDivider = true,
}: StoreListRowProps) {
  // Without its default, a missing `distanceUom` would show a distance of 2 as "2undefined".
  const {name = '', address, distance, distanceUom = '', closed, comingSoon} = storeItem
  // `getStoreNumber` gives an empty string for a record without a number, so only the label
  // remains then.
  const number = `${getLocalizedString('store.storeId')}${getStoreNumber(storeItem)}`
  // Tests for undefined and null instead of any falsy value, so a distance of 0 is still shown:
  // with the unit "mi" it gives "0mi".
  const way = distance === undefined || distance === null ? '' : `${distance}${distanceUom}`
  const cityLine = getCityLine(address)
  // If this is undefined, the whole status line is left out.
  const status = getListStatus(storeItem)
  // Only the time is put in upper case: "Closes at " and "9:00 pm" give "Closes at 9:00 PM".
  const timing = status?.timing && `${status.timing.prefix}${status.timing.time.toUpperCase()}`
  const makeMyStore = getLocalizedString('store.makeMyStore')
  // Follows the order of the lines on the screen. Missing and empty parts are filtered out before
  // the join, so the spoken label has no stray commas.
  const spoken = [name, number, way, address?.address1, cityLine, status?.text, timing]

  // With `comingSoon` the switch is left out and a press on the facts opens the details. With
  // `closed` the chevron is left out, while the switch stays unless the store is also coming soon.
  // The label beside the switch is hidden from screen readers, because the switch already has the
  // same words in its hint.
  return (
    <View style={[styles.row, showDivider && styles.divided]} testID="StoreListRow:MainView">
      <View style={styles.top}>
        <Touchable
          accessibilityLabel={spoken.filter(Boolean).join(', ')}
          // A store that has not opened yet can't become the shopper's.
          onPress={() => (comingSoon ? onPress() : onSelectStore())}
          style={[styles.facts, comingSoon && styles.factsAlone]}
          testID="StoreListRow:MiddleView"
        >
          <Text style={KXStyle.preset08_bold} testID="StoreListRow:Title">
            {name}
          </Text>
          <Text style={styles.fact} testID="StoreListRow:StoreId">
            {number}
          </Text>
          <Text style={styles.fact} testID="StoreListRow:Distance">
            {[way, address?.address1].filter(Boolean).join('  ')}
          </Text>
          <Text style={styles.fact} testID="StoreListRow:Address">
            {cityLine}
          </Text>
          {status && (
            <View style={styles.status}>
              <Text style={[KXStyle.preset08_bold, {color: status.color}]} testID="StoreListRow:Status">
                {status.text}
              </Text>
              {timing && (
                <>
                  <Text style={styles.fact}>{getLocalizedString('storeDetails.dot')}</Text>
                  <Text style={styles.fact} testID="StoreListRow:Timing">
                    {timing}
                  </Text>
                </>
              )}
            </View>
          )}
        </Touchable>
        {!closed && (
          <Touchable
            accessibilityLabel={`store info ${name}`}
            onPress={() => onPress()}
            style={styles.chevron}
            testID="StoreListRow:RightView"
          >
            <Glyphs.RightCaratIcon
              size={14}
              color={readColor(Core.Neutral.n90)}
              testID="StoreListRow:RightIcon"
            />
          </Touchable>
        )}
      </View>
      {!comingSoon && (
        <View style={styles.choice} testID="StoreListRow:LeftView">
          <Pressable
            accessible={false}
            tabIndex={-1}
            onPress={() => onSelectStore()}
            style={styles.label}
            testID="StoreList:MakeMyStoreButton"
          >
            <Text style={KXStyle.preset08_bold}>{makeMyStore}</Text>
          </Pressable>
          <View style={styles.switchPlace} testID="StoreList:MakeMyStoreButtonView">
            <SwitchToggle
              accessibilityHint={`${makeMyStore}, ${name}`}
              disabled={isSelected}
              onValueChange={() => onSelectStore()}
              style={styles.halfSize}
              value={isSelected}
            />
          </View>
        </View>
      )}
    </View>
  )
}

/**
 * The chevron's negative margin cancels the row's margin of 20, so its touch area reaches the
 * screen edge, and the equal padding keeps the icon in line with the row. Of its width of 64, 44
 * lie inside the row. Scaling changes only how the switch is drawn, not the space it takes, so it
 * is centred in a box of 26 that lies over the label's left padding of 36.
 */
const styles = StyleSheet.create({
  row: {marginHorizontal: WD(20)},
  divided: {borderBottomWidth: 1, borderBottomColor: readColor(Core.Neutral.n20)},
  top: {flexDirection: 'row'},
  facts: {flex: 1, paddingTop: HD(12)},
  factsAlone: {paddingBottom: HD(12)},
  fact: {...KXStyle.preset08, color: readColor(Core.Neutral.n80)},
  status: {flexDirection: 'row', flexWrap: 'wrap', columnGap: WD(6)},
  chevron: {
    width: WD(64),
    marginRight: WD(-20),
    paddingRight: WD(20),
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  choice: {justifyContent: 'center'},
  // The small switch lies over the label's wide touch area.
  label: {minHeight: HD(44), paddingLeft: WD(36), justifyContent: 'center'},
  switchPlace: {position: 'absolute', left: 0, width: WD(26), alignItems: 'center'},
  // An iOS switch aligns itself to the start unless told otherwise.
  halfSize: {alignSelf: 'center', transform: [{scale: 0.5}]},
})
