import {StyleSheet, View} from 'react-native'
import {pointOfInterest, viewfinder} from './barcodes'

/** The frame over the camera preview that shows where a code is read. */
export const Viewfinder = () => <View style={styles.frame} />

const toPercent = (part: number): `${number}%` => `${part * 100}%`

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    left: toPercent(pointOfInterest.x - viewfinder.width / 2),
    top: toPercent(pointOfInterest.y - viewfinder.height / 2),
    width: toPercent(viewfinder.width),
    height: toPercent(viewfinder.height),
    borderWidth: 2,
    borderColor: '#ffffff',
    pointerEvents: 'none',
  },
})
