// biome-ignore-all format: one aligned row per action

// Reset
export const RESET_STATE                             = 'RESET_STATE'

// Onboarding, sign-up, login and profile
export const ONBOARDING_CONTENT                      = 'ONBOARDING_CONTENT'
/**
 * Redux tells actions apart by these strings alone, so each value must differ from the others. If
 * two were equal, one dispatch would reach the reducers and workflows of both. The workflow for
 * this type calls no API.
 */
export const RESET_ONBOARDING_CONTENT                = 'RESET_ONBOARDING_CONTENT'
/**
 * An answer with status 200 but without the user's data must end as a failed sign-up, not as a new
 * session.
 */
export const USER_REGISTER_API_CALL                  = 'USER_REGISTER_API_CALL'
/**
 * The status decides here and for the employee id below: a success may come with an empty record
 * or no body.
 */
export const USER_EMAIL_VALIDATION_CALL              = 'USER_EMAIL_VALIDATION_CALL'
export const USER_EMPLOYEE_ID_VALIDATION_CALL        = 'USER_EMPLOYEE_ID_VALIDATION_CALL'
/**
 * Starts from an email address alone. The new password travels with CHANGE_PASSWORD_API_CALL.
 */
export const RESET_PASSWORD_API_CALL                 = 'RESET_PASSWORD_API_CALL'
export const CHANGE_PASSWORD_API_CALL                = 'CHANGE_PASSWORD_API_CALL'
export const USER_LOGIN_API_CALL                     = 'USER_LOGIN_API_CALL'
export const LOGIN_BANNER_API_CALL                   = 'LOGIN_BANNER_API_CALL'
export const GET_SIGNUP_DATA_API                     = 'GET_SIGNUP_DATA_API'
export const GET_WELCOME_DATA_API                    = 'GET_WELCOME_DATA_API'
export const GET_USER_DETAILS_API_CALL               = 'GET_USER_DETAILS_API_CALL'
export const PHONE_NUMBER_VERIFICATION_API_CALL      = 'PHONE_NUMBER_VERIFICATION_API_CALL'
/**
 * Starts the workflow. The slice has its own `editExistingMobileNumberCall`, which the workflow
 * puts once it runs, so dispatching that one sends no request.
 */
export const EDIT_EXISTING_MOBILE_NUMBER             = 'EDIT_EXISTING_MOBILE_NUMBER'
export const UPDATE_USER_API_CALL                    = 'UPDATE_USER_API_CALL'
export const PROFILE_CHANGE_PASSWORD_API_CALL        = 'PROFILE_CHANGE_PASSWORD_API_CALL'
/**
 * An answer without the expected fields must leave the stored tokens as they were.
 */
export const REFRESH_ECOMM_TOKEN_API_CALL            = 'REFRESH_ECOMM_TOKEN_API_CALL'
export const DELETE_ACCOUNT_API_CALL                 = 'DELETE_ACCOUNT_API_CALL'

// Stores
export const GET_STORES_API_CALL                     = 'GET_STORES_API_CALL'
export const GET_STORE_DETAILS_API_CALL              = 'GET_STORE_DETAILS_API_CALL'
/**
 * The status alone decides whether the choice succeeded, so the answer may be empty.
 */
export const MAKE_MY_STORE_API_CALL                  = 'MAKE_MY_STORE_API_CALL'
export const GET_ECOMM_STORE_LIST_API_CALL           = 'GET_ECOMM_STORE_LIST_API_CALL'

// Coupons
export const GET_COUPONS_ACTION                      = 'GET_COUPONS_ACTION'
/**
 * Has the same payload type as GET_COUPONS_ACTION and GET_ASSOCIATE_OFFER_API_CALL, so the
 * compiler won't notice if one is used for another.
 */
export const GET_EXPIRING_SOON_API_CALL              = 'GET_EXPIRING_SOON_API_CALL'
export const GET_ASSOCIATE_OFFER_API_CALL            = 'GET_ASSOCIATE_OFFER_API_CALL'
export const GET_SIMILAR_COUPONS_ACTION              = 'GET_SIMILAR_COUPONS_ACTION'
export const CLIP_COUPON_ACTION                      = 'CLIP_COUPON_ACTION'
export const GET_COUPON_WALLET_API                   = 'GET_COUPON_WALLET_API'
export const GET_COUPON_DATA                         = 'GET_COUPON_DATA'
export const GET_QUALIFYING_PRODUCTS_ACTION          = 'GET_QUALIFYING_PRODUCTS_ACTION'
export const GET_COUPONS_WHEN_PRODUCT_QUALIFY_ACTION = 'GET_COUPONS_WHEN_PRODUCT_QUALIFY_ACTION'
export const GET_BOOSTED_COUPONS_CONTENT_API         = 'GET_BOOSTED_COUPONS_CONTENT_API'

// Weekly ad and banner ads
export const GET_ADS_AND_BOOKS_API_CALL              = 'GET_ADS_AND_BOOKS_API_CALL'
export const GET_BANNER_ADS_API                      = 'GET_BANNER_ADS_API'
export const POST_BANNER_ADS_IMPRESSION_API          = 'POST_BANNER_ADS_IMPRESSION_API'

