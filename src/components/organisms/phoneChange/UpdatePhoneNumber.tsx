/*
 * Lays out the first step of the number change: a header, the number field, the consent and the
 * button that requests the code. It holds no state of its own; values and handlers come from
 * `useUpdatePhoneNumber` through `step`. `isSmsLook` selects the header and the subtitle here and
 * is passed down to the field and the consent, so the whole step changes its look together.
 */
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {KXLoader} from '@/components/loader/KXLoader'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {PanelTitle} from '../form/PanelTitle'
import {PhoneConsent} from './PhoneConsent'
import {PhoneNumberField} from './PhoneNumberField'
import {StepButton} from './StepButton'
import type {useUpdatePhoneNumber} from './useUpdatePhoneNumber'

/**
 * Used by both headers. Only one of them is rendered at a time, so the id stays unique on the
 * screen.
 */
const cancelButtonTestId = 'PhoneNumberEdit:CancelButton'

/** The first step: the new number and the consent. */
export function UpdatePhoneNumber(step: ReturnType<typeof useUpdatePhoneNumber>) {
  // The button waits for a complete number only. A missing consent doesn't disable it: the press
  // then shows the consent error and sends nothing.
  const {isSmsLook, errorMessage, handleCancel} = step
  return (
    <View testID="UpdatePhoneNumber:Component">
      {isSmsLook ? (
        <SmsHeader isAddPhone={step.isAddPhone} onClose={handleCancel} />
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
          value={step.phoneNumber}
          onChangeText={step.handleTextChange}
          errorMessage={errorMessage}
        />
        <PhoneConsent
          isSmsLook={isSmsLook}
          isChecked={step.isUserConsentChecked}
          onChange={step.setIsUserConsentChecked}
          onLinkPress={step.onLinkPress}
          showError={step.showConsentError}
        />
        <StepButton
          title={getLocalizedString('phoneNumberEdit.next')}
          disable={!step.isNumberComplete}
          onPress={step.onNextClick}
          testID="PhoneNumberEdit:NextButton"
        />
        {step.isLoading && <KXLoader />}
      </View>
    </View>
  )
}

/** The back arrow closes the sheet, like the close button. */
function SmsHeader({isAddPhone, onClose}: {isAddPhone: boolean; onClose: () => void}) {
  // `isAddPhone` alone is enough to choose the title. This header needs `isEditPhone` or
  // `isAddPhone`, so without the latter it must be an edit. If both are set, the title for adding
  // wins.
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

/**
 * In `smsHeader` the negative margin widens the header by `WD(20)` on each side and the equal
 * padding moves its content back. Only the bottom border gets longer, and the title row stays
 * aligned with the body. Change both numbers together. `gap` in `body` spaces the direct children,
 * so the field and the consent need no outer margins for that.
 */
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
