/*
 * Holds the sort labels that the lists offer and translates a chosen label into the value for the
 * service. Product labels go straight through the map; coupon lists and favourite items first have
 * the guests' default label replaced. The overview of favourite lists has its own translation,
 * which takes its values from the localized texts.
 */
import {getLocalizedString} from '@/localization/localization'

/**
 * The labels double as keys of SORT_VALUES. One that is changed only here finds no value, and the
 * request silently loses its order.
 */
export const SORT_OPTIONS = [
  'Relevance',
  'New Products',
  'Top-Rated',
  'Name: A to Z',
  'Name: Z to A',
  'Unit Price: Low to High',
  'Unit Price: High to Low',
  'Most-Reviewed',
]

/**
 * Differs from SORT_OPTIONS only in saying "Item Price"; both wordings lead to the same values.
 */
export const ZV_SORT_OPTIONS = [
  'Relevance',
  'New Products',
  'Top-Rated',
  'Name: A to Z',
  'Name: Z to A',
  'Item Price: Low to High',
  'Item Price: High to Low',
  'Most-Reviewed',
]

/**
 * "Select Sorting" has no entry in SORT_VALUES, so choosing it leaves the order to the service.
 */
export const SORT_COUPON_IBOTTA_OPTIONS = [
  'Select Sorting',
  'Biggest Savings',
  'Newest Offers',
  'Popular Offers',
]

/**
 * Meant for getSortByValueForFavoriteList: "Recent" is not in SORT_VALUES, and "Name: A to Z"
 * would give the product value "TITLE_A_TO_Z" there.
 */
export const SORT_OPTIONS_SHOPPING_LIST = ['Recent', 'Name: A to Z', 'Name: Z to A']

export const SORT_OPTION_SHOPPING_DETAIL = ['Newest to oldest', 'Oldest to newest', 'A to Z', 'Z to A']

/**
 * Keys are matched exactly, including case. Several labels may share a value, so a label cannot be
 * recovered from it.
 */
const SORT_VALUES = new Map([
  ['Relevance', 'RELEVANCE'],
  ['New Products', 'NEW'],
  ['Top-Rated', 'TOP_RATED'],
  ['Name: A to Z', 'TITLE_A_TO_Z'],
  ['Name: Z to A', 'TITLE_Z_TO_A'],
  ['Unit Price: Low to High', 'UNIT_PRICE_LOW_TO_HIGH'],
  ['Unit Price: High to Low', 'UNIT_PRICE_HIGH_TO_LOW'],
  ['Item Price: Low to High', 'UNIT_PRICE_LOW_TO_HIGH'],
  ['Item Price: High to Low', 'UNIT_PRICE_HIGH_TO_LOW'],
  ['Most-Reviewed', 'MOST_REVIEWED'],
  ['Expiring Soon', 'EXPIRING_SOON'],
  ['Newest Offers', 'NEWEST_OFFERS'],
  ['Biggest Savings', 'BIGGEST_SAVINGS'],
  ['Popular Offers', 'POPULAR_OFFERS'],
  ['Most Relevant', 'MOST_RELEVANT'],
  ['Expired Recently', 'EXPIRING_SOON'],
  ['Expired First', 'EXPIRING_FIRST'],
  ['Redeemed Recently', 'REDEEMED_RECENTLY'],
  ['Redeemed First', 'REDEEMED_FIRST'],
  ['For You', ''],
  ['Newest to oldest', 'RECENTLY_ADDED'],
  ['Oldest to newest', 'LATELY_ADDED'],
  ['A to Z', 'NAME_ASC'],
  ['Z to A', 'NAME_DESC'],
])

/** The services' value for a label. With an empty string, the service chooses the order. */
export const getSortOption = (label?: string) => SORT_VALUES.get(label ?? '') ?? ''

/**
 * getSortByValue swaps the guests' default label for this one, which has no value in the map as
 * long as the text stays "Select Sorting".
 */
export const getInitialSort = () => getLocalizedString('searchPlp.defaultSortingOptionCouponIbotta')

/** For coupon lists and the items of a favourite list. The guests' default label requests no specific order. */
export const getSortByValue = (label?: string) =>
  getSortOption(
    label === getLocalizedString('searchPlp.defaultSortingOptionCouponGuest') ? getInitialSort() : label,
  )

/** For the overview of favourite lists. */
export const getSortByValueForFavoriteList = (label?: string) => {
  // Compares with the literal labels of SORT_OPTIONS_SHOPPING_LIST, so both places must change
  // together. Any other label, or none, means recently added.
  if (label === 'Name: A to Z') return getLocalizedString('shoppingList.nameASC')
  if (label === 'Name: Z to A') return getLocalizedString('shoppingList.nameDESC')
  return getLocalizedString('shoppingList.recentlyAdded')
}
