/*
 * Shows a radio button that reports being chosen but holds no state: the caller passes
 * `isSelected` and has to unselect the other buttons of a group. The circle is exported separately
 * for rows that handle the press themselves.
 */
import {StyleSheet, View} from 'react-native'
import {isAppZV} from '@/config/brand'
import {reachBeyond, Touchable} from '../buttons/Touchable'
import {Text} from '../text/Text'
import {Core, readColor} from '../tokens/colors'
import {HD, KX, WD} from '../tokens/scaling'

type KXRadioButtonProps = {
  content?: string
  isSelected?: boolean
  /**
   * Only ever gets `true`, because a press can't unselect a radio button.
   */
  onClicked?: (isSelected: true) => void
  testID?: string
}

export default function KXRadioButton({
  content = '',
  isSelected = false,
  onClicked,
  testID = '',
}: KXRadioButtonProps) {
  return (
    <View testID={testID}>
      <Touchable
        accessibilityLabel={isSelected ? 'Selected' : 'Unselected'}
        accessibilityState={{selected: isSelected}}
        onPress={() => {
          // A press on the selected button is dropped, so callers don't hear of a choice that
          // changes nothing.
          if (!isSelected) onClicked?.(true)
        }}
        style={styles.reach}
      >
        <RadioCircle isSelected={isSelected} />
      </Touchable>
      {content !== '' && <Text style={styles.label}>{content}</Text>}
    </View>
  )
}

/** Only the circle, for a row that is itself the radio button. */
export const RadioCircle = ({isSelected, testID}: {isSelected: boolean; testID?: string}) => (
  <View testID={testID} style={[styles.circle, isSelected ? styles.selected : styles.unselected]} />
)

/**
 * The dot in the middle is what the border leaves free: 18 - 2 * 4 = 10 when selected, 18 - 2 * 1
 * = 16 when not. The brand's colour is chosen once, when the module loads.
 */
const styles = StyleSheet.create({
  reach: {...reachBeyond(WD(13)), alignSelf: 'flex-start'},
  circle: {width: WD(18), height: HD(18), borderRadius: WD(9), borderStyle: 'solid'},
  selected: {
    borderWidth: WD(4),
    borderColor: readColor(isAppZV() ? Core.Primary.p70 : Core.Primary.p60),
  },
  unselected: {borderWidth: WD(1), borderColor: readColor(Core.Neutral.n60)},
  label: {
    flexShrink: 1,
    marginTop: HD(6),
    fontSize: KX(12),
    lineHeight: KX(16),
    color: readColor(Core.Neutral.n80),
  },
})
