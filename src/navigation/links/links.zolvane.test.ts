/*
 * Checks where updateUrl leads from the store details screen; an order link that no table matches
 * ends at Home.
 */
import {act} from '@testing-library/react-native'
import {openScreen, shownRoute} from '@/test/openScreen'
import {updateUrl} from './updateUrl'

it.each([
  ['kxshop://order/5', 'Home'],
  ['kxshop://product/KX1', 'ProductDetail'],
])('%s opens %s', (url, name) => {
  openScreen('storeDetails')
  act(() => updateUrl({url}))
  expect(shownRoute()).toMatchObject({name})
})
