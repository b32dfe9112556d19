/*
 * Renders the name field, its error and the Apply button for both creating and renaming. The
 * parent owns the name, the error and the decision whether it can be applied, and it also chooses
 * what `onApply` does. Only the focus is kept here, to draw the ring around the field.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {fieldStyles} from '@/components/inputs/fieldStyles'
import {getFocusRing, noRing} from '@/components/inputs/focusRing'
import {Text, TextInput} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'

type ListNameFormProps = {
  /**
   * The field shows exactly this value, so `onChangeName` has to store what is typed or the text
   * won't change.
   */
  name: string
  /**
   * Undefined means no error. Any string, even an empty one, colours the label and the border and
   * shows the error row.
   */
  error?: string
  /**
   * Disables and greys out the button only. The Done key on the keyboard calls `onApply` without
   * looking at it.
   */
  canApply: boolean
  /** Leaves less room below the button. */
  isCompact: boolean
  onChangeName: (name: string) => void
  onApply: () => void
}

/**
 * `isCompact` reduces the margin below the button from `HD(78)` to `HD(20)`. `ListDrawer` measures
 * this form as part of its content, so the whole drawer becomes lower by the difference.
 */
export function ListNameForm({name, error, canApply, isCompact, onChangeName, onApply}: ListNameFormProps) {
  // Without focus tracking the field would show no sign of focus, as `noRing` comes before the
  // ring in its styles. An error takes precedence over the ring, so a refused name keeps its red
  // border during typing for as long as `error` is set.
  const [hasFocus, setHasFocus] = useState(false)
  const label = getLocalizedString('listmanipulation.listName')
  const hasError = error !== undefined
  return (
    <View style={styles.wrapper} testID="ListManipulationOverlay:content-wrapper">
      <View style={styles.form} testID="ListManipulationOverlay:form-container">
        <View testID="ListManipulationOverlay:label-container">
          <Text style={[KXStyle.preset08_bold, hasError && styles.errorColor]}>{label}</Text>
        </View>
        <TextInput
          accessibilityLabel={label}
          autoCapitalize="none"
          autoComplete="off"
          autoCorrect={false}
          placeholder="New Shopping List"
          placeholderTextColor={readColor(Core.Neutral.n70)}
          returnKeyType="done"
          value={name}
          onChangeText={onChangeName}
          onSubmitEditing={onApply}
          onFocus={() => setHasFocus(true)}
          onBlur={() => setHasFocus(false)}
          style={[
            fieldStyles.field,
            styles.field,
            noRing,
            hasError ? styles.refused : getFocusRing(hasFocus),
          ]}
          testID="ListManipulationOverlay:list-name-input"
        />
        {hasError && (
          <View accessibilityRole="alert" style={styles.error} testID="ListManipulationOverlay:error">
            <Glyphs.ExclamationIcon size={16} color={readColor(Core.Support.error)} />
            <Text style={[styles.errorText, styles.errorColor]}>{error}</Text>
          </View>
        )}
      </View>
      <Touchable
        disabled={!canApply}
        onPress={onApply}
        style={[styles.apply, !canApply && styles.disabled, {marginBottom: HD(isCompact ? 20 : 78)}]}
        testID="ListManipulationOverlay:apply-button"
      >
        <View style={styles.reach} />
        <Text style={styles.applyText} testID="ListManipulationOverlay:apply-button-text">
          {getLocalizedString('listmanipulation.apply')}
        </Text>
      </Touchable>
    </View>
  )
}

/**
 * `refused` comes after `field` in the style array, so its border of 1.5 replaces the one of 1.
 * `reach` is an invisible layer in the button that sticks out 2 points above and below: a button
 * 40 high gets a layer of 44 without looking bigger.
 */
const styles = StyleSheet.create({
  wrapper: {gap: HD(20), paddingTop: HD(16), paddingHorizontal: WD(20)},
  form: {gap: HD(8)},
  field: {...KXStyle.preset07, paddingVertical: 0, paddingHorizontal: WD(12), borderWidth: 1},
  refused: {borderWidth: 1.5, borderColor: readColor(Core.Support.error)},
  error: {flexDirection: 'row', gap: WD(8)},
  errorText: {...KXStyle.preset09, flexShrink: 1},
  errorColor: {color: readColor(Core.Support.error)},
  apply: {
    height: HD(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: WD(4),
    backgroundColor: readColor(Core.Neutral.n90),
  },
  reach: {...StyleSheet.absoluteFill, top: -2, bottom: -2},
  disabled: {backgroundColor: readColor(Core.Neutral.n50)},
  applyText: {...KXStyle.preset07_bold, color: readColor(Core.white)},
})
