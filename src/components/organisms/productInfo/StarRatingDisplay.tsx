/*
 * Draws a rating as star icons, with a plain row whose caller does the rounding and a wrapper that
 * rounds for it.
 */
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {WD} from '@/components/tokens/scaling'

type StarsProps = {full: number; hasHalf: boolean; count: number; gap: number}

/**
 * Places count from 0: with `full` 3 and `hasHalf`, places 0 to 2 are full, place 3 is half and
 * place 4 is empty. The row is hidden from screen readers, so the caller has to put the rating
 * into words.
 */
export const Stars = ({full, hasHalf, count, gap}: StarsProps) => (
  <View aria-hidden style={[styles.row, {gap}]}>
    {Array.from({length: count}, (_, place) => {
      const kind =
        place < full ? 'FullyFilledStar' : place === full && hasHalf ? 'HalfFilledStar' : 'EmptyStar'
      const Star = Icons[kind]
      return <Star key={place} testID={kind} width={12} height={11.5} />
    })}
  </View>
)

/** Five stars of a fixed size; any fraction gives a half star. */
export function StarRatingDisplay({rating}: {rating?: number}) {
  const stars = rating || 0
  return (
    <View style={styles.inset}>
      <Stars full={Math.floor(stars)} hasHalf={!Number.isInteger(stars)} count={5} gap={WD(2)} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  inset: {paddingLeft: WD(2)},
})
