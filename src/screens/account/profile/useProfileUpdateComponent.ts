/*
 * Holds the texts and errors of the edit form and saves them. A save first runs the rules of the
 * fields concerned and sends nothing if one fails. Profile fields then go to `useProfileUpdate`
 * and passwords to `usePasswordChange`; both report through `onUpdate`, upon which the screen
 * closes the form.
 */
import {useRef, useState} from 'react'
import type {TextInput} from 'react-native'
import {ProfileFields} from '@/components/layout/labels'
import {isAppZV} from '@/config/brand'
import {useProfileUpdate} from '@/hooks/useProfileUpdate'
import {getLocalizedString} from '@/localization/localization'
import {readProfile} from '@/localStorage/profile'
import {ERROR_TOKEN} from '@/utils/constants/coupons'
import {phoneNumberFormat} from '@/utils/formats'
import {
  type FieldErrors,
  type FieldName,
  type FieldTexts,
  findErrors,
  profileKinds,
  textsOf,
} from './fieldRules'
import {usePasswordChange} from './usePasswordChange'

export type ProfileUpdateProps = {
  /** The part of the profile to edit: a label from `ProfileFields`. */
  title: string
  /** The values that the server rejected last time, shown for correction instead of the stored ones. */
  refusedTexts?: FieldTexts
  closeModal: () => void
  /**
   * `refusedTexts` comes only with a failed save of profile fields.
   */
  onUpdate: (isSuccess: boolean, title: string, message?: string, refusedTexts?: FieldTexts) => void
}

export const useProfileUpdateComponent = ({title, refusedTexts, onUpdate}: ProfileUpdateProps) => {
  // The initial value is computed once, on mounting, so a later change of the stored profile
  // doesn't overwrite what is being typed.
  const [texts, setTexts] = useState(() => refusedTexts ?? textsOf(readProfile()))
  const [errors, setErrors] = useState<FieldErrors>({})
  const associateErrorRef = useRef<TextInput>(null)
  const errorHeading = getLocalizedString('profileAlert.errorHeading')

  const profile = useProfileUpdate({
    onSaved: ({cid, shopperToken}) => {
      if (cid && shopperToken === ERROR_TOKEN) return
      const message = isAppZV()
        ? 'profileUpdate.profileUpdateSuccessMessage'
        : 'phoneNumberEdit.updatedSuccessfully'
      onUpdate(true, 'Profile Update', getLocalizedString(message))
    },
    onFailed: error => {
      // Hands over the texts as typed, because this state is gone once the sheet closes.
      if (error && typeof error === 'string') onUpdate(false, errorHeading, error, texts)
    },
  })
  const password = usePasswordChange({
    onChanged: message => onUpdate(true, getLocalizedString('profileUpdate.passwordChanged'), message),
    // No texts are passed on, so after a refusal the password fields start empty again.
    onRefused: message => onUpdate(false, errorHeading, message),
  })
  const {isPasswordVerified} = password
  const isLoading = profile.isBusy || password.isBusy

  // Shows the errors found, replacing those of the last check, and returns true if there are none.
  const holds = (names: FieldName[]) => {
    const found = findErrors(names, texts)
    setErrors(found)
    if (found.associateID) associateErrorRef.current?.focus()
    return Object.keys(found).length === 0
  }

  const savePassword = () => {
    // Checks only the field of the current step. In the first step the new password is still empty
    // and would fail its rule.
    if (!holds([isPasswordVerified ? 'newPassword' : 'currentPassword'])) return
    // The current password is still in `texts` from the first step, and the request needs both.
    if (isPasswordVerified) password.change(texts.currentPassword, texts.newPassword)
    else password.verify(texts.currentPassword)
  }

  const saveProfile = () => {
    // The title must be a key of `profileKinds`. The password has no entry there, so `onSaveClick`
    // has to branch off before this.
    const {names, getChanges} = profileKinds[title]
    // False if a rule failed, undefined if the date of birth was turned down; nothing is sent in
    // either case.
    const changes = holds(names) && getChanges(texts)
    if (changes) profile.saveFields(changes)
  }

  return {
    isPasswordVerified,
    isLoading,
    associateErrorRef,
    /** The props of a field. */
    fieldOf: (name: FieldName) => ({
      value: texts[name],
      errorMsg: getLocalizedString(errors[name]),
      // The phone number is reformatted with each change. Typing clears the error of this field
      // only, and the next save checks it again.
      valueHandler: (text: string) => {
        setTexts(all => ({...all, [name]: name === 'phoneNumber' ? phoneNumberFormat(text) : text}))
        setErrors(all => ({...all, [name]: undefined}))
      },
    }),
    onSaveClick: () => {
      // Ignores taps while a request is running, so that a double tap doesn't send the change
      // twice.
      if (isLoading) return
      if (title === ProfileFields.changePassword) savePassword()
      else saveProfile()
    },
  }
}

export type ProfileEditor = ReturnType<typeof useProfileUpdateComponent>
