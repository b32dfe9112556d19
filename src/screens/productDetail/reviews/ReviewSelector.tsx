/*
 * Renders a one-line button with the current label, which opens a modal list where another choice
 * can be picked. The modal knows labels only, so a picked label is translated back to its value
 * before the parent's callback receives it. The chosen value belongs to the parent; the component
 * itself keeps nothing but whether the list is open.
 */
import {useState} from 'react'
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {SortModal} from '@/components/organisms/productSort/SortModal'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import type {ReviewChoice} from './reviewChoices'

type ReviewSelectorProps = {
  /** Selects the accessibility label and hint. */
  name: 'ratingsDropdown' | 'localeDropdown' | 'sortBy'
  /** The title of the list, also shown until something is chosen. Without it the first choice is shown. */
  title?: string
  /**
   * Labels have to be unique within the list, because a picked label is matched to the first
   * choice that carries it.
   */
  choices: ReviewChoice[]
  value?: string
  /**
   * Gets undefined if the picked label matches none of the choices.
   */
  onChoose: (value?: string) => void
  style?: StyleProp<ViewStyle>
  testID: string
}

/** Shows the current choice. Pressing it opens the list of choices. */
export function ReviewSelector({name, title, choices, value, onChoose, style, testID}: ReviewSelectorProps) {
  const [isOpen, setIsOpen] = useState(false)
  const labels = choices.map(({label}) => label)
  // Undefined while the value is missing or matches no choice. The button then shows the title, if
  // there is one, but the modal starts at the first label in either case.
  const chosen = choices.find(choice => choice.value === value)?.label
  return (
    <>
      <Touchable
        accessibilityLabel={getLocalizedString(`productReviewAccessibility.${name}AccessibilityLabel`)}
        accessibilityHint={getLocalizedString(`productReviewAccessibility.${name}AccessibilityHint`)}
        onPress={() => setIsOpen(true)}
        style={[styles.row, style]}
        testID={testID}
      >
        <Text numberOfLines={1} style={styles.text}>
          {chosen ?? title ?? labels[0]}
        </Text>
        <Glyphs.DownCaratIcon size={12} color={readColor(Core.Neutral.n90)} />
      </Touchable>
      <SortModal
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        onSort={picked => onChoose(choices.find(({label}) => label === picked)?.value)}
        options={labels}
        initialPosition={chosen ?? labels[0]}
        headerLabel={title}
      />
    </>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: WD(4),
  },
  text: {...KXStyle.preset08, flexShrink: 1},
})
