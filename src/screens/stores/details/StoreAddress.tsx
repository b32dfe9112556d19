/*
 * Shows the name, number, address and distance of a store, with a pill beside them if it is the
 * shopper's own. The texts come straight from the record, and two of them are worded differently
 * for screen readers than for the eye.
 */
import {StyleSheet, View} from 'react-native'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import type {StoreRecord} from '@/types/store'
import {getCityLine} from '@/utils/stores'
import {getStoreNumber} from '../storeStatus'

export function StoreAddress({store, isMyStore}: {store: StoreRecord; isMyStore: boolean}) {
  // The default keeps 'undefined' out of the distance line: 2.4 with 'mi' reads '2.4mi', and
  // without a unit '2.4'. The line is left out for a missing distance and for 0.
  const {name, address, distance, distanceUom = ''} = store
  // Put directly before the number on screen, but with a space between them in the accessibility
  // label.
  const numberLabel = getLocalizedString('store.storeId')
  const number = getStoreNumber(store)
  // The spoken city line is built from a copy of the address without its postal code. Spreading a
  // missing address is fine here and yields an empty object.
  return (
    <View style={styles.block}>
      <View style={styles.lines}>
        <Text accessibilityRole="header" style={styles.name} testID="StoreAddress:name">
          {name}
        </Text>
        <Text
          accessibilityLabel={`${numberLabel} ${number}`}
          style={styles.line}
          testID="StoreAddress:storeId"
        >
          {`${numberLabel}${number}`}
        </Text>
        <Text style={styles.line} testID="StoreAddress:address1">
          {address?.address1}
        </Text>
        <Text
          accessibilityLabel={getCityLine({...address, postalCode: undefined})}
          style={styles.line}
          testID="StoreAddress:cityState"
        >
          {getCityLine(address)}
        </Text>
        {distance ? (
          <Text style={styles.line} testID="StoreAddress:Distance">
            {`${distance}${distanceUom}`}
          </Text>
        ) : null}
      </View>
      {isMyStore && (
        <View style={[styles.pill, isAppZV() ? styles.pillZV : styles.pillKX]}>
          <Text style={isAppZV() ? styles.pillTextZV : styles.pillTextKX} testID="StoreAddress:MyStore">
            {getLocalizedString('storeDetails.myStore')}
          </Text>
        </View>
      )}
    </View>
  )
}

/**
 * `lines` takes the free width, which keeps the pill at the far edge. Shape and padding sit in
 * `pill`; the brand variants add the border color, and the text styles must be picked by the same
 * brand test.
 */
const styles = StyleSheet.create({
  block: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: WD(8),
    paddingTop: HD(20),
    paddingHorizontal: WD(20),
  },
  lines: {flex: 1},
  name: {...KXStyle.preset07_bold, marginBottom: HD(4)},
  line: {...KXStyle.preset08, color: readColor(Core.Neutral.n80)},
  pill: {paddingVertical: HD(2), paddingHorizontal: WD(12), borderWidth: 1, borderRadius: HD(16)},
  pillKX: {borderColor: readColor(Core.Support.success)},
  pillZV: {borderColor: readColor(Core.Primary.p70)},
  pillTextKX: {...KXStyle.preset08_bold, color: readColor(Core.Support.success)},
  pillTextZV: {...KXStyle.preset08, color: readColor(Core.Primary.p70)},
})
