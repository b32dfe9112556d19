/*
 * Shows a coupon's badges, picture and texts, with a share button above and the clip controls
 * below. CouponTile only displays the record it is given, while ClipAndRedeem follows the live
 * clip state and hands each press to the shared clip action. Once the coupon is clipped, the same
 * component also offers the sheet with the barcode.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import KXButton from '@/components/buttons/KXButton'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {KXLoader} from '@/components/loader/KXLoader'
import {DisplayBarcode} from '@/components/organisms/barcode/DisplayBarcode'
import {clipLooks, WhiteScissors} from '@/components/organisms/couponClip/clipLooks'
import {useClipUnclip} from '@/components/organisms/couponClip/useClipUnclip'
import {useCouponState} from '@/components/organisms/couponClip/useCouponState'
import {
  AssociateOfferBadge,
  ExpirationLine,
  ExpiringSoonBadge,
} from '@/components/organisms/couponTiles/couponTexts'
import {useCouponBadges} from '@/components/organisms/couponTiles/useCouponBadges'
import {ProductImage} from '@/components/organisms/productInfo/ProductImage'
import {SheetSlot} from '@/components/sheet/SheetSlot'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAndroid} from '@/config/device'
import {getLocalizedString} from '@/localization/localization'
import {useAppSelector} from '@/slices/hooks'
import type {CouponRecord} from '@/types/coupon'
import {eventValues, linkName} from '@/utils/analyticsNames'
import {getCouponIndex} from '@/utils/couponStorage'
import {GAManager} from '@/utils/GAManager'
import {shareCoupon} from './shareCoupon'

/**
 * The couponListType names the list that the coupon was opened from; it may be missing, and it is
 * only passed on to the clip action and the index lookup.
 */
type CouponTileProps = {couponDetail: CouponRecord; couponListType?: string}

/** The coupon at the top of its page. */
export function CouponTile({couponDetail: coupon, couponListType}: CouponTileProps) {
  // The two badges are independent of each other, so both, one or neither may stand beside the
  // share button.
  const {expiringSoonStatus, associateCouponBadgeStatus} = useCouponBadges(coupon)
  const ShareIcon = isAndroid() ? Icons.ShareAndroid : Icons.ShareIos
  return (
    <View testID="couponTile:Container" style={styles.tile}>
      <View style={styles.topRow}>
        {associateCouponBadgeStatus && <AssociateOfferBadge />}
        {expiringSoonStatus && <ExpiringSoonBadge />}
        <Touchable
          testID="couponTile:ShareCouponButton"
          accessibilityLabel={getLocalizedString('accessibilityLabel.shareButton')}
          onPress={() => shareCoupon(coupon)}
          style={styles.share}
        >
          <ShareIcon />
        </Touchable>
      </View>
      <View testID="couponTile:Wrapper" style={styles.body}>
        <ProductImage
          testID="couponTile:productImage"
          imageURL={coupon.imageUrl}
          accessibilityLabel={getLocalizedString('accessibilityLabel.couponImage')}
          styles={styles.image}
        />
        <Text accessibilityRole="header" style={styles.offer}>
          {coupon.offer}
        </Text>
        <Text style={KXStyle.preset06_bold}>{coupon.brand}</Text>
        <ExpirationLine date={coupon.expirationDate} style={KXStyle.preset08} />
        <Text testID="couponTile:subDisclaimer" style={KXStyle.preset08}>
          {coupon.description}
        </Text>
      </View>
      <ClipAndRedeem couponDetail={coupon} couponListType={couponListType} />
    </View>
  )
}

/**
 * Being signed out comes first: without a shopper the label asks for a login, whatever the clip
 * state says. After that a clipped coupon offers to unclip and any other to clip.
 */
const labelKeyOf = (isSignedIn: boolean, isClipped: boolean) => {
  if (!isSignedIn) return 'availableCoupons.logInToClipCouponButton'
  return isClipped ? 'availableCoupons.unclipCoupon' : 'availableCoupons.clipCouponButton'
}

