import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {requireCiphers} from '@/platform/crypto'
import {loadAhead} from '@/platform/loadCode'
import {isBrowser} from '@/platform/system'
import {screens} from './screens'

const {LoginScreen, SignUpScreen, EnableMyLocationScreen, EnableNotificationScreen, WelcomeScreen} = screens
const {HomeScreen, CouponScreen, MainCategoryScreen, PlpScreen} = screens
const {ProductListScreen, ProductDetailScreen, CouponDetailScreen} = screens

const load = async (screen: object) => {
  if ('preload' in screen && typeof screen.preload === 'function') await screen.preload()
}

/** Loads Home's code while the app starts. If that fails, the screen itself tries again and shows the error. */
export const loadFirstScreen = () => {
  if (isBrowser && isUserAlreadyLoggedIn()) HomeScreen.preload().catch(() => undefined)
}

/** Preloads the screens that a shopper usually opens first. */
export const loadNextScreens = () => {
  const next = isUserAlreadyLoggedIn()
    ? [
        MainCategoryScreen,
        CouponScreen,
        PlpScreen,
        ProductListScreen,
        ProductDetailScreen,
        CouponDetailScreen,
      ]
    : [LoginScreen, SignUpScreen, EnableMyLocationScreen, EnableNotificationScreen, WelcomeScreen, HomeScreen]
  loadAhead([...next.map(screen => () => load(screen)), requireCiphers])
}
