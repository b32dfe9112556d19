/*
 * Flattens a product's rating statistics into one named figure per star, next to the total and the
 * average.
 */
import type {ReviewStatistics} from '@/types/product'

/** The numbers of a product's rating; 0 if missing. */
export const useReviewStats = (statistics: ReviewStatistics) => {
  // The distribution may be in any order and have gaps: with entries for 5 and 3 only, countOf(4)
  // is 0.
  const countOf = (stars: number) =>
    statistics.ratingDistribution.find(({ratingValue}) => ratingValue === stars)?.count ?? 0
  return {
    totalReviews: statistics.totalReviewCount ?? 0,
    averageOverallRating: statistics.averageOverallRating ?? 0,
    oneStarCount: countOf(1),
    twoStarCount: countOf(2),
    threeStarCount: countOf(3),
    fourStarCount: countOf(4),
    fiveStarCount: countOf(5),
  }
}

export type RatingFigures = ReturnType<typeof useReviewStats>
