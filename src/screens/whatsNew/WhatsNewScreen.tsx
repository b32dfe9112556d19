/*
 * Puts the stories on a white view as large as its parent, which gives the carousel's height of
 * 100% something to fill.
 */
import {StyleSheet, View} from 'react-native'
import {Core, readColor} from '@/components/tokens/colors'
import {WhatsNewComponent} from './WhatsNewComponent'

/** The news as full-screen stories that advance automatically. */
export const WhatsNewScreen = () => (
  <View style={styles.screen}>
    <WhatsNewComponent />
  </View>
)

const styles = StyleSheet.create({
  screen: {width: '100%', height: '100%', backgroundColor: readColor(Core.white)},
})
