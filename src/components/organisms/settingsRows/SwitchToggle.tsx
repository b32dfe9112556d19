/*
 * Wraps the platform `Switch` with the app's colours and a spoken label that follows `value`. It
 * holds no state: a flip goes out through `onValueChange` in `rest`, and the caller has to pass
 * the new `value` back.
 */
import type {StyleProp, ViewStyle} from 'react-native'
import {Core, readColor} from '@/components/tokens/colors'
import {getLocalizedString} from '@/localization/localization'
import {Switch} from '@/platform/Switch'

type SwitchToggleProps = {
  value?: boolean
  onValueChange?: (isOn: boolean) => void
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  ios_backgroundColor?: string
  /** What the switch turns on. */
  accessibilityHint?: string
  testID?: string
}

const clear = readColor(Core.Common.transparent)
const trackColor = {true: readColor(Core.brand), false: readColor(Core.Common.switchTrackDisableColor)}

export function SwitchToggle({
  value = false,
  disabled = false,
  ios_backgroundColor = clear,
  style,
  ...rest
}: SwitchToggleProps) {
  // Disabled outranks the caller's iOS background. Example: `value` false with `disabled` true
  // gives a white thumb on a transparent background, whatever `ios_backgroundColor` was passed.
  return (
    <Switch
      accessibilityLabel={getLocalizedString(value ? 'toggleState.enabled' : 'toggleState.disabled')}
      value={value}
      disabled={disabled}
      trackColor={trackColor}
      thumbColor={readColor(value || disabled ? Core.white : Core.Common.switchThumbDisableColor)}
      ios_backgroundColor={disabled ? clear : ios_backgroundColor}
      style={style}
      {...rest}
    />
  )
}
