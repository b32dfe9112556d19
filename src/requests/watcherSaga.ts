/*
 * Connects request actions to the sagas that carry them out. `dispatchTable` pairs each action
 * with a workflow and a mode, `register` starts one watcher per row, and `guarded` runs the
 * workflow for an arriving action and reports its end. `watcherSaga` keeps two groups: the sign-in
 * rows are registered once, the others again after each session end, which
 * `cancelRunningWorkflows` announces over the `sessionEnd` channel. The mode of a row decides
 * whether a repeated action or a session end cuts its workflow short.
 */
import type {Action} from '@reduxjs/toolkit'
import {channel, type Task} from 'redux-saga'
import {call, cancel, cancelled, fork, take, takeEvery, takeLatest} from 'redux-saga/effects'
import {crashLog} from '@/platform/crashLog'
import {deleteAccount, fetchEditExistingMobileNumber, updateUser} from './account'
import * as actions from './actions'
import {fetchBannerAds, postBannerAdsImpressionData} from './bannerAds'
import {
  createCartHandler,
  getCartHandler,
  refreshCartHandler,
  removeItemCartHandler,
  updateCartHandler,
} from './cart'
import {
  fetchCategoryData,
  fetchFeaturedCategoryData,
  fetchPlpCategoryData,
  fetchSubCategoryData,
  fetchTopCategoryData,
} from './categories'
import {
  fetchBrowseContent,
  fetchHomeContent,
  fetchInstaCartContent,
  fetchMenuContent,
  fetchOccasionContent,
} from './content'
import {getCouponsWhenProductQualify, getQualifyingProductsData, performClipCoupon} from './couponClips'
import {
  fetchCouponDetail,
  getBoostedCouponIdsContentData,
  getCouponsData,
  getCouponWalletData,
  getSimilarCouponsData,
} from './couponLists'
import {
  createShoppingListHandler,
  deleteShoppingListHandler,
  fetchAllFavoriteLists,
  fetchShoppingListDetailContent,
  performFavoriteProduct,
  renameShoppingListHandler,
} from './favorites'
import {getLoginBanner, loginUser} from './login'
import {fetchWelcomeContent, getOnboardingContent, resetOnboardingContentState} from './onboarding'
import {getAllOrdersHandler, getOrderDetailData, placeOrderHandler} from './orders'
import {changePassword, profileChangePassword, resetPassword} from './passwords'
import {
  addressTypeaheadHandler,
  completeAddressByIdHandler,
  paypalPaymentHandler,
  verifiedAddressHandler,
} from './payment'
import {phoneNumberVerification} from './phoneVerification'
import {
  barcodeSearchProductCarousalByUPC,
  fetchBrandedProductListData,
  fetchDayPartProducts,
  fetchProductList,
  fetchProductRecommendations,
  fetchRecentlyViewedProducts,
  fetchSearchPlpData,
  sponsoredProductHandler,
} from './products'
import {reportRequestEnd} from './requestEnds'
import {fetchReviewListing, submitReviewFeedback} from './reviews'
import {fetchTrendingData, fetchTypeaheadData} from './search'
import {fetchSignUpContent, registerNewUser, validateEmailID, validateEmployeeID} from './signUp'
import {fetchStoreDetails, getEcommStoreListData, getStores, setPreferredStore} from './stores'
import {ecommTokenHandler, getUserDetails} from './userDetails'
import {fetchAdsAndBooksData} from './weeklyAd'
import {fetchWhatsNewContent} from './whatsNew'
import {OVERTAKEN, type Workflow} from './workflow'

/**
 * latest: a new action cancels the running workflow of the same type. every: they run in parallel. signIn: like
 * latest, but not cancelled when a session ends, because a sign-in may itself end another shopper's session.
 */
type Mode = 'latest' | 'every' | 'signIn'

// biome-ignore lint/suspicious/noExplicitAny: each workflow takes the action of its own row
type Row = [action: {type: string}, workflow: Workflow<any>, mode: Mode]

