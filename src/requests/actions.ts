// biome-ignore-all format: one aligned row per action

import {createAction} from '@reduxjs/toolkit'
import type {ShoppingListDetailRequest} from '@/api/favorites'
import type {PlaceOrderRequest} from '@/api/orders'
import type {RecommendationParams} from '@/api/products'
import type {PasswordChange, PhoneNumberUpdate, PhoneVerification, ProfileIdentity, ProfileUpdate, StoreChoice} from '@/api/profile'
import type {StoreSearchRequest} from '@/api/stores'
import type {AddressDetails} from '@/types/address'
import type {SponsoredProductRequest} from '@/types/bannerAd'
import type {CartRequest} from '@/types/cart'
import type {ReviewFeedbackRequest, ReviewListingRequest, SearchPlpPayload} from '@/types/product'
import type {RegistrationRecord} from '@/types/user'
import * as types from './actionTypes'
import type {
  AssociateIdCheckRequest,
  BannerAdInteractionPayload,
  BannerAdsPayload,
  BoostedCouponsRequest,
  ClipCouponRequest,
  CouponDetailRequest,
  CouponListRequest,
  CouponWalletRequest,
  FavoriteProductRequest,
  PlpCategoryRequest,
  ProductsByUpcPayload,
  QualifyingProductsRequest,
  SimilarCouponsRequest,
  StoreDetailsRequest,
  StoreSearchPayload,
  TopCategoriesRequest,
} from './payloads'

// Reset: handled by every slice except the error slice, not by a workflow
export const RESET_ALL_STATE                         = createAction(types.RESET_STATE)

// Onboarding, sign-up, login and profile
export const GET_ONBOARDING_DETAILS                  = createAction(types.ONBOARDING_CONTENT)
/**
 * Without a type argument the creator takes no payload. The dispatch table holds the creators
 * themselves and its rows are found with `===`, so use these instances: a second `createAction`
 * with the same string would make equal actions but match no row.
 */
export const RESET_ONBOARDING_STATE                  = createAction(types.RESET_ONBOARDING_CONTENT)
/**
 * The type argument is checked only at compile time. Nothing here validates a payload at run time,
 * so data from outside must be checked before it is dispatched.
 */
export const USER_REGISTER_API                       = createAction<RegistrationRecord>(types.USER_REGISTER_API_CALL)
export const USER_EMAIL_VALIDATION                   = createAction<{email: string}>(types.USER_EMAIL_VALIDATION_CALL)
export const USER_EMPLOYEE_ID_VALIDATION             = createAction<AssociateIdCheckRequest>(types.USER_EMPLOYEE_ID_VALIDATION_CALL)
export const RESET_PASSWORD_API                      = createAction<{email: string}>(types.RESET_PASSWORD_API_CALL)
/**
 * `token` is optional, so a call without one compiles. The workflow has to cope with undefined.
 */
export const CHANGE_PASSWORD_ACTION                  = createAction<{token?: string; newPassword: string}>(types.CHANGE_PASSWORD_API_CALL)
/**
 * The password is part of the action, so anything that records actions, such as a logging
 * middleware, would record it too.
 */
export const USER_LOGIN_API                          = createAction<{email: string; password: string}>(types.USER_LOGIN_API_CALL)
export const LOGIN_BANNER_API                        = createAction(types.LOGIN_BANNER_API_CALL)
export const GET_SIGNUP_DATA                         = createAction(types.GET_SIGNUP_DATA_API)
export const GET_WELCOME_DATA                        = createAction(types.GET_WELCOME_DATA_API)
/**
 * Joins the identity fields with two optional tokens. A caller who has neither token can still
 * dispatch it.
 */
export const GET_USER_DETAILS_ACTION                 = createAction<ProfileIdentity & {token?: string; shopperToken?: string}>(types.GET_USER_DETAILS_API_CALL)
export const PHONE_NUMBER_VERIFICATION_ACTION        = createAction<PhoneVerification>(types.PHONE_NUMBER_VERIFICATION_API_CALL)
/**
 * Adds the consent flag to what the API call needs. The workflow hands the whole payload to
 * `updatePhoneNumber`, so a field added here reaches that function as well.
 */
