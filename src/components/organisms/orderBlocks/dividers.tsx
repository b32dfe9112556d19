import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {Core, readColor} from '@/components/tokens/colors'

/** The thin line between the rows of a block. */
export const ThinLine = ({style, testID}: {style?: StyleProp<ViewStyle>; testID?: string}) => (
  <View style={[styles.line, style]} testID={testID} />
)

/** The grey band between two blocks. */
export const GreyBand = ({height, testID}: {height: number; testID?: string}) => (
  <View style={[styles.band, {height}]} testID={testID} />
)

const styles = StyleSheet.create({
  line: {height: 1, backgroundColor: readColor(Core.Neutral.n20)},
  band: {backgroundColor: readColor(Core.Neutral.n15)},
})
