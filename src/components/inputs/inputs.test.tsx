/*
 * Renders the form inputs and checks what a shopper sees and what the parent is told. The table
 * drives KXTextInputCard through one change per row and compares two texts that can differ: the
 * one in the field and the one handed to `onChangeText`. The later tests cover what happens on
 * blur, on a return to the screen and on focus, with mocks standing in for navigation and the
 * parent's callbacks.
 */
import {NavigationContext} from '@react-navigation/native'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import type {ComponentProps} from 'react'
import KXInputView from './KXInputView'
import KXSecureTextInput, {secureInputEyeTestId, secureInputTestId} from './KXSecureTextInput'
import KXTextInputCard from './KXTextInputCard'

type CardProps = ComponentProps<typeof KXTextInputCard>

/**
 * Names are the one mode here for which `isCutByField` is false.
 */
const names: CardProps = {disableSpecialCharNumbers: true, maxLength: 100}
/**
 * In this mode and the two below, the length is applied after filtering, so blanks and other
 * dropped characters don't use up room.
 */
const cardNumber: CardProps = {disableSpecialCharAlphabets: true, maxLength: 16}
const phone: CardProps = {disableSpecialCharAlphabets: true, isPhone: true, maxLength: 20}
const expiry: CardProps = {disableCharsForExpiry: true, maxLength: 5}

describe('KXTextInputCard', () => {
  // The reported text may still hold characters that the field drops, so parents can't take it for
  // the shown text. Where the text is too long, digits next to the old ones give way: '4123' typed
  // over a full '123' shares its last three digits with it, which leaves no room for the 4.
  it.each<[string, CardProps, string, string, string, string]>([
    // what, mode, text before, typed, shown, reported
    ['a digit in a name', names, 'Ann', 'Ann4', 'Ann', 'Ann4'],
    ['a second blank', names, 'Ann ', 'Ann  ', 'Ann ', 'Ann  '],
    [
      'a pasted card number',
      cardNumber,
      '',
      '4111 1111 1111 1111',
      '4111111111111111',
      '4111 1111 1111 1111',
    ],
    [
      'a digit too many',
      cardNumber,
      '4111111111111111',
      '41111111111111112',
      '4111111111111111',
      '4111111111111111',
    ],
    ['a digit before a full security code', {...cardNumber, maxLength: 3}, '123', '4123', '123', '123'],
    ['a digit before a full expiry', expiry, '12/27', '312/27', '12/27', '12/27'],
    [
      'a paste before what stands there',
      cardNumber,
      '34',
      `${'1'.repeat(16)}34`,
      `${'1'.repeat(14)}34`,
      `${'1'.repeat(14)}34`,
    ],
    [
      'a phone number with its country code',
      phone,
      '',
      '+1 (615) 555-0142',
      '6155550142',
      '+1 (615) 555-0142',
    ],
    ['a digit after a whole phone number', phone, '6155550142', '61555501427', '6155550142', '61555501427'],
    ['the third digit of an expiry', expiry, '12', '123', '12/3', '123'],
    ['the slash of an expiry deleted', expiry, '12/3', '12/', '12', '12/'],
    ['an expiry filled in by the browser', expiry, '', '12/2027', '12/27', '12/27'],
  ])('takes %s', (_, mode, before, typed, shown, reported) => {
    const onChangeText = jest.fn()
    // `value` stays at `before` for the whole test, so the expected text has to come from the
    // field itself and not from a parent that hands it back.
    render(<KXTextInputCard {...mode} value={before} onChangeText={onChangeText} testID="Field" />)
    fireEvent.changeText(screen.getByTestId('Field'), typed)
    expect(screen.getByTestId('Field')).toHaveDisplayValue(shown)
    expect(onChangeText).toHaveBeenCalledWith(reported)
  })

  // With a limit of 16 the system would cut '4111 1111 1111 1111' to '4111 1111 1111 1', and only
  // 13 digits would be left after filtering.
  it('lets the system cut no paste that it still has to filter', () => {
    render(<KXTextInputCard {...cardNumber} testID="Field" />)
    expect(screen.getByTestId('Field').props.maxLength).toBeUndefined()
  })

  it('drops the blanks around a name when it is left', () => {
    render(<KXTextInputCard {...names} value=" Ann " testID="Field" />)
    fireEvent(screen.getByTestId('Field'), 'blur')
    expect(screen.getByTestId('Field')).toHaveDisplayValue('Ann')
  })
})

it('hides a shown password when the shopper comes back to the screen', () => {
  // Returns a function because a navigation listener's subscription is ended by calling what
  // `addListener` gave back.
  const addListener = jest.fn(() => jest.fn())
  render(
    <NavigationContext value={{addListener} as never}>
      <KXSecureTextInput testID="Ignored" value="secret" />
    </NavigationContext>,
  )
  // The input is found by its own fixed test id, not by the `testID` passed above.
  const input = screen.getByTestId(secureInputTestId)
  expect(input).toHaveProp('secureTextEntry', true)
  fireEvent.press(screen.getByTestId(secureInputEyeTestId))
  expect(input).toHaveProp('secureTextEntry', false)
  expect(screen.getByLabelText('Hide Password')).toBeOnTheScreen()

  // Takes the handler from the first subscription and calls it by hand, since no real navigator is
  // there to send the event.
  const [[, comeBack]] = addListener.mock.calls as unknown as [[string, () => void]]
  act(comeBack)
  expect(input).toHaveProp('secureTextEntry', true)
})

it('reports the focus of either input and hands every property on', () => {
  const setIsFocused = jest.fn()
  const onBlur = jest.fn()
  render(
    <KXInputView
      title="Email"
      accessibilityLabel="Enter your email"
      autoComplete="email"
      setIsFocused={setIsFocused}
      onBlur={onBlur}
      inputTextViewTestID="Email"
    />,
  )
  const input = screen.getByTestId('Email')
  expect(input).toHaveProp('autoComplete', 'email')
  expect(input).toHaveProp('accessibilityLabel', 'Enter your email')
  fireEvent(input, 'focus')
  fireEvent(input, 'blur')
  // The exact list also proves that focus isn't reported twice. The caller's own `onBlur` must run
  // besides the internal handling, not be replaced by it.
  expect(setIsFocused.mock.calls).toEqual([[true], [false]])
  expect(onBlur).toHaveBeenCalledTimes(1)
})
