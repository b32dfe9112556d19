/*
 * Covers the store finder: searching for a town, picking a store in the list, on the map or in the
 * details, and where the choice must show up afterwards. That is the header, the storage, the
 * headers of later requests and pages that are already open. The searches and clicks in the list
 * come from the shared steps in stores.
 */
import {expect, expectScreen, openTab, press, sendLink, shown, stored, test} from '../journey'
import {chooseInFinder, inChesapeake, openDetails, searchInFinder, withoutLocation} from './stores'

for (const brand of ['KX', 'ZV'] as const) {
  test(`a new guest without a position searches and keeps a store (${brand})`, async ({page, launch}) => {
    await launch({brand, device: withoutLocation})
    await page.getByRole('button', {name: 'Continue as Guest'}).click()
    if (brand === 'KX') await press(page, 'KXAlert:CancelBtnClick')
    // The device answers the location request with blocked, so the guest gets to the finder and
    // has to search by town.
    await press(page, 'EnableMyLocation:HandleShareMyLocation')
    await searchInFinder(page, 'Richmond')
    await openDetails(page, 'Richmond')
    await press(page, 'StoreDetails:MakeThisMyStoreButton')
    await press(page, 'EnableNotification:NotNow')
    await expectScreen(page, 'Home')
    expect(await stored(page, 'userCurrentStore')).toMatchObject({storeNumber: '1801'})
  })

  test(`a change from the header reaches the header and the requests (${brand})`, async ({
    page,
    launch,
    sandbox,
  }) => {
    await launch({brand, as: 'ann@example.com', device: inChesapeake})
    await sendLink(page, 'kxshop://flyers')
    // Without exact, longer button names that contain the word would match as well.
    await page.getByRole('button', {name: 'Change', exact: true}).last().click()
    await chooseInFinder(page, 'Norfolk')
    await expectScreen(page, 'AdsBooks')
    await expect(shown(page, 'Screen:AdsBooks')).toContainText(
      brand === 'KX' ? '12 Market Street' : 'Norfolk',
    )

    // Emptied after the change, so that a coupon request found below was sent with the new store.
    // The poll sees undefined until there is one, then compares the newest.
    sandbox.forgetRequests()
    await openTab(page, 'Coupons')
    await expect
      .poll(
        () => sandbox.requests.findLast(({path}) => path.startsWith('/coupons-exp-svc/'))?.headers.storeid,
      )
      .toBe('21750')
  })
}

test('a pin selects its row, and the details make it the store', async ({page, launch}) => {
  await launch({as: 'ann@example.com', device: inChesapeake})
  await sendLink(page, 'https://www.kovex.example/store-locator')
  await searchInFinder(page, 'Virginia')
  const row = page.getByTestId('StoreListRow:MainView').filter({hasText: 'Roanoke'})
  // Waits for the results of the search, so that the pins on the map belong to them.
  await row.waitFor()
  // Sends the click straight to the pin, which works even if another pin covers it. The test
  // relies on the last pin being Roanoke's.
  await page.locator('.leaflet-marker-icon').last().dispatchEvent('click')
  await expect(row.getByRole('switch')).toBeChecked()
  await expect(row).toBeInViewport()

  // Map tiles must overlap, otherwise there are white lines between them.
  const touching = await page.locator('img.leaflet-tile').evaluateAll(tiles => {
    const boxes = tiles.map(tile => tile.getBoundingClientRect())
    return boxes.map(({right}) => boxes.some(({left}) => Math.abs(left - right) < 0.1))
  })
  // Without any tiles the set would be empty and differ from the expected one, so the check can't
  // pass on a map that hasn't loaded.
  expect(new Set(touching)).toEqual(new Set([false]))

  await openDetails(page, 'Roanoke')
  await press(page, 'StoreDetails:MakeThisMyStoreButton')
  await expectScreen(page, 'StoreFinder')
  // The parent element is read because the title itself doesn't hold the store's name.
  await expect(shown(page, 'MyStore:Title').locator('..')).toContainText('Roanoke')
})

test('the list doesn’t move while a search runs', async ({page, launch, sandbox}) => {
  await launch({as: 'ann@example.com', device: inChesapeake})
  await sendLink(page, 'https://www.kovex.example/store-locator')
  const list = shown(page, 'StoreFinder:StoreList')
  await expect(list).toBeVisible()
  // The first search must be over before the list is measured, otherwise its own loading could
  // shift the position.
  await expect(page.getByLabel('loading').filter({visible: true})).toHaveCount(0)
  const place = await list.boundingBox()
  // Keeps the search running for 2 seconds, long enough to measure the list in the meantime.
  sandbox.answer({method: 'POST', path: '/store-exp-svc/v2/stores/search', delay: 2000})
  await searchInFinder(page, 'Virginia')
  await expect(page.getByLabel('loading').filter({visible: true})).toBeVisible()
  expect((await list.boundingBox())!.y).toBe(place!.y)
})

test('open pages follow a change of store in another tab', async ({page, launch}) => {
  // Locators are looked up again at each use, so these two serve the store page under More as well
  // as the details in the finder.
  const myStore = shown(page, 'StoreAddress:MyStore')
  const makeMyStore = shown(page, 'StoreDetails:MakeThisMyStoreButton')
  await launch({as: 'ann@example.com', device: inChesapeake})
  await openTab(page, 'More')
  await press(page, 'MoreTopTabsStoreContainer:TestID')
  await expect(myStore).toBeVisible()

  await openTab(page, 'Home')
  const change = page.getByRole('button', {name: 'Change', exact: true}).last()
  await change.click()
  await chooseInFinder(page, 'Norfolk')
  await change.click()
  const listed = shown(page, 'MyStore:Title').locator('..')
  await expect(listed).toContainText('Norfolk')
  await openDetails(page, 'Norfolk')
  await expect(myStore).toBeVisible()
  await expect(makeMyStore).toBeHidden()
  await press(page, 'KXCategoryHeader:BackIcon')

  await openTab(page, 'More')
  // This page was opened before the change. It must still show Chesapeake, but no longer as the
  // shopper's store.
  await expect(shown(page, 'StoreAddress:name')).toContainText('Chesapeake')
  await expect(myStore).toBeHidden()
  // Now the other way round: the finder left open under Home must follow a change made here.
  await makeMyStore.click()
  await openTab(page, 'Home')
  await expect(listed).toContainText('Chesapeake')
})
