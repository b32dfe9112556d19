/*
 * Lets the shopper choose order and marketing text messages for the stored phone number and send
 * the choices with one button. useTextChoices holds the state: the rows show its values and call
 * its switch functions, and the choices are not sent until the save button calls save. A
 * successful save navigates back, while a refused one leaves the screen open with the choices
 * still switched. The phone number is edited in a separate sheet, whose open state is kept here.
 */
import {useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {KXLoader} from '@/components/loader/KXLoader'
import {SmsOptPhoneNumber} from '@/components/organisms/phoneChange/SmsOptPhoneNumber'
import {SectionContainer} from '@/components/organisms/settingsRows/SectionContainer'
import {SaveChoicesButton} from '@/components/organisms/textUpdates/SaveChoicesButton'
import {getPhoneActionText, YourPhoneNumber} from '@/components/organisms/textUpdates/YourPhoneNumber'
import {SheetSlot} from '@/components/sheet/SheetSlot'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {isEcommerceEnabled} from '@/config/switches'
import {useScreenView} from '@/hooks/useScreenView'
import {useStored} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import type {ScreenProps} from '@/types/routes'
import {eventName, screenName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {pageStyles} from '../pageStyles'
import {HeaderComponent} from './HeaderComponent'
import {OrderTextTerms} from './OrderTextTerms'
import {PromotionalSMS} from './PromotionalSMS'
import {useTextChoices} from './useTextChoices'

export function MobileSmsCommunication({navigation}: ScreenProps<'MobileSmsCommunication'>) {
  useScreenView(screenName.MOBILE_SMS_COMMUNICATIONS)
  // Without e-commerce the order row is left out and its wrapper gets a height of HD(20) instead,
  // which keeps the divider and the terms apart.
  const hasOrders = useStored(isEcommerceEnabled)
  // switchOrder and switchMarketing take no value: each inverts what is shown at that moment, so
  // an argument passed by the switch row is ignored.
  const {phoneValue, isOrderOn, isMarketingOn, switchOrder, switchMarketing, save, isBusy} = useTextChoices(
    () => navigation.goBack(),
  )
  // The sheet is mounted only while this is true, so its local state starts afresh at each
  // opening. It gets the setter so that it can close itself.
  const [showPhoneUpdateModal, setShowPhoneUpdateModal] = useState(false)
  // One text serves as the button's label and as the event's parameter, so the report names the
  // action that the shopper saw.
  const phoneAction = getPhoneActionText(phoneValue)

  const editPhoneNumber = () => {
    GAManager.trackEvent(eventName.TEXT_OPTIN, {event_parameter5: phoneAction})
    setShowPhoneUpdateModal(true)
  }

  return (
    <SafeAreaView edges={['top']} style={pageStyles.container}>
      <HeaderComponent title={getLocalizedString('mobileTextCom.header')} />
      <ScrollView contentContainerStyle={styles.body} testID="MobileSms:TestID">
        <View testID="MobileSmsPhone:TestID">
          <YourPhoneNumber
            title={getLocalizedString('phoneNumber.title')}
            phoneValue={phoneValue}
            rightActionButtonText={phoneAction}
            onEditPhoneNumber={editPhoneNumber}
          />
        </View>
        <View style={styles.divider} testID="MobileSmsDivider2:TestID" />
        <View style={!hasOrders && styles.noOrders} testID="MobileSmsOrder:TestID">
          {hasOrders && (
            <SectionContainer
              title={getLocalizedString('signUpSmsUpdates.textOrderUpdates')}
              description={getLocalizedString('signUpSmsUpdates.orderStatus')}
              value={isOrderOn}
              onValueChange={switchOrder}
              isSwitchDisabled={!phoneValue}
              testID="notificationSection:TestId"
            />
          )}
        </View>
        <OrderTextTerms />
        <View testID="MobileSmsUpdatesMarketingStatus:TestID">
          <PromotionalSMS toggleEnabledMarket={isMarketingOn} toggaleMarketNotification={switchMarketing} />
        </View>
        <View style={styles.save} testID="MobileSmsSaveBtn:TestID">
          <SaveChoicesButton
            isAnyChoiceOn={isOrderOn || isMarketingOn}
            onPress={save}
            testID="MobileSmsBtn:TestID"
          />
        </View>
      </ScrollView>
      <SheetSlot>
        {showPhoneUpdateModal && (
          <SmsOptPhoneNumber
            showPhoneUpdateModal
            setShowPhoneUpdateModal={setShowPhoneUpdateModal}
            isEditPhone={false}
            isAddPhone={false}
          />
        )}
      </SheetSlot>
      {isBusy && <KXLoader />}
    </SafeAreaView>
  )
}

/**
 * body and save both grow, so on a tall display the button sits at the bottom of the page, and
 * with longer content it follows the last row and scrolls along.
 */
const styles = StyleSheet.create({
  body: {flexGrow: 1},
  divider: {height: 1, backgroundColor: readColor(Core.Neutral.n20)},
  noOrders: {height: HD(20)},
  save: {flexGrow: 1, justifyContent: 'flex-end', padding: WD(20)},
})
