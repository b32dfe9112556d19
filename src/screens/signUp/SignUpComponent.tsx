import {ScrollView, StyleSheet, View} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {KXGuestAlert} from '../../components/alerts/KXGuestAlert'
import KXButton from '../../components/buttons/KXButton'
import {KXAppHeader} from '../../components/headers/KXAppHeader'
import {ViewDivider} from '../../components/layout/ViewDivider'
import {BusyWindow} from '../../components/organisms/passwordField/BusyWindow'
import PasswordComponent from '../../components/organisms/passwordField/PasswordComponent'
import {Text} from '../../components/text/Text'
import {KXErrorView} from '../../components/toasts/KXErrorView'
import {Core, readColor} from '../../components/tokens/colors'
import {HD, WD} from '../../components/tokens/scaling'
import {KXStyle} from '../../components/tokens/textPresets'
import {getLocalizedString} from '../../localization/localization'
import {KeyboardArea} from '../../platform/KeyboardArea'
import {isAppZV} from '../../utils/brand'
import {EmployeeIDComponent} from './EmployeeIDComponent'
import {SignUpFields} from './SignUpFields'
import {UserConsentComponent} from './UserConsentComponent'
import type {SignUp} from './useSignUpComponent'

export function SignUpComponent(signUp: SignUp) {
  const {form, formFocus, associate} = signUp
  return (
    <View style={styles.page}>
      <KXAppHeader
        isSignUp
        showBackIcon
        onBackPress={signUp.onbackPress}
        showRightTitle
        isLinkText
        rightTitle={getLocalizedString('signUP.continueAsguest')}
        onTitlePress={isAppZV() ? signUp.navigateToNotificationHandler : signUp.handleGuestAlertVisibility}
        showDivider
      />
      {signUp.showAlert && (
        <KXGuestAlert
          signupClick={signUp.navigateToSignUpHandler}
          continueAsGuestClick={signUp.navigateToNotificationHandler}
          guestAlertVisibility={signUp.handleGuestAlertVisibility}
        />
      )}
      <KeyboardArea style={styles.body}>
        <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.body}>
          <ScrollView {...formFocus.scrolling} keyboardShouldPersistTaps="handled">
            <View ref={formFocus.column} style={styles.column}>
              <Heading onLoginPress={signUp.onLoginPress} />
              {signUp.apiErrorMessage !== '' && (
                <View {...formFocus.partOf('banner')}>
                  <KXErrorView message={signUp.apiErrorMessage} />
                </View>
              )}
              <SignUpFields {...signUp} />
              <View {...formFocus.partOf('password')}>
                <PasswordComponent
                  {...formFocus.inputOf('password')}
                  setUserPassword={password => signUp.change({password})}
                  showPasswordError={signUp.isFailing('password')}
                  setShowPasswordError={isShown => signUp.setErrorOn('password', isShown)}
                />
              </View>
              <ViewDivider style={styles.divider} />
              <View {...formFocus.partOf('terms')}>
                <UserConsentComponent {...signUp} />
              </View>
              {form.isAssociate && (
                <View {...formFocus.partOf('associateId')}>
                  <EmployeeIDComponent
                    {...formFocus.inputOf('associateId')}
                    {...associate}
                    id={form.iamAssociateCode}
                    lastName={form.lastName}
                    setUserEmployeeID={iamAssociateCode => signUp.change({iamAssociateCode})}
                  />
                </View>
              )}
              <KXButton
                type="emphasisBrand"
                size="medium"
                title={getLocalizedString('signUP.createAccount')}
                onPress={signUp.handleCreateAccountPress}
                textStyle={[isAppZV() ? KXStyle.preset06 : KXStyle.preset06_bold, styles.buttonTitle]}
                testID="KXSignUp:CreateAccountButton"
              />
            </View>
          </ScrollView>
        </SafeAreaView>
      </KeyboardArea>
      <BusyWindow isShown={signUp.isLoading} />
    </View>
  )
}

function Heading({onLoginPress}: {onLoginPress: () => void}) {
  return (
    <View style={styles.headings}>
      <Text accessibilityRole="header" style={KXStyle.preset03_bold} testID="KXSignUp:Heading">
        {getLocalizedString('signUP.signUpHeading')}
      </Text>
      <Text style={KXStyle.preset08} testID="KXSignUp:SubHeading">
        {`${getLocalizedString('signUP.signupSubheading')} `}
        <Text onPress={onLoginPress} style={styles.link} testID="KXSignUp:LoginCTA">
          {getLocalizedString('signUP.logIn').trim()}
        </Text>
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: readColor(Core.white)},
  body: {flex: 1},
  column: {paddingHorizontal: WD(20), paddingVertical: HD(24), gap: HD(20)},
  headings: {gap: HD(8)},
  link: {...KXStyle.preset08_bold, textDecorationLine: 'underline'},
  divider: {height: HD(1), marginVertical: 0, backgroundColor: readColor(Core.Common.ruleLine)},
  buttonTitle: {color: readColor(Core.white)},
})
