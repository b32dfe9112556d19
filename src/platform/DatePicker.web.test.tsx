/** @jest-environment jsdom */
import {act, useState} from 'react'
import {createRoot} from 'react-dom/client'
import {DatePicker} from './DatePicker.web'

/**
 * Shared by all cases and not emptied, so the test reads only the last entry.
 */
const reported: string[] = []

/**
 * Feeds each choice back as the new value, so the picker's own effect runs as well.
 */
function Birthday() {
  const [value, setValue] = useState(new Date(1988, 4, 20))
  const choose = (date: Date) => {
    reported.push(date.toDateString())
    setValue(date)
  }
  return <DatePicker value={value} maximumDate={new Date(2026, 11, 25)} onChange={choose} />
}

/** Types a date. `texts` are the field's values after each key that completes a part of it. */
const type = (field: HTMLInputElement, texts: string[]) =>
  act(async () => {
    // React overrides `value` on the element itself to notice changes. Only the prototype's setter
    // lets the input event count as a change.
    const setText = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')?.set
    for (const text of texts) {
      field.dispatchEvent(new KeyboardEvent('keydown', {key: '1', bubbles: true}))
      setText?.call(field, text)
      field.dispatchEvent(new Event('input', {bubbles: true}))
    }
  })

/**
 * Both are valid dates in the old year and get reported along the way, but must not remain the
 * last report.
 */
const day = ['1988-01-20', '1988-01-15']

// For 0090, 2090 is after the maximum, so 1990 is taken. 2030 stands although it is too late. 0199
// isn't completed, and the initial date returns.
it.each([
  ['a year of two digits', [...day, '0009-01-15', '0090-01-15'], '1990-01-15', 'Mon Jan 15 1990'],
  ['one of this century', [...day, '0001-01-15'], '2001-01-15', 'Mon Jan 15 2001'],
  ['a day to come', [...day, '2030-01-15'], '2030-01-15', 'Tue Jan 15 2030'],
  ['half a year', [...day, '0199-01-15'], '1988-05-20', 'Fri May 20 1988'],
])('never reports the old year’s day for %s', async (_, texts, shown, last) => {
  Object.assign(globalThis, {IS_REACT_ACT_ENVIRONMENT: true})
  const root = createRoot(document.body.appendChild(document.createElement('div')))
  await act(async () => root.render(<Birthday />))
  const field = document.querySelector('input') as HTMLInputElement
  await type(field, texts)
  // Fires only because the picker focused its input on mount.
  await act(async () => field.blur())
  expect(field.value).toBe(shown)
  expect(reported.at(-1)).toBe(last)
  await act(async () => root.unmount())
})
