/*
 * Renders a button that looks like the text inputs around it but opens a list when pressed. It
 * turns the stored code into a name for display, and takes its title, border and error from the
 * same building blocks as the real inputs. The choice itself is made elsewhere and comes back
 * through `state`.
 */
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {fieldStyles} from '@/components/inputs/fieldStyles'
import {FieldError, FieldTitle} from '@/components/inputs/KXInputView'
import {fieldBorder} from '@/components/organisms/form/formFields'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import type {FieldMoves} from './fieldMoves'
import {formStyles} from './formStyles'
import {US_STATE_OPTIONS} from './states'

type StateFieldProps = {
  /** The two-letter code. */
  state: string
  /**
   * A missing or empty text means no error: the border and title stay normal and nothing is
   * rendered below the button.
   */
  error?: string
  /**
   * Only `holdPlace` is called on it, not `holdInput` as in `PaymentField`, because there is no
   * text input to hold.
   */
  moves: FieldMoves
  onPress: () => void
}

/** Shows the chosen state, and opens the list of all. */
export function StateField({state, error, moves, onPress}: StateFieldProps) {
  const label = getLocalizedString('address.accessibilityLabel.state')
  // A code that isn't in the list is shown as it stands, so "ZZ" would appear as "ZZ". An empty
  // state matches no option and stays empty, which brings up the placeholder text and its lighter
  // colour.
  const name = US_STATE_OPTIONS.find(({value}) => value === state)?.label ?? state
  return (
    <View ref={place => moves.holdPlace('state', place)} collapsable={false} style={formStyles.half}>
      <FieldTitle
        title={getLocalizedString('address.state')}
        hasError={Boolean(error)}
        testID="Address:StateTitle"
      />
      <Touchable
        accessibilityLabel={name ? `${label}, ${name}` : label}
        accessibilityHint={label}
        onPress={onPress}
        style={[fieldStyles.field, fieldStyles.row, styles.button, fieldBorder(Boolean(error))]}
        testID="Address:State"
      >
        <Text numberOfLines={1} style={[styles.name, !name && styles.placeholder]}>
          {name || getLocalizedString('address.selectState')}
        </Text>
        <Glyphs.DownCaratIcon size={14} color={readColor(Core.Neutral.n90)} />
      </Touchable>
      {error ? <FieldError message={error} testID="Address:StateError" /> : null}
    </View>
  )
}

/**
 * `flexShrink` lets a long name be cut to one line instead of pushing the caret out of the button.
 */
const styles = StyleSheet.create({
  button: {gap: WD(8), paddingHorizontal: WD(12)},
  name: {...KXStyle.preset06, flexShrink: 1},
  placeholder: {color: readColor(Core.Neutral.n70)},
})
