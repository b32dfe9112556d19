/*
 * Lays out the sheet for text updates: phone number, order switch, terms, marketing switch and
 * save button, from top to bottom. The state and the saving live in `useSmsModal`; this code
 * passes the props to it whole and connects what it returns to the controls. Closing goes back to
 * the parent, which owns the open flag. While a save runs, the loader covers the sheet and the
 * ways to close it are held back.
 */
import {StyleSheet, View} from 'react-native'
import {KXLoader} from '@/components/loader/KXLoader'
import {BottomSheet} from '@/components/sheet/BottomSheet'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {PanelTitle} from '../form/PanelTitle'
import {SectionContainer} from '../settingsRows/SectionContainer'
import {SaveChoicesButton} from './SaveChoicesButton'
import {TermsLink, WebViewLinkType} from './TermsLink'
import {type SmsModalProps, useSmsModal} from './useSmsModal'
import {getPhoneActionText, YourPhoneNumber} from './YourPhoneNumber'

/** The sheet in which the shopper chooses order updates and marketing by text. Mount it only while it is open. */
export function SmsModal(props: SmsModalProps) {
  // `isPhoneEdit` changes the title and is handed to the phone section. `phoneNumber` is read here
  // only to decide whether the switches can be used.
  const {isPhoneEdit = false, phoneNumber} = props
  const {shownNumber, isBusy, isOrderOn, isMarketingOn, onOrderSwitch, onMarketingSwitch, onSave} =
    useSmsModal(props)
  const title = getLocalizedString(isPhoneEdit ? 'signUpSmsUpdates.title' : 'signUpSmsUpdates.title2')
  // Not during a save, because its result would be lost.
  const close = () => {
    // Serves both the sheet's own `onClose` and the cross in the title. Swiping is turned off
    // separately through `closeOnSwipe`, so that the sheet doesn't follow the finger only to stay
    // open.
    if (!isBusy) props.onAddEditSmsNotification()
  }

  // The phone section shows `shownNumber` from the hook, and the text of its action is derived
  // from the same value, so the two agree. The switches go by the `phoneNumber` prop: without one,
  // or with an empty one, both are disabled, as there is nowhere to send a text. The save button
  // gets `Boolean(...)` of the two choices, so it becomes usable once either is on and an unset
  // choice counts as off.
  return (
    <BottomSheet
      visible={props.isSmsNotificationModelOpen}
      onClose={close}
      closeOnSwipe={!isBusy}
      showHandle
      accessibilityLabel={title}
      overlay={isBusy && <KXLoader />}
      header={
        <View style={styles.header} testID="SmsUpdatesModalTitle:TestID">
          <PanelTitle
            title={title}
            accessibilityLabel={title}
            onClose={close}
            titleStyle={KXStyle.preset06_bold}
            testID={isPhoneEdit ? 'SmsUpdatesModalTextTitle:TestID' : 'SmsUpdatesModalTextTitle2:TestID'}
            titleTestID="SmsUpdatedModalHeadingText:TestID"
            closeTestID="SmsUpdatesCrossTestID"
            closeHint={getLocalizedString('myBarcode.crossIcon')}
          />
        </View>
      }
      testID="SmsUpdatedModal:TestID"
    >
      <View testID="SmsUpdatesModal:TestID">
        <View style={styles.divider} testID="SmsUpdatedModalDivider:TestID" />
        <View testID="SmsUpdatesPhone:TestID">
          <YourPhoneNumber
            title={getLocalizedString('phoneNumber.title')}
            value={isPhoneEdit}
            phoneValue={shownNumber}
            rightActionButtonText={getPhoneActionText(shownNumber)}
            onEditPhoneNumber={props.onEditPhoneNumber}
          />
        </View>
        <View style={styles.divider} testID="SmsUpdatedModalDivider2:TestID" />
        <View testID="SmsUpdatesOrder:TestID">
          <SectionContainer
            title={getLocalizedString('signUpSmsUpdates.orderUpdates')}
            description={getLocalizedString('signUpSmsUpdates.orderStatus')}
            value={isOrderOn}
            onValueChange={onOrderSwitch}
            isSwitchDisabled={!phoneNumber}
            testID="notificationSectionTestId"
          />
        </View>
        <Terms onOpened={() => props.setIsSmsNotificationModelOpen(false)} />
        <View testID="SmsUpdatesMarketingStatus:TestID">
          <SectionContainer
            title={getLocalizedString('signUpSmsUpdates.marketingNotification')}
            description={getLocalizedString('signUpSmsUpdates.marketingStatus')}
            value={isMarketingOn}
            onValueChange={onMarketingSwitch}
            isSwitchDisabled={!phoneNumber}
            testID="marketingStatusTestID"
          />
        </View>
        <View style={styles.divider} testID="SmsUpdatedModalDivider3:TestID" />
        <View style={styles.save} testID="SmsUpdatesSaveBtn:TestID">
          <SaveChoicesButton
            isAnyChoiceOn={Boolean(isOrderOn || isMarketingOn)}
            onPress={onSave}
            testID="SmsUpdatesBtnTestID"
          />
        </View>
      </View>
    </BottomSheet>
  )
}

/**
 * The sentence about terms between the two switches. Both links report through `onOpened`, which
 * the sheet uses to set its open flag to false, so that it doesn't stay in front of the page just
 * opened.
 */
function Terms({onOpened}: {onOpened: () => void}) {
  const sentence = getLocalizedString('signUpSmsUpdates.labelMessage1')
  // The `{' '}` pieces are needed because JSX drops a space at the end of a line; without them the
  // text would run into the link that follows.
  return (
    <Text accessibilityLabel={sentence} style={styles.terms} testID="SmsUpdatesTerm:TestID">
      {sentence}{' '}
      <TermsLink
        type={WebViewLinkType.TermsCondition}
        text={getLocalizedString('smsNotification.termCondition')}
        onOpened={onOpened}
        testID="SmsUpdatesTerm2:TestID"
        textTestID="SmsTermConditionTestID"
      />
      {getLocalizedString('signUpSmsUpdates.labelMessage2')}{' '}
      <TermsLink
        type={WebViewLinkType.PrivacyPolicy}
        text={getLocalizedString('smsNotification.privacyPolicy')}
        onOpened={onOpened}
        testID="SmsTermPrivacyPolicy2TestID"
        textTestID="SmsTermPrivacyPolicyTestID"
      />
    </Text>
  )
}

/**
 * `divider` is one unscaled unit high, so it stays a thin line on each screen size, and it has no
 * side margin, so it spans the whole sheet while the texts are inset by 20.
 */
const styles = StyleSheet.create({
  header: {paddingHorizontal: WD(20), paddingTop: HD(8), paddingBottom: HD(16)},
  divider: {height: 1, backgroundColor: readColor(Core.Neutral.n20)},
  terms: {...KXStyle.preset09, marginHorizontal: WD(20), color: readColor(Core.Neutral.n80)},
  save: {paddingHorizontal: WD(20), paddingVertical: HD(16)},
})
