/*
 * Draws a coloured band across its parent; the caller's style is spread last, so its values
 * replace the band's height, margins or colour.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {Core, readColor} from '../tokens/colors'
import {HD} from '../tokens/scaling'

export function ViewDivider({style}: {style?: StyleProp<ViewStyle>}) {
  return <View style={{...styles.band, ...StyleSheet.flatten(style)}} />
}

const styles = StyleSheet.create({
  band: {height: HD(8), marginVertical: HD(12), backgroundColor: readColor(Core.Neutral.n15)},
})
