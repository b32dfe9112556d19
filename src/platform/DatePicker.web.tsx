import {type ChangeEvent, useEffect, useRef} from 'react'
import {getTimeInZone} from './clock'
import type {DatePickerProps} from './DatePicker'

const twoDigits = (value: number) => String(value).padStart(2, '0')

/** The date in the device's time zone, in the format of a date input. */
const toFieldText = (date: Date) => {
  const {year, month, day} = getTimeInZone(undefined, date)
  return `${String(year).padStart(4, '0')}-${twoDigits(month)}-${twoDigits(day)}`
}

const fromFieldText = (text: string) => {
  const [year, month, day] = text.split('-').map(Number)
  return new Date(year, month - 1, day)
}

const earliest = '1900-01-01'

/** Completes a two-digit year to the latest year that the field allows. */
const completeYear = (field: HTMLInputElement) => {
  const [year, ...day] = field.value.split('-')
  if (!field.value || Number(year) > 99) return
  for (const century of ['20', '19']) {
    field.value = [century + year.slice(-2), ...day].join('-')
    if (field.validity.valid) return
  }
}

/** A typed date that is too late counts, so that the caller refuses it and doesn't save an earlier one instead. */
const holdsDate = ({value, validity}: HTMLInputElement) =>
  value !== '' && (validity.valid || validity.rangeOverflow)

/** A date input. Also calls `onChange` for a typed date after `maximumDate`. */
export const DatePicker = ({value, maximumDate, onChange, accessibilityLabel, testID}: DatePickerProps) => {
  const input = useRef<HTMLInputElement>(null)
  const text = toFieldText(value)
  // Uncontrolled, so that the input keeps what is being typed. Only a value changed from outside is written into it.
  useEffect(() => {
    if (input.current && input.current.value !== text) input.current.value = text
  }, [text])
  // Focused on mount, because it replaces the box that was pressed.
  useEffect(() => input.current?.focus(), [])

  // While a date is typed, the input briefly holds other valid dates. `handleBlur` must not restore one of them.
  const isTyping = useRef(false)
  const lastChoice = useRef(text)

  const handleChange = ({currentTarget: field}: ChangeEvent<HTMLInputElement>) => {
    if (!holdsDate(field)) return
    if (!isTyping.current) lastChoice.current = field.value
    onChange(fromFieldText(field.value))
  }
  // Replaces a missing or invalid date with the last valid one.
  const handleBlur = (event: ChangeEvent<HTMLInputElement>) => {
    const field = event.currentTarget
    completeYear(field)
    if (!holdsDate(field)) field.value = lastChoice.current
    isTyping.current = false
    handleChange(event)
  }
  return (
    <input
      ref={input}
      type="date"
      // Otherwise a half-typed year, such as 0019, would count as a valid date.
      min={earliest}
      max={maximumDate && toFieldText(maximumDate)}
      onBlur={handleBlur}
      onChange={handleChange}
      onKeyDown={() => {
        isTyping.current = true
      }}
      aria-label={accessibilityLabel || 'Date'}
      data-testid={testID}
      style={styles.field}
    />
  )
}

/** Replaces Android's system dialog with a date input. Closing it without a choice doesn't call `onChange`. */
export const openDateDialog = ({value, maximumDate, onChange}: DatePickerProps): void => {
  const dialog = document.createElement('dialog')
  const form = document.createElement('form')
  const field = document.createElement('input')
  const button = document.createElement('button')
  form.method = 'dialog'
  field.type = 'date'
  field.value = toFieldText(value)
  field.min = earliest
  field.max = maximumDate ? toFieldText(maximumDate) : ''
  field.addEventListener('blur', () => completeYear(field))
  field.ariaLabel = 'Date'
  button.textContent = 'OK'
  button.value = 'chosen'
  Object.assign(field.style, styles.field)
  Object.assign(button.style, styles.button)
  Object.assign(dialog.style, styles.dialog)
  dialog.addEventListener('close', () => {
    if (dialog.returnValue === 'chosen' && field.value) onChange(fromFieldText(field.value))
    dialog.remove()
  })
  form.append(field, button)
  dialog.append(form)
  document.body.append(dialog)
  dialog.showModal()
}

const styles = {
  field: {
    boxSizing: 'border-box',
    width: '100%',
    minHeight: '44px',
    padding: '8px 12px',
    border: '1px solid #8a8a8f',
    borderRadius: '4px',
    background: '#ffffff',
    color: '#000000',
    font: '16px AgendaRegular, system-ui, sans-serif',
  },
  button: {marginTop: '16px', minHeight: '44px', width: '100%', font: '16px system-ui, sans-serif'},
  dialog: {width: '280px', padding: '20px', border: 'none', borderRadius: '12px'},
} as const
