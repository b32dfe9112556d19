import type {ComponentProps} from 'react'
import {StyleSheet} from 'react-native'
import {isAppZV} from '../../../config/brand'
import KXButton from '../../buttons/KXButton'
import {Core, readColor} from '../../tokens/colors'
import {KXStyle} from '../../tokens/textPresets'

type MainButtonProps = Pick<
  ComponentProps<typeof KXButton>,
  'title' | 'onPress' | 'disable' | 'accessibilityLabel' | 'accessibilityHint' | 'style' | 'testID'
>

/** The button that leads on from a form or a step. */
export function MainButton(props: MainButtonProps) {
  const preset = isAppZV() ? KXStyle.preset06 : KXStyle.preset06_bold
  return <KXButton {...props} type="emphasisBrand" size="medium" textStyle={[preset, styles.title]} />
}

const styles = StyleSheet.create({title: {color: readColor(Core.white)}})