/**
 * One button serves for clipping and unclipping, and its test ID, look and label follow isClipped.
 * The barcode link exists only while the coupon is clipped, so it goes away again after an unclip.
 */
function ClipAndRedeem({couponDetail: coupon, couponListType}: CouponTileProps) {
  const {handleClipUnclipAction} = useClipUnclip()
  // The state in the record dates from when the coupon was loaded. The hook takes it together with
  // the id, and its isClipped is what decides here, not coupon.state.
  const {isSignedIn, isClipped, isPending} = useCouponState(coupon.id, coupon.state)
  // The store's flag isn't tied to one coupon, so a clip under way elsewhere also disables this
  // button and shows the loader. isPending adds this coupon's own wait.
  const isLoading = useAppSelector(state => state.couponsReducer.clipCouponLoading) || isPending
  const [isRedeemCoupons, setIsRedeemCoupons] = useState(false)
  const label = getLocalizedString(labelKeyOf(isSignedIn, isClipped))
  // A clipped coupon without the flag can't be unclipped: its button is disabled and loses its
  // visible title, but keeps the label for screen readers. With the flag set, the button stays
  // active and reads as unclip.
  const isClippedForGood = isClipped && !coupon.fromIBotta

  const clip = () => {
    // Set before the action starts, so that whatever the action reports can already name this page
    // as the source.
    GAManager.couponSource = eventValues.CDP
    const couponIndex = getCouponIndex(coupon.id, couponListType)
    // Passing the present isClipped lets one handler serve both directions. The false isCouponList
    // marks the clip as made on the coupon's page, and CouponDetailComponent relies on it for its
    // unclip notice.
    handleClipUnclipAction({coupon, couponIndex, couponListType, isClipped, isCouponList: false})
  }

  const openBarcode = () => {
    GAManager.trackLinkClick(linkName.SCAN_TO_REDEEM_CLIPPED_COUPONS)
    // Mounts the sheet. It is given the setter, so it can close itself by setting the flag back to
    // false.
    setIsRedeemCoupons(true)
  }

  return (
    <>
      <KXButton
        testID={isClipped ? 'couponTile:UnclipCouponButton' : 'couponTile:clipCouponButton'}
        type="emphasisSubtle"
        size="small"
        title={isClippedForGood ? '' : label}
        accessibilityLabel={label}
        disable={isLoading || isClippedForGood}
        onPress={clip}
        LeftSVG={!isClipped && WhiteScissors}
        style={isClipped ? clipLooks.outlined : clipLooks.filled}
        textStyle={isClipped ? clipLooks.outlinedTitle : clipLooks.filledTitle}
      />
      {isClipped && (
        <KXButton
          testID="couponTile:redeemCouponsButton"
          type="emphasisLink"
          size="small"
          title={getLocalizedString('couponDetail.redeemClippedCoupons')}
          accessibilityLabel={`Click on ${getLocalizedString('accessibilityLabel.couponDetailRedeemCoupons')}`}
          onPress={openBarcode}
          style={styles.redeem}
          textStyle={styles.redeemTitle}
        />
      )}
      {isLoading && <KXLoader />}
      <SheetSlot>{isRedeemCoupons && <DisplayBarcode setIsRedeemCoupons={setIsRedeemCoupons} />}</SheetSlot>
    </>
  )
}

/**
 * The negative margin under the redeem link takes back 12 of the tile's 16 units of bottom
 * padding, which leaves about 4 below the link.
 */
const styles = StyleSheet.create({
  tile: {paddingVertical: HD(16), paddingHorizontal: WD(20)},
  topRow: {flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: WD(6)},
  share: reachBeyond(WD(10)),
  body: {gap: HD(4), marginBottom: HD(16)},
  image: {width: WD(140), height: HD(120), alignSelf: 'center', marginBottom: HD(12)},
  offer: {...KXStyle.preset02_bold, color: readColor(Core.Support.sale)},
  redeem: {marginTop: HD(4), marginBottom: HD(-12)},
  redeemTitle: {...KXStyle.preset08_bold, color: readColor(Core.Support.informationLink)},
})
