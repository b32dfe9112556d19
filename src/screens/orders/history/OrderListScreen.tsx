/*
 * Shows the order history under a header with a back button, reading the orders and their loading
 * flag from the store. The screen view is reported through the focus hook.
 */
import {StyleSheet, View} from 'react-native'
import {KXAppHeader} from '@/components/headers/KXAppHeader'
import {KXLoader} from '@/components/loader/KXLoader'
import {Core, readColor} from '@/components/tokens/colors'
import {useOnFocus} from '@/hooks/useFocus'
import {reportScreen} from '@/hooks/useScreenView'
import {getLocalizedString} from '@/localization/localization'
import {useAppSelector} from '@/slices/hooks'
import type {ScreenProps} from '@/types/routes'
import {screenName} from '@/utils/analyticsNames'
import {OrderList} from './OrderList'

/** Sends no request, because the More tab loads the orders each time it gains focus. */
export function OrderListScreen({navigation}: ScreenProps<'OrderList'>) {
  // Loading takes priority over the data: while the flag is set the loader replaces the list, even
  // if older orders are stored. Without this the empty message would appear before the first
  // answer. After a failure the list shows whatever the store still holds.
  const {allOrdersData, ordersLoading} = useAppSelector(state => state.orderReducer)
  useOnFocus(() => reportScreen(screenName.ORDER_HISTORY))
  return (
    <View style={styles.page} testID="OrderList:Container">
      <KXAppHeader
        showBackIcon
        onBackPress={() => navigation.goBack()}
        showTitle
        title={getLocalizedString('moreTopTabs.yourOrders')}
        showDivider
      />
      <View style={styles.page}>
        {ordersLoading ? <KXLoader testID="OrderList:Loader" /> : <OrderList entries={allOrdersData} />}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: readColor(Core.Neutral.n15)},
})