// biome-ignore format: one row per request action
export const dispatchTable: Row[] = [
  [actions.GET_ONBOARDING_DETAILS,                  getOnboardingContent,              'latest'],
  [actions.RESET_ONBOARDING_STATE,                  resetOnboardingContentState,       'latest'],
  [actions.USER_REGISTER_API,                       registerNewUser,                   'signIn'],
  [actions.USER_EMAIL_VALIDATION,                   validateEmailID,                   'latest'],
  [actions.USER_EMPLOYEE_ID_VALIDATION,             validateEmployeeID,                'latest'],
  [actions.RESET_PASSWORD_API,                      resetPassword,                     'latest'],
  [actions.CHANGE_PASSWORD_ACTION,                  changePassword,                    'latest'],
  [actions.PROFILE_CHANGE_PASSWORD_ACTION,          profileChangePassword,             'latest'],
  [actions.UPDATE_USER_ACTION,                      updateUser,                        'latest'],
  [actions.CATEGORY_DATA_CALL,                      fetchCategoryData,                 'latest'],
  [actions.SUBCATEGORY_DATA_CALL,                   fetchSubCategoryData,              'latest'],
  [actions.MAKE_MY_STORE,                           setPreferredStore,                 'latest'],
  [actions.PLP_CATEGORY_DATA_CALL,                  fetchPlpCategoryData,              'latest'],
  [actions.USER_LOGIN_API,                          loginUser,                         'signIn'],
  [actions.GET_STORES,                              getStores,                         'latest'],
  [actions.GET_STORE_DETAILS_API,                   fetchStoreDetails,                 'latest'],
  [actions.GET_REVIEW_LISTING_API,                  fetchReviewListing,                'latest'],
  [actions.GET_TRENDING_SEARCH_API,                 fetchTrendingData,                 'latest'],
  [actions.GET_SEARCH_PLP_DATA_API,                 fetchSearchPlpData,                'latest'],
  [actions.GET_TYPEAHEAD_SEARCH_API,                fetchTypeaheadData,                'latest'],
  [actions.GET_ADDS_AND_BOOKS,                      fetchAdsAndBooksData,              'latest'],
  [actions.FEATURED_CATEGORY_DATA_CALL,             fetchFeaturedCategoryData,         'latest'],
  [actions.GET_HOME_CONTENT_API,                    fetchHomeContent,                  'latest'],
  [actions.GET_MENU_CONTENT_API,                    fetchMenuContent,                  'latest'],
  [actions.GET_BROWSE_CONTENT_API,                  fetchBrowseContent,                'latest'],
  [actions.GET_BARCODE_SEARCH_PRODUCT_CAROUSEL_API, barcodeSearchProductCarousalByUPC, 'every'],
  [actions.TOP_CATEGORIES_DATA_CALL,                fetchTopCategoryData,              'latest'],
  [actions.GET_COUPONS,                             getCouponsData,                    'latest'],
  [actions.GET_EXPIRING_SOON_COUPONS_ACTION,        getCouponsData,                    'every'],
  [actions.GET_ASSOCIATE_OFFER_COUPONS_ACTION,      getCouponsData,                    'every'],
  [actions.GET_COUPON_WALLET,                       getCouponWalletData,               'latest'],
  [actions.GET_SIMILAR_COUPONS,                     getSimilarCouponsData,             'every'],
  [actions.CLIP_COUPON,                             performClipCoupon,                 'every'],
  [actions.GET_QUALIFYING_PRODUCTS,                 getQualifyingProductsData,         'latest'],
  [actions.SUBMIT_REVIEW_FEEDBACK,                  submitReviewFeedback,              'latest'],
  [actions.GET_INSTACART_DATA,                      fetchInstaCartContent,             'latest'],
  [actions.GET_WHATS_NEW_DATA,                      fetchWhatsNewContent,              'latest'],
  [actions.GET_USER_DETAILS_ACTION,                 getUserDetails,                    'latest'],
  [actions.EDIT_EXISTING_MOBILE_NUMBER_API,         fetchEditExistingMobileNumber,     'latest'],
  [actions.PHONE_NUMBER_VERIFICATION_ACTION,        phoneNumberVerification,           'signIn'],
  [actions.GET_WELCOME_DATA,                        fetchWelcomeContent,               'latest'],
  [actions.LOGIN_BANNER_API,                        getLoginBanner,                    'latest'],
  [actions.GET_SIGNUP_DATA,                         fetchSignUpContent,                'latest'],
  [actions.GET_BANNER_ADS,                          fetchBannerAds,                    'every'],
  [actions.POST_BANNER_ADS_IMPRESSION,              postBannerAdsImpressionData,       'latest'],
  [actions.GET_PRODUCT_RECOMMENDATIONS_ACTION,      fetchProductRecommendations,       'latest'],
  [actions.GET_BRANDED_BANNER_PRODUCT_LIST,         fetchBrandedProductListData,       'latest'],
  [actions.GET_COUPON_DETAIL,                       fetchCouponDetail,                 'latest'],
  [actions.GET_COUPONS_WHEN_PRODUCT_QUALIFY,        getCouponsWhenProductQualify,      'latest'],
  [actions.DELETE_ACCOUNT_ACTION,                   deleteAccount,                     'latest'],
  [actions.GET_CART_ACTION,                         getCartHandler,                    'latest'],
  [actions.REFRESH_CART_ACTION,                     refreshCartHandler,                'every'],
  [actions.CREATE_CART_ACTION,                      createCartHandler,                 'latest'],
  [actions.UPDATE_CART_ACTION,                      updateCartHandler,                 'latest'],
  [actions.ADDRESS_TYPEAHEAD_ACTION,                addressTypeaheadHandler,           'latest'],
  [actions.REMOVE_ITEM_CART_ACTION,                 removeItemCartHandler,             'latest'],
  [actions.COMPLETE_ADDRESS_BY_ID_ACTION,           completeAddressByIdHandler,        'latest'],
  [actions.GET_ALL_ORDERS_ACTION,                   getAllOrdersHandler,               'latest'],
  [actions.PLACE_NEW_ORDER,                         placeOrderHandler,                 'latest'],
  [actions.GET_ORDER_DETAIL_ACTION,                 getOrderDetailData,                'latest'],
  [actions.GET_ECOMM_STORE_LIST_ACTION,             getEcommStoreListData,             'latest'],
  [actions.REFRESH_ECOMM_TOKEN,                     ecommTokenHandler,                 'latest'],
  [actions.GET_VERIFIED_ADDRESS_ACTION,             verifiedAddressHandler,            'latest'],
  [actions.PAYPAL_PAYMENT_API_CALL_ACTION,          paypalPaymentHandler,              'latest'],
  [actions.GET_SPONSORED_PRODUCT_ACTION,            sponsoredProductHandler,           'latest'],
  [actions.GET_PRODUCT_LIST,                        fetchProductList,                  'latest'],
  [actions.GET_TIME_OF_DAY_PRODUCTS_ACTION,         fetchDayPartProducts,              'latest'],
  [actions.GET_OCCASION_CONTENT_API,                fetchOccasionContent,              'latest'],
  [actions.GET_RECENTLY_VIEWED_PRODUCTS_ACTION,     fetchRecentlyViewedProducts,       'latest'],
  [actions.CREATE_SHOPPING_LIST,                    createShoppingListHandler,         'latest'],
  [actions.RENAME_SHOPPING_LIST,                    renameShoppingListHandler,         'latest'],
  [actions.DELETE_SHOPPING_LIST,                    deleteShoppingListHandler,         'latest'],
  [actions.GET_SHOPPING_LIST_DETAIL,                fetchShoppingListDetailContent,    'latest'],
  [actions.GET_BOOSTED_COUPONS_CONTENT,             getBoostedCouponIdsContentData,    'latest'],
  [actions.FAVORITE_PRODUCT_ACTION,                 performFavoriteProduct,            'latest'],
  [actions.FETCH_FAVORITE_LISTS_ACTION,             fetchAllFavoriteLists,             'latest'],
]

