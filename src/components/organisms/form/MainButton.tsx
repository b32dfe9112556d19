/*
 * Wraps the shared button with a fixed look whose text preset depends on the brand.
 */
import type {ComponentProps} from 'react'
import {StyleSheet} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {Core, readColor} from '@/components/tokens/colors'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'

/**
 * Type, size and text style are left out, so callers can't change them.
 */
type MainButtonProps = Pick<
  ComponentProps<typeof KXButton>,
  'title' | 'onPress' | 'disable' | 'accessibilityLabel' | 'accessibilityHint' | 'style' | 'testID'
>

/** The button that submits a form or continues to the next step. */
export function MainButton(props: MainButtonProps) {
  const preset = isAppZV() ? KXStyle.preset06 : KXStyle.preset06_bold
  // The fixed values follow the spread and therefore win, and the white colour follows the preset
  // for the same reason.
  return <KXButton {...props} type="emphasisBrand" size="medium" textStyle={[preset, styles.title]} />
}

const styles = StyleSheet.create({title: {color: readColor(Core.white)}})
