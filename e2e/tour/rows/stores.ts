/*
 * Describes the two ways to pick a store: the finder, opened from the flyers, and the KX chooser,
 * opened from a product or the cart. Each has a base and a wrapper that gets to the loaded list
 * before it runs a row's own step. A row's `steps` replaces that of its base, so the wrappers
 * repeat the way there.
 */
import type {Page} from '@playwright/test'
import {press, shown} from '@/e2e/journey'
import {
  inChesapeake,
  openDetails,
  searchInFinder,
  shopFrom,
  shortInNorfolk,
  withoutLocation,
} from '@/e2e/stores/stores'
import type {TourRow} from '../row'

const as = 'ann@example.com'
const list = 'StoreFinder:StoreList'

const finder = {
  screen: 'StoreFinder',
  as,
  device: inChesapeake,
  link: 'kxshop://flyers',
  // Several buttons can have this name, and a click needs a single match, so it takes the last.
  steps: (page: Page) => page.getByRole('button', {name: 'Change', exact: true}).last().click(),
} as const

/**
 * Waits for the list after opening the finder, so that a step never acts on an empty screen.
 */
const inFinder = (step: (page: Page) => Promise<unknown>) => async (page: Page) => {
  await finder.steps(page)
  await shown(page, list).waitFor()
  await step(page)
}

/**
 * `for-cart` sets the link to undefined, which makes visit skip it and stay on the cart's tab.
 */
const chooser = {
  screen: 'KXChooseAStore',
  as,
  only: 'KX',
  device: inChesapeake,
  link: 'kxshop://product/KX10001',
} as const

/**
 * Without a step it stops at the loaded list, which is enough for rows that show just that.
 */
const inChooser = (step?: (page: Page) => Promise<unknown>) => async (page: Page) => {
  await press(page, 'bopisInStorePickup:pickupAddess')
  await shown(page, 'StoreListTileBtn:TestID').waitFor()
  await step?.(page)
}

export const rows: TourRow[] = [
  {...finder, name: 'map', shows: list},
  {...finder, name: 'list', steps: inFinder(page => press(page, 'StoreFinder:ViewSwitch'))},
  {
    ...finder,
    name: 'none-found',
    steps: inFinder(async page => {
      // The text is awaited because the search leaves the screen the same.
      await searchInFinder(page, 'Atlantis')
      await page.getByText(/^No Stores/).waitFor()
    }),
  },
  {
    name: 'first-run',
    screen: 'StoreFinder',
    device: withoutLocation,
    // Has no user, so it starts at onboarding. Only KX puts an alert in between, which must be
    // closed before the location button can be pressed.
    steps: async (page, brand) => {
      await page.getByRole('button', {name: 'Continue as Guest'}).click()
      if (brand === 'KX') await press(page, 'KXAlert:CancelBtnClick')
      await press(page, 'EnableMyLocation:HandleShareMyLocation')
    },
    shows: 'StoreFinderMap:MapComponent',
  },
  {
    ...finder,
    name: 'details',
    screen: 'StoreDetails',
    isLong: true,
    steps: inFinder(async page => {
      // Opens the store first, as the opening hours are on its page.
      await openDetails(page, 'Kempsville')
      await press(page, 'StoreOpenCloseTime:MainView')
    }),
  },
  {...chooser, name: 'for-product', steps: inChooser()},
  {...chooser, name: 'for-cart', link: undefined, tab: 'Cart', steps: inChooser()},
  {...chooser, name: 'distance', steps: inChooser(page => press(page, 'dropDown:testID'))},
  {
    ...chooser,
    name: 'short-items',
    prepare: shortInNorfolk,
    steps: inChooser(page => shopFrom(page, 'Norfolk')),
    shows: 'KXOutOfStockBottomSheet:Sheet',
  },
]
