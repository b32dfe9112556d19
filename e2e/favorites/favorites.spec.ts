/*
 * Saves products to lists and removes them again, by hearts, sheets and swipes, and checks the
 * counts that the app shows. The first two tests work on an account's lists, and the last on
 * favourites kept in the browser's storage. Swipes go through `drag`, which moves the real mouse
 * because a plain click can't trigger them.
 */
import type {Locator, Page} from '@playwright/test'
import {expect, expectScreen, fill, press, sendLink, shown, stored, test} from '../journey'

/**
 * Moves by x and y from the target's centre, so -150, 0 swipes to the left. Hovering comes first
 * because it scrolls the target into view, and the box is measured after that. The ten steps give
 * the app moves in between, as a finger would.
 */
const drag = async (page: Page, target: Locator, x: number, y: number) => {
  await target.hover()
  const box = (await target.boundingBox())!
  await page.mouse.down()
  await page.mouse.move(box.x + box.width / 2 + x, box.y + box.height / 2 + y, {steps: 10})
  await page.mouse.up()
}

test('from a heart over a new list to its estimate and its deletion', async ({page, launch}) => {
  await launch({as: 'ann@example.com'})
  await sendLink(page, 'kxshop://products/snacks')
  await shown(page, 'Screen:ProductList').getByTestId('FavoriteButton:UnSelected').first().click()
  const title = page.getByTestId('BottomSheet:SheetTitle')
  await expect(title).toHaveText('Saved to Shopping List')

  // Pulls the sheet up by 200 pixels before the button for a new list is pressed.
  await drag(page, title, 0, -200)
  await press(page, 'ListOfLists:CreateNewList')
  await fill(page, 'ListManipulationOverlay:list-name-input', 'Road Trip')
  await press(page, 'ListManipulationOverlay:apply-button')
  await press(page, 'Move or add to more lists')
  await page.getByRole('checkbox', {name: 'Road Trip'}).click()
  await press(page, 'ListOfLists:Apply')
  await expect(title).toHaveText('Saved to Road Trip')

  await sendLink(page, 'kxshop://shoppingList')
  await page.getByRole('button', {name: 'Road Trip 1/50 Items'}).click()
  await press(page, 'PriceEstimationDrawer:price-drawer-pressable')
  // The first digit must not be 0, so an estimate that found no price fails here.
  await expect(shown(page, 'PriceEstimationDrawer:')).toHaveText(/Subtotal \(1 items\)\$[1-9]/)

  await drag(
    page,
    shown(page, 'Screen:ShoppingListDetail').getByTestId(/^ProductTile:ContentContainer/),
    -150,
    0,
  )
  await press(page, 'ShoppingListDetail: DeleteItem')
  await expect(page.getByText('Item Removed')).toBeVisible()
  await expect(shown(page, 'ShoppingDetail:Title')).toBeVisible()

  await press(page, 'KXCategoryHeader:RightIcon')
  await press(page, 'ListManipulationOverlay:delete-list')
  await expectScreen(page, 'ShoppingList')
  await expect(page.getByText('Your list has been deleted.')).toBeVisible()
  await expect(shown(page, 'ShoppingList:ProductCount')).toHaveText('3 Lists')
  // The list holds 6 products at the start, as the next test shows, and the heart added one.
  // Deleting the other list must leave these 7 alone.
  await expect(page.getByRole('button', {name: 'Shopping List 7/50 Items'})).toBeVisible()
})

test('a list keeps its place when a removal reloads it', async ({page, launch, sandbox}) => {
  await launch({as: 'ann@example.com'})
  await sendLink(page, 'kxshop://shoppingList')
  await press(page, 'FavoriteListCard:BottomDetailsActive')
  const list = shown(page, 'ShoppingListDetail: ScrolleView')
  await expect(shown(page, 'ShoppingList:ItemCount')).toHaveText('6 Products')
  // Scrolls again at each poll, because the browser limits the position to the content's height:
  // until enough products are there, it returns less than 300.
  const scrollDown = () =>
    list.evaluate(element => {
      element.scroll({top: 300})
      return element.scrollTop
    })
  await expect.poll(scrollDown).toBe(300)
  // A Playwright click could scroll the heart into view first and so change the very position that
  // is checked. A dispatched event leaves it alone.
  await list.getByTestId('FavoriteButton:Selected').nth(2).dispatchEvent('click')
  await expect(shown(page, 'ShoppingList:ItemCount')).toHaveText('5 Products')
  expect(await list.evaluate(element => element.scrollTop)).toBe(300)

  // The delay keeps the second removal unanswered while the shopper goes back. The overview must
  // still come to 4, after 6 and 5.
  sandbox.answer({method: 'POST', path: '/profile-exp-svc/v1/users/880001/favorites/items/*', delay: 1500})
  await list.getByTestId('FavoriteButton:Selected').nth(2).dispatchEvent('click')
  await press(page, 'KXCategoryHeader:BackIcon')
  await expect(page.getByRole('button', {name: 'Shopping List 4/50 Items'})).toBeVisible()
})

test('Zolvane keeps thirty favourites on the device, and a swipe makes room', async ({page, launch}) => {
  const key = 'myFavoriteListciam-ann'
  // With KX11001 these make 29 favourites, so the first heart fills the list to 30 and the second
  // one finds it full.
  const others = Array.from({length: 28}, (_, index) => ({id: `gone${index}`}))
  await launch({brand: 'ZV', as: 'ann@example.com', storage: {[key]: [{id: 'KX11001'}, ...others]}})
  await sendLink(page, 'kxshop://products/snacks')
  // The locator is resolved again at each use. After the first click that heart is called
  // "Unfavorite", so the second click hits the next product. `exact` is needed because
  // "Unfavorite" contains "favorite".
  const emptyHeart = page.getByRole('button', {name: 'Favorite', exact: true}).first()
  await emptyHeart.click()
  await expect(page.getByRole('button', {name: 'Unfavorite'})).toHaveCount(1)
  await emptyHeart.click()
  await press(page, 'FavoriteModal:link')
  await expect(shown(page, 'MyFavorites:ItemCount')).toHaveText('30 Items')

  await drag(page, shown(page, 'MyFavoriteTile:Content:KX11001'), -150, 0)
  await press(page, 'MyFavorite:SwipeDeleteKX11001')
  await press(page, 'KXALert:PrimaryButton')
  await expect(page.getByText('1 Item deleted')).toBeVisible()
  // Checked before Undo is pressed: the deletion has to be in the storage already, 30 less 1.
  expect(await stored(page, key)).toHaveLength(29)
  await press(page, 'MyFavorite:Undo')
  await expect(shown(page, 'MyFavoriteTileClick:KX11001')).toBeVisible()
})
