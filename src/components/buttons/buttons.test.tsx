/*
 * Checks the presses, the looks and the wrapped titles of the two text buttons. The expected
 * numbers are the unscaled ones from the style tables.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import KXButton, {type ButtonEmphasis, type ButtonSize, titleTestId} from './KXButton'
import {KXLinkButton} from './KXLinkButton'

it('calls its handler once per press, and not while disabled', () => {
  const onPress = jest.fn()
  const {rerender} = render(<KXButton title="Save" onPress={onPress} />)
  fireEvent.press(screen.getByRole('button', {name: 'Save'}))
  // A press on the title counts as well, because the event goes up to the nearest handler.
  fireEvent.press(screen.getByText('Save'))
  expect(onPress).toHaveBeenCalledTimes(2)

  rerender(<KXButton title="Save" onPress={onPress} disable />)
  fireEvent.press(screen.getByText('Save'))
  // Still two, so the press on the disabled button wasn't counted.
  expect(onPress).toHaveBeenCalledTimes(2)
})

// The last case casts a size that isn't in the tables. The container keeps its fill and corners,
// while the title falls back to the base size of 18 and the dark colour.
it.each<[string, ButtonEmphasis, ButtonSize, object, object]>([
  [
    'brand',
    'emphasisBrand',
    'small',
    {height: 36, backgroundColor: '#F55A00', borderRadius: 4},
    {fontFamily: 'AgendaBold', fontSize: 14, color: '#FFFFFF'},
  ],
  [
    'link',
    'emphasisLink',
    'medium',
    {padding: 10, backgroundColor: '#00000000'},
    {fontFamily: 'AgendaRegular', fontSize: 18, textDecorationLine: 'underline'},
  ],
  [
    'brand without a known size',
    'emphasisBrand',
    'huge' as ButtonSize,
    {backgroundColor: '#F55A00', borderRadius: 4},
    {fontFamily: 'AgendaRegular', fontSize: 18, color: '#363230'},
  ],
])('draws the emphasis: %s', (_, type, size, container, title) => {
  render(<KXButton type={type} size={size} title="Save" testID="button" />)
  expect(screen.getByTestId('button')).toHaveStyle(container)
  expect(screen.getByTestId(titleTestId)).toHaveStyle(title)
})

it('lets the caller’s style win, but keeps a link looking like one', () => {
  render(
    <>
      <KXButton type="emphasisBrand" size="small" title="Save" style={{height: 50}} testID="button" />
      <KXLinkButton linkText="More" textStyle={{color: 'red', fontSize: 30}} />
    </>,
  )
  // The caller's 50 replaces the 36 of a small button, and without a `minHeight` nothing raises
  // it.
  expect(screen.getByTestId('button')).toHaveStyle({height: 50})
  // The size comes from the caller, but red loses to the link colour, which is merged last.
  expect(screen.getByText('More')).toHaveStyle({color: '#0041CC', fontSize: 30})
})

it('sets its height, not only the minimum, to fit a title in two lines', () => {
  render(<KXButton type="emphasisBold" size="small" title="Shop cleaning" testID="button" />)
  // Nothing is laid out in a test, so the event is sent by hand; the row around the title handles
  // it.
  fireEvent(screen.getByTestId(titleTestId), 'layout', {nativeEvent: {layout: {height: 48}}})
  // 48 is more than one line of 36, so the minimum becomes 48 + 8 = 56 and replaces the fixed
  // height.
  expect(screen.getByTestId('button')).toHaveStyle({height: 56})
})
