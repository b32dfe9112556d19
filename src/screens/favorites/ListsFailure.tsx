import {StyleSheet, View} from 'react-native'
import {ServiceError} from '@/components/toasts/ServiceError'
import {HD} from '@/components/tokens/scaling'

/** Shown instead of lists that couldn't be loaded, so that they don't look empty. */
export function ListsFailure({forScreen}: {forScreen: string}) {
  return (
    <View style={styles.page} testID="ShoppingList:LoadFailure">
      <ServiceError forScreen={forScreen} />
    </View>
  )
}

const styles = StyleSheet.create({page: {flexGrow: 1, minHeight: HD(340)}})
