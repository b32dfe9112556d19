/*
 * Builds the sentences about reviews: the range on a page, the share of recommendations and the
 * age of a review. Page numbers start at 1.
 */
import {getLocalizedString} from '@/localization/localization'
import {OUT_OF, REVIEWS_RECOMMENDED_THIS_PRODUCT} from '@/utils/constants/reviews'
import {PAYLOAD_CONSTANT_VALUE} from './reviewChoices'

const {SIZE} = PAYLOAD_CONSTANT_VALUE

/** "9-16 of 20 reviews" */
export const getRangeText = (page: number, total: number, dash = '-') => {
  // The end is capped by the total: page 3 of 20 reviews gives 17 to min(24, 20), so 17-20.
  const range = `${(page - 1) * SIZE + 1}${dash}${Math.min(page * SIZE, total)}`
  return `${range} ${getLocalizedString('productReviewList.of')} ${total} ${getLocalizedString('productReviewList.reviews')}`
}

/**
 * Up to 8 reviews fit on one page, so the page number is ignored then.
 */
export const getCountText = (page: number, total: number) =>
  total > SIZE
    ? getRangeText(page, total, ' - ')
    : `${total} ${getLocalizedString('reviewsSearchAndFilter.reviews')}`

export const getRecommendedText = (recommended: number, total: number) => {
  // The check avoids 0 / 0, which would be printed as NaN.
  const share = total > 0 ? ((recommended / total) * 100).toFixed(1) : 0
  return `${recommended} ${OUT_OF} ${total} (${share}%) ${REVIEWS_RECOMMENDED_THIS_PRODUCT}`
}

const DAY = 24 * 60
/**
 * The order matters, because the loop takes the first unit that fits at least once. Months count
 * as 30 days, so 360 days give "12 months ago".
 */
const minutesOf = {year: 365 * DAY, month: 30 * DAY, day: DAY, hour: 60, minute: 1}

/** "3 months ago", in the largest whole unit; empty for an invalid date. Hermes has no formatter for this. */
export const getRelativeTime = (time?: string, now = Date.now()) => {
  // Negative for a time in the future, which reaches no unit and ends as "just now".
  const minutes = (now - Date.parse(time ?? '')) / 60_000
  if (Number.isNaN(minutes)) return ''
  for (const [unit, length] of Object.entries(minutesOf)) {
    const count = Math.floor(minutes / length)
    if (count >= 1) return `${count} ${unit}${count > 1 ? 's' : ''} ago`
  }
  return 'just now'
}
