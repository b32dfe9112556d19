/*
 * Tells the shopper that the password has been changed, with a success icon, a title, a message
 * and a button. It keeps no state; the parent supplies the one action.
 */
import {View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {KXAppHeader} from '@/components/headers/KXAppHeader'
import {FormPage} from '@/components/organisms/form/FormPage'
import {MainButton} from '@/components/organisms/form/MainButton'
import {Text} from '@/components/text/Text'
import {getLocalizedString} from '@/localization/localization'
import {formStyles} from './formStyles'

export const ChangePasswordConfirmTestID = {
  PasswordTitle: 'ChangePasswordConfirm:Title',
  PasswordSuccess: 'ChangePasswordConfirm:Success',
  ReturnToLogin: 'ChangePasswordConfirm:ReturnToLogin',
}

/**
 * The header's close icon and the button both call `returnToLogin`, and the header shows no back
 * icon, so either control on this page leads to the same place.
 */
export function ChangePasswordConfirmComponent({returnToLogin}: {returnToLogin: () => void}) {
  // Each string is looked up once because it serves twice, as the visible text and as its
  // accessibility label; that way the two can't drift apart. The title uses the same key as the
  // heading of the change form.
  const title = getLocalizedString('changePassword.changePasswordHeading')
  const message = getLocalizedString('changePassword.passwordChangedSuccess')
  const buttonTitle = getLocalizedString('returnToLogIn')
  return (
    <FormPage header={<KXAppHeader showRightIcon onRightIconPress={returnToLogin} showDivider />}>
      <View style={formStyles.finished}>
        <Icons.OrderSuccessIcon width={96} height={96} />
      </View>
      <Text
        accessibilityLabel={title}
        accessibilityRole="header"
        style={[formStyles.title, formStyles.centered]}
        testID={ChangePasswordConfirmTestID.PasswordTitle}
      >
        {title}
      </Text>
      <Text
        accessibilityLabel={message}
        style={[formStyles.text, formStyles.centered]}
        testID={ChangePasswordConfirmTestID.PasswordSuccess}
      >
        {message}
      </Text>
      <View style={formStyles.lowerButton}>
        <MainButton
          title={buttonTitle}
          accessibilityLabel={buttonTitle}
          onPress={returnToLogin}
          testID={ChangePasswordConfirmTestID.ReturnToLogin}
        />
      </View>
    </FormPage>
  )
}
