/*
 * Draws one row with the average, the stars and the number of reviews in brackets, and passes a
 * press on the count to the page through a callback, since nothing here scrolls by itself.
 */
import {StyleSheet, View} from 'react-native'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isKXApp} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import type {ProductRecord} from '@/types/product'
import {truncateToOneDecimalPlaces} from '@/utils/formats'
import {StarRatingDisplay} from './StarRatingDisplay'

/** The index of the reviews among the sections of the product page. */
const REVIEWS_SECTION = 5

/**
 * Without `onScrollToSection` the count still renders as a link, but a press does nothing.
 */
type RatingProps = {data: Pick<ProductRecord, 'rating'>; onScrollToSection?: (index: number) => void}

/** The rating line of the product page. A press on the count scrolls to the reviews. */
export function Rating({data, onScrollToSection}: RatingProps) {
  // A product without a rating counts as 0, which leaves all five stars empty.
  const average = data.rating?.averageRating ?? 0
  // `??` keeps a real count of 0, which shows as "(0)". Only a missing count becomes an empty
  // string, which keeps the word "undefined" out of the text and the label.
  const count = data.rating?.numberOfReviews ?? ''
  return (
    <View testID="ProductTile:Rating" style={styles.row}>
      <Text
        accessibilityLabel={`${getLocalizedString('accessibilityLabel.productRating')}${average}`}
        style={isKXApp() ? KXStyle.preset08_bold : KXStyle.preset08}
      >
        {truncateToOneDecimalPlaces(average)}
      </Text>
      <StarRatingDisplay rating={average} />
      <Touchable
        testID="ProductReviewCountBtn"
        accessibilityRole="link"
        accessibilityLabel={`${getLocalizedString('accessibilityLabel.productRatingCount')}${count}`}
        onPress={() => onScrollToSection?.(REVIEWS_SECTION)}
        style={reachBeyond(WD(12))}
      >
        <Text style={styles.count}>{`(${count})`}</Text>
      </Touchable>
    </View>
  )
}

/**
 * The preset is spread first, so the link colour replaces any colour it brings.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: WD(8)},
  count: {
    ...KXStyle.preset08_bold,
    color: readColor(Core.Support.informationLink),
    textDecorationLine: 'underline',
  },
})
