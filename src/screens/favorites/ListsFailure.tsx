import {StyleSheet, View} from 'react-native'
import {ServiceError} from '@/components/toasts/ServiceError'
import {HD} from '@/components/tokens/scaling'

/** Stands in place of lists that couldn't be loaded, which must not read as empty. */
export function ListsFailure({forScreen}: {forScreen: string}) {
  return (
    <View style={styles.page} testID="ShoppingList:LoadFailure">
      <ServiceError forScreen={forScreen} />
    </View>
  )
}

const styles = StyleSheet.create({page: {flexGrow: 1, minHeight: HD(340)}})
