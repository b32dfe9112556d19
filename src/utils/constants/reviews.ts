// Ratings
export const OUT_OF = 'out of'
export const REVIEWS_RECOMMENDED_THIS_PRODUCT = 'reviews recommended this product.'
export const MAX_RATING_VALUE = '5'
export const STAR = 'star'

/** Only reviews with this `sourceClient` can be rated as helpful. */
export const SOURCE_CLIENT = 'kovex'
