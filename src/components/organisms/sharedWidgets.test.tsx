/*
 * Tests three small widgets through what a user sees or what their callbacks receive. The first
 * two are rendered alone; the category tile needs a navigator, so `openWidget` puts it in the
 * coupons stack.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {View} from 'react-native'
import {openWidget, shownRoute} from '@/test/openScreen'
import {pressText} from '@/test/steps'
import {Text} from '../text/Text'
import {CategoryTile} from './contentTiles/CategoryTile'
import {InViewPort} from './InViewPort'
import {KXTwoTopTabs} from './KXTwoTopTabs'

// Only the first test fakes the timers; restoring them after each one keeps the async test below
// on a real clock.
afterEach(() => jest.useRealTimers())

it('reports a view that is wholly on screen, once for each change', () => {
  jest.useFakeTimers()
  // The box is 100 high, so a top of -10 leaves its upper edge off screen and the report is false.
  // Moved to 10 it spans 10 to 110 and the report turns true.
  let top = -10
  const onChange = jest.fn()
  render(<InViewPort onChange={onChange} />)
  // The test renderer does no layout, so the instance gets its own `measureInWindow`. It reads
  // `top` at each call, which lets the test move the view later.
  screen.UNSAFE_getByType(View).instance.measureInWindow = (report: (...box: number[]) => void) =>
    report(0, top, 300, 100)
  act(() => jest.advanceTimersByTime(300))
  top = 10
  act(() => jest.advanceTimersByTime(300))
  expect(onChange.mock.calls).toEqual([[false], [true]])
})

it('shows the view of the pressed tab', () => {
  const onTabChange = jest.fn()
  render(
    <KXTwoTopTabs
      tab1Title="One"
      tab2Title="Two"
      showActiveViews
      onTabChange={onTabChange}
      selectedTab={index => <Text>{`View ${index}`}</Text>}
    />,
  )
  fireEvent.press(screen.getByText('Two'))
  // `selectedTab` gets a zero-based index, so the second tab shows "View 1", while `onTabChange`
  // reports that same press as `true`.
  expect(screen.getByText('View 1')).toBeVisible()
  expect(onTabChange.mock.calls).toEqual([[true]])
})

it('opens the coupons of a category', async () => {
  const category = {id: '4', name: 'Pets'}
  openWidget(<CategoryTile item={category} />, {stack: 'coupons'})
  await pressText('Pets')
  expect(shownRoute()).toMatchObject({
    name: 'CouponCategoryListScreen',
    params: {category, couponListType: 'ALL_COUPON_LIST'},
  })
})
