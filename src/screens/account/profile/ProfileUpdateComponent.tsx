/*
 * Draws the sheet for one part of the profile and picks the editor by the title. A phone number
 * gets an editor of its own where verification applies; everything else goes through one general
 * form, whose texts, errors and save action come from `useProfileUpdateComponent`. Both editors
 * share the frame in `EditorSheet` and report through the same `onUpdate`.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {ProfileFields} from '@/components/layout/labels'
import {KXLoader} from '@/components/loader/KXLoader'
import {FormSheet} from '@/components/organisms/form/FormSheet'
import {PanelTitle} from '@/components/organisms/form/PanelTitle'
import {PhoneNumberEdit} from '@/components/organisms/phoneChange/PhoneNumberEdit'
import {usePhoneNumberEdit} from '@/components/organisms/phoneChange/usePhoneNumberEdit'
import {Core, readColor} from '@/components/tokens/colors'
import {fontFamily} from '@/components/tokens/fonts'
import {HD} from '@/components/tokens/scaling'
import {isAppZV} from '@/config/brand'
import {getIsNumberVerificationRequired} from '@/config/configuration'
import {getLocalizedString} from '@/localization/localization'
import {FieldSet} from './FieldSet'
import {PasswordValidationsComponent} from './PasswordValidationsComponent'
import {type ProfileUpdateProps, useProfileUpdateComponent} from './useProfileUpdateComponent'

/**
 * Apart from the ZV app, the phone editor is always used. In the ZV app it depends on the
 * configuration: with verification not required, the phone number is an ordinary field of the
 * general form.
 */
const isPhoneVerificationEnabled = () => !isAppZV() || getIsNumberVerificationRequired()

/** The sheet in which one part of the profile is edited. Mount it only while it is open. */
export function ProfileUpdateComponent(props: ProfileUpdateProps) {
  // The two editors are separate components because each calls its own hook, and a hook can't be
  // called conditionally. This way only the state of the chosen editor is created.
  const isPhoneChange = props.title === ProfileFields.phoneNumber && isPhoneVerificationEnabled()
  return isPhoneChange ? <PhoneEditor {...props} /> : <FieldEditor {...props} />
}

/**
 * `visible` is constant: the sheet closes when the parent stops rendering it, not through this
 * prop.
 */
const EditorSheet = ({title, children}: {title: string; children: ReactNode}) => (
  <FormSheet visible accessibilityLabel={title} cornerRadius={20} testID="ProfileView:ProfileUpdateModal">
    <View testID="ProfileView:ProfileUpdateComponent">{children}</View>
  </FormSheet>
)

function PhoneEditor({title, closeModal, onUpdate}: ProfileUpdateProps) {
  const editor = usePhoneNumberEdit({closeModal, onUpdate})
  return (
    <EditorSheet title={title}>
      <PhoneNumberEdit {...editor} />
    </EditorSheet>
  )
}

function FieldEditor(props: ProfileUpdateProps) {
  const {title, closeModal} = props
  const editor = useProfileUpdateComponent(props)
  // `fieldOf` reads the current texts on each render, so the password requirements below the
  // button follow the typing.
  const {isPasswordVerified, isLoading, fieldOf, onSaveClick} = editor
  // True in the first step of a password change, when the sheet asks for the current password and
  // the button says verify. Once it is confirmed, the same sheet goes on with the new password and
  // a save button. For other titles `isPasswordVerified` stays false, as nothing calls `verify`.
  const isConfirming = title === ProfileFields.changePassword && !isPasswordVerified
  const buttonTitle = getLocalizedString(isConfirming ? 'profileUpdate.verify' : 'profileUpdate.save')
  const isZV = isAppZV()

  return (
    <EditorSheet title={title}>
      <PanelTitle
        title={isConfirming ? getLocalizedString('profileUpdate.currentPassword') : headingOf(title)}
        accessibilityLabel={`${getLocalizedString('accessibilityLabel.profileFieldTitle')} ${title}`}
        onClose={closeModal}
        testID="ProfileUpdateComponent:titleContainer"
        titleTestID="ProfileUpdateComponent:title"
        closeTestID="ProfileUpdateComponent:closeButton"
      />
      <View style={styles.body}>
        <FieldSet title={title} editor={editor} />
        <KXButton
          type="emphasisBold"
          size="medium"
          title={buttonTitle}
          accessibilityLabel={buttonTitle}
          onPress={onSaveClick}
          style={[styles.save, isZV && styles.saveZV]}
          textStyle={isZV && styles.saveTitleZV}
          testID="ProfileUpdateComponent:saveButton"
        />
        {isPasswordVerified && <PasswordValidationsComponent password={fieldOf('newPassword').value} />}
      </View>
      {isLoading && <KXLoader />}
    </EditorSheet>
  )
}

/**
 * The phone number gets here only when `isPhoneVerificationEnabled` is false; other parts use
 * their label as the heading.
 */
const headingOf = (title: string) =>
  title === ProfileFields.phoneNumber ? getLocalizedString('phoneNumberEdit.phoneNumberEditTitle') : title

/**
 * `saveZV` comes after `save` in the style array, so its top margin of 5 replaces the 20.
 */
const styles = StyleSheet.create({
  body: {marginTop: HD(24)},
  save: {marginTop: HD(20)},
  saveZV: {marginTop: HD(5), backgroundColor: readColor(Core.Primary.p70)},
  saveTitleZV: {fontFamily: fontFamily.AgendaRegular},
})
