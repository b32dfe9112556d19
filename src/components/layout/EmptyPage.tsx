/*
 * Stacks an optional drawing, a heading, an optional text and an optional button in a centred
 * column. It keeps no state: the caller decides through the props which parts appear, and a press
 * goes straight to the action's handler. LoadFailure is built on it.
 */
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import KXButton, {type ButtonEmphasis} from '../buttons/KXButton'
import {Text} from '../text/Text'
import {Core, readColor} from '../tokens/colors'
import {HD, WD} from '../tokens/scaling'
import {KXStyle} from '../tokens/textPresets'

/**
 * `onPress` is called without the press event, so a handler with optional parameters doesn't
 * receive the event by accident.
 */
type EmptyPageAction = {
  title: string
  onPress: () => void
  /**
   * Defaults to 'emphasisBold'. The button's text is white for both kinds.
   */
  type?: Extract<ButtonEmphasis, 'emphasisBold' | 'emphasisBrand'>
  accessibilityLabel?: string
  testID?: string
}

type EmptyPageProps = {
  drawing?: ReactNode
  title: string
  /**
   * An empty string counts as no description. The check yields null then, so the empty string
   * never becomes a bare child of the View.
   */
  description?: string
  descriptionHint?: string
  action?: EmptyPageAction
  /** Rendered below the action. */
  children?: ReactNode
  /**
   * Applied after the page's own style, so it can replace the paddings, for example.
   */
  style?: StyleProp<ViewStyle>
  testID?: string
  titleTestID?: string
  descriptionTestID?: string
}

/** The content of an empty, failed or completed page: drawing, heading, text and action. */
export function EmptyPage({
  drawing,
  title,
  description,
  descriptionHint,
  action,
  children,
  style,
  testID,
  titleTestID,
  descriptionTestID,
}: EmptyPageProps) {
  return (
    <View style={[styles.page, style]} testID={testID}>
      {drawing}
      <Text accessibilityRole="header" style={styles.title} testID={titleTestID}>
        {title}
      </Text>
      {description ? (
        <Text accessibilityHint={descriptionHint} style={styles.description} testID={descriptionTestID}>
          {description}
        </Text>
      ) : null}
      {action && (
        <KXButton
          type={action.type ?? 'emphasisBold'}
          size="medium"
          title={action.title}
          accessibilityLabel={action.accessibilityLabel}
          onPress={() => action.onPress()}
          textStyle={styles.buttonText}
          style={styles.button}
          testID={action.testID}
        />
      )}
      {children}
    </View>
  )
}

/**
 * The page centres its children, which would shrink the button to its text. `alignSelf: 'stretch'`
 * gives it the full width between the paddings.
 */
const styles = StyleSheet.create({
  page: {alignItems: 'center', paddingTop: HD(40), paddingHorizontal: WD(20)},
  title: {...KXStyle.preset05_bold, marginTop: HD(16), textAlign: 'center'},
  description: {...KXStyle.preset08, marginTop: HD(8), textAlign: 'center'},
  button: {alignSelf: 'stretch', marginTop: HD(24)},
  buttonText: {...KXStyle.preset06_bold, color: readColor(Core.white)},
})
