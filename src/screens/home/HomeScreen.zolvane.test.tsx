import {fireEvent, screen, within} from '@testing-library/react-native'
import {View} from 'react-native'
import {openScreen, openWidget, shownRoute} from '../../../test/openScreen'
import {LocalStorage} from '../../localStorage/kxStorage'
import {BestSellingProductCarousel} from './occasion/BestSellingProductCarousel'

jest.setTimeout(60_000)

it('gives each of three blocks its own products, though they share one request', async () => {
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
    expect(await within(screen.getByTestId(ids[0])).findAllByText(/·/)).toHaveLength(ids.length)
  }
})

it('asks a guest once whether there is an account', async () => {
  LocalStorage.saveItem('firstHomeVisited', {value: true})
  openScreen('home')
  fireEvent.press(await screen.findByText('Yes, Log In', {}, {timeout: 30_000}))
  expect(shownRoute()?.name).toBe('Login')
  expect(LocalStorage.getItem('firstHomeVisited')).toEqual({value: false})
})
