/*
 * Checks that a press on the backdrop leaves each of five sheets open. Every row of the table
 * pairs the test ID of a sheet's content with a function that builds it, and `Host` supplies the
 * open state. The sheets get working close callbacks, so one that did react to the press would
 * really disappear and fail the test.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {type ReactElement, useState} from 'react'
import {openWidget, signIn} from '@/test/openScreen'
import {store} from '@/requests/store'
import {showProductFilter} from '@/slices/productFilter'
import {KXOutOfStockBottomSheet} from './pickupCart/KXOutOfStockBottomSheet'
import {KXRefreshTokenLogin} from './pickupCart/KXRefreshTokenLogin'
import {ProductFilter} from './productList/ProductFilter'
import type {ListFilter} from './productList/useProductList'
import {SortModal} from './productSort/SortModal'
import {FavoritesModal} from './saveFavorite/FavoritesModal'

type Sheet = (isOpen: boolean, setIsOpen: (isOpen: boolean) => void) => ReactElement

const none = () => undefined
/**
 * An empty filter is enough for the sheet to appear; the cast stands in for the fields that this
 * test leaves out.
 */
const noFilter = {groups: [], isLoading: false} as unknown as ListFilter

/**
 * Keeps the state above the sheet, as a real screen would, so that a call of `setIsOpen(false)`
 * renders it closed.
 */
function Host({sheet}: {sheet: Sheet}) {
  const [isOpen, setIsOpen] = useState(true)
  return sheet(isOpen, setIsOpen)
}

// biome-ignore format: one sheet a line
it.each<[string, Sheet]>([
  ['KXOutOfStockBottomSheet:Sheet', (isOpen, set) => <KXOutOfStockBottomSheet isModalOpen={isOpen} onRequestClose={() => set(false)} />],
  ['KXRefreshTokenLogin:Sheet',     (isOpen, set) => <KXRefreshTokenLogin targetScreenName="" showModalOpen={isOpen} setShowModalOpen={set} />],
  ['SortModal:MainContainer',       (isOpen, set) => <SortModal visible={isOpen} onClose={() => set(false)} onSort={none} options={['First']} />],
  ['MyFavorite:Component',          (isOpen, set) => <FavoritesModal visible={isOpen} onClose={() => set(false)} onLinkPress={none} />],
  ['ProductFilter',                 () => <ProductFilter filter={noFilter} hasFailed={false} />],
])('keeps %s open at a press outside it', async (testID, sheet) => {
  await signIn()
  // `ProductFilter` gets no open flag from `Host`; its row relies on this dispatch. The other rows
  // ignore it.
  store.dispatch(showProductFilter(true))
  openWidget(<Host sheet={sheet} />)
  await screen.findByTestId(testID)
  fireEvent.press(screen.getByTestId('BottomSheet:Backdrop'))
  expect(screen.getByTestId(testID)).toBeVisible()
})
