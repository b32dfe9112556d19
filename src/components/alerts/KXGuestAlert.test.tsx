/*
 * Checks the order in which the guest alert reports a choice, which buttons `KXAlert` draws, and
 * what a close request triggers. The handlers write to one array, so a single comparison covers
 * both the calls and their order.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {KXAlert} from './KXAlert'
import {KXGuestAlert} from './KXGuestAlert'

it('makes the shopper a guest before the next screen opens', () => {
  // The guest handler records the stored flag instead of a name, so `true` as the first entry
  // proves that the flag was saved before the handler ran.
  const steps: unknown[] = []
  render(
    <KXGuestAlert
      signupClick={() => steps.push('sign up')}
      continueAsGuestClick={() => steps.push(LocalStorage.getItem(StorageKeys.IS_USER_GUEST))}
      guestAlertVisibility={() => steps.push('hide')}
    />,
  )
  fireEvent.press(screen.getByRole('button', {name: 'Continue as Guest'}))
  fireEvent.press(screen.getByRole('button', {name: 'Sign Up Now'}))
  fireEvent.press(screen.getByRole('button', {name: 'Close Button'}))
  expect(steps).toEqual([true, 'hide', 'sign up', 'hide', 'hide'])
})

it('draws only the buttons that have something to say', () => {
  render(<KXAlert cancelBtnTitle="Ok" okBtnTitle="" showIcon={false} showSingleButton testID="mine" />)
  // `showBothButton` keeps its default, so "Ok" stands in both rows. The empty title and the
  // hidden cross add no button.
  expect(screen.getAllByRole('button')).toHaveLength(2)
  expect(screen.getAllByText('Ok')).toHaveLength(2)
  expect(screen.getByTestId('KXAlert:RenderAlert')).toBeVisible()
})

it.each([
  ['like its cross', {}, ['cross']],
  ['like its only button', {showIcon: false, showBothButton: false, showSingleButton: true}, ['cancel']],
  ['not at all while it asks a question without a cross', {showIcon: false}, []],
])('closes by the back button %s', (_, props, expected) => {
  const pressed: string[] = []
  render(
    <KXAlert
      cancelBtnTitle="Ok"
      cancelBtnClick={() => pressed.push('cancel')}
      crossBtnClick={() => pressed.push('cross')}
      {...props}
    />,
  )
  // The popup gives its test ID to the window and to the view inside it, hence the list.
  fireEvent(screen.getAllByTestId('KXALert:Popup')[0], 'requestClose')
  expect(pressed).toEqual(expected)
})
