/*
 * Checks the second brand's look in components that ask for the brand while rendering. The
 * expectations hold only if `isAppZV` already returns true when they render.
 */
import {render, screen} from '@testing-library/react-native'
import {KXGuestAlert} from '../alerts/KXGuestAlert'
import KXButton from '../buttons/KXButton'
import {KXLoader} from '../loader/KXLoader'
import {KXAppHeader} from './KXAppHeader'

it('wears the colours and the logo of the second brand', () => {
  // The first header has no title and therefore shows the logo. The second one supplies the
  // coloured title.
  render(
    <>
      <KXAppHeader isOnboarding showRightTitle rightTitle="Skip" isLinkText />
      <KXAppHeader showTitle title="Stores" />
      <KXButton type="emphasisBrand" size="small" title="Save" testID="button" />
      <KXLoader testID="loader" />
    </>,
  )
  expect(screen.getByLabelText('Zolvane, image')).toBeVisible()
  // Both values come from the link style for thirds, which `isOnboarding` switches on. Without it
  // the text would have size 14.
  expect(screen.getByText('Skip')).toHaveStyle({color: '#CC4B00', fontSize: 12})
  expect(screen.getByText('Stores')).toHaveStyle({color: '#CC4B00'})
  expect(screen.getByTestId('button')).toHaveStyle({backgroundColor: '#CC4B00'})
  expect(screen.getByTestId('loader')).toHaveStyle({position: 'absolute'})
  expect(screen.getByHintText('loading')).toBeVisible()
})

it('lets a guest go on without offering the sign-up', () => {
  const nothing = () => {}
  render(<KXGuestAlert signupClick={nothing} continueAsGuestClick={nothing} guestAlertVisibility={nothing} />)
  expect(screen.getByText('Continue as Guest')).toBeVisible()
  expect(screen.queryByText('Sign Up Now')).toBeNull()
})
