/*
 * Checks the toast, the full-page error and the query error hook through what the user sees and
 * what reaches the platform. Alerts and analytics are replaced at the platform boundary, so the
 * app's own code above it really runs and the tests count the calls that arrive there.
 */
import {fireEvent, render, renderHook, screen} from '@testing-library/react-native'
import {useQueryErrorHandler} from '@/hooks/useQueryErrorHandler'
import {showAlert} from '@/platform/alert'
import {logEvent} from '@/platform/analytics'
import {KXErrorToast} from './KXErrorToast'
import {ServiceError} from './ServiceError'

jest.mock('@/platform/alert', () => ({showAlert: jest.fn()}))
jest.mock('@/platform/analytics', () => ({logEvent: jest.fn(async () => {})}))

// Clears the recorded calls but keeps the implementations, so `logEvent` still returns a promise
// and each test counts from zero.
beforeEach(() => jest.clearAllMocks())

it('stays until it is closed, and then empties the caller’s texts', () => {
  const calls: string[] = []
  const toast = (visible: boolean) => (
    <KXErrorToast
      visible={visible}
      messageTitle="Not clipped"
      setErrorMessageTitle={text => calls.push(`title:${text}`)}
      setErrorMessageDescription={text => calls.push(`description:${text}`)}
      onErrorCrossIconPress={() => calls.push('closed')}
    />
  )
  const {rerender} = render(toast(true))
  // The toast has to survive this, because `visible` is only read at mount.
  rerender(toast(false))
  expect(screen.getByText('Not clipped')).toBeVisible()

  fireEvent.press(screen.getByRole('button', {name: 'close'}))
  expect(screen.queryByText('Not clipped')).toBeNull()
  // One shared list records the order of the three callbacks, which separate mocks wouldn't show.
  expect(calls).toEqual(['title:', 'description:', 'closed'])
})

it('ends the description of a login error in a link', () => {
  const onLogin = jest.fn()
  render(
    <KXErrorToast
      isAuthError
      messageDescription="Please "
      bannerLinkText="Log In"
      onAuthErrorLinkPressed={onLogin}
    />,
  )
  expect(screen.getByTestId('KXError:ErrorMessageDesc')).toHaveTextContent('Please Log In.')
  fireEvent.press(screen.getByText('Log In'))
  expect(onLogin).toHaveBeenCalledTimes(1)
})

// "Store" with 400 and "Coupon" with 404 are known screens with a status that isn't theirs, so
// they fall back to the general title. "constructor" stands for names that every object inherits.
it.each([
  ['Product', 422, 'Product Does Not Exist'],
  ['Publications', 403, 'Store Not Found'],
  ['Store', 400, 'Something has gone wrong'],
  ['Coupon', 410, 'Coupon Not Available'],
  ['Coupon', 404, 'Something has gone wrong'],
  ['SubCategory', 404, 'Category Not Found'],
  ['constructor', 404, 'Something has gone wrong'],
])('explains a failed call of %s with status %i: %s', (forScreen, statusCode, title) => {
  const {rerender} = render(
    <ServiceError forScreen={forScreen} statusCode={statusCode} navigateToHome={() => {}} />,
  )
  // Passes a new function with otherwise equal props. The single logged event below proves that
  // such a render isn't reported again.
  rerender(<ServiceError forScreen={forScreen} statusCode={statusCode} navigateToHome={() => {}} />)
  expect(screen.getByRole('header', {name: title})).toBeVisible()
  expect(logEvent).toHaveBeenCalledTimes(1)
  expect(logEvent).toHaveBeenCalledWith(
    'error_message',
    expect.objectContaining({event_parameter18: title, event_parameter15: statusCode}),
  )
})

it('follows the results of a query', () => {
  // Describes a failure that arrives as `data`, while `error` stays null.
  const failed = (status: number) => ({message: '', status, response: {status}})
  const {result, rerender} = renderHook(useQueryErrorHandler, {
    initialProps: {data: failed(500) as object | undefined, error: null as unknown},
  })
  expect(result.current).toEqual({isError: true, statusCode: 500})
  expect(showAlert).toHaveBeenCalledTimes(1)

  // Data that is missing for a moment, with no error, doesn't end the error state; the result with
  // status 200 below does.
  rerender({data: undefined, error: null})
  expect(result.current.isError).toBe(true)
  rerender({data: {status: 200}, error: null})
  expect(result.current).toEqual({isError: false, statusCode: 200})
  // A 204 counts as an error here, although it is a successful status in HTTP.
  rerender({data: {status: 204}, error: null})
  expect(result.current.isError).toBe(true)
  rerender({data: {status: 200}, error: null})
  // A network failure has no status, so `statusCode` is undefined. The alert count is still 1
  // afterwards, so neither this nor the 204 opened another alert.
  rerender({data: {message: '', code: 'ERR_NETWORK'}, error: null})
  expect(result.current).toEqual({isError: true, statusCode: undefined})
  expect(showAlert).toHaveBeenCalledTimes(1)
})
