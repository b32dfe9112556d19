import {View} from 'react-native'
import type {DatePickerProps} from '../DatePicker'
import {device} from './device'

/** Keeps its props: `fireEvent(picker, 'change', date)` selects a date. */
export const DatePicker = (props: DatePickerProps) => <View {...(props as object)} />

/** The open dialog is `device.dateDialog`. Calling its `onChange(date)` selects a date. */
export const openDateDialog = (dialog: DatePickerProps) => {
  device.dateDialog = dialog
}
