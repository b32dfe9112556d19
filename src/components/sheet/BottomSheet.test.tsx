/*
 * Checks a bottom sheet from the outside: how it asks to be closed, which of several sheets shows,
 * how it follows the focus of its screen, and its bottom padding. The sheets are controlled by
 * `visible`, so they close only when a test renders them anew or moves the focus.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Keyboard, type KeyboardEvent, Modal} from 'react-native'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {openWidget} from '@/test/openScreen'
import {navigationRef} from '@/navigation/navigationRef'
import {BottomSheet} from './BottomSheet'

const none = () => undefined

it('asks to be closed by its button, its backdrop and the back key', () => {
  const onClose = jest.fn()
  render(<BottomSheet visible title="Sort By" onClose={onClose} />)
  expect(screen.getByText('Sort By')).toBeVisible()
  fireEvent.press(screen.getByLabelText('Close'))
  fireEvent.press(screen.getByTestId('BottomSheet:Backdrop'))
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose')
  // Three empty argument lists mean one call for each way of closing, none of them passing an
  // event on. The backdrop press counts right after opening only if `sheetTiming.secondTap` is
  // zero here.
  expect(onClose.mock.calls).toEqual([[], [], []])
})

it('lies above the sheet that holds it, and waits for a sheet beside it', async () => {
  const sheets = (isFirstOpen: boolean) => (
    <>
      <BottomSheet visible={isFirstOpen} title="First" onClose={none}>
        <BottomSheet visible title="Above" onClose={none} />
      </BottomSheet>
      <BottomSheet visible title="Beside" onClose={none} />
    </>
  )
  render(sheets(true))
  expect(screen.getByText('Above')).toBeVisible()
  // The sheet beside it is mounted with `visible` set, but its window renders nothing until its
  // turn comes.
  expect(screen.queryByText('Beside')).toBeNull()
  screen.rerender(sheets(false))
  expect(screen.queryByText('First')).toBeNull()
  expect(await screen.findByText('Beside')).toBeVisible()
})

it('shows only while its screen has the focus', async () => {
  openWidget(<BottomSheet visible title="Sort By" onClose={none} />)
  await screen.findByText('Sort By')
  // The `visible` prop stays true throughout, so only the lost focus can close the sheet.
  act(() => navigationRef.navigate('Login' as never))
  // Hidden elements are included, so a sheet that was merely covered by the new screen would fail
  // this check.
  expect(screen.queryByText('Sort By', {includeHiddenElements: true})).toBeNull()
  act(() => navigationRef.goBack())
  expect(await screen.findByText('Sort By')).toBeVisible()
})

it('keeps the screen’s bottom edge free, but not above the keyboard', () => {
  // Must come before the render, so that the spy records the listeners which the sheet adds while
  // mounting.
  const listen = jest.spyOn(Keyboard, 'addListener')
  render(
    <SafeAreaInsetsContext.Provider value={{top: 20, right: 0, bottom: 34, left: 0}}>
      <BottomSheet visible title="Name" onClose={none} />
    </SafeAreaInsetsContext.Provider>,
  )
  expect(screen.getByTestId('BottomSheet')).toHaveStyle({paddingBottom: 34})
  act(() => {
    // The pattern picks the listeners for showing the keyboard, whichever event name is in use,
    // and leaves out those for hiding it. A height of 300 then turns the padding from 34 to 0.
    for (const [event, tell] of listen.mock.calls)
      if (/Show$/.test(event)) tell({endCoordinates: {height: 300, screenY: 500}} as KeyboardEvent)
  })
  expect(screen.getByTestId('BottomSheet')).toHaveStyle({paddingBottom: 0})
})
