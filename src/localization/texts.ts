/*
 * Joins the texts of all areas of the app into the main table, which `getLocalizedString` searches
 * before the additional one. The type of the table also yields the valid keys, so removing a text
 * makes its typed uses fail to compile.
 */
import {accessibility} from './texts/accessibility'
import {account} from './texts/account'
import {cart} from './texts/cart'
import {catalogue} from './texts/catalogue'
import {checkout} from './texts/checkout'
import {common} from './texts/common'
import {coupons} from './texts/coupons'
import {favorites} from './texts/favorites'
import {general} from './texts/general'
import {home} from './texts/home'
import {inbox} from './texts/inbox'
import {login} from './texts/login'
import {onboarding} from './texts/onboarding'
import {orders} from './texts/orders'
import {passwords} from './texts/passwords'
import {payment} from './texts/payment'
import {phoneVerification} from './texts/phoneVerification'
import {productDetail} from './texts/productDetail'
import {reviews} from './texts/reviews'
import {scanning} from './texts/scanning'
import {search} from './texts/search'
import {signUp} from './texts/signUp'
import {stores} from './texts/stores'
import {textUpdates} from './texts/textUpdates'
import {weeklyAd} from './texts/weeklyAd'

/**
 * The spread is shallow: if two groups had a section of the same name, the later one would replace
 * the earlier one whole, without merging their texts.
 */
export const texts = {
  ...general,
  ...common,
  ...accessibility,
  ...onboarding,
  ...login,
  ...signUp,
  ...phoneVerification,
  ...passwords,
  ...stores,
  ...account,
  ...weeklyAd,
  ...catalogue,
  ...home,
  ...productDetail,
  ...reviews,
  ...search,
  ...scanning,
  ...coupons,
  ...inbox,
  ...favorites,
  ...cart,
  ...checkout,
  ...payment,
  ...orders,
  ...textUpdates,
}
