/*
 * Drives the carousel through accessibility actions, props and fake time, and reads the current
 * page from the value text of the adjustable element. That text follows the settled page, so a
 * check after a turn has to wait until the turn has ended.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import type {ComponentProps} from 'react'
import {AccessibilityInfo} from 'react-native'
import {ScrolledAwayContext} from '@/hooks/useIsWatched'
import {setAppState} from '@/platform/__mocks__/device'
import {Text} from '../text/Text'
import KXCarousel from './KXCarousel'
import {dotsRenderTestID} from './KXPageIndicator'

// Time moves only when `wait` advances it, so the waits below can stop just before or after a
// turn.
jest.useFakeTimers()
afterEach(() => jest.restoreAllMocks())

const Example = (props: Partial<ComponentProps<typeof KXCarousel<string>>>) => (
  <KXCarousel
    data={['One', 'Two', 'Three']}
    renderContent={page => <Text>{page}</Text>}
    tileWidth={300}
    showPageIndicator
    {...props}
  />
)

/**
 * The async `act` also lets promises resolve, such as the mocked answer about reduced motion.
 */
const wait = (time: number) => act(async () => jest.advanceTimersByTime(time))
const expectPage = (text: string) => expect(screen.getByRole('adjustable')).toHaveAccessibilityValue({text})

it('reports a settled page to everybody, the dots included', async () => {
  const calls: string[] = []
  const note = (name: string) => (index: number) => calls.push(`${name} ${index}`)
  render(<Example onSnapToItem={note('snap')} onFlipItem={note('flip')} onScrollEnd={note('end')} />)
  fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', {nativeEvent: {actionName: 'increment'}})
  await wait(600)
  expect(calls).toEqual(['snap 1', 'flip 1', 'end 1'])
  expectPage('2 / 3')
})

it.each([
  ['turns by itself', true, false, '2 / 3'],
  ['stands still while the system shows less movement', true, true, '1 / 3'],
  ['stands still unless it is asked to turn', false, false, '1 / 3'],
])('%s', async (_, autoPlay, isMotionReduced, page) => {
  jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(isMotionReduced)
  render(<Example autoPlay={autoPlay} />)
  await wait(3900)
  expectPage('1 / 3')
  // A later change of `autoPlay` is ignored.
  screen.rerender(<Example autoPlay={!autoPlay} />)
  // 3900 + 4700 = 8600 ms: the interval of 4000 ms has passed and the turn has had time to settle.
  await wait(4700)
  expectPage(page)
})

it('moves to the page that its caller names, and ignores one that is not there', async () => {
  // Index 7 isn't in the three items, so the first page is shown.
  render(<Example defaultPageIndex={7} />)
  expectPage('1 / 3')
  screen.rerender(<Example defaultPageIndex={2} />)
  await wait(600)
  expectPage('3 / 3')
})

// `findPageAtCenter` in `browserFrame.web.ts` selects the pages by this prefix and reads the index
// from the first digits. If the library renamed its ids, that search would find nothing.
it('has the test ids by which a browser finds the page in sight', () => {
  render(<Example />)
  expect(screen.getByTestId(/^__CAROUSEL_ITEM_0/)).toBeOnTheScreen()
})

it('has nothing to turn with a single page', () => {
  render(<Example data={['One']} />)
  expect(screen.getByText('One')).toBeOnTheScreen()
  expect(screen.queryByRole('adjustable')).toBeNull()
  expect(screen.queryByTestId(dotsRenderTestID)).toBeNull()
})

it('rests while it is scrolled away or the app is left, and then goes on', async () => {
  const example = (isScrolledAway: boolean) => (
    <ScrolledAwayContext value={isScrolledAway}>
      <Example autoPlay />
    </ScrolledAwayContext>
  )
  render(example(true))
  await wait(9000)
  act(() => setAppState('background'))
  screen.rerender(example(false))
  // The carousel is in sight again, but the app is still in the background, which alone has to
  // stop autoplay.
  await wait(9000)
  expectPage('1 / 3')
  act(() => setAppState('active'))
  await wait(4700)
  expectPage('2 / 3')
})
