/*
 * Turns a rating that may arrive as a number or as text into one truncated figure with a row of
 * stars beside it, both drawn from the same parsed average.
 */
import {StyleSheet, View} from 'react-native'
import {Text} from '@/components/text/Text'
import {WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {truncateToOneDecimalPlaces} from '@/utils/formats'
import {StarRatingDisplay, Stars} from './StarRatingDisplay'

export const averageRatingTextTestID = 'Rating:averageRatingTextTestID'

type ProductTileRatingProps = {availableStars?: number | string; maxStars?: number}

/** A tile's average and stars. Kovex shows a half star from .5 on, Zolvane for any fraction. */
export function ProductTileRating({availableStars, maxStars = 5}: ProductTileRatingProps) {
  // Missing or non-numeric input becomes 0. "4.49" becomes 4.49, which reads as 4.4; its remainder
  // of 0.49 is below .5, so Kovex shows four full stars and an empty one.
  const average = Number(availableStars) || 0
  return (
    <View style={styles.row}>
      <Text
        testID={averageRatingTextTestID}
        accessibilityLabel={`Product Rating${average}stars`}
        style={KXStyle.preset08}
      >
        {truncateToOneDecimalPlaces(average)}
      </Text>
      {isAppZV() ? (
        <StarRatingDisplay rating={average} />
      ) : (
        <Stars full={Math.floor(average)} hasHalf={average % 1 >= 0.5} count={maxStars} gap={WD(4)} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center', gap: WD(4)}})
