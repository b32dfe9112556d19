/*
 * Opens the sheet once per status, presses its buttons in order and compares the callbacks that
 * ran with the expected list. The order of the names matters, since it is the order of the
 * buttons.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {openWidget} from '@/test/openScreen'
import {KXOutOfStockBottomSheet} from './KXOutOfStockBottomSheet'

it.each([
  ['Out of Stock', ['remove']],
  ['Insufficient Quantity', ['available', 'remove']],
  ['Continue to Change Store?', ['return', 'update']],
  ['Products Not Available', ['remove', 'nearby']],
  ['Anything else', []],
])('the buttons of "%s" run %j', async (status, expected) => {
  const ran: string[] = []
  openWidget(
    <KXOutOfStockBottomSheet
      isModalOpen
      status={status}
      data={[{itemId: 'L1', productId: 'P1', displayName: 'Mac &amp; Cheese', quantity: 3}]}
      removeItemFromCart={() => ran.push('remove')}
      availableQuantity={() => ran.push('available')}
      returnToPrevStore={() => ran.push('return')}
      updateStoreRemoveItem={() => ran.push('update')}
      onCheckNearByStorePress={() => ran.push('nearby')}
    />,
  )
  expect(await screen.findByText('3')).toBeVisible()
  expect(screen.getByLabelText('Mac & Cheese')).toBeVisible()
  // The pattern matches both button ids. An unknown status still renders two blank buttons, so the
  // search succeeds and the presses run nothing.
  for (const button of await screen.findAllByTestId(/^KXOutOfStockBottomSheet:button/))
    fireEvent.press(button)
  expect(ran).toEqual(expected)
})
