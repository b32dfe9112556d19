/*
 * Renders the top of the home page in one of two forms, chosen by the login status. A signed-in
 * shopper gets a single line with the greeting and the first name, while a guest gets a title, a
 * subtitle and two buttons. Each button reports its press to analytics and then navigates to its
 * screen.
 */
import {StyleSheet, View} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useNavigation} from '@/hooks/useNavigation'
import {useProfile, useUserLoginStatus} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {buttonName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'

/** Kovex's greeting or, for a guest, the buttons to log in and to create an account. */
export function HomeHeaderComponent() {
  const navigation = useNavigation()
  const isSignedIn = useUserLoginStatus()
  // The profile is read separately from the login status and may be absent or lack a name. The
  // empty string keeps the word "undefined" out of the greeting.
  const firstName = useProfile()?.firstName ?? ''

  // This early return must stay below the hooks, which have to run in the same order when the
  // shopper logs in or out.
  if (isSignedIn) {
    const hi = getLocalizedString('Hi')
    return (
      <Text
        accessibilityRole="header"
        accessibilityLabel={`${hi}${firstName}`}
        numberOfLines={1}
        style={styles.greeting}
        testID="Header:Title"
      >
        {`${hi} ${firstName}`}
      </Text>
    )
  }

  // Reports the press before the navigation starts, as `createAccount` does with its own button
  // name.
  const logIn = () => {
    GAManager.trackButtonClick(buttonName.LOGIN)
    navigation.navigate(RouteNames.login)
  }
  const createAccount = () => {
    GAManager.trackButtonClick(buttonName.CREATE_ACCOUNT)
    navigation.navigate(RouteNames.signUp)
  }

  // Guests see two levels of emphasis: logging in is a wide button, and creating an account is
  // styled as a link below it.
  return (
    <View style={styles.guest}>
      <Text accessibilityRole="header" style={styles.title} testID="Header:GuestTitle">
        {getLocalizedString('Home.guestHeaderTitle')}
      </Text>
      <Text style={styles.subtitle} testID="Header:GuestSubTitle">
        {getLocalizedString('Home.guestHeaderSubtitle')}
      </Text>
      <KXButton
        type="emphasisBrand"
        size="small"
        title={getLocalizedString('login')}
        onPress={logIn}
        style={styles.logIn}
        testID="HeaderLoginTitle:Login"
      />
      <KXButton
        type="emphasisLink"
        size="small"
        title={getLocalizedString('signUP.createAccount')}
        onPress={createAccount}
        textStyle={KXStyle.preset08_bold}
        testID="HeaderCreateAccountTitle:CreateAccount"
      />
    </View>
  )
}

/**
 * The button's top margin adds to the `gap` of its parent, so HD(4) + HD(8) separate it from the
 * subtitle, while the other children are only HD(4) apart. The greeting is limited to one line, so
 * a long name is cut off instead of pushing the page down.
 */
const styles = StyleSheet.create({
  greeting: {...KXStyle.preset05_bold, paddingTop: HD(12), paddingBottom: HD(16), paddingHorizontal: WD(20)},
  guest: {alignItems: 'center', gap: HD(4), paddingVertical: HD(8)},
  title: {...KXStyle.preset04_bold, textAlign: 'center', paddingHorizontal: WD(20)},
  subtitle: {
    ...KXStyle.preset06,
    textAlign: 'center',
    paddingHorizontal: WD(20),
    color: readColor(Core.Neutral.n80),
  },
  logIn: {width: '89%', marginTop: HD(8)},
})
