/*
 * Follows links of different types and checks where each one ends: in the in-app browser, in the
 * system or at the link router. The type is compared exactly, so 'WebView' goes to the router even
 * with a web address.
 */
import {device, resetDevice} from '@/platform/__mocks__/device'
import {nativeUrlNavigation} from './callToAction'
import {setLinkRouter} from './linkRouter'

const routed: unknown[] = []
setLinkRouter(link => routed.push(link))

beforeEach(() => {
  resetDevice()
  // Emptied in place, because the router set above keeps pushing to this same array.
  routed.length = 0
})

it.each([
  ['webview', 'https://shop.example/a', 'browser'],
  ['browser', 'HTTP://shop.example/a', 'system'],
  ['browser', 'tel:5551234567', 'system'],
  ['browser', 'javascript:alert(1)//https://', 'router'],
  ['webview', 'file:///etc/hosts', 'router'],
  ['browser', 'intent://scan', 'router'],
  ['WebView', 'https://shop.example/a', 'router'],
  [undefined, 'kxshop://coupons', 'router'],
  ['browser', undefined, 'router'],
])('opens the %s address %s in the %s', async (ctaType, ctaURL, place) => {
  await nativeUrlNavigation({ctaType, ctaURL}, {isFocused: () => true})
  expect(device.openedUrls).toEqual(place === 'router' ? [] : [{url: ctaURL, in: place}])
  expect(routed).toEqual(place === 'router' ? [ctaURL] : [])
})