export const EDIT_EXISTING_MOBILE_NUMBER_API         = createAction<PhoneNumberUpdate & {termsApproved?: boolean}>(types.EDIT_EXISTING_MOBILE_NUMBER)
/**
 * The workflow takes its payload type from this creator through `ReturnType`, so a change of the
 * type argument shows up there as a compile error if `updateProfileData` can't take it.
 */
export const UPDATE_USER_ACTION                      = createAction<ProfileUpdate>(types.UPDATE_USER_API_CALL)
/**
 * Has a payload type of its own, unlike CHANGE_PASSWORD_ACTION, which carries an optional token
 * and the new password.
 */
export const PROFILE_CHANGE_PASSWORD_ACTION          = createAction<PasswordChange>(types.PROFILE_CHANGE_PASSWORD_API_CALL)
/**
 * Only the token to be refreshed is required. `cid` may be missing.
 */
export const REFRESH_ECOMM_TOKEN                     = createAction<{cid?: string; ecommToken: string}>(types.REFRESH_ECOMM_TOKEN_API_CALL)
/**
 * `recordWorkflow` builds the matching workflow from the API function, the normaliser and the
 * slice's three actions, so no generator is written for it.
 */
export const DELETE_ACCOUNT_ACTION                   = createAction<{ciamId: string}>(types.DELETE_ACCOUNT_API_CALL)

// Stores
export const GET_STORES                              = createAction<StoreSearchPayload>(types.GET_STORES_API_CALL)
/**
 * Takes one store's request. The two store searches, above and below, have different payload
 * types, so their arguments can't simply be swapped.
 */
export const GET_STORE_DETAILS_API                   = createAction<StoreDetailsRequest>(types.GET_STORE_DETAILS_API_CALL)
export const MAKE_MY_STORE                           = createAction<StoreChoice>(types.MAKE_MY_STORE_API_CALL)
export const GET_ECOMM_STORE_LIST_ACTION             = createAction<StoreSearchRequest>(types.GET_ECOMM_STORE_LIST_API_CALL)

// Coupons
export const GET_COUPONS                             = createAction<CouponListRequest>(types.GET_COUPONS_ACTION)
/**
 * Accepts the same object as GET_COUPONS, so one list request can be built once and dispatched for
 * several lists.
 */
export const GET_EXPIRING_SOON_COUPONS_ACTION        = createAction<CouponListRequest>(types.GET_EXPIRING_SOON_API_CALL)
export const GET_ASSOCIATE_OFFER_COUPONS_ACTION      = createAction<CouponListRequest>(types.GET_ASSOCIATE_OFFER_API_CALL)
export const GET_SIMILAR_COUPONS                     = createAction<SimilarCouponsRequest>(types.GET_SIMILAR_COUPONS_ACTION)
/**
 * Changes the shopper's coupons, while the other coupon actions read them, so a repeated dispatch
 * isn't just a reload.
 */
export const CLIP_COUPON                             = createAction<ClipCouponRequest>(types.CLIP_COUPON_ACTION)
export const GET_COUPON_WALLET                       = createAction<CouponWalletRequest>(types.GET_COUPON_WALLET_API)
export const GET_COUPON_DETAIL                       = createAction<CouponDetailRequest>(types.GET_COUPON_DATA)
export const GET_QUALIFYING_PRODUCTS                 = createAction<QualifyingProductsRequest>(types.GET_QUALIFYING_PRODUCTS_ACTION)
/**
 * Both the product and the coupon must be named. The token is optional, so it may be left out when
 * there is none.
 */
export const GET_COUPONS_WHEN_PRODUCT_QUALIFY        = createAction<{upc: string; couponId: string; shopperToken?: string}>(types.GET_COUPONS_WHEN_PRODUCT_QUALIFY_ACTION)
export const GET_BOOSTED_COUPONS_CONTENT             = createAction<BoostedCouponsRequest>(types.GET_BOOSTED_COUPONS_CONTENT_API)

// Weekly ad and banner ads
export const GET_ADDS_AND_BOOKS                      = createAction<{storeId: string}>(types.GET_ADS_AND_BOOKS_API_CALL)
export const GET_BANNER_ADS                          = createAction<BannerAdsPayload>(types.GET_BANNER_ADS_API)
/**
 * Reports an interaction with an ad and takes another payload type than GET_BANNER_ADS, which asks
 * for the ads.
 */
