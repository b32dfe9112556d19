/*
 * Shows a store's opening status as a row that unfolds into the hours of the week.
 * `getDetailsStatus` supplies the text, its color and an optional `timing`, while the component's
 * own state holds whether the table is open. A store with `comingSoon` gets a disabled row without
 * a caret, so its table can't be opened by a press.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import type {StoreRecord} from '@/types/store'
import {getDetailsStatus} from '../storeStatus'
import {glyphColor, rowStyles} from './rowStyles'
import {TimeSlots} from './TimeSlots'

/** Today's status. Pressing it shows the opening hours of the week. */
export function StoreOpenCloseTime({store}: {store: StoreRecord}) {
  const [isExpanded, setIsExpanded] = useState(false)
  // Without `timing` the dot and the time are both left out. With a prefix of "Closes" and a time
  // of "9 pm", the row shows "Closes 9 PM", while a screen reader gets "Closes 9 pm" as the label.
  const {text, color, timing} = getDetailsStatus(store)
  const Caret = isExpanded ? Glyphs.UpCaratIcon : Glyphs.DownCaratIcon
  return (
    <>
      <Touchable
        aria-expanded={isExpanded}
        disabled={store.comingSoon}
        onPress={() => setIsExpanded(!isExpanded)}
        style={rowStyles.row}
        testID="StoreOpenCloseTime:MainView"
      >
        <View style={rowStyles.glyph}>
          <Glyphs.ClockIcon size={17} color={glyphColor} />
        </View>
        <View style={styles.status}>
          <Text style={[KXStyle.preset08_bold, {color}]} testID="StoreOpenCloseTime:Open">
            {text}
          </Text>
          {timing && (
            <>
              <Text aria-hidden style={KXStyle.preset08} testID="StoreOpenCloseTime:Dot">
                {getLocalizedString('storeDetails.dot')}
              </Text>
              <Text
                accessibilityLabel={`${timing.prefix} ${timing.time}`}
                style={KXStyle.preset08}
                testID="StoreOpenCloseTime:Close"
              >
                {`${timing.prefix} ${timing.time.toUpperCase()}`}
              </Text>
            </>
          )}
        </View>
        {!store.comingSoon && <Caret size={14} color={glyphColor} />}
      </Touchable>
      {isExpanded && <TimeSlots items={store.storeOperationWeekly ?? []} />}
    </>
  )
}

const styles = StyleSheet.create({
  status: {flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: WD(6)},
})
