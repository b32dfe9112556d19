import {type ReactElement, Suspense} from 'react'
import RouteNames from '../utils/routeNames'
import {BottomTabsStackScreens} from './KXTabs'
import {returnToOpenRoutes, Stack} from './Stack'
import {screens} from './screens'
import {OnboardingStackScreen} from './stacks'

/** Nothing covers the screen beneath while the stories load. */
const Frame = ({children}: {children: ReactElement}) => <Suspense>{children}</Suspense>

/** Every start begins in the onboarding stack, whose first screen decides where the shopper goes. */
export function MainStackScreen() {
  return (
    <Stack.Navigator
      initialRouteName={RouteNames.onBoardingStack}
      screenLayout={Frame}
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