export const POST_BANNER_ADS_IMPRESSION              = createAction<BannerAdInteractionPayload>(types.POST_BANNER_ADS_IMPRESSION_API)

// Catalogue and products
export const CATEGORY_DATA_CALL                      = createAction(types.CATEGORY_CALL)
/**
 * `channel` is required next to the category. FEATURED_CATEGORY_DATA_CALL has the same shape, so a
 * mix-up of the two compiles.
 */
export const SUBCATEGORY_DATA_CALL                   = createAction<{categoryId: string; channel: string}>(types.SUBCATEGORY_CALL)
export const PLP_CATEGORY_DATA_CALL                  = createAction<PlpCategoryRequest>(types.PLP_CATEGORY_CALL)
export const FEATURED_CATEGORY_DATA_CALL             = createAction<{categoryId: string; channel: string}>(types.FEATURED_CATEGORY_CALL)
/**
 * `categoryIds` is one string, not an array as in the `ids` payloads below. It may be empty, and
 * the category slice must then still leave its loading state.
 */
export const TOP_CATEGORIES_DATA_CALL                = createAction<TopCategoriesRequest>(types.TOP_CATEGORIES_CALL)
export const GET_BARCODE_SEARCH_PRODUCT_CAROUSEL_API = createAction<ProductsByUpcPayload>(types.GET_BARCODE_SEARCH_PRODUCT_CAROUSEL)
/**
 * The payload is the bare array, for example `['1']`, and not a record with an `ids` field. A
 * workflow that read `payload.ids` would get undefined.
 */
export const GET_BRANDED_BANNER_PRODUCT_LIST         = createAction<string[]>(types.GET_BRANDED_BANNER_PRODUCT_LIST_API)
export const GET_SPONSORED_PRODUCT_ACTION            = createAction<SponsoredProductRequest>(types.GET_SPONSORED_PRODUCT_API_CALL)
/**
 * Here the array is wrapped: `{ids: ['1']}`. The next two creators take the same shape.
 */
export const GET_PRODUCT_LIST                        = createAction<{ids: string[]}>(types.GET_PRODUCT_LIST_API_CALL)
export const GET_TIME_OF_DAY_PRODUCTS_ACTION         = createAction<{ids: string[]}>(types.GET_TIME_OF_DAY_PRODUCTS_API_CALL)
export const GET_RECENTLY_VIEWED_PRODUCTS_ACTION     = createAction<{ids: string[]}>(types.GET_RECENTLY_VIEWED_PRODUCTS_API_CALL)
export const GET_SEARCH_PLP_DATA_API                 = createAction<SearchPlpPayload>(types.GET_SEARCH_PLP)
export const GET_REVIEW_LISTING_API                  = createAction<ReviewListingRequest>(types.GET_REVIEW_LISTING)
export const SUBMIT_REVIEW_FEEDBACK                  = createAction<ReviewFeedbackRequest>(types.REVIEW_FEEDBACK)
/**
 * Only the product is required. The token and the parameters are independent of each other, so
 * either may come without the other.
 */
export const GET_PRODUCT_RECOMMENDATIONS_ACTION      = createAction<{productId: string; recommendationToken?: string; params?: RecommendationParams}>(types.GET_PRODUCT_RECOMMENDATIONS_API)

// Search
export const GET_TRENDING_SEARCH_API                 = createAction(types.GET_TRENDING_SEARCH)
/**
 * The field is spelled `typeAhead`, with a capital A, although the constant writes it as one word.
 */
export const GET_TYPEAHEAD_SEARCH_API                = createAction<{typeAhead: string}>(types.GET_TYPEAHEAD_SEARCH)

// Home and content
export const GET_HOME_CONTENT_API                    = createAction(types.GET_HOME_CONTENT_DETAILS)
/**
 * Takes no payload, because the address of the content comes from the remote configuration.
 */
export const GET_BROWSE_CONTENT_API                  = createAction(types.GET_BROWSE_CONTENT_DETAILS)
/**
 * The menu is chosen by name at run time, so one type serves every menu. GET_OCCASION_CONTENT_API
 * does the same for occasions.
 */
