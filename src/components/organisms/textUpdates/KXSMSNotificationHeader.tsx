/*
 * Draws a heading with an optional action, and below it, for a shopper who has opted in, the phone
 * number with the terms. It keeps no state: flags choose the parts, and both places for the action
 * call the same `onRightButtonClick`. The caller therefore can't tell from the callback which of
 * the two was pressed.
 */
import {StyleSheet, View} from 'react-native'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {KXTermPrivacyPolicy} from './KXTermPrivacyPolicy'

type KXSMSNotificationHeaderProps = {
  heading: string
  /**
   * Shown in brackets after the heading; empty or missing leaves out the brackets too.
   */
  subheading?: string
  /**
   * Governs only the action beside the heading. The one beside the phone number has its own flag
   * and also needs `showSmsOptedView`.
   */
  showRightActionButton?: boolean
  /**
   * The text of both actions, which are drawn even without it if their flag is set.
   */
  rightActionButtonText?: string
  onRightButtonClick?: () => void
  /** Shows the phone number and the terms that the shopper has accepted. */
  showSmsOptedView?: boolean
  mobileNumber?: string
  /** Shows the action beside the phone number too. */
  showNestedEditButton?: boolean
}

/** The section of an order about its text updates. */
export function KXSMSNotificationHeader({
  heading,
  subheading = '',
  showRightActionButton,
  rightActionButtonText,
  onRightButtonClick,
  showSmsOptedView,
  mobileNumber,
  showNestedEditButton = false,
}: KXSMSNotificationHeaderProps) {
  // Carries its own leading space, so it can be appended as it is: "Text updates" with "optional"
  // gives "Text updates (optional)". An empty `subheading` stays an empty string. The default of
  // '' is needed for that, because undefined would end up as a word in the accessibility label
  // below.
  const bracketed = subheading && ` (${subheading})`
  const numberLabel = getLocalizedString('smsNotification.mobileNumber')
  // A function rather than one shared element, since each place needs its own outer `testID`. The
  // inner text has the same ID in both, so a query for it finds two matches when both actions are
  // shown.
  const action = (testID: string) => (
    <Touchable onPress={() => onRightButtonClick?.()} style={reachBeyond(WD(14))} testID={testID}>
      <Text style={styles.action} testID="KXSMSNotificationHeader:RightActionButton">
        {rightActionButtonText}
      </Text>
    </Touchable>
  )

  // The outer title `Text` joins heading and subheading into one header for screen readers, with
  // the full string as its label. Nesting also lets the two wrap as one sentence while only the
  // heading is bold.
  return (
    <View>
      <View style={[styles.line, styles.block]} testID="KXSMSNotificationHeader:HeaderSection">
        <Text
          accessibilityRole="header"
          accessibilityLabel={heading + bracketed}
          style={styles.title}
          testID="KXSMSNotificationHeader:HeaderTitle"
        >
          <Text style={KXStyle.preset07_bold} testID="KXSMSNotificationHeader:HeadingText">
            {heading}
          </Text>
          {bracketed !== '' && <Text testID="KXSMSNotificationHeader:SubHeadingText">{bracketed}</Text>}
        </Text>
        {showRightActionButton && action('KXSMSNotificationHeader:RightCTA')}
      </View>
      {showSmsOptedView && (
        <View style={[styles.block, styles.opted]} testID="KXSMSNotificationHeader:SmsNotificationView">
          <View style={styles.line}>
            <Text
              accessibilityLabel={numberLabel}
              style={styles.label}
              testID="KXSMSNotificationHeader:MobileNumberLabel"
            >
              {numberLabel}
            </Text>
            {showNestedEditButton && action('buttonTestId')}
          </View>
          <Text
            accessibilityLabel={mobileNumber}
            style={styles.number}
            testID="KXSMSNotificationHeader:MobileNumber"
          >
            {mobileNumber}
          </Text>
          <KXTermPrivacyPolicy
            labelTextOne={getLocalizedString('smsNotification.label1')}
            termConditionText={getLocalizedString('smsNotification.termCondition')}
            labelTextTwo={getLocalizedString('smsNotification.label2')}
            privacyPolicyText={getLocalizedString('smsNotification.privacyPolicy')}
          />
        </View>
      )}
    </View>
  )
}

const grey = readColor(Core.Neutral.n80)

/**
 * `flex: 1` on `title` and `label` gives the text the free width and pushes the action to the end
 * of the line. `line` and `block` are separate because the number's row sits inside a block that
 * already has the padding.
 */
const styles = StyleSheet.create({
  block: {paddingHorizontal: WD(20), paddingVertical: HD(16)},
  line: {flexDirection: 'row', alignItems: 'center', gap: WD(16)},
  title: {...KXStyle.preset07, flex: 1},
  action: {
    ...KXStyle.preset09_bold,
    color: readColor(Core.Support.informationLink),
    textDecorationLine: 'underline',
  },
  opted: {borderTopWidth: 1, borderTopColor: readColor(Core.Neutral.n15)},
  label: {...KXStyle.preset08_bold, flex: 1, color: grey},
  number: {...KXStyle.preset08, marginBottom: HD(12), color: grey},
})
