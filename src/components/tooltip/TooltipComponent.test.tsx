/*
 * Checks when the tooltip opens, what closing it leaves in storage and where its bubble ends up.
 * The component tests render it inside a Redux provider, because it reads the welcome state from
 * the store, and then press the tooltip and read the two stored flags back. Those flags live
 * outside the store and outlast a render, so they are set again before each test. The last group
 * needs no store: it feeds layout events to the bubble and calls the placement arithmetic directly
 * with fixed sizes.
 */
import {configureStore} from '@reduxjs/toolkit'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import type {ComponentProps} from 'react'
import {Pressable, StyleSheet} from 'react-native'
import {Provider} from 'react-redux'
import {openWidget} from '@/test/openScreen'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {navigationRef} from '@/navigation/navigationRef'
import {device} from '@/platform/__mocks__/device'
import {setIsWelcomeScreenVisible} from '@/slices/newUser'
import {rootReducer} from '@/slices/reducers'
import {setCouponsTabToolTipFlag, setRedeemCouponsToolTipFlag} from '@/utils/couponTooltips'
import {Text} from '../text/Text'
import {Bubble} from './Bubble'
import {placeBubble} from './placement'
import {TooltipComponent} from './TooltipComponent'

/**
 * Each call builds its own store, so a welcome state dispatched in one test can't open the tooltip
 * of another. Props given by the caller come after the default text and win over it. Without props
 * the tooltip starts closed and counts as that of the coupons tab, since `onTabs` defaults to true
 * and `showTooltip` to false.
 */
const show = (props: Partial<ComponentProps<typeof TooltipComponent>>) => {
  const store = configureStore({reducer: rootReducer})
  render(
    <Provider store={store}>
      <TooltipComponent tooltipText="Saved here" {...props}>
        <Text>Coupons</Text>
      </TooltipComponent>
    </Provider>,
  )
  return {
    // Sets the state to true, which is the value that the component's effect waits for before it
    // looks at the stored flag. `act` runs that effect before the test goes on, so the next query
    // already sees its result.
    closeWelcome: () =>
      act(() => void store.dispatch(setIsWelcomeScreenVisible({isWelcomeScreenVisible: true}))),
  }
}

/**
 * The flags come back as the strings 'true' and 'false', not as booleans, so expectations have to
 * use strings as well.
 */
const readFlags = () => ({
  couponsTab: LocalStorage.getItem(StorageKeys.IS_COUPONS_TAB_TOOLTIP_VISIBLE),
  redeem: LocalStorage.getItem(StorageKeys.IS_REDEEM_COUPONS_TOOLTIP_VISIBLE),
})

// Both flags start as 'true', so a flag that reads 'false' afterwards was changed by the test
// itself. One test below turns a flag off and relies on this to undo it.
beforeEach(() => {
  setCouponsTabToolTipFlag(true)
  setRedeemCouponsToolTipFlag(true)
})

// Each row names the one flag that closing must clear, and the other has to stay 'true'. `onTabs`
// alone picks the flag: the third row hides the cross but still clears the redeem flag, like the
// second.
it.each([
  ['the coupons tab', {onTabs: true}, {couponsTab: 'false', redeem: 'true'}],
  ['the redeem link', {onTabs: false}, {couponsTab: 'true', redeem: 'false'}],
  [
    'information without a cross',
    {onTabs: false, isCrossVisible: false},
    {couponsTab: 'true', redeem: 'false'},
  ],
])('remembers that the hint of %s was seen', (_, props, flags) => {
  const handleToolTip = jest.fn()
  show({...props, showTooltip: true, handleToolTip})
  // The cross and the area around the bubble carry the same label, and only one of them is
  // rendered, depending on `isCrossVisible`. One query therefore serves all three rows.
  fireEvent.press(screen.getByRole('button', {name: 'close tooltip'}))
  expect(screen.queryByText('Saved here')).toBeNull()
  expect(readFlags()).toEqual(flags)
  expect(handleToolTip).toHaveBeenCalledTimes(1)
})

// Opening by itself takes two things: the welcome state in the store and a stored flag of 'true'.
// The first half has the flag and lacks the state until the dispatch; the second half has the
// state but not the flag.
it('opens by itself for a new shopper only', () => {
  const newShopper = show({})
  expect(screen.queryByText('Saved here')).toBeNull()
  newShopper.closeWelcome()
  expect(screen.getByText('Saved here')).toBeOnTheScreen()
  screen.unmount()

  // This has to come before the dispatch, because the flag is read once, when the welcome state
  // turns true. Clearing it later wouldn't close an open tooltip.
  setCouponsTabToolTipFlag(false)
  show({}).closeWelcome()
  expect(screen.queryByText('Saved here')).toBeNull()
})

