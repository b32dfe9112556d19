/*
 * Shows one heading and, below it, one of two sets of actions. A signed-in shopper gets the reason
 * and a button that opens the profile; anyone else gets buttons to log in or create an account.
 * The component holds no state: the flag alone decides, and the guest's buttons report a click and
 * then navigate.
 */
import {StyleSheet, View} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {openProfileToComplete} from '@/components/organisms/couponClip/showIncompleteProfilePrompt'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {buttonName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'

/** Invites a guest to log in, and a shopper without a phone number to complete the profile. */
export function CouponsGuestNonLoginComponent({
  isIncompleteProfileLoggedIn,
}: {
  /**
   * The caller must make sure that the shopper is signed in. With true, the log-in buttons aren't
   * rendered, so a guest would have no way to log in from this panel.
   */
  isIncompleteProfileLoggedIn: boolean
}) {
  const navigation = useNavigation()

  // The click is reported first, while this screen is still the current one.
  const logIn = () => {
    GAManager.trackButtonClick(buttonName.LOGIN)
    navigation.navigate(RouteNames.login)
  }
  const signUp = () => {
    GAManager.trackButtonClick(buttonName.SIGN_UP)
    navigation.navigate(RouteNames.signUp)
  }

  return (
    <View testID="LoginGuestContainerTestId" style={styles.panel}>
      <Text style={styles.heading}>{getLocalizedString('Home.guestHeaderSubtitle')}</Text>
      {isIncompleteProfileLoggedIn ? (
        <>
          <Text style={styles.reason}>
            {getLocalizedString('profileUpdate.completeYourProfileDescription')}
          </Text>
          <KXButton
            testID="CompleteProfileGuestButtonTestId"
            type="emphasisBrand"
            size="small"
            title={getLocalizedString('profileUpdate.completeYourProfile')}
            onPress={() => openProfileToComplete(navigation)}
          />
        </>
      ) : (
        <View style={styles.buttons}>
          <KXButton
            testID="LoginGuestButtonTestId"
            type="emphasisBrand"
            size="small"
            title={getLocalizedString('login')}
            onPress={logIn}
          />
          <KXButton
            testID="CreateAccountGuestTestId"
            type="emphasisLink"
            size="small"
            title={getLocalizedString('signUP.createAccount')}
            onPress={signUp}
          />
        </View>
      )}
    </View>
  )
}

/**
 * The negative margin of `buttons` takes back part of the panel's bottom padding. The profile
 * button isn't in that group and keeps the full padding.
 */
const styles = StyleSheet.create({
  panel: {gap: HD(16), padding: WD(20)},
  heading: {...KXStyle.preset05_bold, textAlign: 'center', color: readColor(Core.Support.brandEmphasis)},
  reason: {...KXStyle.preset08, textAlign: 'center'},
  buttons: {gap: HD(4), marginBottom: HD(-8)},
})
