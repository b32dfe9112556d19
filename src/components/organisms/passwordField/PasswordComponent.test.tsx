/*
 * Tests the password field inside a small form that holds the error flag as a real parent would.
 * The helpers type, submit and read the rule marks, so that each test compares plain strings.
 * Every test starts with a newly rendered form and a cleared mock.
 */
import {fireEvent, render, screen, within} from '@testing-library/react-native'
import {useState} from 'react'
import {secureInputTestId} from '@/components/inputs/KXSecureTextInput'
import {getLocalizedString} from '@/localization/localization'
import PasswordComponent from './PasswordComponent'
import {passwordRules} from './passwordRules'

const accepted = jest.fn()

/**
 * Submitting turns the error on, and the component turns it off through the same setter.
 */
function Form() {
  const [isErrorShown, setIsErrorShown] = useState(false)
  return (
    <PasswordComponent
      setUserPassword={accepted}
      showPasswordError={isErrorShown}
      setShowPasswordError={setIsErrorShown}
      onSubmitEditing={() => setIsErrorShown(true)}
    />
  )
}

const type = (text: string) => fireEvent.changeText(screen.getByTestId(secureInputTestId), text)
const submit = () => fireEvent(screen.getByTestId(secureInputTestId), 'submitEditing')

/**
 * Reads one mark per rule in the order of passwordRules, x for met and a dot for not met.
 * Reordering the rules therefore changes the expected strings.
 */
const metRules = () =>
  passwordRules
    .map(
      ({testID}) =>
        within(screen.getByTestId(testID)).queryByLabelText(
          getLocalizedString('accessibilityLabel.validationApproved'),
        ) !== null,
    )
    .map(isMet => (isMet ? 'x' : '.'))
    .join('')

beforeEach(() => {
  accepted.mockClear()
  render(<Form />)
})

// The marks: length, capital, digit, special character
it.each([
  ['', '....'],
  ['Ab1!efg', '.xxx'],
  ['Ab1!efgh', 'xxxx'],
  [' Ab1!ef ', 'xxxx'],
  ['Éb1!efgh', 'x.xx'],
  ['ab1!efgh', 'x.xx'],
  ['Abc!efgh', 'xx.x'],
  ['Ab1#~{}\\ ’', 'xxx.'],
  ['Ab1"efgh', 'xxxx'],
  ["Ab1'efgh", 'xxxx'],
  ['Ab1|efgh', 'xxxx'],
])('marks the rules that "%s" meets: %s', (password, marks) => {
  // Types a longer text first, so a mark must also be able to go away: 'Ab1!efg?' has eight
  // characters, and the following 'Ab1!efg' has seven and must lose the length mark.
  type(`${password}?`)
  type(password)
  expect(metRules()).toBe(marks)
  // Ties the marks to the value handed to the parent: the password itself with four marks,
  // otherwise an empty string.
  expect(accepted).toHaveBeenLastCalledWith(marks === 'xxxx' ? password : '')
})

it('shows the error that fits what is typed, until more is typed', () => {
  submit()
  expect(screen.getByText('Password is required')).toBeVisible()
  type('abc')
  expect(screen.queryByRole('alert')).toBeNull()
  submit()
  expect(screen.getByText('Please create a password that meets all of the requirements')).toBeVisible()
})
