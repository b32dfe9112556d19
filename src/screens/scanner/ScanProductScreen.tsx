/*
 * Insets the scanner at the top of the screen and passes the navigation props on unchanged. The
 * other edges get no inset, so the camera and the sheet reach them.
 */
import {StyleSheet} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {Core, readColor} from '@/components/tokens/colors'
import type {ScreenProps} from '@/types/routes'
import {ScanUIComponent} from './ScanUIComponent'

export const ScanProductScreen = (props: ScreenProps<'ScanProductScreen'>) => (
  <SafeAreaView edges={['top']} style={styles.screen}>
    <ScanUIComponent {...props} />
  </SafeAreaView>
)

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: readColor(Core.white)}})
