/*
 * Summarises a product's ratings: the average, the spread over the stars and how many recommend
 * it. useReviewStats turns the statistics into the figures for the average and the bars, whereas
 * the recommendation text is made from the statistics themselves. Pressing the review count hands
 * a section index to the parent, which does the scrolling.
 */
import {StyleSheet, View} from 'react-native'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {ViewDivider} from '@/components/layout/ViewDivider'
import {PDP_SLOT_ID} from '@/components/organisms/couponClip/pdpSlotIds'
import {StarRatingDisplay} from '@/components/organisms/productInfo/StarRatingDisplay'
import {Text} from '@/components/text/Text'
import {useTextGrowth} from '@/components/text/textGrowth'
import {HD, KX, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {SCREEN_WIDTH} from '@/config/device'
import {getLocalizedString} from '@/localization/localization'
import type {ReviewStatistics} from '@/types/product'
import {truncateToOneDecimalPlaces} from '@/utils/formats'
import {pageStyles} from '../pageStyles'
import {indexOfSection} from '../sections'
import {CustomProgressBar} from './CustomProgressBar'
import {getRecommendedText} from './reviewTexts'
import {type RatingFigures, useReviewStats} from './useReviewStats'

/**
 * The order here is the order on screen. figure names a field of RatingFigures, and "as const"
 * keeps the names as literal types, so figures[figure] type-checks. The labels are looked up once,
 * when the module loads, so the localization has to be ready by then.
 */
const distributionRows = [
  {figure: 'fiveStarCount', label: getLocalizedString('rating.fiveStarsRating')},
  {figure: 'fourStarCount', label: getLocalizedString('rating.fourStarsRating')},
  {figure: 'threeStarCount', label: getLocalizedString('rating.threeStarsRating')},
  {figure: 'twoStarCount', label: getLocalizedString('rating.twoStarsRating')},
  {figure: 'oneStarCount', label: getLocalizedString('rating.oneStarRating')},
] as const

/**
 * The callback takes a section's index, not its slot ID; indexOfSection translates between them.
 */
type Props = {reviews: ReviewStatistics; onScrollToSection: (index: number) => void}

/** The product's overall rating. */
export function ReviewComponent({reviews, onScrollToSection}: Props) {
  // Computed once and passed down, so the average, the total and the bars rest on the same
  // figures.
  const figures = useReviewStats(reviews)
  return (
    <>
      <View style={styles.section}>
        <HeaderTitle title={getLocalizedString('rating.title')} />
        <OverallRatingSection figures={figures} onScrollToSection={onScrollToSection} />
        <RatingDistribution figures={figures} />
        <ReviewStats reviews={reviews} />
      </View>
      <ViewDivider style={pageStyles.band} />
    </>
  )
}

const HeaderTitle = ({title}: {title: string}) => (
  <Text accessibilityRole="header" style={KXStyle.preset06_bold} testID="ratingHeader:title">
    {title}
  </Text>
)

type FiguresProps = {figures: RatingFigures}

/**
 * The section's index is looked up at the press, not while rendering.
 */
const OverallRatingSection = ({
  figures,
  onScrollToSection,
}: FiguresProps & Pick<Props, 'onScrollToSection'>) => (
  <View style={styles.columns}>
    <View style={styles.left}>
      <Text style={KXStyle.preset07_bold} testID="OverallRating:Heading1">
        {getLocalizedString('rating.header1')}
      </Text>
      <Text style={KXStyle.preset08} testID="OverallRating:Description">
        {getLocalizedString('rating.description')}
      </Text>
    </View>
    <View style={styles.right}>
      <Text style={KXStyle.preset07_bold} testID="OverallRating:Heading2">
        {getLocalizedString('rating.header2')}
      </Text>
      <View style={styles.line}>
        <StarRatingDisplay rating={figures.averageOverallRating} />
        <Text style={styles.average}>{truncateToOneDecimalPlaces(figures.averageOverallRating)}</Text>
      </View>
      <Touchable
        accessibilityRole="link"
        onPress={() => onScrollToSection(indexOfSection(PDP_SLOT_ID.RECOMMENDED_PRODUCTS))}
        style={reachBeyond(12)}
        testID="OverallRating:TotalReviews"
      >
        <Text style={pageStyles.link}>{`${figures.totalReviews} reviews`}</Text>
      </Touchable>
    </View>
  </View>
)

/**
 * The count column has room for at least three digits, so its width is the same for all products
 * with counts up to 999. A largest count of 1204 makes it four digits wide. Both minimum widths
 * are multiplied by the text growth, to keep the bars aligned when the text is scaled.
 */
function RatingDistribution({figures}: FiguresProps) {
  const growth = useTextGrowth()
  // Labels and counts have room for the longest of them, so that all bars are equally long.
  const digits = Math.max(3, ...distributionRows.map(({figure}) => String(figures[figure]).length))
  return (
    <View style={styles.distribution}>
      {distributionRows.map(({figure, label}) => {
        // The bar shows the share of all reviews: 30 of 120 gives 0.25. Without reviews 0 / 0 is
        // NaN, which CustomProgressBar draws as an empty bar, so the division needs no check here.
        const count = figures[figure]
        return (
          <View key={label} accessible style={styles.line}>
            <Text style={[styles.label, {minWidth: WD(48) * growth}]} testID="RatingDistribution:Title">
              {label}
            </Text>
            <CustomProgressBar progress={count / figures.totalReviews} width={SCREEN_WIDTH - WD(110)} />
            <Text
              style={[styles.count, {minWidth: WD(9) * digits * growth}]}
              testID="RatingDistribution:Count"
            >
              {count}
            </Text>
          </View>
        )
      })}
    </View>
  )
}

/**
 * Missing counts are passed as 0, so getRecommendedText has to cope with a total of 0.
 */
const ReviewStats = ({reviews}: Pick<Props, 'reviews'>) => (
  <Text style={KXStyle.preset08} testID="ReviewStats:description">
    {getRecommendedText(reviews.recommendedCount ?? 0, reviews.totalReviewCount ?? 0)}
  </Text>
)

/**
 * The left column takes the width that the right one leaves, so the description wraps and the
 * stars stay whole. In the distribution rows, label and count don't shrink; the bar is the part
 * that gives way.
 */
const styles = StyleSheet.create({
  section: {gap: HD(16), padding: WD(20)},
  columns: {flexDirection: 'row', gap: WD(16)},
  left: {flex: 1, gap: HD(4)},
  right: {alignItems: 'flex-end'},
  line: {flexDirection: 'row', alignItems: 'center', gap: WD(8)},
  average: {...KXStyle.preset01_bold, fontSize: KX(36), lineHeight: HD(44)},
  distribution: {gap: HD(8)},
  label: {...KXStyle.preset08, flexShrink: 0},
  count: {...KXStyle.preset08, flexShrink: 0, textAlign: 'right'},
})
