/*
 * Draws the consent checkboxes of the sign-up form together with the links to the legal pages.
 * Each row reports its tick straight to the handlers in `signUp`: marketing and terms go into the
 * form, and the last one shows or hides the associate id. The ZV app has no marketing row and no
 * coupon terms link.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import KXCheckBox from '@/components/checkbox/KXCheckBox'
import {type ConsentPage, openConsentPage} from '@/components/organisms/form/consentLinks'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString, type LocalizationKey} from '@/localization/localization'
import type {SignUp} from './useSignUpComponent'

/**
 * The `Record` type needs an entry for each `ConsentPage`, so a page added there without a text
 * fails to compile.
 */
const links: Record<ConsentPage, {text: LocalizationKey; testID: string}> = {
  privacyPolicy: {
    text: 'signUP.privacyPolicyLabel',
    testID: 'UserConsentComponent:PrivacyPolicyButton',
  },
  termsAndCondition: {
    text: 'signUP.termsLable',
    testID: 'UserConsentComponent:TermsAndConditionButton',
  },
  tavloCouponTermsAndCondition: {
    text: 'signUP.tavloCouponsLabel',
    testID: 'UserConsentComponent:TavloCouponTermsAndConditionButton',
  },
}

/**
 * The rows aren't given the form's values: a tick travels from the checkbox to the form and not
 * back. Changing `termsApproved` elsewhere therefore passes nothing to the box.
 */
export function UserConsentComponent({change, isFailing, setErrorOn, setShowEmployeeIDComponent}: SignUp) {
  const associateText = getLocalizedString(isAppZV() ? 'signUP.userConsenttext4' : 'signUP.userConsenttext3')
  return (
    <View style={styles.rows}>
      {!isAppZV() && (
        <ConsentRow
          label={getLocalizedString('signUP.userConsenttext1')}
          onClicked={emailOptin => change({emailOptin})}
          testID="KXSignUp:NewsLetterCheck"
        />
      )}
      <ConsentRow
        label={getLocalizedString('signUP.privacyPolicyLabel') + getLocalizedString('signUP.termsLable')}
        onClicked={termsApproved => {
          // Stores unticking as well, so the terms rule fails again if the shopper changes their
          // mind.
          change({termsApproved})
          // Ticking removes the error at once. Unticking leaves the error state as it is.
          if (termsApproved) setErrorOn('terms', false)
        }}
        testID="KXSignUp:PrivacyPolicyCheck"
      >
        <TermsText />
      </ConsentRow>
      <ConsentRow label={associateText} onClicked={setShowEmployeeIDComponent} />
      {isFailing('terms') && <ConsentError />}
    </View>
  )
}

type ConsentRowProps = {
  /** The checkbox's accessibility label, also shown beside it unless there are children. */
  label: string
  onClicked: (isChecked: boolean) => void
  testID?: string
  /**
   * Replaces the visible label, for example with text that contains links. The checkbox still gets
   * `label` for screen readers.
   */
  children?: ReactNode
}

/**
 * The plain label is hidden from screen readers because the checkbox already announces the same
 * text. Children aren't hidden, so links inside them stay reachable.
 */
function ConsentRow({label, onClicked, testID, children}: ConsentRowProps) {
  return (
    <View style={styles.row}>
      <KXCheckBox
        type="CheckBox"
        additionalAccessibilityLabel={label}
        onClicked={onClicked}
        testID={testID}
      />
      {children ?? (
        <View aria-hidden style={styles.text}>
          <Text style={KXStyle.preset08}>{label}</Text>
        </View>
      )}
    </View>
  )
}

/**
 * The links are nested in one `Text`, so they wrap as part of the sentence instead of as separate
 * blocks.
 */
function TermsText() {
  const navigation = useNavigation()

  // The id selects both the page to open and the entry in `links`, so text and target can't drift
  // apart.
  const linkTo = (id: ConsentPage) => (
    <Text onPress={() => openConsentPage(navigation, id)} style={styles.link} testID={links[id].testID}>
      {getLocalizedString(links[id].text)}
    </Text>
  )

  return (
    <Text style={[KXStyle.preset08, styles.text]}>
      {getLocalizedString('signUP.userConsenttext2')}
      {linkTo('privacyPolicy')} {linkTo('termsAndCondition')}
      {!isAppZV() && (
        <>
          {getLocalizedString('signUP.and')}
          {linkTo('tavloCouponTermsAndCondition')}
        </>
      )}
    </Text>
  )
}

/**
 * The `alert` role marks the message as important for screen readers, since colour and icon alone
 * don't reach them.
 */
function ConsentError() {
  return (
    <View style={styles.row}>
      <View style={styles.errorMark}>
        <Glyphs.ExclamationIcon size={20} color={readColor(Core.white)} />
      </View>
      <Text accessibilityRole="alert" style={styles.error}>
        {getLocalizedString('signUP.userConsentError')}
      </Text>
    </View>
  )
}

/**
 * The error mark uses `WD` for its height too, and a radius of half its size, so it stays a circle
 * where width and height scale differently.
 */
const styles = StyleSheet.create({
  rows: {gap: HD(16)},
  row: {flexDirection: 'row', alignItems: 'flex-start'},
  text: {flex: 1},
  link: {...KXStyle.preset08_bold, textDecorationLine: 'underline'},
  errorMark: {
    width: WD(20),
    height: WD(20),
    borderRadius: WD(10),
    marginRight: WD(6),
    backgroundColor: readColor(Core.Support.error),
  },
  error: {...KXStyle.preset10, flex: 1, color: readColor(Core.Support.error)},
})
