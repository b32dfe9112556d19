/*
 * Holds the page background and the wide divider margin shared by the More screens.
 */
import {StyleSheet} from 'react-native'
import {Core, readColor} from '@/components/tokens/colors'
import {HD} from '@/components/tokens/scaling'

export const pageStyles = StyleSheet.create({
  page: {flex: 1, backgroundColor: readColor(Core.white)},
  deepBand: {marginVertical: HD(24)},
})
