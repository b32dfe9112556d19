import {useState} from 'react'
import {View} from 'react-native'
import {useAppSelector} from '@/slices/hooks'
import {UpdatePhoneNumber} from './UpdatePhoneNumber'
import type {PhoneNumberEditProps} from './usePhoneNumberEdit'
import {VerifyMobileNumber} from './VerifyMobileNumber'

/** Changes or adds the profile's phone number in two steps: the number, then the code that was texted to it. */
export function PhoneNumberEdit(props: PhoneNumberEditProps) {
  const isEditMobileScreen = useAppSelector(state => state.updateUserReducer.isEditMobileScreen)
  // The reset ends the code step, but it must stay rendered while the sheet slides out.
  const [isCodeStep, setIsCodeStep] = useState(isEditMobileScreen)
  if (isEditMobileScreen && !isCodeStep) setIsCodeStep(true)

  return (
    <View testID="ProfileUpdateComponent:phoneNumber">
      {isCodeStep ? <VerifyMobileNumber {...props} /> : <UpdatePhoneNumber {...props} />}
    </View>
  )
}
