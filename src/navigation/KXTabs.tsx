/*
 * Builds the bottom tab bar and puts a check in front of the cart tab. The brand, the e-commerce
 * switch and the login status decide the rows of a table, and each row becomes one tab screen with
 * its own stack, label and icon. A press on the cart goes through handleTabPress from
 * useBottomTabs, whose state also decides whether the login modal is shown. That modal is rendered
 * beside the navigator, so it doesn't belong to a single tab.
 */
import {BottomTabBar, createBottomTabNavigator} from '@react-navigation/bottom-tabs'
import {type ComponentType, type ReactNode, Suspense} from 'react'
import type {ViewStyle} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {HD} from '@/components/tokens/scaling'
import {isKXApp} from '@/config/brand'
import {isAndroid} from '@/config/device'
import {isEcommerceEnabled} from '@/config/switches'
import {useStored, useUserLoginStatus} from '@/hooks/useStored'
import {getLocalizedString, type LocalizationKey} from '@/localization/localization'
import {useAppSelector} from '@/slices/hooks'
import RouteNames, {type RouteName} from '@/utils/routeNames'
import {screens} from './screens'
import {
  AccountStack,
  AddsAndBooksStack,
  CartStack,
  CouponsStack,
  HomeStack,
  MoreStack,
  ShopStack,
} from './stacks'
import {
  CustomTabButton,
  getTabIconAccount,
  getTabIconAddBook,
  getTabIconCart,
  getTabIconCoupon,
  getTabIconHome,
  getTabIconMore,
  getTabIconShop,
  getTabLabel,
} from './tabButtons'
import {useBottomTabs} from './useBottomTabs'

/**
 * Created once at module level. Creating it while rendering would give new component types each
 * time, and React would remount all the tabs and lose their state.
 */
const Tab = createBottomTabNavigator()

/**
 * The tests look for these strings literally, so a changed value has to be changed there as well.
 */
export const tabsTestID = {
  home: 'Tab:Home',
  shop: 'Tab:Shop',
  addsAndBooks: 'Tab:AdsAndBooks',
  coupons: 'Tab:Coupons',
  cart: 'Tab:Cart',
  myAccount: 'Tab:MyAccount',
  more: 'Tab:More',
}

/**
 * The part of the navigator's state that isActive needs: the routes in order and the position of
 * the current one.
 */
type TabState = {routes: {key: string}[]; index: number}

/**
 * A tuple, so the order matters: the rows are taken apart by position when the screens are made.
 * The label is a key, not a text, and is looked up only when the button renders.
 */
type TabRow = [
  route: RouteName,
  stack: ComponentType,
  testID: string,
  label: LocalizationKey,
  icon: (isFocused: boolean) => ReactNode,
]

/** Separate, so that only the icon re-renders when the cart count changes. */
function CartIcon({isFocused}: {isFocused: boolean}) {
  // Reading the count here, rather than in KXTabs, subscribes only this small component to it.
  const cartBadgeCount = useAppSelector(state => state.cartReducer.cartCount)
  return getTabIconCart(isFocused, cartBadgeCount)
}

/**
 * Gives the cart the same shape as the other icon functions. It returns an element instead of
 * calling the hook itself, since an icon function is called from a render callback, where hooks
 * don't belong.
 */
const getCartIcon = (isFocused: boolean) => <CartIcon isFocused={isFocused} />

/** The five tabs. The second depends on the brand, the fourth on the e-commerce switch. */
export function KXTabs() {
  // The bottom inset is added to the bar's height on Android only: an inset of 24 gives HD(70) +
  // 24. Elsewhere the height is HD(95), whatever the inset.
  const insets = useSafeAreaInsets()
  // One value drives two tabs: it chooses between cart and account, and between the labels "shop"
  // and "explore". Boolean() makes a missing value count as closed.
  const isShopOpen = Boolean(useStored(isEcommerceEnabled))
  // The hook runs on each render, even when the cart takes the account's place, because hooks must
  // be called in the same order every time.
  const accountLabel = useUserLoginStatus() ? 'tab.accountLoggedIn' : 'tab.accountNotLoggedIn'
  const {handleTabPress, showLoginModalOpen, setShowLoginModalOpen} = useBottomTabs()

  // biome-ignore format: one line per tab
  const tabs: TabRow[] = [
    [RouteNames.tabHome, HomeStack, tabsTestID.home, 'tab.home', getTabIconHome],
    isKXApp()
      ? [RouteNames.tabShop, ShopStack, tabsTestID.shop, isShopOpen ? 'tab.shop' : 'tab.explore', getTabIconShop]
      : [RouteNames.tabAdsAndBook, AddsAndBooksStack, tabsTestID.addsAndBooks, 'tab.addsAndBooks', getTabIconAddBook],
    [RouteNames.tabCoupons, CouponsStack, tabsTestID.coupons, 'tab.coupons', getTabIconCoupon],
    isShopOpen
      ? [RouteNames.tabCart, CartStack, tabsTestID.cart, 'tab.cart', getCartIcon]
      : [RouteNames.tabMyAccount, AccountStack, tabsTestID.myAccount, accountLabel, getTabIconAccount],
    [RouteNames.tabMore, MoreStack, tabsTestID.more, 'tab.more', getTabIconMore],
  ]

  // Only the cart tab gets a press listener, so the others switch at once. The modal's Suspense
  // has no fallback: while its code loads, the tabs stay visible and nothing is drawn over them.
  // The modal is mounted only while it is open, so each opening starts with fresh state.
  return (
    <>
      <Tab.Navigator
        screenOptions={({navigation, route}) => ({
          headerShown: false,
          tabBarHideOnKeyboard: isAndroid(),
          sceneStyle: isActive(navigation.getState(), route) ? undefined : outOfReach,
        })}
        // The height isn't in `tabBarStyle`, which the onboarding steps use to hide the bar and clear afterwards.
        tabBar={props => (
          <BottomTabBar {...props} style={{height: isAndroid() ? HD(70) + insets.bottom : HD(95)}} />
        )}
      >
        {tabs.map(([name, stack, testID, label, icon]) => (
          <Tab.Screen
            key={name}
            name={name}
            component={stack}
            listeners={
              name === RouteNames.tabCart
                ? ({navigation}) => ({tabPress: event => handleTabPress(event, navigation, name)})
                : undefined
            }
            options={{
              tabBarButtonTestID: testID,
              tabBarButton: button => {
                // The navigator passes the selection as an accessibility property. Comparing with
                // true makes a missing value count as not focused, and the same result picks both
                // the icon and the label style.
                const isFocused = button['aria-selected'] === true
                return (
                  <CustomTabButton
                    {...button}
                    icon={icon(isFocused)}
                    label={getTabLabel(isFocused, getLocalizedString(label))}
                  />
                )
              },
            }}
          />
        ))}
      </Tab.Navigator>
      {showLoginModalOpen && (
        <Suspense>
          <screens.KXRefreshTokenLogin
            targetScreenName={RouteNames.tabCart}
            showModalOpen
            setShowModalOpen={setShowLoginModalOpen}
          />
        </Suspense>
      )}
    </>
  )
}

/**
 * Compares keys, which are unique to a route in the navigator. With index 3, only the route whose
 * key equals that of routes[3] is active, and the other four scenes are hidden.
 */
const isActive = ({routes, index}: TabState, {key}: {key: string}) => routes[index].key === key

// In a browser the other tabs stay in the page behind the current one, where their buttons could still get the focus.
const outOfReach = {visibility: 'hidden'} as ViewStyle

/**
 * Gives the navigation a component without props to use as a screen.
 */
export const BottomTabsStackScreens = () => <KXTabs />
