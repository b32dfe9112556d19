/*
 * Lists the options of one filter group as checkboxes or radio buttons, with child options
 * indented below their parent. `SubFilter` flattens the options into rows, and `OptionRow` picks
 * the control, the spoken texts and either a label or stars. Nothing is selected locally: a press
 * passes the option to `onSelect`, and the tick changes once new `options` arrive.
 */
import {Fragment} from 'react'
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {Touchable} from '@/components/buttons/Touchable'
import {RadioCircle} from '@/components/checkbox/KXRadioButton'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import type {RefinementRecord} from '@/types/product'
import {MAX_RATING_VALUE, STAR} from '@/utils/constants/reviews'
import {decodeHtmlEntities} from '@/utils/formats'

/**
 * Has to equal the group's name exactly, so it must not be translated.
 */
const RATING_GROUP = 'Average Rating And Up'

type SubFilterProps = {
  title: string
  /**
   * Labels serve as keys and have to be unique among siblings. Only one level of children is
   * drawn.
   */
  options: RefinementRecord[]
  /** No option can be selected while loading, because the options' URLs depend on the last response. */
  isLoading: boolean
  onSelect: (option: RefinementRecord) => void
}

/** The options of one filter group, each followed by its children. */
export function SubFilter({title, options, isLoading, onSelect}: SubFilterProps) {
  // Parents and children get the same props, so a child in the rating group is drawn with stars as
  // well.
  const row = {isRating: title === RATING_GROUP, isLoading, onSelect}
  return (
    <View
      role="group"
      accessibilityLabel={getLocalizedString('searchFilterAccessibility.labelOptions')}
      style={styles.options}
    >
      {options.map(option => (
        <Fragment key={option.label}>
          <OptionRow option={option} {...row} />
          {option.childRefinements?.map(child => (
            <OptionRow key={child.label} option={child} isChild {...row} />
          ))}
        </Fragment>
      ))}
    </View>
  )
}

type OptionRowProps = Pick<SubFilterProps, 'isLoading' | 'onSelect'> & {
  /**
   * May be a parent or a child. `onSelect` gets this same record back.
   */
  option: RefinementRecord
  isRating: boolean
  isChild?: boolean
}

function OptionRow({option, isRating, isChild = false, isLoading, onSelect}: OptionRowProps) {
  // A missing `selected` counts as not ticked, and a missing `multiSelect` makes the row a radio
  // button.
  const {label = '', selected = false, multiSelect} = option
  const TickedBox = isAppZV() ? Icons.ZVSelectedCheckbox : Icons.KXSelectedCheckbox
  const Box = selected ? TickedBox : Icons.UnSelectedCheckbox
  // The rating hint wins over the other two, although role and control still follow `multiSelect`.
  const hint = isRating ? 'starRatingHint' : multiSelect ? 'checkBoxHint' : 'radioHint'
  // Rating rows need a spoken label of their own because stars are pictures. During loading the
  // row stays in place and is announced as busy, but a press does nothing.
  return (
    <Touchable
      testID="SubFilter: Pressable"
      accessibilityRole={multiSelect ? 'checkbox' : 'radio'}
      accessibilityLabel={isRating ? ` ${label} ${STAR}` : undefined}
      accessibilityHint={getLocalizedString(`searchFilterAccessibility.${hint}`)}
      aria-checked={selected}
      aria-busy={isLoading}
      onPress={() => isLoading || onSelect(option)}
      style={[styles.row, isChild && styles.child]}
    >
      {multiSelect ? (
        <Box testID="SubFilter: CheckBox" width={WD(18)} height={HD(18)} />
      ) : (
        <RadioCircle testID="SubFilter: RadioButton" isSelected={selected} />
      )}
      {isRating ? (
        <StarsAndUp label={label} />
      ) : (
        <Text style={styles.label}>{decodeHtmlEntities(label)}</Text>
      )}
    </Touchable>
  )
}

/**
 * The label "3" fills stars 1 to 3, leaves 4 and 5 empty and adds the "and up" text. The label
 * equal to `MAX_RATING_VALUE` goes without that text, as nothing lies above it. A label that isn't
 * a number becomes NaN, fails each comparison and leaves all five empty.
 */
const StarsAndUp = ({label}: {label: string}) => (
  <View testID="SubFilter: Star" style={styles.stars}>
    {[1, 2, 3, 4, 5].map(star =>
      star <= Number(label) ? <Icons.FullyFilledStar key={star} /> : <Icons.EmptyStar key={star} />,
    )}
    {label !== MAX_RATING_VALUE && (
      <Text style={styles.andUp}>{getLocalizedString('averageRatingAndUp.labelAfterStar')}</Text>
    )}
  </View>
)

/**
 * `child` indents with `paddingLeft`, which takes precedence over the row's `paddingHorizontal`
 * and leaves the right side unchanged.
 */
const styles = StyleSheet.create({
  options: {paddingVertical: HD(8)},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(12),
    minHeight: HD(48),
    paddingHorizontal: WD(20),
  },
  child: {paddingLeft: WD(50)},
  label: {...KXStyle.preset07, flexShrink: 1},
  stars: {flexDirection: 'row', alignItems: 'center', gap: WD(4)},
  andUp: {...KXStyle.preset07, marginLeft: WD(4)},
})
