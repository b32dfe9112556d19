/*
 * Joins all slices into the store's one reducer and derives the state's type from them. An action
 * normally passes straight through to each slice. On `RESET_ALL_STATE` the slices get a state with
 * nothing but the error slice in it; each of the others then receives undefined and falls back to
 * its own initial state. The check for `state` covers the first run, when there is none to take
 * the errors from.
 */
import {combineReducers, type Reducer} from '@reduxjs/toolkit'
import {RESET_ALL_STATE} from '@/requests/actions'
import {addressTypeAheadReducer} from './addressTypeAhead'
import {adsAndBooksReducer} from './adsAndBooks'
import {bannerAdsReducer} from './bannerAds'
import {brandedProductListReducer} from './brandedProductList'
import {browseReducer} from './browseContent'
import {cartReducer} from './cart'
import {categoryReducer} from './category'
import {changePasswordReducer} from './changePassword'
import {completeAddressReducer} from './completeAddress'
import {couponsReducer} from './coupons'
import {dayPartProductsReducer} from './dayPartProducts'
import {deleteAccountReducer} from './deleteAccount'
import {ecommStoreListReducer} from './ecommStoreList'
import {ecommTokenReducer} from './ecommToken'
import {errorReducer} from './error'
import {favoriteReducer} from './favorite'
import {storeSearchReducer} from './getStores'
import {getUserDetailsReducer} from './getUserDetails'
import {homeReducer} from './homeContent'
import {instaCartReducer} from './instaCartContent'
import {userLoginReducer} from './login'
import {menuReducer} from './menuContent'
import {newUserReducer} from './newUser'
import {occasionReducer} from './occasionContent'
import {onboardingContentReducer} from './onboardingContent'
import {orderReducer} from './order'
import {orderDetailReducer} from './orderDetail'
import {payPalPaymentReducer} from './payPal'
import {phoneNumberVerificationReducer} from './phoneNumberVerification'
import {placeOrderReducer} from './placeOrder'
import {plpCategoryReducer} from './plpCategory'
import {preferredStoreReducer} from './preferredStore'
import {productFilterReducer} from './productFilter'
import {productListReducer} from './productList'
import {productRecommendationsReducer} from './productRecommendations'
import {profileChangePasswordReducer} from './profileChangePassword'
import {resetPasswordReducer} from './resetPassword'
import {reviewRatingReducer} from './reviewRating'
import {scanProductReducer} from './scanProduct'
import {searchReducer} from './search'
import {searchPlpReducer} from './searchPlp'
import {shoppingListDetailReducer} from './shoppingListDetailContent'
import {userRegisterReducer} from './signUp'
import {signUpReducer} from './signUpContent'
import {sponsoredReducer} from './sponsoredProduct'
import {storeDetailsReducer} from './storeDetails'
import {updateUserReducer} from './updateUser'
import {verifiedAddressReducer} from './verifiedAddress'
import {welcomeReducer} from './welcomeContent'
import {whatsNewReducer} from './whatsNewContent'

/**
 * The shorthand makes each reducer's name its key in the state, so login data is at
 * `state.userLoginReducer`. Renaming an export here moves the data and breaks the selectors that
 * read it. A new slice has to be listed here to get any state, and needs an initial state, since
 * `combineReducers` throws if a reducer returns undefined.
 */
const slices = combineReducers({
  onboardingContentReducer,
  userRegisterReducer,
  resetPasswordReducer,
  changePasswordReducer,
  profileChangePasswordReducer,
  updateUserReducer,
  preferredStoreReducer,
  categoryReducer,
  plpCategoryReducer,
  storeSearchReducer,
  userLoginReducer,
  storeDetailsReducer,
  reviewRatingReducer,
  searchReducer,
  searchPlpReducer,
  homeReducer,
  adsAndBooksReducer,
  scanProductReducer,
  couponsReducer,
  productFilterReducer,
  instaCartReducer,
  whatsNewReducer,
  getUserDetailsReducer,
  phoneNumberVerificationReducer,
  signUpReducer,
  welcomeReducer,
  newUserReducer,
  bannerAdsReducer,
  productRecommendationsReducer,
  brandedProductListReducer,
  deleteAccountReducer,
  cartReducer,
  addressTypeAheadReducer,
  completeAddressReducer,
  placeOrderReducer,
  orderDetailReducer,
  ecommStoreListReducer,
  ecommTokenReducer,
  orderReducer,
  verifiedAddressReducer,
  payPalPaymentReducer,
  sponsoredReducer,
  productListReducer,
  browseReducer,
  menuReducer,
  dayPartProductsReducer,
  occasionReducer,
  favoriteReducer,
  shoppingListDetailReducer,
  errorReducer,
})

/**
 * Derived from the list above, so a slice added there is known to `useAppSelector` with no further
 * change. It comes from `slices`, not `rootReducer`, whose own type needs it.
 */
export type StoreState = ReturnType<typeof slices>

/** The reset clears every slice except the error slice, whose error a screen may still have to show. */
export const rootReducer: Reducer<StoreState> = (state, action) =>
  slices(RESET_ALL_STATE.match(action) && state ? {errorReducer: state.errorReducer} : state, action)
