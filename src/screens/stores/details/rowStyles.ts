import {StyleSheet} from 'react-native'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'

export const glyphColor = readColor(Core.Neutral.n90)

/** The rows of the details page: an icon, texts, and a link or caret. */
export const rowStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(12),
    minHeight: HD(52),
    paddingVertical: HD(12),
    paddingHorizontal: WD(20),
  },
  glyph: {width: WD(18), alignItems: 'center'},
  middle: {flex: 1},
  divider: {height: 1, marginHorizontal: WD(20), backgroundColor: readColor(Core.Neutral.n20)},
})
