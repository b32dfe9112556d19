/** Trending search terms, the most searched first. Suggestions while typing also come from the products. */
export const trendingKeywords = (): string[] => [
  'paper towels',
  'chips',
  'dish soap',
  'balloons',
  'candles',
  'dog food',
  'gift bags',
  'coffee',
  'batteries',
  'folding chair',
]
