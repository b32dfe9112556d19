/*
 * Checks home behaviour under the Zolvane brand: sharing one product request between blocks, the
 * one-time account question, and a refresh while another screen is on top.
 */
import {act, fireEvent, screen, waitFor, within} from '@testing-library/react-native'
import {View} from 'react-native'
import {openScreen, openWidget, shownRoute} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {LocalStorage} from '@/localStorage/kxStorage'
import {navigationRef} from '@/navigation/navigationRef'
import {setAppState} from '@/platform/__mocks__/device'
import {store} from '@/requests/store'
import {BestSellingProductCarousel} from './occasion/BestSellingProductCarousel'

it('gives each of three blocks its own products, though they share one request', async () => {
  // The lists have 1, 2 and 3 products, so a block that got the products of another would fail its
  // count. The first id of each list also names the view to search in.
  const lists = [['KX10005'], ['KX10001', 'KX10003'], ['KX10101', 'KX10207', 'KX10217']]
  openWidget(
    <View>
      {lists.map(productList => (
        <View key={productList[0]} testID={productList[0]}>
          <BestSellingProductCarousel data={{productList}} />
        </View>
      ))}
    </View>,
  )
  for (const ids of lists) {
    expect(await within(screen.getByTestId(ids[0])).findAllByTestId('ProductCarousal')).toHaveLength(
      ids.length,
    )
  }
})

it('asks a guest once whether there is an account', async () => {
  // The stored true is what makes the question appear. Answering turns it to false, so a later
  // visit doesn't ask again.
  LocalStorage.saveItem('firstHomeVisited', {value: true})
  openScreen('home')
  fireEvent.press(await screen.findByText('Yes, Log In'))
  expect(shownRoute()?.name).toBe('Login')
  expect(LocalStorage.getItem('firstHomeVisited')).toEqual({value: false})
})

it('leaves the product list to the screen on top when the app comes back', async () => {
  const showsAllDay = (carouselTitle: string) => {
    const entry = {carouselTitle, productList: ['KX10005']}
    const block = {type: 'Time of Day Product Carousel', morning: entry, afternoon: entry, evening: entry}
    sandbox.state('content', {'ZV/mapp/screens/home/home.json': [block]})
  }
  showsAllDay('Old picks')
  openScreen('home')
  await screen.findByText('Old picks')
  act(() => navigationRef.navigate('WebView', {url: 'https://zolvane.example'}))
  // Keeps the state object itself. toBe compares identity, so even an update with equal contents
  // would fail the check below.
  const {productListReducer} = store.getState()

  showsAllDay('New picks')
  act(() => setAppState('background'))
  act(() => setAppState('active'))
  // The new document must have arrived first; otherwise the product list would be unchanged simply
  // because nothing had happened yet.
  await waitFor(() => expect(JSON.stringify(store.getState().homeReducer)).toContain('New picks'))
  expect(store.getState().productListReducer).toBe(productListReducer)
  act(() => navigationRef.goBack())
  expect(await screen.findByText('New picks')).toBeVisible()
})
