/*
 * Shows the status page of one order and hosts the two sheets that can cover it. `useShownOrder`
 * picks the order, `useStatusRequests` loads its detail, and that hook also owns the `loginSheet`
 * state, which is spread into the sign-in sheet here. The barcode sheet depends only on local
 * state.
 */
import {useState} from 'react'
import {KXRefreshTokenLogin} from '@/components/organisms/pickupCart/KXRefreshTokenLogin'
import {useOnFocus} from '@/hooks/useFocus'
import {reportScreen} from '@/hooks/useScreenView'
import {getLocalizedString} from '@/localization/localization'
import type {ScreenProps} from '@/types/routes'
import {screenName} from '@/utils/analyticsNames'
import {reportOrderLines} from '../orderReports'
import {useOrderBack} from '../useOrderBack'
import {BarcodeBottomSheet} from './BarcodeBottomSheet'
import {OrderStatusComponent} from './OrderStatusComponent'
import {useShownOrder} from './useShownOrder'
import {useStatusRequests} from './useStatusRequests'

export function OrderStatusScreen({route: {params}}: ScreenProps<'OrderStatus'>) {
  // Read from the params because `order` can be an empty object, so the sign-in sheet mounts even
  // before an order is found.
  const orderId = params.orderDetails?.orderId
  const order = useShownOrder(params)
  // A set `isFullOrder` param overrides the choice between 'shownLines' and 'wholeOrder';
  // otherwise 'shownLines' hands this `order` to the detail screen.
  const {askForDetail, loginSheet} = useStatusRequests(params, order)
  const handleBack = useOrderBack(params.isComingFromDeepLink)
  const [isBarcodeOpen, setIsBarcodeOpen] = useState(false)

  useOnFocus(() => {
    reportScreen(screenName.ORDER_STATUS)
    reportOrderLines(order)
  })

  return (
    <>
      <OrderStatusComponent
        order={order}
        onBackPress={handleBack}
        onPickupPress={() => setIsBarcodeOpen(true)}
        onItemsPress={() => askForDetail('shownLines')}
        onFullOrderPress={() => askForDetail('wholeOrder')}
      />
      <BarcodeBottomSheet
        isModalOpen={isBarcodeOpen}
        toggleModal={() => setIsBarcodeOpen(false)}
        orderNumber={order.orderId}
        receiptNumber={order.receiptNumber}
      />
      {orderId ? (
        <KXRefreshTokenLogin
          targetScreenName={getLocalizedString('orderStatus.orderStatusTitle')}
          orderId={orderId}
          {...loginSheet}
        />
      ) : null}
    </>
  )
}
