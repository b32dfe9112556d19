/*
 * Renders one sort option as a radio row. It keeps no state: the parent decides which row is
 * selected and reacts to the press.
 */
import {StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {RadioCircle} from '@/components/checkbox/KXRadioButton'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'

type SortOptionsProps = {label: string; selected: boolean; onPress: () => void}

/**
 * The label is part of the test ID, so tests can press a particular option, and `aria-checked`
 * exposes the same state that the circle draws.
 */
export const SortOptions = ({label, selected, onPress}: SortOptionsProps) => (
  <View testID="SortOptions:OptionContainer">
    <Touchable
      testID={`SortOptions:${label}`}
      accessibilityRole="radio"
      accessibilityLabel={label}
      aria-checked={selected}
      onPress={onPress}
      style={styles.row}
    >
      <RadioCircle testID="SortOptions:RadioCircle" isSelected={selected} />
      <Text testID="SortOptions:RadioText" style={styles.label}>
        {label}
      </Text>
    </Touchable>
  </View>
)

/**
 * A long label shrinks to wrap beside the circle, and the minimum height lets the row grow with
 * it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(12),
    minHeight: HD(48),
    paddingHorizontal: WD(20),
  },
  label: {...KXStyle.preset08, flexShrink: 1},
})
