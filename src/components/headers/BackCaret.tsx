import {StyleSheet} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '../buttons/Touchable'
import {Core, readColor} from '../tokens/colors'
import {HD, WD} from '../tokens/scaling'

type BackCaretProps = {label: string; onPress?: () => void; testID: string}

/** The back button at the left end of a header. Its touch area reaches the screen's edge, because the icon is small. */
export const BackCaret = ({label, onPress, testID}: BackCaretProps) => (
  <Touchable accessibilityLabel={label} onPress={() => onPress?.()} style={styles.reach} testID={testID}>
    <Glyphs.LeftCaratIcon size={14} color={readColor(Core.Neutral.n90)} />
  </Touchable>
)

const styles = StyleSheet.create({
  reach: {
    height: HD(54),
    marginLeft: WD(-20),
    paddingHorizontal: WD(20),
    justifyContent: 'center',
  },
})
