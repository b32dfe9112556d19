/*
 * Lays out the sign-up form as one scrolling column and holds no state of its own: values, errors
 * and handlers all arrive in the `signUp` object. Sections that the form may need to scroll to sit
 * in a view registered with `formFocus` under a part name. Inputs write back through
 * `signUp.change`, and the button at the bottom hands control to `handleCreateAccountPress`.
 */
import {ScrollView, StyleSheet, View} from 'react-native'
import {ViewDivider} from '@/components/layout/ViewDivider'
import {MainButton} from '@/components/organisms/form/MainButton'
import {SignUpFrame} from '@/components/organisms/form/SignUpFrame'
import PasswordComponent from '@/components/organisms/passwordField/PasswordComponent'
import {Text} from '@/components/text/Text'
import {KXErrorView} from '@/components/toasts/KXErrorView'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import {EmployeeIDComponent} from './EmployeeIDComponent'
import {SignUpFields} from './SignUpFields'
import {UserConsentComponent} from './UserConsentComponent'
import type {SignUp} from './useSignUpComponent'

/**
 * The associate section is mounted only while `form.isAssociate` is true, and it gets the last
 * name because the id is checked against it. Its `id`, `lastName` and `setUserEmployeeID` come
 * after the spread of `associate`, so they win over props of the same name.
 */
export function SignUpComponent(signUp: SignUp) {
  const {form, formFocus, associate} = signUp
  // This ref has to sit on the scroll view's only child. Part positions are measured against it,
  // so a measured y can be used as a scroll offset. While the ref is empty, `formFocus` doesn't
  // scroll.
  const {column} = formFocus
  return (
    <SignUpFrame
      {...signUp}
      onGuestPress={() =>
        isAppZV() ? signUp.navigateToNotificationHandler() : signUp.handleGuestAlertVisibility(true)
      }
    >
      <ScrollView {...formFocus.scrolling} keyboardShouldPersistTaps="handled">
        <View ref={column} style={styles.column}>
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
          <MainButton
            title={getLocalizedString('signUP.createAccount')}
            onPress={signUp.handleCreateAccountPress}
            testID="KXSignUp:CreateAccountButton"
          />
        </View>
      </ScrollView>
    </SignUpFrame>
  )
}

/**
 * The link is a `Text` inside the sentence, so it wraps with the words before it. The space is
 * added outside the link and the link text is trimmed, which keeps the underline to the words.
 */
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

/**
 * `gap` already puts HD(20) between neighbours, so the divider sets its vertical margin to 0.
 */
const styles = StyleSheet.create({
  column: {paddingHorizontal: WD(20), paddingVertical: HD(24), gap: HD(20)},
  headings: {gap: HD(8)},
  link: {...KXStyle.preset08_bold, textDecorationLine: 'underline'},
  divider: {height: HD(1), marginVertical: 0, backgroundColor: readColor(Core.Common.ruleLine)},
})
