import RouteNames from '../utils/routeNames'
import {BottomTabsStackScreens} from './KXTabs'
import {returnToOpenRoutes, ScreenFrame, Stack} from './Stack'
import {screens} from './screens'
import {OnboardingStackScreen} from './stacks'

/** Every start begins in the onboarding stack, whose first screen decides where the shopper goes. */
export function MainStackScreen() {
  return (
    <Stack.Navigator
      initialRouteName={RouteNames.onBoardingStack}
      // Nothing covers the screen beneath while the stories load.
      screenLayout={ScreenFrame}
      screenOptions={{headerShown: false}}
      UNSTABLE_router={returnToOpenRoutes as never}
    >
      <Stack.Screen name={RouteNames.onBoardingStack} component={OnboardingStackScreen} />
      <Stack.Screen
        name={RouteNames.dashboard}
        component={BottomTabsStackScreens}
        options={{gestureEnabled: false}}
      />
      <Stack.Screen
        name={RouteNames.whatsNewScreen}
        component={screens.WhatsNewScreen}
        options={{presentation: 'transparentModal', animation: 'slide_from_bottom'}}
      />
    </Stack.Navigator>
  )
}
