/*
 * Opens the web page screen through its route and checks which script and user agent reach the web
 * view, first with a full configuration and then with empty values. The lookups by test ID wait,
 * because the page appears only after the user agent has been read.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {configureApp, openScreen, shownRoute} from '@/test/openScreen'
import {device} from '@/platform/__mocks__/device'
import {webViewScreenWebViewComponentTestId} from './WebViewScreen'

const url = 'https://www.kovex.example/terms'

it('shows the page as the app, and closes', async () => {
  await configureApp({WEBVIEW_JS: 'hideMenu()', USER_AGENT: 'Kovex'})
  openScreen('webview', {title: 'Terms', url})
  // The web view's 'Test browser' and the app's 'Kovex_1.0.0' are joined by `_`.
  expect((await screen.findByTestId(webViewScreenWebViewComponentTestId)).props).toMatchObject({
    url,
    script: 'hideMenu()',
    userAgent: 'Test browser_Kovex_1.0.0',
  })
  expect(screen.getByText('Terms')).toBeVisible()
  fireEvent.press(screen.getByLabelText('Close Button'))
  expect(shownRoute()?.name).toBe('Home')
})

it('does without the name of the device’s browser', async () => {
  // An empty device name leaves the app's user agent alone, without a leading `_`.
  device.webUserAgent = ''
  await configureApp({WEBVIEW_JS: '', USER_AGENT: ''})
  openScreen('webview', {url})
  expect((await screen.findByTestId(webViewScreenWebViewComponentTestId)).props).toMatchObject({
    script: '{}',
    userAgent: 'KX_Mobile_App_1.0.0',
  })
})
