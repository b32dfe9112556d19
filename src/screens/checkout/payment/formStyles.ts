/*
 * Lays out the form rows, with paired fields sharing the width equally.
 */
import {StyleSheet} from 'react-native'
import {HD, WD} from '@/components/tokens/scaling'

export const formStyles = StyleSheet.create({
  form: {gap: HD(16)},
  pair: {flexDirection: 'row', gap: WD(12)},
  half: {flex: 1},
})
