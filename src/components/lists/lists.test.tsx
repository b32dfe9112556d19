/*
 * Checks the list helpers by what they return or render: keys for repeated and missing ids, a page
 * of rows that gives way to the empty view, a layout report that arrives after its row has gone,
 * and both ways to delete a row.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {Text} from '../text/Text'
import {getListKeys} from './listKeys'
import {RecycledList} from './RecycledList'
import {SwipeToDeleteRow} from './SwipeToDeleteRow'

it('keys entries by id, also where an id repeats or is missing', () => {
  // The second 7 becomes '7#1' because one 7 was counted before it. `{}` and `null` have no id, so
  // their positions 3 and 4 are used, and the plain string serves as its own id.
  expect(getListKeys([{id: 7}, {id: 'a'}, {id: 7}, {}, null, 'Food'])).toEqual([
    '7',
    'a',
    '7#1',
    '#3',
    '#4',
    'Food',
  ])
})

it.each([1, 2])('shows a page of entries in %i columns, and then the empty view', async columns => {
  const list = (count: number) => (
    <RecycledList
      data={Array.from({length: count}, (_, id) => ({id}))}
      columns={columns}
      onRefresh={jest.fn()}
      renderItem={({item}) => <Text>{`Row ${item.id}`}</Text>}
      ListEmptyComponent={<Text>Nothing</Text>}
    />
  )
  render(list(24))
  expect(await screen.findByText('Row 23')).toBeVisible()
  screen.rerender(list(0))
  expect(await screen.findByText('Nothing')).toBeVisible()
})

it('ignores the late size of a row that the list no longer has', async () => {
  const list = (ids: number[]) => (
    <RecycledList data={ids.map(id => ({id}))} renderItem={({item}) => <Text>{`Row ${item.id}`}</Text>} />
  )
  render(list([1, 2, 3, 4]))
  let row = await screen.findByText('Row 4')
  // The handler sits on some ancestor of the text, so this climbs to the nearest one. It must be
  // taken before the rerender, while row 4 still exists.
  while (!row.props.onLayout) row = row.parent!
  const report = row.props.onLayout
  screen.rerender(list([5]))
  expect(await screen.findByText('Row 5')).toBeVisible()
  expect(() => report({nativeEvent: {layout: {x: 0, y: 0, width: 390, height: 50}}})).not.toThrow()
})

it('deletes a row by its button and by the screen reader’s action', () => {
  const onDelete = jest.fn()
  render(
    <SwipeToDeleteRow id={1} onDelete={onDelete} testID="Row">
      <Text>Soap</Text>
    </SwipeToDeleteRow>,
  )
  fireEvent.press(screen.getByRole('button', {name: 'Delete'}))
  fireEvent(screen.getByTestId('Row'), 'accessibilityAction', {nativeEvent: {actionName: 'delete'}})
  expect(onDelete).toHaveBeenCalledTimes(2)
})
