/*
 * Gives the password forms one shared set of text and spacing styles. Text styles spread a preset
 * first, so keys written after it, such as `marginBottom`, win.
 */
import {StyleSheet} from 'react-native'
import {Core, readColor} from '@/components/tokens/colors'
import {HD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'

export const formStyles = StyleSheet.create({
  title: {...KXStyle.preset03_bold, marginBottom: HD(8)},
  text: {...KXStyle.preset07, color: readColor(Core.Neutral.n80)},
  finished: {alignSelf: 'center', marginTop: HD(16), marginBottom: HD(16)},
  centered: {textAlign: 'center'},
  fields: {gap: HD(20), marginTop: HD(24)},
  lowerButton: {marginTop: HD(40)},
})
