/*
 * Runs the whole app against the sandbox and checks the stories from the outside: the route shown,
 * the texts on screen, the analytics events and the addresses opened. Most tests go through
 * openStories, which signs in, loads a document and follows the deep link. The last test goes its
 * own way, because it needs the link to arrive before the document. The durations are in seconds
 * and are chosen to bring the timer into a test or to keep it out.
 */
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {shownRoute, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {eventsNamed, pressText} from '@/test/steps'
import {App} from '@/App'
import {tabsTestID} from '@/navigation/KXTabs'
import {device, sendUrl} from '@/platform/__mocks__/device'
import {GET_WHATS_NEW_DATA} from '@/requests/actions'
import {store} from '@/requests/store'
import type {WhatsNewContent, WhatsNewItem} from '@/types/content'
import {pressLeftTestId, pressRightTestId} from './WhatsNewCarouselHeader'

const story = (productTitle: string, more: WhatsNewItem): WhatsNewItem => ({
  image: `${productTitle}.svg`,
  productTitle,
  ...more,
})

const candles = story('Candles', {ctaURL: 'kxshop://product/KX10417', ctaTitle: 'See the Candles'})
const recipes = story('Recipes', {ctaURL: 'https://example.com/recipes', ctaTitle: 'Open the Site'})

/**
 * The order matters: the sandbox needs the document before the request goes out, and the store
 * needs it before the link opens the screen. Otherwise a test would start with the loader instead
 * of the stories.
 */
const openStories = async (content: WhatsNewContent) => {
  sandbox.state('content', {'KX/mapp/fragment/whatsNewCarousel/whatsNew.json': content})
  await signIn()
  render(<App />)
  await screen.findByTestId(tabsTestID.home)
  await act(async () => {
    store.dispatch(GET_WHATS_NEW_DATA())
  })
  // Dispatching only starts the request, so the success flag is awaited before going on.
  await waitFor(() => expect(store.getState().whatsNewReducer.whatsNewContentSuccess).toBe(true))
  await act(async () => sendUrl('kxshop://whatNew'))
  await waitFor(() => expect(shownRoute()?.name).toBe('WhatsNewScreen'))
}

/** The positions of the stories that were opened, in their order. */
const opened = () => eventsNamed('whatsnew_carousel_open').map(({data}) => data.event_parameter11)

it('turns the stories by itself and stays at the last one', async () => {
  await openStories({duration: 0.4, newItems: [candles, recipes]})
  await waitFor(() => expect(opened()).toEqual(['1', '2']))
  // 600 ms is longer than the 400 ms of a story, so a turn beyond the last one would have happened
  // by now.
  await act(() => new Promise(resolve => setTimeout(resolve, 600)))
  expect(opened()).toEqual(['1', '2'])
  expect(shownRoute()?.name).toBe('WhatsNewScreen')
})

it('steps by taps, and not beyond the ends', async () => {
  // A minute for each story keeps the timer from turning one during the taps.
  await openStories({duration: 60, newItems: [candles, recipes]})
  await screen.findByTestId(pressLeftTestId)
  // The first tap on the left does nothing at story 1, the right half opens 2, the second tap
  // there does nothing, and the left half returns to 1. That leaves the events 1, 2, 1.
  for (const half of [pressLeftTestId, pressRightTestId, pressRightTestId, pressLeftTestId]) {
    await act(async () => fireEvent.press(screen.getByTestId(half)))
  }
  expect(opened()).toEqual(['1', '2', '1'])
})

// Each row holds a story, the route after the press and the addresses handed to the system. The
// product link moves on inside the app, while the web page leaves the user on Home, since the
// carousel has closed.
it.each([
  [candles, 'ProductDetail', []],
  [recipes, 'Home', [{url: 'https://example.com/recipes', in: 'system'}]],
])('closes and follows the link of a story', async (item, route, openedUrls) => {
  await openStories({duration: 60, newItems: [item]})
  fireEvent.press(await screen.findByText(item.ctaTitle!))
  await waitFor(() => expect(shownRoute()?.name).toBe(route))
  expect(device.openedUrls).toEqual(openedUrls)
  expect(device.events).toContainEqual({
    name: 'whatsnew_carousel_cta',
    data: expect.objectContaining({event_parameter14: item.ctaTitle, metric3: 1}),
  })
})

it('clips the coupon of a story', async () => {
  await openStories({duration: 60, newItems: [story('Cereal', {couponId: 500110})]})
  await pressText('Clip Coupon')
  expect(await screen.findByText('Unclip')).toBeVisible()
})

it('offers the link of a story whose coupon is gone', async () => {
  // The story has both a coupon and a link. Once the lookup brings no coupon, the label of the
  // link has to appear.
  await openStories({duration: 60, newItems: [{...candles, couponId: 1}]})
  expect(await screen.findByText('See the Candles')).toBeVisible()
})

it('offers the way back when there is no story', async () => {
  await openStories({duration: 5, newItems: []})
  fireEvent.press(await screen.findByText('Go Back'))
  expect(shownRoute()?.name).toBe('Home')
})

it('reports no failure to a link that comes before the stories', async () => {
  sandbox.state('content', {'KX/mapp/fragment/whatsNewCarousel/whatsNew.json': {newItems: [candles]}})
  // The delay keeps the stories out while the screen opens, which is the state under test.
  sandbox.answer({method: 'GET', path: '/content-exp-svc/*', delay: 1500, times: 50})
  await signIn()
  render(<App />)
  await screen.findByTestId(tabsTestID.home)
  await act(async () => {
    store.dispatch(GET_WHATS_NEW_DATA())
    sendUrl('kxshop://whatNew')
  })
  await screen.findByTestId('Screen:WhatsNewScreen')
  // The back button belongs to the empty page, so its absence shows that the screen is still
  // waiting.
  expect(screen.queryByText('Go Back')).toBeNull()
  expect(await screen.findByText('See the Candles')).toBeVisible()
})
