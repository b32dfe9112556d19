import {fireEvent, render, screen} from '@testing-library/react-native'
import {Text} from '../text/Text'
import {getListKeys} from './listKeys'
import {RecycledList} from './RecycledList'
import {SwipeToDeleteRow} from './SwipeToDeleteRow'

it('keys entries by id, also where an id repeats or is missing', () => {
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
