/*
 * Greets the shopper by first name in a bottom sheet and shows one coupon below. When the sheet is
 * visible on a focused screen, it requests a storewide coupon and reads the shopper's token, and
 * the coupon then arrives through the entries of the list hook. Closing uses that token to request
 * the ordinary coupons again, tells the parent, and records in the store that the welcome screen
 * is over.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {ScrollView, StyleSheet} from 'react-native'
import {CouponInfo} from '@/components/organisms/couponTiles/CouponInfo'
import {LoaderBand} from '@/components/organisms/couponTiles/LoaderBand'
import {useCouponList} from '@/components/organisms/couponTiles/useCouponList'
import {BottomSheet} from '@/components/sheet/BottomSheet'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useIsFocused} from '@/hooks/useFocus'
import {useProfile} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {CouponListType} from '@/localStorage/constants'
import {GET_COUPONS} from '@/requests/actions'
import {useAppDispatch} from '@/slices/hooks'
import {setIsWelcomeScreenVisible} from '@/slices/newUser'
import type {CouponRecord} from '@/types/coupon'
import {isBannerAd} from '@/utils/couponStorage'
import {readUserCredentials} from '@/utils/userStorage'

/** Greets a new shopper with a storewide coupon. */
export function WelcomeCoupon({isVisible, closeModal}: {isVisible: boolean; closeModal: () => void}) {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  // Without a profile or a first name the title is just the greeting followed by the exclamation
  // mark.
  const firstName = useProfile()?.firstName ?? ''
  const {entries, loading, load} = useCouponList()
  // Undefined until the credentials have been read. A shopper who closes the sheet before that
  // skips the coupon request in `close`.
  const [shopperToken, setShopperToken] = useState<string>()
  // The entries can mix banner ads with coupons, so the first entry that is no ad wins: [ad, A, B]
  // gives A. A list of ads alone gives undefined, and no coupon is drawn.
  const coupon = entries.find((entry): entry is CouponRecord => !isBannerAd(entry))
  const greeting = getLocalizedString('welcomeCoupon.title')

  // As an effect event this sees the latest `coupon` and `load` without making them dependencies.
  // Otherwise the arrival of the coupon would run the effect again.
  const onShow = useEffectEvent(() => {
    // A coupon that is already in the list is reused, whereas the token is read on each run.
    if (!coupon) load({category: getLocalizedString('welcomeCoupon.storewideCoupon'), size: 1})
    readUserCredentials().then(credentials => setShopperToken(credentials.shopperToken))
  })
  // Runs again when the screen regains focus, which retries the request if there is still no
  // coupon.
  useEffect(() => {
    if (isVisible && isFocused) onShow()
  }, [isVisible, isFocused])

  const close = () => {
    // Sent before closing, because then the home screen's coupon carousel loads, and this would cancel its request.
    if (shopperToken) dispatch(GET_COUPONS({shopperToken, size: 5}))
    // The parent may stop rendering the sheet after this call. The next dispatch still works, as
    // it goes to the store and not to this component.
    closeModal()
    dispatch(setIsWelcomeScreenVisible({isWelcomeScreenVisible: true}))
  }

  // Screen readers get the greeting without the name. After loading, a missing coupon leaves the
  // title and the subtitle standing alone.
  return (
    <BottomSheet
      visible={isVisible}
      onClose={close}
      height="90%"
      showCloseButton
      closeLabel={getLocalizedString('accessibilityLabel.welcomeCouponCloseButton')}
      closeHint={getLocalizedString('accessibilityHint.welcomeCouponCloseButton')}
      closeTestID="WelcomeCoupon:CloseButton"
      accessibilityLabel={greeting}
      testID="WelcomeCoupon:MainContainer"
    >
      <ScrollView contentContainerStyle={styles.content} testID="WelcomeButton:ContentContainer">
        <Text
          accessibilityRole="header"
          accessibilityLabel={greeting}
          style={KXStyle.preset03_bold}
          testID="WelcomeCoupon:Title"
        >
          {`${greeting}${firstName}!`}
        </Text>
        <Text style={styles.subtitle} testID="WelcomeCoupon:SubTitle">
          {getLocalizedString('welcomeCoupon.subTitle')}
        </Text>
        {loading && <LoaderBand />}
        {!loading && coupon && (
          <CouponInfo
            couponDetail={coupon}
            couponIndex={0}
            couponListType={CouponListType.ALL_COUPON_LIST}
            tavloCoupon
          />
        )}
      </ScrollView>
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  content: {paddingTop: HD(100), paddingBottom: HD(20), paddingHorizontal: WD(20)},
  subtitle: {...KXStyle.preset07, marginTop: HD(8), marginBottom: HD(24)},
})
