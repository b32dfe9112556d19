/*
 * Draws a tick box whose state belongs to the caller: a press only calls onPress, and the box
 * changes when isChecked does.
 */
import {Glyphs} from '@/assets/icons/Glyphs'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {Core, readColor} from '@/components/tokens/colors'
import {WD} from '@/components/tokens/scaling'

type TickBoxProps = {isChecked: boolean; name?: string; onPress: () => void; testID: string}

export function TickBox({isChecked, name, onPress, testID}: TickBoxProps) {
  // The state is part of the spoken label: the name 'Milk' with isChecked false gives 'Milk
  // Unchecked', and without a name it is 'Unchecked'.
  const state = isChecked ? 'Checked' : 'Unchecked'
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={name ? `${name} ${state}` : state}
      aria-checked={isChecked}
      activeOpacity={0.5}
      onPress={onPress}
      style={reachBeyond(WD(12))}
      testID={testID}
    >
      <Glyphs.CheckBoxIcon
        size={20}
        color={readColor(isChecked ? Core.white : Core.Neutral.n80)}
        bgColor={isChecked ? readColor(Core.Primary.p70) : undefined}
      />
    </Touchable>
  )
}