export const GET_MENU_CONTENT_API                    = createAction<{menuName: string}>(types.GET_MENU_CONTENT_DETAILS)
export const GET_WHATS_NEW_DATA                      = createAction(types.GET_WHATS_NEW_CONTENT)
export const GET_OCCASION_CONTENT_API                = createAction<{occasionName: string}>(types.GET_OCCASION_CONTENT)
export const GET_INSTACART_DATA                      = createAction(types.GET_INSTACART_DATA_API)

// Favourites and shopping lists
export const CREATE_SHOPPING_LIST                    = createAction<{name: string; description?: string}>(types.CREATE_SHOPPING_LIST_ACTION)
/**
 * The list is found by `favoriteId`, and `name` is the new name. Creating a list takes no id.
 */
export const RENAME_SHOPPING_LIST                    = createAction<{name: string; favoriteId: string}>(types.RENAME_SHOPPING_LIST_ACTION)
export const DELETE_SHOPPING_LIST                    = createAction<{favoriteId: string}>(types.DELETE_SHOPPING_LIST_ACTION)
export const FAVORITE_PRODUCT_ACTION                 = createAction<FavoriteProductRequest>(types.FAVORITE_PRODUCT_ACTION_API)
export const GET_SHOPPING_LIST_DETAIL                = createAction<ShoppingListDetailRequest>(types.GET_SHOPPING_LIST_DETAIL_API_CALL)
/**
 * `undefined` in the union makes the argument optional: `FETCH_FAVORITE_LISTS_ACTION()` compiles
 * and gives an undefined payload. The workflow must therefore not destructure the payload without
 * a default.
 */
export const FETCH_FAVORITE_LISTS_ACTION             = createAction<{sortBy?: string; storeId?: string} | undefined>(types.FETCH_FAVORITE_LISTS_ACTION_API)

// Cart, checkout, payment and orders
export const GET_CART_ACTION                         = createAction<CartRequest>(types.GET_CART_API_CALL)
/**
 * Takes the same request as GET_CART_ACTION but has its own type, so reducers and workflows can
 * treat a refresh differently from a first load.
 */
export const REFRESH_CART_ACTION                     = createAction<CartRequest>(types.REFRESH_CART_API_CALL)
export const CREATE_CART_ACTION                      = createAction<CartRequest>(types.CREATE_CART_API_CALL)
export const UPDATE_CART_ACTION                      = createAction<CartRequest>(types.UPDATE_CART_API_CALL)
/**
 * Removal also takes a full `CartRequest`, not just an item's id.
 */
export const REMOVE_ITEM_CART_ACTION                 = createAction<CartRequest>(types.REMOVE_ITEM_CART_API_CALL)
/**
 * Must not be dispatched again merely because it ended in failure: that can also mean that the
 * answer didn't show whether the order was placed.
 */
export const PLACE_NEW_ORDER                         = createAction<PlaceOrderRequest>(types.PLACE_ORDER_API_CALL)
/**
 * `orderId` is the only required field. `requestPayload` is typed as a plain `object`, so the
 * compiler checks nothing inside it.
 */
export const PAYPAL_PAYMENT_API_CALL_ACTION          = createAction<{ecommToken?: string; orderId: string; requestPayload?: object}>(types.PAYPAL_PAYMENT_API_CALL)
export const ADDRESS_TYPEAHEAD_ACTION                = createAction<{searchText: string}>(types.ADDRESS_TYPEAHEAD_API_CALL)
/**
 * Takes the id of one address, whereas the typeahead above takes the text typed so far.
 */
export const COMPLETE_ADDRESS_BY_ID_ACTION           = createAction<{addressId: string}>(types.COMPLETE_ADDRESS_BY_ID_API_CALL)
export const GET_VERIFIED_ADDRESS_ACTION             = createAction<AddressDetails>(types.GET_VERIFIED_ADDRESS_API_CALL)
/**
 * `limit` may be a number or a string, so 20 and '20' both compile. Convert it before calculating
 * with it: '20' + 1 gives '201'.
 */
export const GET_ALL_ORDERS_ACTION                   = createAction<{email?: string; ecommToken?: string; limit?: number | string}>(types.GET_ALL_ORDERS_API_CALL)
/**
 * The email and the token are both optional, so the types allow an order to be requested with
 * neither.
 */
export const GET_ORDER_DETAIL_ACTION                 = createAction<{orderId: string; ecommToken?: string; email?: string}>(types.GET_ORDER_DETAIL_API_CALL)
