import {StyleSheet} from 'react-native'
import {Core, readColor} from '../tokens/colors'
import {HD, WD} from '../tokens/scaling'
import {KXStyle} from '../tokens/textPresets'

/** What all fields of the forms have in common. Most callers add the border. */
export const fieldStyles = StyleSheet.create({
  field: {
    width: '100%',
    height: HD(44),
    borderRadius: WD(4),
    borderColor: readColor(Core.Neutral.n60),
    backgroundColor: readColor(Core.white),
  },
  /** A field that holds a text and a button beside it. */
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  textInRow: {
    ...KXStyle.preset06,
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingVertical: 0,
    textAlignVertical: 'center',
  },
})
