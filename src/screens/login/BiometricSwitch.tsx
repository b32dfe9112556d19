/*
 * Draws a row with a label, a word for the current state and a switch. It keeps no state of its
 * own: a flick calls onChange, and the word and the switch follow once the caller passes a new
 * isOn.
 */
import {StyleSheet, View} from 'react-native'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {Switch} from '@/platform/Switch'
import {FACE_ID_SWITCH_DISABLED, FACE_ID_SWITCH_ENABLED} from '@/utils/constants/account'

export const loginEnableFaceIDLabelTestId = 'KXLogin:EnableFaceIDLabel'
export const loginEnableFaceIDSwitchTestId = 'KXLogin:EnableFaceIDSwitch'

/**
 * The label is also what a screen reader announces for the switch, so it must make sense alone.
 */
type BiometricSwitchProps = {label: string; isOn: boolean; onChange: (isOn: boolean) => void}

export function BiometricSwitch({label, isOn, onChange}: BiometricSwitchProps) {
  // Brand ZV differs in the track colour of the switched-on state.
  return (
    <View style={styles.row}>
      <Text style={styles.label} testID={loginEnableFaceIDLabelTestId}>
        {label}
      </Text>
      <Text style={KXStyle.preset08} testID={loginEnableFaceIDLabelTestId}>
        {isOn ? FACE_ID_SWITCH_ENABLED : FACE_ID_SWITCH_DISABLED}
      </Text>
      <Switch
        accessibilityLabel={label}
        value={isOn}
        onValueChange={onChange}
        thumbColor={readColor(Core.white)}
        trackColor={{
          false: readColor(Core.Common.switchTrackDisableColor),
          true: readColor(isAppZV() ? Core.Primary.p70 : Core.Primary.p60),
        }}
        testID={loginEnableFaceIDSwitchTestId}
      />
    </View>
  )
}

/**
 * The label takes the free width, which moves the state word and the switch to the right edge.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: WD(10)},
  label: {...KXStyle.preset08, flex: 1},
})
