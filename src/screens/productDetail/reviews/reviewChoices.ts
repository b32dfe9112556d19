/*
 * Holds the page size, the feedback codes and the lists of choices for reviews as plain data. The
 * labels are looked up once, when the module is first loaded, so they keep the language in force
 * at that moment.
 */
import {getLocalizedString} from '@/localization/localization'

/**
 * The request's offset and the range text are both derived from this size and agree only while
 * they share it: page 3 has offset 16, and its text starts at 17.
 */
export const PAYLOAD_CONSTANT_VALUE = {SIZE: 8} as const
/**
 * The type follows from the vote: INAPPROPRIATE is sent as REPORT, the other two as HELPFULNESS.
 */
export const FEEDBACK_TYPE = {HELPFULNESS: 'HELPFULNESS', REPORT: 'REPORT'} as const
export const FEEDBACK_VALUE = {
  POSITIVE: 'POSITIVE',
  NEGATIVE: 'NEGATIVE',
  INAPPROPRIATE: 'INAPPROPRIATE',
} as const

export type ReviewChoice = {label: string; value: string}

/**
 * A non-empty string, so a plain truth test doesn't tell it apart from a real star rating.
 */
export const ALL_RATINGS = '0'

export const ratingDropDownData: ReviewChoice[] = [
  {label: getLocalizedString('plp.all'), value: ALL_RATINGS},
  {label: getLocalizedString('productReviewRatingsDropdown.oneStar'), value: '1'},
  {label: getLocalizedString('productReviewRatingsDropdown.twoStars'), value: '2'},
  {label: getLocalizedString('productReviewRatingsDropdown.threeStars'), value: '3'},
  {label: getLocalizedString('productReviewRatingsDropdown.fourStars'), value: '4'},
  {label: getLocalizedString('productReviewRatingsDropdown.fiveStars'), value: '5'},
]

/** The values are those that the API expects. */
export const sortingDropDownData: ReviewChoice[] = [
  {label: getLocalizedString('productReviewSortByDropdown.mostRelevant'), value: 'MOST_RELEVANT'},
  {label: getLocalizedString('productReviewSortByDropdown.mostHelpful'), value: 'MOST_HELPFUL'},
  {
    label: getLocalizedString('productReviewSortByDropdown.highestToLowest'),
    value: 'HIGHEST_TO_LOWEST_RATING',
  },
  {
    label: getLocalizedString('productReviewSortByDropdown.lowestToHighest'),
    value: 'LOWEST_TO_HIGHEST_RATING',
  },
  {label: getLocalizedString('productReviewSortByDropdown.mostRecent'), value: 'MOST_RECENT'},
]

/** Not sent: requests have no locale. */
export const localeDropDownData: ReviewChoice[] = [
  {label: getLocalizedString('productReviewLocaleDropdown.english'), value: '1'},
  {label: getLocalizedString('productReviewLocaleDropdown.englishUS'), value: '2'},
]
