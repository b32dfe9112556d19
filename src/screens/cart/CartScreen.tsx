/*
 * Puts the cart tab together from its hooks: useCartTab supplies the cart and its loading state,
 * usePayPalFailure the flag for a failed PayPal start, and useExpiredSession the props of the
 * password sheet. The sign-in state and the presence of a cart then decide whether the login
 * section, the empty cart or the lines are rendered.
 */
import {ScrollView, StyleSheet, View} from 'react-native'
import {KXLoader} from '@/components/loader/KXLoader'
import {AccountLoginSectionComponent} from '@/components/organisms/accountMenu/AccountLoginSectionComponent'
import {formatAmount} from '@/components/organisms/pickupCart/cartRecord'
import {KXRefreshTokenLogin} from '@/components/organisms/pickupCart/KXRefreshTokenLogin'
import {useFoundOrder} from '@/components/organisms/pickupCart/useFoundOrder'
import {PlpNoItems} from '@/components/organisms/searchBar/PlpNoItems'
import {KXErrorToast} from '@/components/toasts/KXErrorToast'
import {Core, readColor} from '@/components/tokens/colors'
import {useHardwareBack} from '@/hooks/useHardwareBack'
import {useUserLoginStatus} from '@/hooks/useStored'
import type {ScreenProps} from '@/types/routes'
import {KXCartHeader} from './KXCartHeader'
import {PdpCartScreen} from './PdpCartScreen'
import {StockSheets} from './StockSheets'
import {useCartReports} from './useCartReports'
import {useCartTab} from './useCartTab'
import {useExpiredSession} from './useExpiredSession'
import {usePayPalFailure} from './usePayPalFailure'

/**
 * Defined outside the component so that useHardwareBack gets the same function on every render.
 */
const stay = () => undefined

/**
 * The empty cart waits for loading to end, so a cart not yet read isn't called empty. During a
 * reload the earlier cart can stay visible under the loader, but StockSheets gets it only while
 * isCurrent holds. The toast is keyed by its text, so a new message mounts a new toast even if the
 * last one was closed.
 */
export function CartScreen({route}: ScreenProps<'Cart' | 'CartScreen'>) {
  const isSignedIn = useUserLoginStatus()
  const {cart, isCurrent, isLoading, messageTitle, getCartData} = useCartTab()
  // Takes getCartData because a failed PayPal start can call for the cart to be read again.
  const {showPaypalPaymentError, setShowPaypalPaymentError} = usePayPalFailure(route, getCartData)
  const reLogin = useExpiredSession()
  useCartReports()
  useFoundOrder()
  useHardwareBack(stay)

  return (
    <View style={styles.screen} testID="CartTab:Container">
      <KXCartHeader
        cartValue={formatAmount(cart?.totalPriceInfo?.subTotal)}
        cartItem={cart?.items}
        cartLoading={isLoading}
      />
      {messageTitle !== '' && (
        <View testID="CartTab:errorToast">
          <KXErrorToast key={messageTitle} isWarning messageTitle={messageTitle} numberOfLines={3} />
        </View>
      )}
      {!isSignedIn && <AccountLoginSectionComponent isCartScreen />}
      {isSignedIn && !cart && !isLoading && (
        <ScrollView contentContainerStyle={styles.empty}>
          <PlpNoItems isCartScreen />
        </ScrollView>
      )}
      {isSignedIn && cart && (
        <PdpCartScreen
          cartData={cart}
          showPaypalPaymentError={showPaypalPaymentError}
          setShowPaypalPaymentError={setShowPaypalPaymentError}
        />
      )}
      {isSignedIn && <StockSheets cart={isCurrent ? cart : undefined} />}
      {isSignedIn && isLoading && <KXLoader testID="CartTab:Loader" />}
      <KXRefreshTokenLogin {...reLogin} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: readColor(Core.white)},
  empty: {flexGrow: 1},
})
