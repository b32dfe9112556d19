/*
 * Offers promotional text messages in one of two forms. With a phone number, or when isAppZV() is
 * true, the switch shows and changes the value that the parent passes in, and the consent text
 * with its links follows. Otherwise a disabled switch takes its place, fed by
 * useAccountSubSettings instead of the parent.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {SectionContainer} from '@/components/organisms/settingsRows/SectionContainer'
import {TermsLink, WebViewLinkType} from '@/components/organisms/textUpdates/TermsLink'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {fontFamily} from '@/components/tokens/fonts'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import {readProfile} from '@/localStorage/profile'
import {useAccountSubSettings} from './useAccountSubSettings'

/**
 * toggleEnabledMarket is the current state, not a command, and toggaleMarketNotification gets no
 * new value: the parent inverts its own state.
 */
type PromotionalSMSProps = {toggleEnabledMarket: boolean; toggaleMarketNotification: () => void}

/** The switch for marketing text messages with its consent; without a phone number, a hint to add one. */
export function PromotionalSMS({toggleEnabledMarket, toggaleMarketNotification}: PromotionalSMSProps) {
  // The initialiser runs at the first render only, so a stored number is looked up once for as
  // long as the component stays mounted.
  const [hasPhoneNumber] = useState(() => Boolean(readProfile()?.phoneNumber))
  // Hooks must run on every render, so this is called even when the parent's values are used. It
  // brings the push switch along, whose permission check runs on focus.
  const {smsOptIn, onSmsOptIn} = useAccountSubSettings()
  return (
    <View testID="SMSOptIn:Container">
      {isAppZV() || hasPhoneNumber ? (
        <>
          <SectionContainer
            title={getLocalizedString('signUpSmsUpdates.textMarketingNotification')}
            value={toggleEnabledMarket}
            onValueChange={toggaleMarketNotification}
            testID="SMSOptIn:Section"
          />
          <Consent />
        </>
      ) : (
        <SectionContainer
          title={getLocalizedString('smsNotifications.heading')}
          description={getLocalizedString('smsNotifications.settingDescriptionNoPhoneNumber')}
          value={smsOptIn}
          onValueChange={onSmsOptIn}
          isSwitchDisabled
          testID="SMSOptIn:Section"
        />
      )}
    </View>
  )
}

function Consent() {
  // When true, the text takes the n80 colour and the links get no extra style, because false in a
  // style prop adds nothing. Otherwise the text is n70 and the links use AgendaRegular.
  const isZV = isAppZV()
  return (
    <Text style={[styles.consent, {color: readColor(isZV ? Core.Neutral.n80 : Core.Neutral.n70)}]}>
      {getLocalizedString('smsNotifications.settingDescription1')}{' '}
      <TermsLink
        type={WebViewLinkType.PrivacyPolicy}
        text={getLocalizedString('smsNotifications.privacyPolicy')}
        style={!isZV && styles.linkKX}
        testID="handlePrivacy"
      />
      {` ${getLocalizedString('smsNotification.label2')} `}
      <TermsLink
        type={WebViewLinkType.TermsCondition}
        text={getLocalizedString('smsNotifications.termsOfService')}
        style={!isZV && styles.linkKX}
        testID="handleTerms"
      />
      {getLocalizedString('smsNotifications.settingDescription2')}
    </Text>
  )
}

const styles = StyleSheet.create({
  consent: {...KXStyle.preset09, marginTop: HD(-20), marginHorizontal: WD(20)},
  linkKX: {fontFamily: fontFamily.AgendaRegular},
})
