/*
 * Lays out the grid of shortcut tiles and decides which of them the shopper sees. The full grid
 * has three rows, while the coupons-only form shrinks to one. Some presses navigate directly,
 * others go through shared helpers, and redeeming either calls back to the parent or leads to the
 * coupon tab. The parent owns the unread count and the barcode; nothing is kept in state here.
 */
import {View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {isShoppingListEnabled} from '@/config/switches'
import {useNavigation} from '@/hooks/useNavigation'
import {useStored, useUserLoginStatus} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {readProfile} from '@/localStorage/profile'
import {buttonName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {navigateToCouponTab} from '@/utils/navigation'
import RouteNames from '@/utils/routeNames'
import {openMyStore, withBack} from '../ways'
import {MyFavoriteBox} from './MyFavoriteBox'
import {NotificationBox} from './NotificationBox'
import {Tile, tileStyles} from './Tile'

type KovexTilesProps = {
  /**
   * True leaves two tiles side by side, coupon categories and redeem. False adds the product,
   * favorites, message and store tiles.
   */
  hasCouponsOnly: boolean
  unreadCount: number
  /** Shows the barcode for the register. */
  onRedeem: () => void
}

export function KovexTiles({hasCouponsOnly, unreadCount, onRedeem}: KovexTilesProps) {
  const navigation = useNavigation()
  const isSignedIn = useUserLoginStatus()
  // The favorites tile needs both this switch and a signed-in shopper. Without it, the
  // notification tile is alone in its row.
  const hasLists = useStored(isShoppingListEnabled)

  const exploreCoupons = () => {
    GAManager.trackButtonClick(buttonName.EXPLORE_COUPON_CATEGORIES)
    navigation.navigate(RouteNames.exploreCouponCategoriesScreen, withBack)
  }

  const redeem = () => {
    GAManager.trackButtonClick(buttonName.REDEEM_CLIPPED_COUPONS)
    // The number is read on the press, so one saved after the last render counts too. Without a
    // number the barcode isn't requested, and the shopper lands on the coupon tab instead.
    if (readProfile()?.phoneNumber) onRedeem()
    else navigateToCouponTab(navigation, RouteNames.coupons)
  }

  // Kept in a constant because its place varies: beside the product categories in the full grid,
  // beside the redeem tile in the coupons-only one. It is rendered once in either case.
  const couponsTile = (
    <Tile
      icon={<Icons.ExploreCoupon />}
      title={getLocalizedString('plp.exploreCouponCategories')}
      onPress={exploreCoupons}
      testID="PlpIdleSearch:couponCategories"
    />
  )

  return (
    <View style={tileStyles.grid} testID="PlpIdleSearch:tilesContainer">
      {!hasCouponsOnly && (
        <>
          <View style={tileStyles.row}>
            <Tile
              icon={<Icons.ShoppingBasket />}
              title={getLocalizedString('plp.exploreProductCategories')}
              onPress={() => navigation.navigate(RouteNames.mainCategory, withBack)}
              testID="PlpIdleSearch:productCategories"
            />
            {couponsTile}
          </View>
          <View style={tileStyles.row}>
            {isSignedIn && hasLists ? <MyFavoriteBox /> : null}
            <NotificationBox unreadCount={unreadCount} testID="PlpIdleSearch:notificationBox" />
          </View>
        </>
      )}
      <View style={tileStyles.row}>
        {hasCouponsOnly ? (
          couponsTile
        ) : (
          <Tile
            icon={<Icons.MystoreDetails />}
            title={getLocalizedString('plp.myStoreDetails')}
            onPress={() => openMyStore(navigation)}
            testID="PlpIdleSearch:myStoreDetails"
          />
        )}
        <Tile
          icon={<Icons.RedeemCoupons />}
          title={getLocalizedString('plp.redeemClippedCoupons')}
          onPress={redeem}
          testID="PlpIdleSearch:redeemCoupons"
        />
      </View>
    </View>
  )
}
