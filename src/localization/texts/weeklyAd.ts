/**
 * Holds the wording for the weekly ad and for ads and books, including names for icons and hints
 * for product details. withTavloCoupons begins with a space because it continues a text before it.
 * "Weekly Deals Available" is stored in two groups, which change independently.
 */
export const weeklyAd = {
  adsAndBook: {
    headerTitle: 'Ads and Books',
    exploreViaAdsBooks: 'Explore via Ads & Books',
    basedOnYourStore: 'Based on your store',
  },
  adsAndBookCTA: {
    heading: 'Current Ads & Books',
    leftIcon: 'Ads and Books Icon',
    rightIcon: 'Right Arrow',
    divider: 'divider',
  },
  adsAndBookAccessibilityHint: {
    productDescription: 'Ads and Books Product Description',
    productName: 'Ads and Books Product Name',
    productPrice: 'Ads and Books Product Price',
  },
  WeeklyAd: {
    FeaturedWeeklyAd: 'Featured Weekly Ad',
    ViewWeeklyAd: 'View Weekly Ad',
    withTavloCoupons: ' with tavlo coupon',
    weeklyDealsAvailable: 'Weekly Deals Available',
  },
  weeklyDeals: {
    weeklyDealsAvailable: 'Weekly Deals Available',
    weeklyDeals: 'Weekly Deals',
  },
}
