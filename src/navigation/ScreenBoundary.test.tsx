/*
 * Renders components that throw, and checks what the screen and row boundaries show and report.
 * Errors are read with `splice(0)`, which also empties the mock's list, so that an error is
 * counted once.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Text} from 'react-native'
import {openWidget, shownRoute} from '@/test/openScreen'
import {RowBoundary} from '@/components/layout/RowBoundary'
import {device} from '@/platform/__mocks__/device'
import {navigationRef} from './navigationRef'

/**
 * The assertion only quiets the type checker: without a name the call throws a TypeError while
 * rendering.
 */
const Name = ({item}: {item: {name?: string}}) => <Text>{item.name!.toUpperCase()}</Text>

beforeEach(() => {
  // React logs caught errors to the console, which would clutter the test output.
  jest.spyOn(console, 'error').mockImplementation()
  jest.spyOn(console, 'log').mockImplementation()
})

it('reports a screen that throws, and mounts it anew on "Try Again"', () => {
  const item: {name?: string} = {}
  openWidget(<Name item={item} />)
  expect(device.crashLog.errors.splice(0)).toEqual([expect.any(TypeError)])
  expect(screen.queryByText('Go Back')).toBeNull()
  // The same object is changed in place, so the retry alone, without new props, must render it
  // again.
  item.name = 'soap'
  fireEvent.press(screen.getByText('Try Again'))
  expect(screen.getByText('SOAP')).toBeVisible()
})

it('leads back from a screen that throws', () => {
  openWidget(<Name item={{}} />)
  // The last route is the shown one, so StoreFinder lies below Home and "Go Back" appears.
  act(() => navigationRef.resetRoot({routes: [{name: 'StoreFinder'}, {name: 'Home'}]}))
  fireEvent.press(screen.getByText('Go Back'))
  expect(shownRoute()?.name).toBe('StoreFinder')
  expect(device.crashLog.errors.splice(0)).not.toEqual([])
})

it('leaves out a row that throws until it is recycled for another record', () => {
  const row = (item: {name?: string}) => (
    <RowBoundary item={item}>
      <Name item={item} />
    </RowBoundary>
  )
  render(row({}))
  expect(screen.toJSON()).toBeNull()
  expect(device.crashLog.errors.splice(0)).toHaveLength(1)
  // The new `item` object is what lets the boundary render its children again.
  screen.rerender(row({name: 'soap'}))
  expect(screen.getByText('SOAP')).toBeVisible()
})
