/*
 * Lists the password rules with a check mark for those that the typed password meets. It holds no
 * state: the rules are tested again on each render, so the marks follow the typing as long as the
 * parent passes the current text.
 */
import {StyleSheet, View} from 'react-native'
import KXCheckBox from '@/components/checkbox/KXCheckBox'
import {passwordRules} from '@/components/organisms/passwordField/passwordRules'
import {Text} from '@/components/text/Text'
import {HD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'

// In the order of `passwordRules`
const ruleIds = ['charLength', 'upperCase', 'numberCheck', 'specialChar']

/** Ticks the rules that the new password meets so far. */
export function PasswordValidationsComponent({password}: {password: string}) {
  return (
    <View
      role="group"
      accessibilityLabel={getLocalizedString('props.passwordValidations')}
      style={styles.list}
      testID="ProfileUpdateComponent:passwordValidations"
    >
      {isAppZV() && <Text style={styles.heading}>{getLocalizedString('signUP.passMustContain')}</Text>}
      {passwordRules.map(({isMet, label}, index) => {
        // Rules and ids are paired by position alone. Index 1 gives
        // "PasswordValidationsComponent:upperCase", to which the row, the mark and the text add
        // "Container", "CB" and "Text". A rule added without an id would get "undefined" in its
        // test ids, and a reordered one would carry the wrong name.
        const id = `PasswordValidationsComponent:${ruleIds[index]}`
        return (
          <View key={label} style={styles.row} testID={`${id}Container`}>
            <KXCheckBox type="ValidationCheckMark" state={isMet(password)} testID={`${id}CB`} />
            <Text style={styles.rule} testID={`${id}Text`}>
              {getLocalizedString(label)}
            </Text>
          </View>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  list: {gap: HD(4), marginTop: HD(20)},
  heading: {...KXStyle.preset08, marginBottom: HD(4)},
  row: {flexDirection: 'row', alignItems: 'center'},
  rule: {...KXStyle.preset09, flex: 1},
})
