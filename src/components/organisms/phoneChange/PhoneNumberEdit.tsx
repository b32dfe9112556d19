import {useState} from 'react'
import {View} from 'react-native'
import {useAppSelector} from '@/slices/hooks'
import {UpdatePhoneNumber} from './UpdatePhoneNumber'
import type {PhoneNumberEditProps} from './usePhoneNumberEdit'
import {VerifyMobileNumber} from './VerifyMobileNumber'

/** Changes or adds the profile's phone number: first the number, then the code that was texted to it. */
export function PhoneNumberEdit(props: PhoneNumberEditProps) {
  const isEditMobileScreen = useAppSelector(state => state.updateUserReducer.isEditMobileScreen)
  // The code step stays while the sheet slides out after the reset.
  const [isCodeStep, setIsCodeStep] = useState(isEditMobileScreen)
  if (isEditMobileScreen && !isCodeStep) setIsCodeStep(true)

  return (
    <View testID="ProfileUpdateComponent:phoneNumber">
      {isCodeStep ? <VerifyMobileNumber {...props} /> : <UpdatePhoneNumber {...props} />}
    </View>
  )
}
