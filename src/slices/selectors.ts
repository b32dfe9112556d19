/*
 * Gives the rest of the app named ways to read the store, so that callers needn't know the keys
 * under which the reducers are mounted. Apart from the two selectors for the preferred store, they
 * return the whole state of one reducer. None builds a new object, so a result keeps its identity
 * until its reducer returns a new state.
 */
import type {StoreState} from './reducers'

export const getErrorSelector = (state: StoreState) => state.errorReducer
export const getWhatsNewSelector = (state: StoreState) => state.whatsNewReducer
/**
 * Returns a single value, so a subscriber isn't updated when other fields of the preferred store
 * change.
 */
export const getSelectedStoreIdSelector = (state: StoreState) =>
  state.preferredStoreReducer.currentSelectedStoreId
export const getSelectedStoreNumberSelector = (state: StoreState) =>
  state.preferredStoreReducer.currentSelectedStoreNumber
export const getCouponsSelector = (state: StoreState) => state.couponsReducer
export const getPlpCategorySelector = (state: StoreState) => state.plpCategoryReducer
export const getProductFilterSelector = (state: StoreState) => state.productFilterReducer
export const getSponsoredSelector = (state: StoreState) => state.sponsoredReducer
export const getSearchPlpSelector = (state: StoreState) => state.searchPlpReducer
export const getScanProductSelector = (state: StoreState) => state.scanProductReducer
export const getProductRecommendationSelector = (state: StoreState) => state.productRecommendationsReducer
export const getDayPartProductsSelector = (state: StoreState) => state.dayPartProductsReducer
export const getRecentlyViewedProductsSelector = (state: StoreState) => state.dayPartProductsReducer
export const favoriteProductSelector = (state: StoreState) => state.favoriteReducer
export const shoppingListDetailSelector = (state: StoreState) => state.shoppingListDetailReducer
export const getCartSelector = (state: StoreState) => state.cartReducer
