/*
 * Renders a coupon at half the width of its container, with badges, picture and texts in a
 * pressable body and the clip button below. The hooks supply the press handler and the badge
 * flags, while the list's props are handed on to the button. The body isn't one accessible
 * element, so screen readers can reach the image and the texts separately.
 */
import {StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {CouponListType} from '@/localStorage/constants'
import {ClipButton} from '../couponClip/ClipButton'
import type {ListedCoupon} from '../couponClip/useClipButton'
import {ProductImage} from '../productInfo/ProductImage'
import {
  AssociateOfferBadge,
  BrandLine,
  DescriptionLine,
  ExpirationLine,
  ExpiringSoonBadge,
  RedeemedLine,
} from './couponTexts'
import {useCouponBadges} from './useCouponBadges'
import {useCouponInfo} from './useCouponInfo'

/** A coupon as a grid tile. In the list of redeemed coupons it can be neither clipped nor opened. */
export function CouponGridTile(listed: ListedCoupon) {
  // `listed` is kept whole, because `useCouponInfo` and ClipButton take all the list's props and
  // not just the coupon.
  const {couponDetail: coupon} = listed
  // Called for redeemed coupons as well, since hooks must run in the same order on each render.
  // The disabled Touchable keeps the handler from being used there.
  const {onNavigateToCouponDetail} = useCouponInfo(listed)
  const {expiringSoonStatus, associateCouponBadgeStatus} = useCouponBadges(coupon)
  // Depends on the list and not on the coupon's state, which is what CouponInfo goes by. A
  // redeemed coupon in another list therefore still gets a button from this tile.
  const isRedeemedScreen = listed.couponListType === CouponListType.REDEEMED_COUPONS_LIST
  return (
    <View style={styles.tile}>
      <Touchable
        accessible={false}
        disabled={isRedeemedScreen}
        onPress={onNavigateToCouponDetail}
        style={styles.body}
      >
        <View testID="CouponGridTile: CouponExpireTestID" style={styles.badges}>
          {expiringSoonStatus && <ExpiringSoonBadge />}
          {associateCouponBadgeStatus && <AssociateOfferBadge />}
        </View>
        <ProductImage
          testID="CouponGridTile: ImageTestID"
          imageURL={coupon.imageUrl}
          accessibilityLabel={getLocalizedString('accessibilityHint.image')}
          styles={styles.image}
        />
        <Text testID="CouponGridTile: SavingPriceTestID" style={styles.offer}>
          {coupon.offer}
        </Text>
        <BrandLine testID="CouponGridTile: ProductNameTestID" coupon={coupon} />
        <ExpirationLine testID="CouponGridTile: ExpirationDateTestID" date={coupon.expirationDate} />
        <DescriptionLine testID="CouponGridTile: DescriptionTestID" coupon={coupon} />
        <RedeemedLine testID="CouponGridTile: RedeemedCouponTestID" date={coupon.redeemedDate} />
      </Touchable>
      {!isRedeemedScreen && <ClipButton {...listed} isGridVisible />}
    </View>
  )
}

/**
 * The space between tiles is padding, which counts as part of the 50% width. With a horizontal
 * margin instead, two tiles would no longer fit in one row.
 */
const styles = StyleSheet.create({
  tile: {
    width: '50%',
    gap: HD(10),
    paddingHorizontal: WD(10),
    paddingBottom: HD(20),
    borderBottomWidth: 1,
    borderColor: readColor(Core.Neutral.n20),
  },
  // Fills the free height, so that the buttons in a row are aligned.
  body: {flexGrow: 1, gap: HD(2)},
  // Always as high as one badge, so that the images in a row are aligned. A second badge overlaps the image.
  badges: {zIndex: 1, alignItems: 'flex-end', gap: HD(2), height: HD(18), marginTop: HD(6)},
  image: {height: HD(124), margin: WD(8)},
  offer: {...KXStyle.preset05_bold, color: readColor(Core.Support.sale)},
})