/** Catches every error: an uncaught one would stop the root saga, and with it all other workflows. */
function* guarded([{type}, workflow]: Row, request: Action): Generator {
  // Stays undefined when the workflow throws or is cancelled, because the assignment below is then
  // not reached. A normal run of the wrapper in `workflow.ts` gives undefined as well, so only
  // `OVERTAKEN` has a meaning here.
  let ending: unknown
  try {
    // `call` waits for the whole workflow and ties it to this task, so cancelling the task also
    // stops the workflow at its current step. With `fork`, the end would be reported while the
    // workflow was still running.
    ending = yield call(workflow, request)
  } catch (error) {
    // A workflow made with the wrapper handles errors of its story itself; what it lets through
    // was thrown outside that, for example by its `failure` function. `?.` is for a thrown null or
    // undefined: the line then ends in `failed: undefined` instead of the handler throwing too.
    crashLog.log(`${type} failed: ${(error as Error)?.name}`)
  } finally {
    // Runs after success, error and cancellation alike. The flag is true when the run was cut
    // short, in one of two ways: the wrapper noticed a new session number and returned
    // `OVERTAKEN`, or redux-saga cancelled the task, which `cancelled()` tells. Take two
    // `GET_STORES` actions in quick succession: the first run is cancelled and reported with true,
    // the second runs to its end and is reported with false. A workflow that threw is reported
    // with false too.
    reportRequestEnd(request, ending === OVERTAKEN || Boolean(yield cancelled()))
  }
}

