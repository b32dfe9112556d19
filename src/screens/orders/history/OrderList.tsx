/*
 * Shows the order history as a recycled list of tiles closed by a footer text, or a full-page
 * message when there is nothing to list. It neither loads nor sorts: the entries appear in the
 * order the caller gives them.
 */
import {StyleSheet} from 'react-native'
import {ZeroOrderHistoryIcon} from '@/assets/icons/orders'
import {EmptyPage} from '@/components/layout/EmptyPage'
import {RowBoundary} from '@/components/layout/RowBoundary'
import {RecycledList} from '@/components/lists/RecycledList'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import type {OrderStatusEntry} from '@/normalize/orders'
import {OrderText} from '../OrderText'
import {OrderTile} from './OrderTile'

/**
 * Defined outside the component so that the list gets the same function on each render.
 */
const renderEntry = ({item}: {item: OrderStatusEntry}) => (
  <RowBoundary item={item}>
    <OrderTile orderData={item} />
  </RowBoundary>
)

/**
 * A missing list is treated like an empty one. Rows are identified by orderItemStatusId, such as
 * K1_Shipped, because an entry stands for the items of an order in one status, so orderId alone
 * need not be unique.
 */
export function OrderList({entries = []}: {entries?: OrderStatusEntry[]}) {
  if (entries.length === 0) return <ZeroOrderList />
  return (
    <RecycledList
      data={entries}
      getId={entry => entry.orderItemStatusId}
      renderItem={renderEntry}
      ListFooterComponent={
        <OrderText style={styles.end} testID="OrderList:Footer">
          {getLocalizedString('orderList.msgText')}
        </OrderText>
      }
      testID="OrderList:List"
    />
  )
}

function ZeroOrderList() {
  return (
    <EmptyPage
      drawing={<ZeroOrderHistoryIcon />}
      title={getLocalizedString('zeroOrderHistory.msgText')}
      style={styles.empty}
      testID="ZeroOrderList:Container"
      titleTestID="ZeroOrderList:Message"
    />
  )
}

const styles = StyleSheet.create({
  end: {...KXStyle.preset08, padding: WD(24), textAlign: 'center', color: readColor(Core.Neutral.n70)},
  empty: {flex: 1, justifyContent: 'center', paddingTop: 0, paddingBottom: HD(60)},
})
