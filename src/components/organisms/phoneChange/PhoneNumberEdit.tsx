import {View} from 'react-native'
import {UpdatePhoneNumber} from './UpdatePhoneNumber'
import type {usePhoneNumberEdit} from './usePhoneNumberEdit'
import {VerifyMobileNumber} from './VerifyMobileNumber'

/** Changes or adds the profile's phone number in two steps: the number, then the code that was texted to it. */
export function PhoneNumberEdit({isCodeStep, numberStep, codeStep}: ReturnType<typeof usePhoneNumberEdit>) {
  return (
    <View testID="ProfileUpdateComponent:phoneNumber">
      {isCodeStep ? <VerifyMobileNumber {...codeStep} /> : <UpdatePhoneNumber {...numberStep} />}
    </View>
  )
}
