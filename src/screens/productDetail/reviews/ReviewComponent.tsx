import {StyleSheet, View} from 'react-native'
import {reachBeyond, Touchable} from '../../../components/buttons/Touchable'
import {ViewDivider} from '../../../components/layout/ViewDivider'
import {PDP_SLOT_ID} from '../../../components/organisms/couponClip/pdpSlotIds'
import {StarRatingDisplay} from '../../../components/organisms/productInfo/StarRatingDisplay'
import {Text} from '../../../components/text/Text'
import {HD, KX, WD} from '../../../components/tokens/scaling'
import {KXStyle} from '../../../components/tokens/textPresets'
import {SCREEN_WIDTH} from '../../../config/device'
import {getLocalizedString} from '../../../localization/localization'
import type {ReviewStatistics} from '../../../types/product'
import {truncateToOneDecimalPlaces} from '../../../utils/formats'
import {pageStyles} from '../pageStyles'
import {indexOfSection} from '../sections'
import {CustomProgressBar} from './CustomProgressBar'
import {getRecommendedText} from './reviewTexts'

const distributionRows = [
  {stars: 5, label: getLocalizedString('rating.fiveStarsRating')},
  {stars: 4, label: getLocalizedString('rating.fourStarsRating')},
  {stars: 3, label: getLocalizedString('rating.threeStarsRating')},
  {stars: 2, label: getLocalizedString('rating.twoStarsRating')},
  {stars: 1, label: getLocalizedString('rating.oneStarRating')},
]

type Props = {reviews: ReviewStatistics; onScrollToSection: (index: number) => void}

/** How the product is rated as a whole. */
export const ReviewComponent = ({reviews, onScrollToSection}: Props) => (
  <>
    <View style={styles.section}>
      <HeaderTitle title={getLocalizedString('rating.title')} />
      <OverallRatingSection reviews={reviews} onScrollToSection={onScrollToSection} />
      <RatingDistribution reviews={reviews} />
      <ReviewStats reviews={reviews} />
    </View>
    <ViewDivider style={pageStyles.band} />
  </>
)

const HeaderTitle = ({title}: {title: string}) => (
  <Text accessibilityRole="header" style={KXStyle.preset06_bold} testID="ratingHeader:title">
    {title}
  </Text>
)

const OverallRatingSection = ({reviews, onScrollToSection}: Props) => (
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
        <StarRatingDisplay rating={reviews.averageOverallRating} />
        <Text style={styles.average}>{truncateToOneDecimalPlaces(reviews.averageOverallRating)}</Text>
      </View>
      <Touchable
        accessibilityRole="link"
        onPress={() => onScrollToSection(indexOfSection(PDP_SLOT_ID.RECOMMENDED_PRODUCTS))}
        style={reachBeyond(12)}
        testID="OverallRating:TotalReviews"
      >
        <Text style={pageStyles.link}>{`${reviews.totalReviewCount ?? 0} reviews`}</Text>
      </Touchable>
    </View>
  </View>
)

const RatingDistribution = ({reviews}: Pick<Props, 'reviews'>) => (
  <View style={styles.distribution}>
    {distributionRows.map(({stars, label}) => {
      const count = reviews.ratingDistribution.find(({ratingValue}) => ratingValue === stars)?.count ?? 0
      return (
        <View key={label} accessible style={styles.line}>
          <Text style={styles.label} testID="RatingDistribution:Title">
            {label}
          </Text>
          <CustomProgressBar progress={count / reviews.totalReviewCount} width={SCREEN_WIDTH - WD(110)} />
          <Text style={styles.count} testID="RatingDistribution:Count">
            {count}
          </Text>
        </View>
      )
    })}
  </View>
)

const ReviewStats = ({reviews}: Pick<Props, 'reviews'>) => (
  <Text style={KXStyle.preset08} testID="ReviewStats:description">
    {getRecommendedText(reviews.recommendedCount ?? 0, reviews.totalReviewCount ?? 0)}
  </Text>
)

const styles = StyleSheet.create({
  section: {gap: HD(16), padding: WD(20)},
  columns: {flexDirection: 'row', gap: WD(16)},
  left: {flex: 1, gap: HD(4)},
  right: {alignItems: 'flex-end'},
  line: {flexDirection: 'row', alignItems: 'center', gap: WD(8)},
  average: {...KXStyle.preset01_bold, fontSize: KX(36), lineHeight: HD(44)},
  distribution: {gap: HD(8)},
  label: {...KXStyle.preset08, flexShrink: 0, minWidth: WD(48)},
  count: {...KXStyle.preset08, flexShrink: 0, minWidth: WD(26), textAlign: 'right'},
})
