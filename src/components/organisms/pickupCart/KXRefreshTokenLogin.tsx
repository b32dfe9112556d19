/*
 * Draws the password sheet and leaves its behaviour to `useRefreshTokenComponent`, which supplies
 * the values to show and the handlers for typing, signing in, recovery and closing. The outer
 * component decides whether the sheet exists at all, the inner one runs the hook. Whether it is
 * open belongs to the caller: the sheet closes by calling `setShowModalOpen(false)` and waits for
 * the prop to change.
 */
import {StyleSheet} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import KXSecureTextInput from '@/components/inputs/KXSecureTextInput'
import {KXLoader} from '@/components/loader/KXLoader'
import {BottomSheet} from '@/components/sheet/BottomSheet'
import {SheetHeader} from '@/components/sheet/SheetHeader'
import {SheetSlot} from '@/components/sheet/SheetSlot'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {type KXRefreshTokenLoginProps, useRefreshTokenComponent} from './useRefreshTokenComponent'

/** Asks a signed-in shopper for the password when the token for cart and orders is gone. */
export function KXRefreshTokenLogin(props: KXRefreshTokenLoginProps) {
  // `OpenSheet` is mounted only while the flag is true, so the password, the error and the
  // remembered earlier sign-in start afresh at each opening. Keeping it mounted and hidden would
  // let an old password reappear and a sign-in resume behind a closed sheet.
  return <SheetSlot>{props.showModalOpen && <OpenSheet {...props} />}</SheetSlot>
}

/**
 * Given as `onBack`, it does nothing, so going back leaves the caller's flag unchanged.
 */
const stayOpen = () => undefined

/**
 * The close button in the header runs `handleCloseClick`, which also tracks an event, while the
 * sheet's own `onClose` just clears the flag. The login button and the keyboard's submit key share
 * one handler, which ignores presses while the loader shows, so neither has to be disabled.
 */
function OpenSheet(props: KXRefreshTokenLoginProps) {
  const {
    emailID,
    password,
    errorMsg,
    showPasswordError,
    showLoader,
    passwordHandler,
    handleForgetPasswordClick,
    handleLoginClick,
    handleCloseClick,
    currentRef,
  } = useRefreshTokenComponent(props)
  // Used twice, as the visible header and as the accessibility label of the sheet.
  const title = getLocalizedString('refreshTokenLogin.header')

  return (
    <BottomSheet
      visible
      accessibilityLabel={title}
      onClose={() => props.setShowModalOpen(false)}
      closeOnBackdrop={false}
      onBack={stayOpen}
      header={
        <SheetHeader
          title={title}
          titleTestID="KXRefreshTokenLogin:Header"
          closeTestID="KXRefreshTokenLogin:Close"
          closeHint="Close Icon"
          onClose={handleCloseClick}
        />
      }
      contentStyle={styles.content}
      testID="KXRefreshTokenLogin:Sheet"
    >
      <Text style={KXStyle.preset07} testID="KXRefreshTokenLogin:Title">
        {getLocalizedString('refreshTokenLogin.title')}
      </Text>
      <Text style={styles.label} testID="KXRefreshTokenLogin:EmailLabel">
        {getLocalizedString('email')}
      </Text>
      <Text style={KXStyle.preset06} testID="KXRefreshTokenLogin:Email">
        {emailID}
      </Text>
      <Text style={styles.label} testID="KXRefreshTokenLogin:PasswordLabel">
        {getLocalizedString('password')}
      </Text>
      <KXSecureTextInput
        accessibilityLabel={errorMsg}
        autoComplete="current-password"
        currentRef={currentRef}
        value={password}
        onChangeText={passwordHandler}
        onSubmitEditing={handleLoginClick}
        containerStyle={showPasswordError && styles.refusedField}
      />
      {showPasswordError && (
        <Text accessibilityRole="alert" style={styles.error} testID="KXRefreshTokenLogin:Error">
          {errorMsg}
        </Text>
      )}
      <KXButton
        type="emphasisBrand"
        size="medium"
        title={getLocalizedString('login')}
        onPress={handleLoginClick}
        style={styles.login}
        testID="KXRefreshTokenLogin:LoginButton"
      />
      <KXButton
        type="emphasisLink"
        size="small"
        title={getLocalizedString('forgotPassword')}
        onPress={handleForgetPasswordClick}
        style={styles.forgot}
        testID="KXRefreshTokenLogin:ForgotPassword"
      />
      {showLoader && <KXLoader testID="KXRefreshTokenLogin:Loader" />}
    </BottomSheet>
  )
}

/**
 * `refusedField` is applied only with an error. Otherwise the expression gives false, which React
 * Native treats as no style.
 */
const styles = StyleSheet.create({
  content: {paddingHorizontal: WD(20), paddingVertical: HD(16)},
  label: {...KXStyle.preset08_bold, marginTop: HD(16), marginBottom: HD(4)},
  refusedField: {borderWidth: WD(2), borderColor: readColor(Core.Support.error)},
  error: {...KXStyle.preset08, marginTop: HD(4), color: readColor(Core.Support.error)},
  login: {marginTop: HD(24)},
  forgot: {alignSelf: 'center', marginTop: HD(8)},
})
