import {View} from 'react-native'
import {KXAppHeader} from '../../components/headers/KXAppHeader'
import {FormPage} from '../../components/organisms/form/FormPage'
import {MainButton} from '../../components/organisms/form/MainButton'
import {Text} from '../../components/text/Text'
import {getLocalizedString} from '../../localization/localization'
import {formStyles} from './formStyles'

export const ChangePasswordConfirmTestID = {
  PasswordTitle: 'ChangePasswordConfirm:Title',
  PasswordSuccess: 'ChangePasswordConfirm:Success',
  ReturnToLogin: 'ChangePasswordConfirm:ReturnToLogin',
}

export function ChangePasswordConfirmComponent({returnToLogin}: {returnToLogin: () => void}) {
  const title = getLocalizedString('changePassword.changePasswordHeading')
  const message = getLocalizedString('changePassword.passwordChangedSuccess')
  const buttonTitle = getLocalizedString('returnToLogIn')
  return (
    <FormPage header={<KXAppHeader showRightIcon onRightIconPress={returnToLogin} showDivider />}>
      <Text
        accessibilityLabel={title}
        accessibilityRole="header"
        style={formStyles.title}
        testID={ChangePasswordConfirmTestID.PasswordTitle}
      >
        {title}
      </Text>
      <Text
        accessibilityLabel={message}
        style={formStyles.text}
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
