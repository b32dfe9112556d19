import {useState} from 'react'
import {Keyboard, StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {KXLoader} from '@/components/loader/KXLoader'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {readProfile} from '@/localStorage/profile'
import {useAppDispatch} from '@/slices/hooks'
import {enteredMobileNumber, handleClickNext} from '@/slices/updateUser'
import {phoneNumberFormat} from '@/utils/formats'
import {isValidPhoneNumber} from '@/utils/validators'
import {type ConsentPage, openConsentPage} from '../form/consentLinks'
import {PanelTitle} from '../form/PanelTitle'
import {PhoneConsent} from './PhoneConsent'
import {PhoneNumberField} from './PhoneNumberField'
import {StepButton} from './StepButton'
import {type PhoneNumberEditProps, usePhoneNumberEdit} from './usePhoneNumberEdit'

const cancelButtonTestId = 'PhoneNumberEdit:CancelButton'

/** The first step: the new number and the consent. */
export function UpdatePhoneNumber({
  closeModal,
  isEditPhone = false,
  isAddPhone = false,
}: PhoneNumberEditProps) {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const [phoneNumber, setPhoneNumber] = useState('')
  const [errorMessage, setErrorMessage] = useState('')
  const [isUserConsentChecked, setIsUserConsentChecked] = useState(() =>
    Boolean(readProfile()?.termsApproved),
  )
  const [showConsentError, setShowConsentError] = useState(false)
  const {requestCode, isLoading, resetChange} = usePhoneNumberEdit({
    onCodeSent: sentTo => {
      dispatch(enteredMobileNumber(sentTo))
      dispatch(handleClickNext(true))
    },
    onRefused: setErrorMessage,
  })
  const digits = phoneNumber.replaceAll('-', '')
  const isSmsLook = isEditPhone || isAddPhone

  const handleTextChange = (text: string) => {
    setPhoneNumber(phoneNumberFormat(text))
    setErrorMessage('')
  }

  const onNextClick = () => {
    setShowConsentError(!isUserConsentChecked)
    if (!isUserConsentChecked || isLoading) return
    Keyboard.dismiss()
    setErrorMessage('')
    requestCode(digits)
  }

  const handleCancel = () => {
    closeModal()
    resetChange()
  }

  const onLinkPress = (page: ConsentPage) => {
    openConsentPage(navigation, page)
    closeModal()
  }

  return (
    <View testID="UpdatePhoneNumber:Component">
      {isSmsLook ? (
        <SmsHeader isAddPhone={isAddPhone} onClose={handleCancel} />
      ) : (
        <PanelTitle
          title={getLocalizedString('phoneNumberEdit.phoneNumberEditTitle')}
          onClose={handleCancel}
          titleTestID="PhoneNumberEdit:Header"
          closeTestID={cancelButtonTestId}
        />
      )}
      <View style={styles.body}>
        <Text style={KXStyle.preset08} testID="PhoneNumberEdit:SubTitle">
          {getLocalizedString(isSmsLook ? 'phoneNumber.message2' : 'phoneNumberEdit.phoneNumberEditSubTitle')}
        </Text>
        <PhoneNumberField
          isSmsLook={isSmsLook}
          value={phoneNumber}
          onChangeText={handleTextChange}
          errorMessage={errorMessage}
        />
        <PhoneConsent
          isSmsLook={isSmsLook}
          isChecked={isUserConsentChecked}
          onChange={setIsUserConsentChecked}
          onLinkPress={onLinkPress}
          showError={showConsentError}
        />
        <StepButton
          title={getLocalizedString('phoneNumberEdit.next')}
          disable={!isValidPhoneNumber(digits)}
          onPress={onNextClick}
          testID="PhoneNumberEdit:NextButton"
        />
        {isLoading && <KXLoader />}
      </View>
    </View>
  )
}

/** The back arrow closes the sheet, like the close button. */
function SmsHeader({isAddPhone, onClose}: {isAddPhone: boolean; onClose: () => void}) {
  return (
    <View style={styles.smsHeader}>
      <PanelTitle
        title={getLocalizedString(
          isAddPhone ? 'signUpSmsUpdates.addYourPhone' : 'signUpSmsUpdates.editYourPhone',
        )}
        leading={
          <Touchable
            accessibilityLabel={getLocalizedString('accessibilityLabel.backButton')}
            onPress={onClose}
            style={reachBeyond(WD(15))}
            testID="SmsUpdatesOnBackPressTestID"
          >
            <Glyphs.LeftCaratIcon size={14} color={readColor(Core.Neutral.n90)} />
          </Touchable>
        }
        onClose={onClose}
        titleStyle={styles.smsTitle}
        titleTestID="SmsUpdatedModalHeadingTextTestID"
        closeTestID={cancelButtonTestId}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  body: {gap: HD(16), marginTop: HD(16)},
  smsHeader: {
    marginHorizontal: WD(-20),
    paddingHorizontal: WD(20),
    paddingBottom: HD(16),
    borderBottomWidth: 1,
    borderBottomColor: readColor(Core.Neutral.n20),
  },
  smsTitle: {...KXStyle.preset06_bold, textAlign: 'center'},
})
