import {StyleSheet} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {Core, readColor} from '@/components/tokens/colors'
import {LinkingErrorComponent} from './LinkingErrorComponent'

/** Opened by links with the app's URL scheme that match no page. */
export const LinkingErrorScreen = () => (
  <SafeAreaView edges={['top']} style={styles.screen}>
    <LinkingErrorComponent />
  </SafeAreaView>
)

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: readColor(Core.white)}})
