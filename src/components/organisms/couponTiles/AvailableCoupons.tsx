/*
 * Draws a coupon tile with a wide or a compact body above a shared clip button. The outer
 * component owns the navigation: a press on the body passes through `debounce` to
 * `navigateToDetail`, which reports it, checks the shopper token of a logged-in user and pushes
 * the detail screen. Both bodies receive the tile's props plus the press handler, and draw the
 * programme tag and the picture with the same small helpers.
 */
import {View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {fontLimit} from '@/components/tokens/scaling'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {readShopperToken} from '@/requests/shopperToken'
import type {CouponRecord} from '@/types/coupon'
import {eventName, eventValues} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {isFeatured} from '../couponClip/couponRules'
import {KXClipCouponButton} from '../couponClip/KXClipCouponButton'
import {ProductImage} from '../productInfo/ProductImage'
import {COUPON_TILE_WIDTH_CALC, styles} from './AvailableCoupons.styles'
import {AssociateOfferBadge, ExpirationLine, SponsoredLine} from './couponTexts'
import {useCouponBadges} from './useCouponBadges'
import {useDebounce} from './useDebounce'

type AvailableCouponsProps = {
  couponDetail: CouponRecord
  couponIndex?: number
  couponListType?: string
  /** The wide layout. */
  isSingleCoupon?: boolean
  /**
   * Shows the programme tag in both layouts. The flag comes from the caller and isn't derived from
   * the coupon.
   */
  isTavloCoupon?: boolean
  /** Limits the brand in the wide layout to one line. */
  isCarousal?: boolean
  /**
   * Has no effect on the tile itself and is just passed to the detail screen.
   */
  showRelated?: boolean
  whiteButton?: boolean
  /**
   * Names the source in the analytics of both the detail press and the clip button. An empty
   * string is sent if it is missing.
   */
  carouselName?: string
}

/**
 * `onPress` is already debounced, so the bodies attach it directly.
 */
type BodyProps = AvailableCouponsProps & {onPress: () => void}

/** The dark coupon tile of carousels, product lists and scan results. */
export function AvailableCoupons(props: AvailableCouponsProps) {
  const {couponDetail, couponIndex, couponListType, isSingleCoupon, showRelated, whiteButton} = props
  const carouselName = props.carouselName ?? ''
  const navigation = useNavigation()
  const {debounce} = useDebounce()

  // The event is sent before the token check, so it also counts presses that don't lead to the
  // detail screen.
  const navigateToDetail = async () => {
    GAManager.trackEvent(eventName.COUPON_SOURCE, {
      event_parameter1: couponDetail.id ?? 'null coupon id',
      product_name: couponDetail.brand,
      event_parameter3: eventValues.CAROUSEL,
      event_parameter4: carouselName,
    })
    // A logged-in user without a shopper token stays where they are. For a guest the token isn't
    // read at all, and the detail screen opens.
    if (isUserAlreadyLoggedIn() && !(await readShopperToken())) return
    navigation.push(RouteNames.couponDetail, {couponDetail, showRelated, couponListType})
  }

  // Both bodies are defined at module level, so the component type is stable and React keeps the
  // body mounted between renders. A body created in here would remount on each render.
  const Body = isSingleCoupon ? WideBody : CompactBody
  return (
    <View
      testID={isSingleCoupon ? 'AvailableCoupon:MainContainer' : 'AvailableCoupon:NewContainer'}
      style={isSingleCoupon ? styles.wide : styles.compact}
    >
      <Body {...props} onPress={() => debounce(navigateToDetail)} />
      <KXClipCouponButton
        couponDetail={couponDetail}
        couponIndex={couponIndex}
        couponListType={couponListType}
        sourceInfo={{source: eventValues.CAROUSEL, sourceName: carouselName}}
        whiteBackground={whiteButton}
      />
    </View>
  )
}

/**
 * The row of marks is left out when it has no content, because the card's `gap` would also apply
 * around an empty view. The badge's automatic left margin keeps it at the right edge, with or
 * without the tag.
 */
function WideBody({couponDetail: coupon, isTavloCoupon, isCarousal, onPress}: BodyProps) {
  const {associateCouponBadgeStatus} = useCouponBadges(coupon)
  return (
    <>
      {isFeatured(coupon) && (
        <SponsoredLine testID="AvailableCoupon:SponsoredCouponTestID" style={styles.white} />
      )}
      {(isTavloCoupon || associateCouponBadgeStatus) && (
        <View style={styles.marks}>
          {isTavloCoupon && <ProgrammeTag height={20} />}
          {associateCouponBadgeStatus && <AssociateOfferBadge style={styles.badge} />}
        </View>
      )}
      <Touchable testID="AvailableCoupon:navigateToDetails" onPress={onPress}>
        <View style={styles.row}>
          <View style={styles.smallPictureBox}>
            <Picture coupon={coupon} />
          </View>
          <View style={styles.texts}>
            <Text
              testID="AvailableCoupon:DiscountText"
              numberOfLines={2}
              maxFontSizeMultiplier={fontLimit(1.1)}
              style={styles.offer}
            >
              {coupon.offer}
            </Text>
            <Text testID="AvailableCoupon:TitleText" numberOfLines={isCarousal ? 1 : 2} style={styles.brand}>
              {coupon.brand}
            </Text>
            <ExpirationLine
              testID="AvailableCoupon:ExpirationDate"
              date={coupon.expirationDate}
              maxFontSizeMultiplier={fontLimit(1.15)}
              style={styles.line}
            />
          </View>
        </View>
        <Text testID="AvailableCoupon:Description" numberOfLines={2} style={styles.description}>
          {coupon.description}
        </Text>
      </Touchable>
    </>
  )
}

// Offers longer than about one line of a compact tile get a smaller font, because they must not be cut off.
const lettersPerLine = (COUPON_TILE_WIDTH_CALC - 16) / 12

/**
 * Leaves out the sponsored line, the associate badge, the expiration date and the description,
 * which the wide layout can show.
 */
function CompactBody({couponDetail: coupon, isTavloCoupon, onPress}: BodyProps) {
  // A missing offer counts as 0 letters. On a page 400 wide the tile is 160 wide, so the limit is
  // (160 - 16) / 12 = 12: an offer of 12 letters keeps the large font, one of 13 gets the smaller
  // one.
  const isLong = (coupon.offer?.length ?? 0) > lettersPerLine
  return (
    <>
      {isTavloCoupon && <ProgrammeTag height={18} />}
      <Touchable testID="AvailableCoupon:navigateToDetails" onPress={onPress} style={styles.compactBody}>
        <View style={styles.widePictureBox}>
          <Picture coupon={coupon} />
        </View>
        <Text
          testID="AvailableCoupon:DiscountText"
          numberOfLines={2}
          maxFontSizeMultiplier={fontLimit(1.1)}
          style={isLong ? styles.longOffer : styles.offer}
        >
          {coupon.offer}
        </Text>
        <Text
          testID="AvailableCoupon:TitleText"
          numberOfLines={2}
          maxFontSizeMultiplier={fontLimit(1.15)}
          style={styles.line}
        >
          {coupon.brand}
        </Text>
      </Touchable>
    </>
  )
}

/**
 * The icon has no text, so the view around it acts as one image with a label for screen readers.
 */
const ProgrammeTag = ({height}: {height: number}) => (
  <View
    accessible
    accessibilityRole="image"
    accessibilityLabel={getLocalizedString('accessibilityLabel.tavloCoupon')}
  >
    <Icons.Tag testID="AvailableCoupon:LeftTagImage" width={103} height={height} />
  </View>
)

/**
 * Fills its parent with `flex: 1`, so the picture box around it must define the size. The wide
 * layout does so with a fixed width and height, the compact one with a 4:3 ratio.
 */
const Picture = ({coupon}: {coupon: CouponRecord}) => (
  <ProductImage
    testID="AvailableCoupon:MainImage"
    imageURL={coupon.imageUrl}
    accessibilityLabel={getLocalizedString('accessibilityLabel.couponImage')}
    styles={styles.picture}
  />
)
