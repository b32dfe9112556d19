import {addressRoutes} from './addresses'
import {adNetworkRoutes} from './adNetwork'
import {cartRoutes} from './cart'
import {categoryRoutes} from './categories'
import {contentRoutes} from './content'
import {couponRoutes} from './coupons'
import {favoriteRoutes} from './favorites'
import {mapRoutes} from './map'
import {marketingRoutes} from './marketing'
import {orderRoutes} from './orders'
import {paymentRoutes} from './payment'
import {paymentGatewayRoutes} from './paymentGateway'
import {productRoutes} from './products'
import {profileRoutes} from './profile'
import {pushRoutes} from './push'
import {remoteConfigRoutes, remoteConfigValues} from './remoteConfig'
import {reviewRoutes} from './reviews'
import {type Call, Refusal, type Route} from './router'
import {searchRoutes} from './search'
import type {State} from './state'
import {storeRoutes} from './stores'
import {telemetryRoutes} from './telemetry'
import {webPageRoutes} from './webPages'

/** Favourites stand before the profile: both lie under "/users/". */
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

/** All else belongs to the web app. */
export const isServicePath = (path: string) =>
  isChainPath(path) || /^\/(__sandbox|__vendor|ad-network|pictures|web)(\/|$)/.test(path)

/** What every call to the chain's own services carries. Before the first configuration the key is empty. */
export const checkHeaders = ({path, headers}: Call, state: State) => {
  if (!isChainPath(path)) return
  const key = headers['x-api-key']
  if (key === undefined || (key !== '' && key !== remoteConfigValues(state).X_API_KEY)) {
    throw new Refusal(403, 'Forbidden')
  }
  // A picture of the content service is fetched with the key alone.
  if (path.startsWith('/content-exp-svc/')) return
  for (const name of ['storeid', 'requestid']) {
    if (!headers[name]) throw new Refusal(400, `The header ${name} is missing`)
  }
}
