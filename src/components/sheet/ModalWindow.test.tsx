/*
 * Follows modal windows through opening, sliding out and dismissal with fake timers, so each stage
 * can be checked at its exact time. The tests read the `visible` prop of the mounted modals and
 * call `onDismiss` by hand, in place of iOS. Together they cover the order of nested and
 * neighbouring sheets, double taps, a dismissal that is never reported, and sheets that are
 * unmounted or forced to close.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Modal, View} from 'react-native'
import {BottomSheet} from './BottomSheet'
import {closeUpperModals} from './modalQueue'
import {SheetSlot} from './SheetSlot'
import {sheetTiming} from './sheetTiming'

// Makes sure that the real durations apply, on which the waits below depend.
jest.mock('./sheetTiming', () => jest.requireActual('./sheetTiming'))

const none = () => undefined
/**
 * The second sheet is rendered inside the first, so it joins the inner queue of that window and
 * must close before it.
 */
const Chooser = ({hasPayPal = false}) => (
  <BottomSheet visible title="Chooser" onClose={none}>
    {hasPayPal && <BottomSheet visible title="PayPal" onClose={none} />}
  </BottomSheet>
)
const CardForm = () => <BottomSheet visible title="Card" onClose={none} />

/** What iOS presents, lowest first. */
const presented = () => {
  // A window awaiting its dismissal is still mounted with `visible` false, so mounted modals alone
  // would count too many.
  const shown = screen.UNSAFE_queryAllByType(Modal).filter(({props}) => props.visible)
  return shown.map(({props}) => props['aria-label'])
}
const wait = (time: number) => act(() => jest.advanceTimersByTime(time))
const tellDismissal = (title: string) =>
  act(() => {
    // `onDismiss` is set only in the "dismissed" stage. Calling this helper earlier throws, which
    // also proves that the window got that far.
    const modals = screen.UNSAFE_getAllByType(Modal)
    modals.find(({props}) => props['aria-label'] === title)?.props.onDismiss()
  })

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  // The last test's sheets are closed.
  jest.runOnlyPendingTimers()
  // Comes last, because the pending fake timers can't be run once the real ones are back.
  jest.useRealTimers()
})

it('closes the upper sheet before the one that holds it, and only then opens the next', () => {
  const sheets = (isPaying: boolean) => (
    <>
      <SheetSlot>{isPaying && <Chooser hasPayPal />}</SheetSlot>
      <SheetSlot>{!isPaying && <CardForm />}</SheetSlot>
    </>
  )
  render(sheets(true))
  expect(presented()).toEqual(['Chooser', 'PayPal'])

  screen.rerender(sheets(false))
  // Both slide out.
  expect(presented()).toEqual(['Chooser', 'PayPal'])
  wait(sheetTiming.closing)
  // Both slides have ended, but the lower window waits until its inner queue is empty.
  expect(presented()).toEqual(['Chooser'])
  tellDismissal('PayPal')
  // The dismissal of the upper sheet empties that queue, and the lower window then starts its own
  // dismissal at once. The next sheet still has to wait for the end of that.
  expect(presented()).toEqual([])
  tellDismissal('Chooser')
  expect(presented()).toEqual(['Card'])
})

it('takes the taps that come after the closing one, also when its caller unmounts it', () => {
  const sheets = (isOpen: boolean) => <SheetSlot>{isOpen && <CardForm />}</SheetSlot>
  render(sheets(true))
  screen.rerender(sheets(false))
  wait(sheetTiming.closing)
  expect(screen.queryByText('Card')).toBeNull()
  // The content is gone while the empty window stays to catch taps. It lingers only because no
  // other modal is waiting for its turn.
  expect(presented()).toEqual(['Card'])
  wait(sheetTiming.secondTap)
  expect(presented()).toEqual([])
})

it('is not closed by the second tap on the button that opened it', () => {
  const onClose = jest.fn()
  render(<BottomSheet visible title="Card" onClose={onClose} />)
  const tapBackdrop = () => fireEvent.press(screen.getByTestId('BottomSheet:Backdrop'))
  // Ten milliseconds before the limit the tap is ignored; at the limit it counts.
  wait(sheetTiming.secondTap - 10)
  tapBackdrop()
  expect(onClose).not.toHaveBeenCalled()
  wait(10)
  tapBackdrop()
  expect(onClose).toHaveBeenCalledTimes(1)
})

it('goes on when iOS never tells of a dismissal', () => {
  const sheets = (isFirstOpen: boolean) => (
    <>
      <BottomSheet visible={isFirstOpen} title="First" onClose={none} />
      <CardForm />
    </>
  )
  render(sheets(true))
  screen.rerender(sheets(false))
  wait(sheetTiming.closing)
  // The waiting card keeps the first window from lingering, so it goes straight to "dismissed".
  expect(presented()).toEqual([])
  wait(sheetTiming.dismissal)
  // The timer does what the missing `onDismiss` call would have done.
  expect(presented()).toEqual(['Card'])
})

it('waits for a sheet that was unmounted while it showed', () => {
  // Without a `SheetSlot` the chooser is unmounted at once and can't slide out. Its window tells
  // the queue on leaving that it was still presented, and the card gets its turn after the
  // hand-over time.
  const sheets = (isChoosing: boolean) => <View>{isChoosing ? <Chooser /> : <CardForm />}</View>
  render(sheets(true))
  screen.rerender(sheets(false))
  expect(presented()).toEqual([])
  wait(sheetTiming.handOver)
  expect(presented()).toEqual(['Card'])
})

it('has closed the upper sheet before a logout unmounts both', () => {
  render(<Chooser hasPayPal />)
  const steps: string[] = []
  act(() => {
    // A forced close skips the slide, so the upper window is dismissed without any wait. Both
    // callbacks are held until iOS reports the dismissal, then run in the order they were passed.
    closeUpperModals(() => steps.push('logout'))
    closeUpperModals(() => steps.push('link'))
  })
  expect(presented()).toEqual(['Chooser'])
  expect(steps).toEqual([])
  tellDismissal('PayPal')
  expect(steps).toEqual(['logout', 'link'])
  expect(presented()).toEqual(['Chooser'])
})
