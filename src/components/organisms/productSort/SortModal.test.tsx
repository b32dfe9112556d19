/*
 * Tests the sort sheet inside a small parent that holds the applied sort and the visibility, as
 * the sheet expects of its caller. One test covers resetting and closing without applying, the
 * other the events sent when a choice is applied.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {type ComponentProps, useState} from 'react'
import {openWidget} from '@/test/openScreen'
import {press} from '@/test/steps'
import KXButton from '@/components/buttons/KXButton'
import {GAManager} from '@/utils/GAManager'
import {SortModal} from './SortModal'

/**
 * The extra props are spread last, so a test case can override any of the defaults.
 */
function Host(props: Partial<ComponentProps<typeof SortModal>>) {
  const [visible, setVisible] = useState(true)
  // The button title shows the applied sort, which lets a test tell it from a mere selection in
  // the sheet.
  const [sort, setSort] = useState('First')
  return (
    <>
      <KXButton title={`Sorted by ${sort}`} onPress={() => setVisible(true)} />
      <SortModal
        visible={visible}
        onClose={() => setVisible(false)}
        onSort={setSort}
        options={['First', 'Second']}
        initialPosition={sort}
        {...props}
      />
    </>
  )
}

it('offers Reset beside any option but the first, and forgets a choice that was not applied', async () => {
  openWidget(<Host />)
  await press('SortOptions:Second')
  fireEvent.press(screen.getByText('Reset'))
  expect(screen.getByTestId('SortOptions:First')).toBeChecked()
  expect(screen.queryByText('Reset')).toBeNull()

  await press('SortOptions:Second')
  await press('SortModalHeader:CrossButton')
  fireEvent.press(screen.getByText('Sorted by First'))
  expect(await screen.findByTestId('SortOptions:First')).toBeChecked()
})

// A search sends the same event name twice, first as a list and then with search details.
it.each([
  [{searchTerm: 'towels'}, ['search_sort', 'search_sort']],
  [{couponsFlag: true}, ['search_sort', 'coupon_sort']],
  [{isFavoriteSort: true}, []],
])('applies the choice with %j and reports %j', async (props, events) => {
  // Spying on an already spied method returns the same mock, so calls from the previous case must
  // be cleared.
  const trackEvent = jest.spyOn(GAManager, 'trackEvent').mockClear()
  openWidget(<Host {...props} />)
  await press('SortOptions:Second')
  await press('SortModal:ShowResultsButton')
  expect(screen.getByText('Sorted by Second')).toBeVisible()
  expect(trackEvent.mock.calls.map(([name]) => name)).toEqual(events)
})
