import {useNavigation} from '@react-navigation/native'
import type {ComponentType} from 'react'
import {StyleSheet, View} from 'react-native'
import {KXAppHeader} from '../../components/headers/KXAppHeader'
import {Text} from '../../components/text/Text'
import {Core, readColor} from '../../components/tokens/colors'
import {WD} from '../../components/tokens/scaling'
import {KXStyle} from '../../components/tokens/textPresets'

function PlainScreen({name}: {name: string}) {
  const navigation = useNavigation()
  return (
    <View style={styles.page}>
      <KXAppHeader showBackIcon={navigation.canGoBack()} onBackPress={navigation.goBack} />
      <Text accessibilityRole="header" style={styles.name}>
        {name}
      </Text>
    </View>
  )
}

/** Holds the place of a screen that is still to come: it names it and leads back. */
export const plainScreen =
  (name: string): ComponentType<object> =>
  () => <PlainScreen name={name} />

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: readColor(Core.white)},
  name: {...KXStyle.preset05_bold, margin: WD(20), textAlign: 'center'},
})
