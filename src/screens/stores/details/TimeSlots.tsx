/*
 * Lists the opening hours of the given days in the order they come in, with today's row in bold
 * and named as today.
 */
import {StyleSheet, View} from 'react-native'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import type {StoreOperationDay} from '@/types/store'
import {capitalizeFirst} from '@/utils/formats'
import {getOpeningHours, getTodayHours} from '@/utils/stores'

export function TimeSlots({items}: {items: StoreOperationDay[]}) {
  // The result is compared with `===` below, so it has to be the very entry from `items`. A copy
  // with equal fields would leave no row marked as today.
  const todayHours = getTodayHours({storeOperationWeekly: items})
  return (
    <View style={styles.table}>
      {items.map(entry => {
        // This one value is the row's text, its spoken label and the switch for bold type. On
        // other days it is undefined, and the name of the day is used.
        const today = entry === todayHours ? getLocalizedString('storeDetails.today') : undefined
        const look = today ? KXStyle.preset09_bold : KXStyle.preset09
        return (
          <View key={entry.day} style={styles.row}>
            <Text
              accessibilityLabel={today ?? entry.day}
              style={[look, styles.day]}
              testID="TimeSlots:DayName"
            >
              {today ?? capitalizeFirst(entry.day ?? '')}
            </Text>
            <Text style={look} testID="TimeSlots:Time">
              {getOpeningHours(entry)}
            </Text>
          </View>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  table: {gap: HD(8), paddingLeft: WD(50), paddingRight: WD(20), paddingBottom: HD(16)},
  row: {flexDirection: 'row'},
  day: {width: WD(100)},
})
