import {isUserAlreadyLoggedIn} from '../localStorage/session'
import {requireCiphers} from '../platform/crypto'
import {loadAhead} from '../platform/loadCode'
import {screens} from './screens'

const {LoginScreen, SignUpScreen, EnableMyLocationScreen, EnableNotificationScreen, WelcomeScreen} = screens
const {HomeScreen, CouponScreen, MainCategoryScreen, PlpScreen} = screens

const load = async (screen: object) => {
  if ('preload' in screen && typeof screen.preload === 'function') await screen.preload()
}

/** The first taps find their screens loaded. */
export const loadNextScreens = () => {
  const next = isUserAlreadyLoggedIn()
    ? [HomeScreen, MainCategoryScreen, CouponScreen, PlpScreen]
    : [LoginScreen, SignUpScreen, EnableMyLocationScreen, EnableNotificationScreen, WelcomeScreen, HomeScreen]
  loadAhead([...next.map(screen => () => load(screen)), requireCiphers])
}
