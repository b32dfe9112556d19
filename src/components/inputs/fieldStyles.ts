import {StyleSheet} from 'react-native'
import {Core, readColor} from '../tokens/colors'
import {HD, WD} from '../tokens/scaling'
import {KXStyle} from '../tokens/textPresets'

/** The common style of all form fields. Most callers add the border. */
export const fieldStyles = StyleSheet.create({
  field: {
    width: '100%',
    height: HD(44),
    borderRadius: WD(4),
    borderColor: readColor(Core.Neutral.n60),
    backgroundColor: readColor(Core.white),
  },
  /** A field with a button beside its text. */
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