/**
 * Comes to the end of its loop at once, since `takeEvery` and `takeLatest` do not block. The task
 * made by forking it lives on all the same: the watchers are attached to it, and the workflows
 * they start are attached to them. That is why cancelling this one task stops the whole group.
 */
function* register(rows: Row[]) {
  for (const row of rows) {
    const [{type}, , mode] = row
    // redux-saga appends the action to the arguments given, so `guarded` receives the row first
    // and the request second. `signIn` has no branch of its own and gets `takeLatest`: a second
    // login cancels the first. Cancelling works per row, not per workflow: `GET_COUPONS` and
    // `GET_EXPIRING_SOON_COUPONS_ACTION` both lead to `getCouponsData`, yet neither stops the
    // other.
    yield mode === 'every' ? takeEvery(type, guarded, row) : takeLatest(type, guarded, row)
  }
}

/**
 * Splits the table into two groups without overlap. A row in both would have two watchers and run
 * its workflow twice for one action.
 */
const isSignIn = ([, , mode]: Row) => mode === 'signIn'

/**
 * Carries session ends from plain code into the saga. The message is the string `'end'`, not
 * redux-saga's `END`, which would close the channel and terminate the saga that takes from it. A
 * message put while nobody is taking is buffered until the next `take`.
 */
const sessionEnd = channel<'end'>()

export function* watcherSaga() {
  // Outside the loop, because these rows must survive a session end: a login that ends another
  // shopper's session would otherwise cancel itself halfway. Registering them inside the loop
  // without cancelling them would add a set of watchers per session, and one login action would
  // then start several logins.
  yield fork(register, dispatchTable.filter(isSignIn))
  const otherRows = dispatchTable.filter(row => !isSignIn(row))
  while (true) {
    // `fork` rather than `call`: a call to `register` would return only when its watchers end, so
    // the `take` below would not be reached.
    const registrations: Task = yield fork(register, otherRows)
    yield take(sessionEnd)
    // Stops watchers and running workflows together; a cancelled run still passes through the
    // `finally` in `guarded`. `cancel` does not wait, so the next pass registers the same rows
    // again at once. Without that pass, only the three sign-in actions would be answered after the
    // first session end.
    yield cancel(registrations)
  }
}

/** Stops all workflows at their current step. Requests already sent continue, but their responses are ignored. */
export const cancelRunningWorkflows = () => sessionEnd.put('end')
