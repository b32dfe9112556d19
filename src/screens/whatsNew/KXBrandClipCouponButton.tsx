/*
 * Renders the clip button of a coupon and decides what a press does: go to the login, ask for a
 * complete profile, or dispatch the clip request. The request's progress and result come back
 * through the coupons slice, not through a return value. Together with the props they set the
 * label, the loader and whether the button can be pressed. A clipped coupon disables the button,
 * so a second press can't send another request.
 */
import {useNavigation} from '@react-navigation/native'
import {useEffect, useState} from 'react'
import {StyleSheet} from 'react-native'
import {Glyphs} from '../../assets/icons/Glyphs'
import KXButton from '../../components/buttons/KXButton'
import {KXLoader} from '../../components/loader/KXLoader'
import {Core, readColor} from '../../components/tokens/colors'
import {HD, WD} from '../../components/tokens/scaling'
import {getLocalizedString} from '../../localization/localization'
import {CLIP_COUPON} from '../../requests/actions'
import {useAppDispatch, useAppSelector} from '../../slices/hooks'
import type {CouponRecord} from '../../types/coupon'
import {checkUserPhoneNumberAvailable} from '../../utils/account'
import {showTwoButtonAlert} from '../../utils/alerts'
import {GAManager} from '../../utils/GAManager'
import RouteNames from '../../utils/routeNames'

type KXBrandClipCouponButtonProps = {
  couponId?: string
  couponIndex: number
  couponState?: string
  couponDetail?: CouponRecord
  fromIBotta: boolean
  couponListType: string
  isLoggedIn: boolean
  loadingCouponDetails: boolean
  /** Gets the label that was shown. */
  onPress: (label: string) => void
  sourceInfo: {source: string; sourceName: string}
}

/** Clips, and no more. Remove when the coupon screens' own button of this name can be used here. */
export function KXBrandClipCouponButton({
  couponId,
  couponIndex,
  couponState,
  couponDetail,
  isLoggedIn,
  loadingCouponDetails,
  onPress,
  sourceInfo,
}: KXBrandClipCouponButtonProps) {
  const dispatch = useAppDispatch()
  const navigation = useNavigation<{navigate: (route: string, params?: object) => void}>()
  const {clipCouponLoading, couponClippedId} = useAppSelector(state => state.couponsReducer)
  // The slice holds one clipped id at a time. This flag keeps the button clipped when that id
  // moves on to another coupon, even while `couponState` still has its old value.
  const [isJustClipped, setIsJustClipped] = useState(false)
  // Without a login neither source counts, and the button offers the login instead.
  const isClipped = isLoggedIn && (isJustClipped || couponState === 'CLIPPED')
  // `clipCouponLoading` carries no coupon id, so a clip started by another button makes this one
  // busy too.
  const isBusy = loadingCouponDetails || clipCouponLoading

  useEffect(() => {
    if (couponId && couponClippedId === couponId) setIsJustClipped(true)
  }, [couponId, couponClippedId])

  const label = getLocalizedString(
    isClipped
      ? 'availableCoupons.unclipCoupon'
      : isLoggedIn
        ? 'availableCoupons.clipCouponButton'
        : 'availableCoupons.logInToClipCouponButton',
  )

  // The request needs a login and then a phone number, checked in that order. A press that lacks
  // one of them only leads to where it can be added, and the clip isn't repeated afterwards.
  const clip = () => {
    if (!isLoggedIn) {
      GAManager.trackButtonClick(label, {event_parameter7: sourceInfo.sourceName})
      navigation.navigate(RouteNames.login)
      return
    }
    checkUserPhoneNumberAvailable(isPhoneNumberAvailable => {
      if (isPhoneNumberAvailable) {
        GAManager.couponSource = sourceInfo.source
        dispatch(
          CLIP_COUPON({
            id: couponId,
            selectionToken: couponDetail?.selectionToken,
            actionType: 'CLIP',
            couponIndex,
            sourceName: sourceInfo.sourceName,
            couponCategories: couponDetail?.categories,
            coupon: couponDetail,
          }),
        )
      } else {
        showTwoButtonAlert(
          getLocalizedString('profileUpdate.profileIncompleteAlertTitle'),
          getLocalizedString('profileUpdate.completeYourProfileDescription'),
          getLocalizedString('profileUpdate.completeYourProfile'),
          getLocalizedString('profileUpdate.profileIncompleteCloseButtonTitle'),
          () => navigation.navigate(RouteNames.profile, {isComingFromAccount: true}),
        )
      }
    })
  }

  // While busy the title is empty and the loader takes its place, but screen readers still get the
  // label. `onPress` runs after each press, also when `clip` only opened the login or an alert, so
  // it doesn't mean that the coupon is clipped.
  return (
    <KXButton
      type="emphasisBrand"
      size="medium"
      numberOfLines={1}
      title={isBusy ? '' : label}
      accessibilityLabel={label}
      accessibilityHint={getLocalizedString('accessibilityHint.buttonPress')}
      disable={isBusy || isClipped}
      onPress={() => {
        clip()
        onPress(label)
      }}
      LeftSVG={isLoggedIn && !isClipped && !isBusy && Scissors}
      style={styles.button}
    >
      {isBusy && <KXLoader />}
    </KXButton>
  )
}

const Scissors = () => <Glyphs.ScissorsIcon size={18} color={readColor(Core.white)} />

/**
 * The minimum width keeps the button from shrinking while its title is empty.
 */
const styles = StyleSheet.create({button: {minWidth: WD(200), marginTop: HD(8), paddingHorizontal: WD(16)}})
