import {View} from 'react-native'
import type {DatePickerProps} from '../DatePicker'
import {device} from './device'

/** Keeps its properties: `fireEvent(picker, 'change', date)` chooses a day. */
export const DatePicker = (props: DatePickerProps) => <View {...(props as object)} />

/** The open dialog is `device.dateDialog`; its `onChange(date)` chooses a day. */
export const openDateDialog = (dialog: DatePickerProps) => {
  device.dateDialog = dialog
}
