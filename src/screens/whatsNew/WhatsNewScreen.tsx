import {StyleSheet, View} from 'react-native'
import {Core, readColor} from '@/components/tokens/colors'
import {WhatsNewComponent} from './WhatsNewComponent'

/** What is new, told as full-screen stories that turn by themselves. */
export const WhatsNewScreen = () => (
  <View style={styles.screen}>
    <WhatsNewComponent />
  </View>
)

const styles = StyleSheet.create({
  screen: {width: '100%', height: '100%', backgroundColor: readColor(Core.white)},
})
