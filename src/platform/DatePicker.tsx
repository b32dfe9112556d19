import SystemDatePicker, {DateTimePickerAndroid} from '@react-native-community/datetimepicker'

export type DatePickerProps = {
  value: Date
  maximumDate?: Date
  onChange: (date: Date) => void
  accessibilityLabel?: string
  testID?: string
}

/** iOS: an inline calendar. */
export const DatePicker = ({onChange, ...props}: DatePickerProps) => (
  <SystemDatePicker
    {...props}
    mode="date"
    display="inline"
    themeVariant="light"
    textColor="black"
    onValueChange={(_event, date) => onChange(date)}
  />
)

/** Android: the system dialog. Closing it without a choice doesn't call `onChange`. */
export const openDateDialog = ({value, maximumDate, onChange}: DatePickerProps): void =>
  DateTimePickerAndroid.open({
    value,
    maximumDate,
    mode: 'date',
    onValueChange: (_event, date) => onChange(date),
  })
