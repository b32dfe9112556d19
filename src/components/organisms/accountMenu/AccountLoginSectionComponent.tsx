/*
 * Shows a heading, an explanation and two buttons, which lead to the login and sign-up screens.
 * `isCartScreen` selects both the texts and the parameters that tell the next screen where the
 * guest came from. `isAppZV()` separately changes the look and wording of the buttons. Each press
 * is tracked before it navigates.
 */
import {StyleSheet, View} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {buttonName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'

/** Asks a guest to sign in or to create an account. */
export function AccountLoginSectionComponent({isCartScreen = false}: {isCartScreen?: boolean}) {
  const navigation = useNavigation()
  // The prefix of two localization keys, so both groups need a `heading` and a `description`. On
  // the cart screen the title is read from `guestUserCartTab.heading`.
  const texts = isCartScreen ? 'guestUserCartTab' : 'accountLoginSection'

  // Login gets exactly one origin flag: `isComingFromCart` from the cart, otherwise
  // `isComingFromAccount`.
  const logIn = () => {
    GAManager.trackButtonClick(buttonName.LOGIN)
    navigation.navigate(
      RouteNames.login,
      isCartScreen ? {isComingFromCart: true} : {isComingFromAccount: true},
    )
  }
  // Unlike login, sign-up gets no parameters outside the cart, so it can't tell the account screen
  // from any other origin.
  const signUp = () => {
    GAManager.trackButtonClick(buttonName.SIGN_UP)
    navigation.navigate(RouteNames.signUp, isCartScreen ? {isComingFromCart: true} : undefined)
  }

  // If `isAppZV()` holds, a separate text precedes the sign-up link. Otherwise the link stands
  // alone with a text of its own, which is the same on the cart screen.
  return (
    <View style={styles.box}>
      <Text accessibilityRole="header" style={KXStyle.preset04_bold} testID="AccountLoginSection:Title">
        {getLocalizedString(`${texts}.heading`)}
      </Text>
      <Text style={styles.instruction} testID="AccountLoginSection:Instruction">
        {getLocalizedString(`${texts}.description`)}
      </Text>
      <KXButton
        type="emphasisBold"
        size="medium"
        title={getLocalizedString('login')}
        onPress={logIn}
        style={isAppZV() && styles.fillZV}
        testID="AccountLoginSection:SignInLink"
      />
      <View style={styles.signUp}>
        {isAppZV() && (
          <Text style={KXStyle.preset07} testID="AccountLoginDoNotHaveAccountLabel:Instruction">
            {getLocalizedString('dontHaveAccount')}
          </Text>
        )}
        <KXButton
          type="emphasisLink"
          size="medium"
          title={getLocalizedString(isAppZV() ? 'SignUp' : 'accountLoginSection.DontHaveAccountCreateOne')}
          onPress={signUp}
          style={styles.link}
          textStyle={styles.linkText}
          testID="AccountLoginSection:DontHaveAccountLink"
        />
      </View>
    </View>
  )
}

/**
 * The sign-up row wraps, so a link that doesn't fit beside the text moves below it, and `maxWidth`
 * keeps a long link within the box.
 */
const styles = StyleSheet.create({
  box: {
    marginHorizontal: WD(20),
    marginTop: HD(20),
    marginBottom: HD(8),
    padding: WD(20),
    paddingBottom: HD(8),
    borderRadius: WD(8),
    backgroundColor: readColor(Core.Neutral.n15),
  },
  instruction: {...KXStyle.preset07, marginTop: HD(8), marginBottom: HD(16)},
  fillZV: {backgroundColor: readColor(Core.Primary.p70)},
  signUp: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: HD(4),
  },
  link: {maxWidth: '100%', paddingHorizontal: WD(6), paddingVertical: HD(12)},
  linkText: {...KXStyle.preset07, color: readColor(Core.Support.informationLink), textAlign: 'center'},
})
