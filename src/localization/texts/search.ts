/**
 * Holds the wording for searching products and coupons. The clipped count stands between two
 * texts: "Clipped (", then 3, then closingBracket gives "Clipped (3)".
 */
export const search = {
  kxPlpSearchHeader: {
    placeholderText: 'Search Products and Coupons',
  },
  searchProduct: {
    heading: 'Search',
    ScanTitle: 'Scan In-Store Products',
    divider: 'divider',
    scanButton: 'Scan Button to get product',
    clear: 'Clear',
    Previous: 'Previously Searched',
    trendingSearches: 'Trending Searches',
  },
  couponSearchHeader: {
    placeholderText: 'Search for Coupons',
  },
  searchCoupons: {
    clipped: 'Clipped (',
    closingBracket: ')',
    cancel: 'Cancel',
    scan: 'Scan',
  },
}
