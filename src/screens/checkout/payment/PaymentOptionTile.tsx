/*
 * Renders one option of a radio group as a row with the circle on the left and the name and extra
 * content on the right. It keeps no state: the parent decides which tile is selected and must wrap
 * the tiles in an element with the radiogroup role.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {RadioCircle} from '@/components/checkbox/KXRadioButton'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'

type PaymentOptionTileProps = {
  name: string
  isSelected: boolean
  onPress: () => void
  /** Rendered below the name. */
  children: ReactNode
  testID: string
}

export function PaymentOptionTile({name, isSelected, onPress, children, testID}: PaymentOptionTileProps) {
  // The whole row is the press target. `aria-checked` tells screen readers what the circle shows
  // visually.
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={styles.tile}
      testID={testID}
    >
      <View style={styles.radio}>
        <RadioCircle isSelected={isSelected} />
      </View>
      <View style={styles.texts}>
        <Text style={KXStyle.preset06_bold}>{name}</Text>
        {children}
      </View>
    </Touchable>
  )
}

/**
 * `flex: 1` gives the texts the width left over by the circle, so long content wraps instead of
 * running out of the row.
 */
const styles = StyleSheet.create({
  tile: {flexDirection: 'row', gap: WD(12), paddingVertical: HD(16)},
  radio: {paddingTop: HD(3)},
  texts: {flex: 1, gap: HD(8)},
})
