/*
 * Runs the occasion landing screen in the test app against a sandbox of the services. It covers an
 * error left in the store, refused content requests, and a guest who signs in while the screen
 * stays in the navigation history.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {openScreen, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {readProfile} from '@/localStorage/profile'
import {navigationRef} from '@/navigation/navigationRef'
import {store} from '@/requests/store'
import {setError} from '@/slices/error'

const products = '/product-exp-svc/v1/products'
const open = () => openScreen('landingOccasion', {params: {occasionName: 'picnic'}})

it('draws its blocks whatever error an earlier screen has left', async () => {
  store.dispatch(setError({statusCode: 404, screenName: 'Product'}))
  open()
  expect(await screen.findByText('Picnic Bestsellers')).toBeVisible()
  expect(await screen.findByText('Coupons That Fit')).toBeVisible()
})

it.each([
  [403, 'Store Not Found'],
  [404, 'Something has gone wrong'],
])('explains a refusal with status %i', async (status, title) => {
  // The failure has to be set before the screen opens, because opening it sends the request.
  sandbox.fail('GET', '/content-exp-svc/*', status)
  open()
  expect(await screen.findByText(title)).toBeVisible()
})

it('knows the hearts of a guest who has signed in', async () => {
  open()
  await screen.findByText('Picnic Bestsellers')
  act(() => navigationRef.navigate('Login' as never))
  await signIn()
  // Matches only requests made with the new shopper's id, so the guest's earlier ones don't
  // satisfy the wait.
  const isRead = ({method, body}: {method: string; body: unknown}) =>
    method === 'POST' && (body as {cid?: string}).cid === readProfile()?.cid
  act(() => navigationRef.goBack())
  expect(screen.getByText('Picnic Bestsellers')).toBeVisible()
  await waitFor(() => expect(sandbox.requests(products).some(isRead)).toBe(true))
  // Pressing belongs to the retried step: a tap that selects nothing makes the expectation fail,
  // and waitFor taps again.
  const tapUntilSelected = () => {
    fireEvent.press(screen.getAllByTestId('FavoriteButton:UnSelected')[0])
    expect(screen.getAllByTestId('FavoriteButton:Selected')).not.toEqual([])
  }
  await waitFor(tapUntilSelected)
})
