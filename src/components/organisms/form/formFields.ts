/*
 * Shares the settings and border styles that form inputs have in common.
 */
import {StyleSheet} from 'react-native'
import {Core, readColor} from '@/components/tokens/colors'
import {WD} from '@/components/tokens/scaling'

/** The props of a text input for an e-mail address. */
export const emailTyping = {
  keyboardType: 'email-address',
  autoCapitalize: 'none',
  autoCorrect: false,
  spellCheck: false,
} as const

/**
 * An error is shown by a thicker border as well as by colour. The plain style sets no colour of
 * its own.
 */
export const fieldBorder = (hasError: boolean) => (hasError ? styles.error : styles.plain)

const styles = StyleSheet.create({
  plain: {borderWidth: WD(1)},
  error: {borderWidth: WD(2), borderColor: readColor(Core.Support.error)},
})
