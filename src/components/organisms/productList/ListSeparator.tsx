/*
 * Draws the line between list entries, two units high, or one where `isAppZV()` holds and the
 * later style wins.
 */
import {StyleSheet, View} from 'react-native'
import {Core, readColor} from '@/components/tokens/colors'
import {isAppZV} from '@/config/brand'

export const ListSeparator = () => <View style={[styles.separator, isAppZV() && styles.thinSeparator]} />

const styles = StyleSheet.create({
  separator: {height: 2, backgroundColor: readColor(Core.Common.lightGray)},
  thinSeparator: {height: 1},
})
