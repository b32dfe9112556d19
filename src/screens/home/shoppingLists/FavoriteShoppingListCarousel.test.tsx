/*
 * Checks the carousel against the sandbox's default list: where its link leads, and that too few
 * products hide it. Each test signs in before it opens the widget, as guests get no carousel.
 */
import {act, screen, waitFor} from '@testing-library/react-native'
import {openWidget, shownRoute, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {pressText} from '@/test/steps'
import {navigationRef} from '@/navigation/navigationRef'
import {GET_SHOPPING_LIST_DETAIL} from '@/requests/actions'
import {store} from '@/requests/store'
import {FavoriteShoppingListCarousel} from './FavoriteShoppingListCarousel'

/**
 * Compared with `toMatchObject`, so further fields of the route do not matter.
 */
const opened = {name: 'ShoppingListDetail', params: {selectedItem: {favoriteId: 'L1', name: 'Shopping List'}}}
const isLoading = () => store.getState().shoppingListDetailReducer.shoppingListDetailContentLoading

it('keeps to the default list after another one was opened', async () => {
  await signIn()
  openWidget(<FavoriteShoppingListCarousel />)
  await pressText('View All')
  expect(shownRoute()).toMatchObject(opened)

  // The list L2 is loaded through the same store as the default list. If the carousel took
  // whichever list came last, the second press would open L2.
  const other = {favoriteId: 'L2', sortBy: 'NAME_ASC', excludeCoupons: false, storeId: '', cid: '880001'}
  act(() => void store.dispatch(GET_SHOPPING_LIST_DETAIL(other)))
  await waitFor(() => expect(isLoading()).toBe(false))
  act(() => navigationRef.goBack())
  await pressText('View All')
  expect(shownRoute()).toMatchObject(opened)
})

it('stays away for three products', async () => {
  await signIn()
  const body = {favoriteId: 'L1', products: [{id: 'a'}, {id: 'b'}, {id: 'c'}]}
  // Set before the widget opens, because mounting it starts the request.
  sandbox.answer({
    method: 'GET',
    path: '/profile-exp-svc/v1/users/880001/favorites/default',
    status: 200,
    body,
  })
  openWidget(<FavoriteShoppingListCarousel />)
  // Waiting for the loader to go keeps the next check honest: the title is also absent while
  // loading.
  await waitFor(() => expect(screen.queryByLabelText('loading')).toBeNull())
  expect(screen.queryByText('Items From Your List')).toBeNull()
})
