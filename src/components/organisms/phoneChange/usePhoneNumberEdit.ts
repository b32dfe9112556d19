import {useState} from 'react'
import {useIsLeaving} from '@/hooks/useIsLeaving'
import {useAppSelector} from '@/slices/hooks'
import {useUpdatePhoneNumber} from './useUpdatePhoneNumber'
import {useVerifyMobileNumber} from './useVerifyMobileNumber'

export type PhoneNumberEditProps = {
  closeModal: () => void
  /** Called at the end of a successful change. */
  onUpdate?: (isSuccess: boolean, title: string, message?: string) => void
  /** Either of the two gives the first step the style of the text update settings. */
  isEditPhone?: boolean
  isAddPhone?: boolean
  /** After a successful change, calls `closeModal` and sends the text opt-in event. */
  isSmsOptInScreen?: boolean
}

/** The state and requests of `PhoneNumberEdit`, for the component that renders its sheet. */
export const usePhoneNumberEdit = (props: PhoneNumberEditProps) => {
  const isEditMobileScreen = useAppSelector(state => state.updateUserReducer.isEditMobileScreen)
  const [isCodeStep, setIsCodeStep] = useState(isEditMobileScreen)
  // The reset ends the code step, but it must stay rendered while the sheet slides out.
  const isLeaving = useIsLeaving()
  if (isCodeStep !== isEditMobileScreen && !isLeaving) setIsCodeStep(isEditMobileScreen)

  const numberStep = useUpdatePhoneNumber(props)
  const codeStep = useVerifyMobileNumber(props)
  return {isCodeStep, numberStep, codeStep}
}
