import {StyleSheet, type SwitchProps, View} from 'react-native'

/** Looks like a phone's switch, with the knob inside the track. React Native Web's knob is larger than its track. */
export const Switch = (props: SwitchProps) => {
  const {accessibilityLabel, value = false, disabled = false, onValueChange, trackColor, thumbColor} = props
  const backgroundColor = trackColor?.[value ? 'true' : 'false'] ?? undefined
  return (
    <View
      style={[styles.track, {backgroundColor}, disabled && styles.disabled, props.style]}
      testID={props.testID}
    >
      <View style={[styles.knob, {backgroundColor: thumbColor}, value && styles.knobWhenOn]} />
      <input
        type="checkbox"
        role="switch"
        aria-label={accessibilityLabel}
        aria-checked={value}
        checked={value}
        disabled={disabled}
        onChange={event => onValueChange?.(event.currentTarget.checked)}
        style={controlStyle}
      />
    </View>
  )
}

// The checkbox lies invisibly above the drawn switch and handles clicks and focus.
const controlStyle = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  margin: 0,
  borderRadius: 16,
  appearance: 'none',
  cursor: 'inherit',
} as const

const styles = StyleSheet.create({
  track: {width: 52, height: 32, borderRadius: 16, padding: 2, cursor: 'pointer'},
  disabled: {opacity: 0.5, cursor: 'auto'},
  knob: {
    width: 28,
    height: 28,
    borderRadius: 14,
    boxShadow: '0px 2px 4px rgba(0, 0, 0, 0.25)',
    transitionDuration: '150ms',
    transitionProperty: 'transform',
  } as object,
  knobWhenOn: {transform: 'translateX(20px)'},
})
