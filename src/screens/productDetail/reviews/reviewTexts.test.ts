/*
 * Compares the review texts with expected strings, with totals on both sides of the page size and
 * ages around the limits of the units.
 */
import {getCountText, getRangeText, getRecommendedText, getRelativeTime} from './reviewTexts'

it.each([
  [getCountText(1, 8), '8 Reviews'],
  [getCountText(2, 9), '9 - 9 of 9 reviews'],
  [getRangeText(2, 20), '9-16 of 20 reviews'],
  [getRecommendedText(7, 9), '7 out of 9 (77.8%) reviews recommended this product.'],
  [getRecommendedText(0, 0), '0 out of 0 (0%) reviews recommended this product.'],
])('counts: %s', (text, expected) => expect(text).toBe(expected))

// Ages are measured from a fixed time, so the clock has no influence. 25 hours round down to 1
// day, and 90 days make 3 months.
it.each([
  ['2026-06-30T11:59:30Z', 'just now'],
  ['2026-06-30T12:05:00Z', 'just now'],
  ['2026-06-30T11:01:00Z', '59 minutes ago'],
  ['2026-06-29T11:00:00Z', '1 day ago'],
  ['2026-04-01T12:00:00Z', '3 months ago'],
  ['2025-06-30T12:00:00Z', '1 year ago'],
  [undefined, ''],
])('tells the age of %s', (time, expected) => {
  expect(getRelativeTime(time, Date.parse('2026-06-30T12:00:00Z'))).toBe(expected)
})
