/*
 * Holds the styles that the catalogue pages share; sizes and colors are worked out once, when the
 * module is first loaded.
 */
import {StyleSheet} from 'react-native'
import {Core, readColor} from '@/components/tokens/colors'
import {HD} from '@/components/tokens/scaling'

export const pageStyles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: readColor(Core.white)},
  content: {paddingBottom: HD(24)},
  loader: {height: HD(320), alignItems: 'center', justifyContent: 'center'},
  band: {height: HD(8), backgroundColor: readColor(Core.Neutral.n15)},
})
