/*
 * Checks who owns the state of each control: the checkbox itself, its caller, or, for the radio
 * button, always the caller. Rerenders with the same and with changed props show which of them
 * wins.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import KXCheckBox from './KXCheckBox'
import KXRadioButton from './KXRadioButton'

it('keeps what the shopper ticked until the given value changes', () => {
  const onClicked = jest.fn()
  const {rerender} = render(<KXCheckBox additionalAccessibilityLabel="I agree" onClicked={onClicked} />)

  // The state and the additional label are joined by two spaces, which the query has to match.
  fireEvent.press(screen.getByLabelText('Unchecked  I agree'))
  expect(onClicked).toHaveBeenLastCalledWith(true)
  expect(screen.getByRole('checkbox')).toBeChecked()

  // The value was `false` by default, so nothing has changed and the tick stays.
  rerender(<KXCheckBox checkBoxValue={false} onClicked={onClicked} />)
  expect(screen.getByRole('checkbox')).toBeChecked()

  // The value changes to `true` while the box is already ticked, so the two presses report `false`
  // and then `true`.
  rerender(<KXCheckBox checkBoxValue onClicked={onClicked} />)
  fireEvent.press(screen.getByRole('checkbox'))
  fireEvent.press(screen.getByRole('checkbox'))
  expect(onClicked.mock.calls).toEqual([[true], [false], [true]])

  rerender(<KXCheckBox checkBoxValue={false} onClicked={onClicked} />)
  expect(screen.getByRole('checkbox')).not.toBeChecked()
})

it('leaves the state to its caller when told to', () => {
  const onPress = jest.fn()
  render(<KXCheckBox multiChecked checked={false} content="In Stock" onPress={onPress} />)
  fireEvent.press(screen.getByRole('checkbox', {name: 'In Stock'}))
  expect(onPress).toHaveBeenCalledTimes(1)
  // The caller still passes `false`, so the press alone must not tick the box.
  expect(screen.getByRole('checkbox')).not.toBeChecked()
})

it('shows whether a rule is met, whatever the check boxes’ values say', () => {
  render(<KXCheckBox type="ValidationCheckMark" state checked={false} checkBoxValue={false} />)
  expect(screen.getByLabelText('validationApproved')).toBeVisible()
  expect(screen.queryByRole('checkbox')).toBeNull()
})

it('reports a press on an unselected radio button only', () => {
  const onClicked = jest.fn()
  const {rerender} = render(<KXRadioButton onClicked={onClicked} />)
  fireEvent.press(screen.getByLabelText('Unselected'))
  expect(onClicked.mock.calls).toEqual([[true]])

  // Selected now, so the count below has to stay at the one call from before.
  rerender(<KXRadioButton isSelected onClicked={onClicked} />)
  fireEvent.press(screen.getByLabelText('Selected'))
  expect(onClicked).toHaveBeenCalledTimes(1)
})