// Catalogue and products
export const CATEGORY_CALL                           = 'CATEGORY_CALL'
export const SUBCATEGORY_CALL                        = 'SUBCATEGORY_CALL'
export const PLP_CATEGORY_CALL                       = 'PLP_CATEGORY_CALL'
export const FEATURED_CATEGORY_CALL                  = 'FEATURED_CATEGORY_CALL'
/**
 * An empty list is a valid answer here, and a request without ids must still end the loading
 * state.
 */
export const TOP_CATEGORIES_CALL                     = 'TOP_CATEGORIES_CALL'
export const GET_BARCODE_SEARCH_PRODUCT_CAROUSEL     = 'GET_BARCODE_SEARCH_PRODUCT_CAROUSEL'
export const GET_BRANDED_BANNER_PRODUCT_LIST_API     = 'GET_BRANDED_BANNER_PRODUCT_LIST_API'
export const GET_SPONSORED_PRODUCT_API_CALL          = 'GET_SPONSORED_PRODUCT_API_CALL'
/**
 * The two types below carry the same `{ids}` payload. Only the type says which of the three
 * product lists is wanted.
 */
export const GET_PRODUCT_LIST_API_CALL               = 'GET_PRODUCT_LIST_API_CALL'
export const GET_TIME_OF_DAY_PRODUCTS_API_CALL       = 'GET_TIME_OF_DAY_PRODUCTS_API_CALL'
export const GET_RECENTLY_VIEWED_PRODUCTS_API_CALL   = 'GET_RECENTLY_VIEWED_PRODUCTS_API_CALL'
export const GET_SEARCH_PLP                          = 'GET_SEARCH_PLP'
export const GET_REVIEW_LISTING                      = 'GET_REVIEW_LISTING'
export const REVIEW_FEEDBACK                         = 'REVIEW_FEEDBACK'
export const GET_PRODUCT_RECOMMENDATIONS_API         = 'GET_PRODUCT_RECOMMENDATIONS_API'

// Search
export const GET_TRENDING_SEARCH                     = 'GET_TRENDING_SEARCH'
export const GET_TYPEAHEAD_SEARCH                    = 'GET_TYPEAHEAD__SEARCH'

// Home and content
export const GET_HOME_CONTENT_DETAILS                = 'GET_HOME_CONTENT_DETAILS'
/**
 * Sends nothing until the remote configuration has supplied the URL, unlike the other content
 * requests.
 */
export const GET_BROWSE_CONTENT_DETAILS              = 'GET_BROWSE_CONTENT_DETAILS'
export const GET_MENU_CONTENT_DETAILS                = 'GET_MENU_CONTENT_DETAILS'
export const GET_WHATS_NEW_CONTENT                   = 'GET_WHATS_NEW_CONTENT'
export const GET_OCCASION_CONTENT                    = 'GET_OCCASION_CONTENT'
export const GET_INSTACART_DATA_API                  = 'GET_INSTACART_DATA_API'

// Favourites and shopping lists
export const CREATE_SHOPPING_LIST_ACTION             = 'CREATE_SHOPPING_LIST_ACTION'
export const RENAME_SHOPPING_LIST_ACTION             = 'RENAME_SHOPPING_LIST_ACTION'
/**
 * Succeeds on the status alone. Creating and renaming also need a usable record in the answer, so
 * an empty one counts as failure there.
 */
export const DELETE_SHOPPING_LIST_ACTION             = 'DELETE_SHOPPING_LIST_ACTION'
export const FAVORITE_PRODUCT_ACTION_API             = 'FAVORITE_PRODUCT_ACTION_API'
export const GET_SHOPPING_LIST_DETAIL_API_CALL       = 'GET_SHOPPING_LIST_DETAIL_API_CALL'
/**
 * A shopper without lists gets an empty list, which must not be treated as a failure.
 */
export const FETCH_FAVORITE_LISTS_ACTION_API         = 'FETCH_FAVORITE_LISTS_ACTION_API'

// Cart, checkout, payment and orders
export const GET_CART_API_CALL                       = 'GET_CART_API_CALL'
/**
 * The five cart types share one payload type, so the type string alone separates reading a cart
 * from changing it.
 */
export const REFRESH_CART_API_CALL                   = 'REFRESH_CART_API_CALL'
export const CREATE_CART_API_CALL                    = 'CREATE_CART_API_CALL'
export const UPDATE_CART_API_CALL                    = 'UPDATE_CART_API_CALL'
export const REMOVE_ITEM_CART_API_CALL               = 'REMOVE_ITEM_CART_API_CALL'
/**
 * When the answer lacks the order's details, the workflow reads the cart before it puts the
 * failure, because the order may have gone through.
 */
export const PLACE_ORDER_API_CALL                    = 'PLACE_ORDER_API_CALL'
export const PAYPAL_PAYMENT_API_CALL                 = 'PAYPAL_PAYMENT_API_CALL'
export const ADDRESS_TYPEAHEAD_API_CALL              = 'ADDRESS_TYPEAHEAD_API_CALL'
export const COMPLETE_ADDRESS_BY_ID_API_CALL         = 'COMPLETE_ADDRESS_BY_ID_API_CALL'
export const GET_VERIFIED_ADDRESS_API_CALL           = 'GET_VERIFIED_ADDRESS_API_CALL'
/**
 * If an order in the answer can't be read, the shopper sees the general error text and not the
 * JavaScript error.
 */
export const GET_ALL_ORDERS_API_CALL                 = 'GET_ALL_ORDERS_API_CALL'
export const GET_ORDER_DETAIL_API_CALL               = 'GET_ORDER_DETAIL_API_CALL'
