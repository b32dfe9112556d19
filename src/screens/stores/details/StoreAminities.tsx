/*
 * Lists the amenities of a store under a heading, as icons with names in two columns.
 */
import {StyleSheet, View} from 'react-native'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import type {StoreRecord} from '@/types/store'
import {type Amenity, amenitiesData} from './amenitiesData'

export function StoreAminities({data}: {data: StoreRecord['storeAmenities']}) {
  // The order is that of `amenitiesData`, not of the record, and an entry shows if the record has
  // a truthy value under its key. Without data the heading stays above an empty grid.
  return (
    <View style={styles.block}>
      <Text accessibilityRole="header" style={KXStyle.preset07_bold} testID="StoreAminities:HeaderTitle">
        {getLocalizedString('storeAminities.storeAminities')}
      </Text>
      <AminitiesSection aminitiesList={amenitiesData.filter(({key}) => data?.[key])} />
    </View>
  )
}

function AminitiesSection({aminitiesList}: {aminitiesList: Amenity[]}) {
  return (
    <View style={styles.grid}>
      {aminitiesList.map(({key, icon: Drawing, name}) => (
        <View key={key} style={styles.cell}>
          <View accessible accessibilityRole="image" accessibilityLabel={`${key}Icon`}>
            <Drawing />
          </View>
          <Text style={styles.label} testID="AminitiesSection:IconLabel">
            {name}
          </Text>
        </View>
      ))}
    </View>
  )
}

/**
 * Two cells of 50% fill a row exactly, so three amenities take two rows. A column gap on the grid
 * would push the second cell to the next line.
 */
const styles = StyleSheet.create({
  block: {gap: HD(16), paddingTop: HD(20), paddingHorizontal: WD(20)},
  grid: {flexDirection: 'row', flexWrap: 'wrap'},
  cell: {flexDirection: 'row', alignItems: 'center', gap: WD(6), width: '50%', marginBottom: HD(16)},
  label: {...KXStyle.preset09, flex: 1},
})
