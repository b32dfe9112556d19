/*
 * Registers a page with one text, without the app's code.
 */
import {registerRootComponent} from 'expo'
import {Text, View} from 'react-native'

registerRootComponent(() => (
  <View testID="FirstScreen">
    <Text>Hello</Text>
  </View>
))
