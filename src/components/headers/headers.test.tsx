/*
 * Checks the headers as the first brand shows them, finding controls by their spoken names where
 * possible, so a lost accessibility label fails the tests too.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {KXAppHeader, KXAppHeaderContainer} from './KXAppHeader'
import KXCategoryHeader from './KXCategoryHeader'

it('names each of its controls and reports their presses', () => {
  // The three callbacks share one list, which proves both that each press reaches its own callback
  // and that none is reported twice.
  const pressed: string[] = []
  render(
    <KXAppHeader
      showBackIcon
      onBackPress={() => pressed.push('back')}
      showRightTitle
      rightTitle="Skip"
      onTitlePress={() => pressed.push('skip')}
      showRightIcon
      onRightIconPress={() => pressed.push('close')}
    />,
  )
  expect(screen.getByLabelText('Kovex, image')).toBeVisible()
  for (const name of ['Back Button', 'Skip', 'Close Button'])
    fireEvent.press(screen.getByRole('button', {name}))
  expect(pressed).toEqual(['back', 'skip', 'close'])
})

it('drops the standard height and padding for a style of the caller', () => {
  // The style sets no height, so the missing 60 shows that the standard row is replaced and not
  // merged.
  render(<KXAppHeader style={{paddingTop: 4}} />)
  expect(screen.getByTestId(KXAppHeaderContainer)).toHaveStyle({paddingTop: 4})
  expect(screen.getByTestId(KXAppHeaderContainer)).not.toHaveStyle({height: 60})
})

it('offers the search or the menu, when there is a right button at all', () => {
  // Starts with the menu flag alone, which must not produce a button.
  const {rerender} = render(<KXCategoryHeader title="Party" showKebabMenu />)
  expect(screen.queryByRole('button')).toBeNull()
  rerender(<KXCategoryHeader title="Party" showRightIcon />)
  expect(screen.getByRole('button', {name: 'Search'})).toBeVisible()
  rerender(<KXCategoryHeader title="Party" showRightIcon showKebabMenu />)
  expect(screen.getByRole('button', {name: 'Menu Button'})).toBeVisible()
})
