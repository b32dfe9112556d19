/*
 * Chooses the inputs for the part of the profile being edited and ties them to the editor's state.
 * `fieldOf(name)` supplies the props that connect a field to the form, and the cases here add the
 * label, the keyboard and the limits. Nothing is stored or sent from here: the values, the errors
 * and the password step belong to `ProfileEditor`.
 */
import {useRef} from 'react'
import {StyleSheet, type TextInput, View} from 'react-native'
import {ProfileFields} from '@/components/layout/labels'
import {Text} from '@/components/text/Text'
import {HD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {isAssociateOffersEnabled} from '@/config/switches'
import {useStored} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {DateOfBirthField} from './DateOfBirthField'
import {FieldComponent} from './FieldComponent'
import type {ProfileEditor} from './useProfileUpdateComponent'

/** The form fields for one part of the profile, such as the name. */
export function FieldSet({title, editor}: {title: string; editor: ProfileEditor}) {
  const {fieldOf, isPasswordVerified} = editor
  // The titles are compared with the `ProfileFields` constants, so the caller has to pass one of
  // those values and not some other text for the same field.
  switch (title) {
    case ProfileFields.name:
      return <NameFields {...editor} />
    case ProfileFields.dateOfBirth:
      return <DateOfBirthField {...fieldOf('dateOfBirth')} />
    case ProfileFields.zipCode:
      return (
        <FieldComponent
          {...fieldOf('zipCode')}
          fieldType="input"
          label="profileUpdate.zipCode"
          keyboardType="numeric"
          testID="ProfileUpdateComponent:zipCode"
        />
      )
    case ProfileFields.changePassword: {
      // The password is changed in two steps in the same place: first the current one is asked
      // for, and once it is verified, the new one. The name serves as the key too, so React mounts
      // a fresh input for the second step instead of carrying over the focus and inner state of
      // the first.
      const name = isPasswordVerified ? 'newPassword' : 'currentPassword'
      return (
        <FieldComponent
          key={name}
          {...fieldOf(name)}
          fieldType="secureInput"
          label={`profileUpdate.${name}`}
          autoComplete={isPasswordVerified ? 'new-password' : 'current-password'}
          testID={
            isPasswordVerified
              ? 'ProfileUpdateComponent:newPassword'
              : 'ProfileUpdateComponent:currentPassword'
          }
        />
      )
    }
    case ProfileFields.email:
      return (
        <FieldComponent
          {...fieldOf('email')}
          fieldType="input"
          label="profileUpdate.emailAddress"
          testID="ProfileUpdateComponent:email"
        />
      )
    // Twelve characters leave room for ten digits and two separators, as in 000-000-0000.
    case ProfileFields.phoneNumber:
      return (
        <FieldComponent
          {...fieldOf('phoneNumber')}
          fieldType="phoneNumber"
          label="phoneNumberEdit.phoneNumber"
          keyboardType="numeric"
          maxLength={12}
          testID="phoneNumberEditTestId"
        />
      )
    // A title that matches no case ends up here too, so a new part of the profile needs its own
    // case or it will show the associate field.
    default:
      return <AssociateField {...editor} />
  }
}

function NameFields({fieldOf}: ProfileEditor) {
  // Lets the "next" key of the first name's keyboard move the focus to the last name. The optional
  // call does nothing while that input is not mounted.
  const lastNameInput = useRef<TextInput>(null)
  return (
    <View style={{gap: HD(isAppZV() ? 16 : 20)}} testID="ProfileUpdateComponent:nameContainer">
      <FieldComponent
        {...fieldOf('firstName')}
        fieldType="input"
        label="profileUpdate.firstName"
        maxLength={100}
        returnKeyType="next"
        onSubmitEditing={() => lastNameInput.current?.focus()}
        testID="ProfileUpdateComponent:firstName"
      />
      <FieldComponent
        {...fieldOf('lastName')}
        fieldType="input"
        label="profileUpdate.lastName"
        maxLength={100}
        currentRef={lastNameInput}
        testID="ProfileUpdateComponent:lastName"
      />
    </View>
  )
}

/**
 * The ref comes from the editor, which can thereby reach the input from outside this component.
 * The hint depends on a stored switch, but the field is shown either way.
 */
function AssociateField({fieldOf, associateErrorRef}: ProfileEditor) {
  const hasOffers = useStored(isAssociateOffersEnabled)
  const hint = getLocalizedString('signUP.Enter7digitsMessage')
  return (
    <>
      {hasOffers && (
        <Text accessibilityLabel={hint} style={styles.hint}>
          {hint}
        </Text>
      )}
      <FieldComponent
        {...fieldOf('associateID')}
        fieldType="input"
        label="profileUpdate.enterAssociateId"
        showTitle={false}
        currentRef={associateErrorRef}
        testID="ProfileUpdateComponent:associateID"
      />
    </>
  )
}

const styles = StyleSheet.create({hint: {...KXStyle.preset09, marginBottom: HD(4)}})
