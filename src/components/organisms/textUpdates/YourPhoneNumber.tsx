/*
 * Shows a titled phone number with a line of explanation below it and, unless it is read-only, a
 * button to add or change it. The component keeps no state: number, button text and press handler
 * come from the caller. The two exported helpers work on plain strings, one for the number's
 * display and one for the localized button text.
 */
import {StyleSheet, View} from 'react-native'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, KX, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'

type YourPhoneNumberProps = {
  title?: string
  /** True when the number can't be changed here. */
  value?: boolean
  phoneValue?: string
  rightActionButtonText?: string
  onEditPhoneNumber?: () => void
}

/** (555) 123-4567 for ten digits; anything else stays as it is. */
export const formatPhoneValue = (value: string) => {
  // Only the count of digits decides. "555.123.4567" leaves ten and becomes "(555) 123-4567",
  // while "+1 555 123 4567" leaves eleven and is returned with its own punctuation.
  const digits = value.replace(/\D/g, '')
  return digits.length === 10 ? `(${digits.slice(0, 3)}) ${digits.slice(3, 6)}-${digits.slice(6)}` : value
}

/**
 * An empty string selects the "add" text, any other string the "edit" text, whether or not it is a
 * complete number.
 */
export const getPhoneActionText = (phoneValue: string) =>
  getLocalizedString(phoneValue ? 'phoneNumber.edit' : 'phoneNumber.add')

export function YourPhoneNumber({
  title = '',
  value: isReadOnly = false,
  phoneValue = '',
  rightActionButtonText = '',
  onEditPhoneNumber,
}: YourPhoneNumberProps) {
  // Applies only where the number can be edited. A read-only block without a number shows an empty
  // text under the test ID for a present number.
  const isMissing = !isReadOnly && !phoneValue
  return (
    <View style={styles.block} testID="section:TitleId">
      <Text style={KXStyle.preset07_bold}>{title}</Text>
      <View style={styles.line}>
        <Text style={styles.number} testID={isMissing ? 'noPhone:TestId' : 'phone:TestId'}>
          {isMissing ? getLocalizedString('phoneNumber.noNumber') : formatPhoneValue(phoneValue)}
        </Text>
        {!isReadOnly && (
          <Touchable onPress={() => onEditPhoneNumber?.()} style={reachBeyond(WD(12))} testID="button:TestId">
            <Text style={styles.action} testID="RightActionButton:TestId">
              {rightActionButtonText}
            </Text>
          </Touchable>
        )}
      </View>
      <Text style={KXStyle.preset09} testID="message:TestId">
        {getLocalizedString(isReadOnly ? 'phoneNumber.message' : 'phoneNumber.message2')}
      </Text>
    </View>
  )
}

/**
 * The presets are spread first so that the sizes and colours after them win.
 */
const styles = StyleSheet.create({
  block: {gap: HD(8), padding: WD(20)},
  line: {flexDirection: 'row', alignItems: 'center', gap: WD(16)},
  number: {...KXStyle.preset06, flex: 1, fontSize: KX(20), lineHeight: HD(28)},
  action: {
    ...KXStyle.preset07_bold,
    color: readColor(Core.Support.informationLink),
    textDecorationLine: 'underline',
  },
})
