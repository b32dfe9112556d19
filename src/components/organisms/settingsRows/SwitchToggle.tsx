import {type StyleProp, Switch, type ViewStyle} from 'react-native'
import {getLocalizedString} from '../../../localization/localization'
import {isBrowser} from '../../../platform/system'
import {Core, readColor} from '../../tokens/colors'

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

// A browser's switch has a colour of its own for the thumb while on, and is smaller than a phone's.
const browserProps = isBrowser ? {activeThumbColor: readColor(Core.white)} : undefined
const browserSize = isBrowser ? {width: 52, height: 30} : undefined
const browserDimming = isBrowser ? {opacity: 0.5} : undefined

export function SwitchToggle({
  value = false,
  disabled = false,
  ios_backgroundColor = clear,
  style,
  ...rest
}: SwitchToggleProps) {
  return (
    <Switch
      accessibilityLabel={getLocalizedString(value ? 'toggleState.enabled' : 'toggleState.disabled')}
      value={value}
      disabled={disabled}
      trackColor={trackColor}
      thumbColor={readColor(value || disabled ? Core.white : Core.Common.switchThumbDisableColor)}
      ios_backgroundColor={disabled ? clear : ios_backgroundColor}
      style={[browserSize, disabled && browserDimming, style]}
      {...browserProps}
      {...rest}
    />
  )
}
