import {type Call, Refusal, type Route} from './router'
import {addressRoutes} from './services/addresses'
import {adNetworkRoutes} from './services/adNetwork'
import {cartRoutes} from './services/cart'
import {categoryRoutes} from './services/categories'
import {contentRoutes} from './services/content'
import {couponRoutes} from './services/coupons'
import {favoriteRoutes} from './services/favorites'
import {mapRoutes} from './services/map'
import {marketingRoutes} from './services/marketing'
import {orderRoutes} from './services/orders'
import {paymentRoutes} from './services/payment'
import {paymentGatewayRoutes} from './services/paymentGateway'
import {productRoutes} from './services/products'
import {profileRoutes} from './services/profile'
import {pushRoutes} from './services/push'
import {remoteConfigRoutes, remoteConfigValues} from './services/remoteConfig'
import {reviewRoutes} from './services/reviews'
import {searchRoutes} from './services/search'
import {storeRoutes} from './services/stores'
import {telemetryRoutes} from './services/telemetry'
import {webPageRoutes} from './services/webPages'
import type {State} from './state'

/** Favourites must come before the profile, because the paths of both contain "/users/". */
export const serviceRoutes: Route[] = [
  ...favoriteRoutes,
  ...profileRoutes,
  ...categoryRoutes,
  ...searchRoutes,
  ...reviewRoutes,
  ...productRoutes,
  ...couponRoutes,
  ...contentRoutes,
  ...marketingRoutes,
  ...storeRoutes,
  ...cartRoutes,
  ...orderRoutes,
  ...paymentRoutes,
  ...addressRoutes,
  ...adNetworkRoutes,
  ...remoteConfigRoutes,
  ...telemetryRoutes,
  ...pushRoutes,
  ...mapRoutes,
  ...paymentGatewayRoutes,
  ...webPageRoutes,
]

export const isChainPath = (path: string) => /^\/[a-z]+-exp-svc\//.test(path)

/** All other paths belong to the web app. */
export const isServicePath = (path: string) =>
  isChainPath(path) || /^\/(__sandbox|__vendor|ad-network|pictures|web)(\/|$)/.test(path)

/** Checks the headers that the API requires. The key is empty until the app has loaded its configuration. */
export const checkHeaders = ({path, headers}: Call, state: State) => {
  if (!isChainPath(path)) return
  const key = headers['x-api-key']
  if (key === undefined || (key !== '' && key !== remoteConfigValues(state).X_API_KEY)) {
    throw new Refusal(403, 'Forbidden')
  }
  // Pictures of the content service are requested with only the key.
  if (path.startsWith('/content-exp-svc/')) return
  for (const name of ['storeid', 'requestid']) {
    if (!headers[name]) throw new Refusal(400, `The header ${name} is missing`)
  }
}
