/*
 * Puts suggestions behind a button that starts out collapsed. The hook finds them from the parent
 * coupon, and while there are none, neither the button nor the carousel is shown. The open state
 * lives in this component alone, and each press flips it. The carousel is mounted on expanding and
 * removed on collapsing, and it stands above the button, which therefore moves down below the
 * tiles.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {CouponListType} from '@/localStorage/constants'
import type {CouponRecord} from '@/types/coupon'
import {KXCouponCarousel} from './KXCouponCarousel'
import {useSimilarCoupons} from './useSimilarCoupons'

/** Suggests similar coupons below a redeemed or expired one. */
export function SimilarCoupons({parentCoupon}: {parentCoupon: CouponRecord}) {
  const {similarCouponsData} = useSimilarCoupons(parentCoupon)
  const [isExpanded, setIsExpanded] = useState(false)
  // Stands after both hooks, because React needs the same hooks in the same order on every render,
  // also when the list goes from empty to filled.
  if (similarCouponsData.length === 0) return null
  return (
    <View>
      {isExpanded && <SimilarCouponCarousel similarCouponsData={similarCouponsData} />}
      <SimilarCouponsExpander isExpanded={isExpanded} onPress={() => setIsExpanded(!isExpanded)} />
    </View>
  )
}

/**
 * The carousel gets neither a title nor a link, so its own header renders nothing and the text
 * here takes that place. One suggestion becomes a single wide tile, several become a scrolling
 * row.
 */
function SimilarCouponCarousel({similarCouponsData}: {similarCouponsData: CouponRecord[]}) {
  return (
    <View testID="CouponInfo:similarCouponCarousel">
      <Text testID="CouponInfo:similarCouponCarouselHeader" style={styles.header}>
        {getLocalizedString('expiredRedeemedComponent.similarCoupons')}
      </Text>
      <KXCouponCarousel data={similarCouponsData} couponListType={CouponListType.SIMILAR_COUPONS_LIST} />
    </View>
  )
}

/**
 * Text, caret and test IDs of a state are kept together, so that one lookup switches them all at
 * once.
 */
const expanderLooks = {
  collapsed: {
    text: 'expiredRedeemedComponent.suggestedSimilarCoupons',
    Caret: Glyphs.DownCaratIcon,
    testID: 'CouponInfo:similarCouponExpandBtn',
    textTestID: 'CouponInfo:similarCouponExpandHeader',
  },
  expanded: {
    text: 'expiredRedeemedComponent.hideSuggestedSimilarCoupons',
    Caret: Glyphs.UpCaratIcon,
    testID: 'CouponInfo:similarCouponCollapseBtn',
    textTestID: 'CouponInfo:similarCouponCollapseHeader',
  },
} as const

/**
 * `aria-expanded` gives screen readers the state that the caret shows.
 */
function SimilarCouponsExpander({isExpanded, onPress}: {isExpanded: boolean; onPress: () => void}) {
  const {text, Caret, testID, textTestID} = expanderLooks[isExpanded ? 'expanded' : 'collapsed']
  return (
    <Touchable testID={testID} aria-expanded={isExpanded} onPress={onPress} style={styles.expander}>
      <Text testID={textTestID} style={KXStyle.preset08}>
        {getLocalizedString(text)}
      </Text>
      <Caret size={14} color={readColor(Core.Neutral.n90)} />
    </Touchable>
  )
}

/**
 * The negative margin pulls the carousel up into its own top padding: of `HD(20)` there, about 8
 * units remain between header and tiles.
 */
const styles = StyleSheet.create({
  header: {...KXStyle.preset09_bold, marginHorizontal: WD(20), marginBottom: HD(-12)},
  expander: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: HD(44),
    paddingHorizontal: WD(20),
  },
})
