/*
 * Changes the store from a product and from the cart, and expects to end on the screen where the
 * change began, with the new store in effect.
 */
import {expect, expectScreen, openTab, press, sendLink, shown, stored, test} from '../journey'
import {inChesapeake, shopFrom, shortInNorfolk} from './stores'

test('a guest changes the store from a product in the ads tab (ZV)', async ({page, launch}) => {
  await launch({brand: 'ZV', as: 'guest', device: inChesapeake})
  await openTab(page, 'AdsAndBooks')
  await sendLink(page, 'kxshop://product/KX10001')
  await press(page, 'bopisInStorePickup:pickupAddess')
  await shopFrom(page, 'Great Bridge')
  await expectScreen(page, 'ProductDetail')
  await expect(shown(page, 'Screen:ProductDetail')).toContainText('315 Canal Landing')
})

test('a change from the cart removes what the new store lacks, once agreed', async ({
  page,
  launch,
  sandbox,
}) => {
  // Patched before the launch, so the app never loads the old stock.
  shortInNorfolk(sandbox)
  const {name: lacking} = sandbox.state.products.get('KX10001')!
  const {name: kept} = sandbox.state.products.get('KX10217')!
  await launch({as: 'ann@example.com', device: inChesapeake})
  await openTab(page, 'Cart')
  const cart = shown(page, 'Screen:Cart')
  // Both runs take the same way to Norfolk; only the button in the final question differs. The
  // product that Norfolk has must stay in either case.
  const change = async (button: string) => {
    await press(page, 'bopisInStorePickup:pickupAddess')
    await shopFrom(page, 'Norfolk')
    await page.getByRole('button', {name: button}).click()
    await expectScreen(page, 'Cart')
    await expect(cart).toContainText(kept)
  }

  // Declining comes first because it leaves store and cart as they were, which the second run
  // needs.
  await change('Return to Previous Store')
  await expect(cart).toContainText(lacking)
  expect(await stored(page, 'storeId')).toBe('21749')

  await change('Update Store and Remove Items')
  await expect(cart).not.toContainText(lacking)
  expect(await stored(page, 'storeId')).toBe('21750')
})
