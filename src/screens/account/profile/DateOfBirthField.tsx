/*
 * Shows the date of birth as a pressable text field and opens the platform's date picker for it.
 * The form's value stays with the editor that passes `field` in; this component holds just the
 * latest allowed day and whether the inline picker is shown.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {HD} from '@/components/tokens/scaling'
import {isAndroid} from '@/config/device'
import {getLocalizedString} from '@/localization/localization'
import {DatePicker, openDateDialog} from '@/platform/DatePicker'
import {isBrowser} from '@/platform/system'
import {getParsedDateFormat} from '@/utils/dates'
import {FieldComponent} from './FieldComponent'
import {parseDay} from './fieldRules'
import type {ProfileEditor} from './useProfileUpdateComponent'

const oneDay = 86_400_000

export function DateOfBirthField(field: ReturnType<ProfileEditor['fieldOf']>) {
  // The initialiser runs once, so the limit, 24 hours before mounting, doesn't move from render to
  // render.
  const [previousDay] = useState(() => new Date(Date.now() - oneDay))
  const [showIosDOBPicker, setShowIosDOBPicker] = useState(false)
  const onDOBChange = (date: Date) => field.valueHandler(getParsedDateFormat(date))
  const picker = {
    value: parseDay(field.value) ?? previousDay,
    maximumDate: previousDay,
    onChange: onDOBChange,
  }

  const setDefaultDOB = () => {
    // Android opens a dialog by a call; otherwise a flag renders the picker. Despite its name, the
    // flag also serves browsers.
    if (isAndroid()) openDateDialog(picker)
    else setShowIosDOBPicker(true)
    // The picker starts on the previous day when the field is empty, so that day is stored at once
    // and the form agrees with what is shown. Opened at noon on 10 May, an empty field becomes 9
    // May.
    if (!field.value) onDOBChange(previousDay)
  }

  const shownPicker = showIosDOBPicker ? (
    <DatePicker
      {...picker}
      accessibilityLabel={getLocalizedString('props.datePicker')}
      testID="ProfileUpdateComponent:datePicker"
    />
  ) : undefined

  return (
    <View style={styles.fields} testID="ProfileUpdateComponent:dobContainer">
      <FieldComponent
        {...field}
        fieldType="text"
        label="profileUpdate.dateOfBirth"
        onFieldPress={setDefaultDOB}
        // In browsers the date picker is an input field that shows the date itself.
        editor={isBrowser ? shownPicker : undefined}
        testID="ProfileUpdateComponent:dateOfBirth"
      />
      {!isBrowser && shownPicker}
    </View>
  )
}

const styles = StyleSheet.create({fields: {gap: HD(12)}})