// `onTabs={false}` matters here: with the default of true the tooltip ignores the focus and would
// stay open over the new page.
it('leaves a page that opens over its screen alone', async () => {
  openWidget(
    <TooltipComponent showTooltip onTabs={false} tooltipText="Saved here">
      <Text>Savings</Text>
    </TooltipComponent>,
  )
  await screen.findByText('Saved here')
  act(() => navigationRef.navigate('Login' as never))
  // Hidden elements are included because a screen beneath another may count as hidden. Without the
  // option the query could return null while the bubble was still rendered.
  expect(screen.queryByText('Saved here', {includeHiddenElements: true})).toBeNull()
})

// React events pass through a modal to the component that rendered it, so the outer button could
// receive taps on the bubble. The text has no press handler of its own; the search for one moves
// up and must end at the tooltip's full-window pressable, whose handler does nothing.
it('keeps a tap from the button that it lies in', () => {
  const onPress = jest.fn()
  render(
    <Provider store={configureStore({reducer: rootReducer})}>
      <Pressable onPress={onPress}>
        <TooltipComponent showTooltip tooltipText="Saved here">
          <Text>Coupons</Text>
        </TooltipComponent>
      </Pressable>
    </Provider>,
  )
  fireEvent.press(screen.getByText('Saved here'))
  expect(onPress).not.toHaveBeenCalled()
})

// Following the link closes the tooltip without going through `close`, so neither flag changes and
// the hint isn't recorded as seen.
it('opens its link and leaves the flags as they are', () => {
  show({showTooltip: true, tooltipUrl: 'https://kovex.example/id'})
  fireEvent.press(screen.getByTestId('ToolTip:Link'))
  expect(device.openedUrls).toEqual([{url: 'https://kovex.example/id', in: 'system'}])
  expect(screen.queryByTestId('ToolTip:Link')).toBeNull()
  expect(readFlags()).toEqual({couponsTab: 'true', redeem: 'true'})
})

describe('the bubble', () => {
  it('stays where it is when its size changes by a fraction', () => {
    const anchor = {x: 150, y: 400, width: 80, height: 40}
    // `as const` keeps `position` as the literal 'top'; as a plain string it wouldn't fit the type
    // `TooltipPosition`.
    const look = {backgroundColor: 'white', position: 'top', marginStart: 0, arrowMargin: 0} as const
    render(
      <Bubble anchor={anchor} {...look}>
        <Text>Saved here</Text>
      </Bubble>,
    )
    // Reports a new height at an unchanged width, as the platform does after a layout, and returns
    // the resulting `top`. The width stays at 200 so that the height is the only thing that can
    // move the bubble.
    const measure = (height: number) => {
      fireEvent(screen.root, 'layout', {nativeEvent: {layout: {width: 200, height}}})
      return StyleSheet.flatten(screen.root.props.style).top
    }
    // In the arithmetic of `placeBubble` a height of 52 gives 400 - 8 - 52 = 340, while 52.00006
    // would give 339.99994. `toBe` compares exactly, so even that shift would fail. The height of
    // 80 shows that a real change is still followed.
    const top = measure(52)
    expect(measure(52.00006)).toBe(top)
    expect(measure(80)).not.toBe(top)
  })

  const window = {width: 390, height: 844}
  const bubble = {width: 200, height: 60}
  // The anchor is 80 by 40 throughout. At x 150 its middle is 190, so a bubble 200 wide starts at
  // 90. Above it, top is 400 - 8 - 60 = 332; below it, 400 + 40 + 8 = 448. At y 20 the place above
  // would be -48, so the bubble moves below to 68. At x 340 the centred left of 280 is cut to 390
  // - 8 - 200 = 182.
  it.each([
    ['above its anchor', {x: 150, y: 400}, 'top', {left: 90, top: 332, isAbove: true}],
    ['below it', {x: 150, y: 400}, 'bottom', {left: 90, top: 448, isAbove: false}],
    ['below when there is no room above', {x: 150, y: 20}, 'top', {left: 90, top: 68, isAbove: false}],
    ['inside the screen', {x: 340, y: 400}, 'top', {left: 182, top: 332, isAbove: true}],
  ] as const)('stands %s and points at its middle', (_, anchor, position, place) => {
    const found = placeBubble({...anchor, width: 80, height: 40}, bubble, window, {
      position,
      marginStart: 0,
      arrowMargin: 0,
    })
    expect(found).toMatchObject(place)
    // `arrowLeft` is the arrow's left edge within the bubble, so adding half its width gives the
    // tip's place on the screen. In the last row the anchor's middle is 380, but the arrow must
    // stay 12 from the bubble's right side: 182 + 200 - 12 = 370.
    expect(found.left + found.arrowLeft + 8).toBe(Math.min(anchor.x + 40, 370))
  })
})
