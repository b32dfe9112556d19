/*
 * Builds the outermost stack, which holds the onboarding stack, the dashboard with its tabs and a
 * transparent modal. The navigator wraps each of them in MainFrame, which adds a loading screen,
 * and through ScreenFrame an error boundary. The custom router lets `navigate` return to a route
 * that is already open instead of adding it a second time.
 */
import {useIsFocused} from '@react-navigation/native'
import {StyleSheet, View} from 'react-native'
import {inertWhen} from '@/platform/inert'
import RouteNames from '@/utils/routeNames'
import {BottomTabsStackScreens} from './KXTabs'
import {LoadingScreen} from './LoadingScreen'
import {returnToOpenRoutes, ScreenFrame, type ScreenFrameProps, Stack} from './Stack'
import {screens} from './screens'
import {OnboardingStackScreen} from './stacks'

/** The tabs stay visible behind the stories. */
function MainFrame(props: ScreenFrameProps) {
  // A covered screen stays mounted, and behind a transparent modal it is even visible, so it is
  // made inert while another route has the focus.
  const isFocused = useIsFocused()
  return (
    <View style={styles.frame} {...inertWhen(!isFocused)}>
      <ScreenFrame {...props} fallback={<LoadingScreen isModal />} />
    </View>
  )
}

/** The app always starts in the onboarding stack, whose first screen decides what opens next. */
export function MainStackScreen() {
  return (
    <Stack.Navigator
      initialRouteName={RouteNames.onBoardingStack}
      screenLayout={props => <MainFrame {...props} />}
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

const styles = StyleSheet.create({frame: {flex: 1}})
