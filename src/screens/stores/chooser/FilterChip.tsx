/*
 * Draws a rounded chip that serves as a toggle or as the opener of a list, depending on whether it
 * gets a caret. It holds no state: a press is only reported, and the look follows isSelected.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'

type FilterChipProps = {
  title: string
  isSelected: boolean
  onPress: () => void
  /** With a caret the chip opens a list; without one it is a toggle. */
  caret?: ReactNode
  testID: string
  titleTestID?: string
}

/**
 * Screen readers hear a checkbox with its state for a toggle, but a plain button when there is a
 * caret, where isSelected shows in the look alone. The press event isn't passed on to onPress.
 */
export function FilterChip({title, isSelected, onPress, caret, testID, titleTestID}: FilterChipProps) {
  return (
    <Touchable
      accessibilityRole={caret ? 'button' : 'checkbox'}
      aria-checked={caret ? undefined : isSelected}
      onPress={() => onPress()}
      style={styles.reach}
      testID={testID}
    >
      <View style={[styles.chip, isSelected && styles.selected]}>
        <Text style={KXStyle.preset09} testID={titleTestID}>
          {title}
        </Text>
        {caret}
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  reach: reachBeyond(0, HD(6)),
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(4),
    minHeight: HD(32),
    paddingHorizontal: WD(10),
    borderWidth: 1,
    borderRadius: HD(16),
    borderColor: readColor(Core.Neutral.n40),
  },
  selected: {borderColor: readColor(Core.black), backgroundColor: readColor(Core.Common.lightGray)},
})
