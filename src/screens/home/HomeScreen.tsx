/*
 * Insets the home content at the top edge only, so the p60 colour of the screen shows behind the
 * status bar.
 */
import {StyleSheet} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {Core, readColor} from '@/components/tokens/colors'
import {SavingMilestonesHomeComponent} from './milestones/SavingMilestonesHomeComponent'

export const HomeScreen = () => (
  <SafeAreaView edges={['top']} style={styles.screen}>
    <SavingMilestonesHomeComponent />
  </SafeAreaView>
)

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: readColor(Core.Primary.p60)}})
