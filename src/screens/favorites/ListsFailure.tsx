import {StyleSheet, View} from 'react-native'
import {ServiceError} from '../../components/toasts/ServiceError'
import {HD} from '../../components/tokens/scaling'
import {useNavigation} from '../../hooks/useNavigation'
import RouteNames from '../../utils/routeNames'

/** Stands in place of lists that couldn't be loaded, which must not read as empty. */
export function ListsFailure({forScreen}: {forScreen: string}) {
  const navigation = useNavigation()
  return (
    <View style={styles.page} testID="ShoppingList:LoadFailure">
      <ServiceError forScreen={forScreen} navigateToHome={() => navigation.navigate(RouteNames.home)} />
    </View>
  )
}

const styles = StyleSheet.create({page: {flexGrow: 1, minHeight: HD(240), paddingTop: HD(24)}})
