/*
 * Builds the coupons tab for guests and for shoppers with an incomplete profile: search, an
 * invitation and the categories. `useCouponCategories` supplies the categories, and the loader
 * takes only their place, so the search and the invitation can be used meanwhile. The screen view
 * is reported on each focus, not just on mounting.
 */
import {ScrollView, StyleSheet, View} from 'react-native'
import {LoaderBand} from '@/components/organisms/couponTiles/LoaderBand'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useOnFocus} from '@/hooks/useFocus'
import {reportScreen} from '@/hooks/useScreenView'
import {useUserLoginStatus} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {screenName} from '@/utils/analyticsNames'
import {CouponPage} from '../CouponPage'
import {CouponSearchHeader} from '../CouponSearchHeader'
import {CategoryBlock} from './CategoryBlock'
import {CouponsGuestNonLoginComponent} from './CouponsGuestNonLoginComponent'
import {useCouponCategories} from './useCouponCategories'

/** The coupons tab of a shopper who can't clip yet. */
export function CouponsGuestComponent({isIncompleteProfile = false}: {isIncompleteProfile?: boolean}) {
  // Both this status and the prop are needed below: a signed-out shopper is invited to log in even
  // if the caller reports an incomplete profile.
  const isSignedIn = useUserLoginStatus()
  const {categories, isLoading} = useCouponCategories()
  useOnFocus(() => reportScreen(screenName.COUPON))

  return (
    <CouponPage>
      <View testID="CouponsCategories:SearchContainer">
        <CouponSearchHeader testID="PlpScreen:Header" />
      </View>
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={styles.ground}
        contentContainerStyle={styles.content}
      >
        <Text testID="GuestLogin : TitleTestID" accessibilityRole="header" style={styles.title}>
          {getLocalizedString('coupons.screenTitle')}
        </Text>
        <CouponsGuestNonLoginComponent isIncompleteProfileLoggedIn={isIncompleteProfile && isSignedIn} />
        {isLoading ? <LoaderBand /> : <CategoryBlock categories={categories} />}
      </ScrollView>
    </CouponPage>
  )
}

/**
 * `flexGrow` lets short content fill the scroll view, so that the category block, which grows too,
 * extends its white ground to the bottom.
 */
const styles = StyleSheet.create({
  ground: {backgroundColor: readColor(Core.Neutral.n15)},
  content: {flexGrow: 1},
  title: {
    ...KXStyle.preset04_bold,
    marginTop: HD(16),
    marginHorizontal: WD(20),
    color: readColor(Core.Support.brandEmphasis),
  },
})
