import {navigateToCouponTab} from '@/utils/navigation'
import type {Navigation} from './routes'

// Checked by TypeScript, which reports a `@ts-expect-error` whose line has no error.
it('refuses unknown routes and parameters', () => {
  const navigation = {navigate: jest.fn()} as unknown as Navigation
  // @ts-expect-error: no such route
  navigation.navigate('NoSuchRoute')
  // @ts-expect-error: misspelt parameter
  navigation.navigate('ProductDetail', {prodcutId: 7})
  // @ts-expect-error: the page needs its product
  navigation.navigate('ProductDetail')
  // @ts-expect-error: misspelt parameter of a screen in another tab
  navigation.navigate('TabMore', {screen: 'OrderStatus', params: {isFulOrder: true}})
  // @ts-expect-error: likewise through the helper
  navigateToCouponTab(navigation, 'coupons', {isExpiringTab: true})

  navigateToCouponTab(navigation, 'coupons')
  expect(navigation.navigate).toHaveBeenLastCalledWith('TabCoupons', {screen: 'coupons', params: {}})
})
