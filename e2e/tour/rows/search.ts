/*
 * Describes search by text and by camera. Text rows press the search input first and continue by
 * typing, while scanner rows start with a fake camera device and hold a code in front of it. Bases
 * carry the user and the presses, and a row adds the steps that lead from there to the state it
 * shows.
 */
import type {Page} from '@playwright/test'
import {fill, press, shown} from '@/e2e/journey'
import {
  openSheet,
  paperCoupon,
  paperTowels,
  searchFor,
  searchInput,
  showCode,
  withCamera,
} from '@/e2e/search/steps'
import type {TourRow} from '../row'

const ann = 'ann@example.com'
const entry = {as: ann, press: [searchInput]}
/**
 * Without the const assertion the field would widen to string and lose its literal type.
 */
const results = {...entry, screen: 'PlpSearchResultScreen' as const}
const scanner = {
  as: ann,
  screen: 'ScanProductScreen' as const,
  device: withCamera,
  press: ['KXPlpSearchHeader:scan'],
}

/**
 * Returns steps that scan a code and open the sheet with the result. The wait in between matters,
 * because recognition takes time after the code is shown. Without a symbology, showCode falls back
 * on its own default.
 */
const scanAndOpen = (code: string, symbology?: string) => async (page: Page) => {
  await showCode(page, code, symbology)
  await shown(page, 'KXScanOptionComponent:CrossImageId').waitFor()
  await openSheet(page)
}

export const rows: TourRow[] = [
  {
    ...entry,
    name: 'entry',
    screen: 'SearchProductListing',
    storage: {'Previously Searched': [{title: 'Previously Searched', data: ['tea', 'A&W 100% #5']}]},
    shows: 'suggestionListItem:SelectedItemchips',
  },
  {
    ...entry,
    name: 'typeahead',
    screen: 'SearchProductListing',
    // Typing starts once the header of the search screen is there, not while the screen is still
    // opening.
    steps: async page => {
      await shown(page, 'PlpScreen:searchHeader').waitFor()
      await fill(page, searchInput, 'pa')
    },
    shows: 'List:Title',
  },
  {
    ...results,
    name: 'products',
    steps: page => searchFor(page, 'paper'),
    shows: 'FilterAndSorting:SortButton',
  },
  {
    ...results,
    name: 'coupons',
    only: 'KX',
    // Coupons are on the second tab of the same results, so the search comes first.
    steps: async page => {
      await searchFor(page, 'paper')
      await press(page, 'KXTwoTopTabs:Tab2')
    },
    shows: 'CouponForYou:CouponView',
  },
  {...results, name: 'nothingFound', steps: page => searchFor(page, 'zzzz'), shows: 'PlpNoItems:Title'},
  {...scanner, name: 'scanner', shows: 'KXScanHistoryComponent:NoItemText'},
  {
    ...scanner,
    name: 'codeEntry',
    // The code is confirmed with the Enter key and ends in an error message.
    steps: async page => {
      await press(page, 'KXScanOptionComponent:EnterCodeButton')
      await fill(page, 'KXScanOptionComponent:EnterBarCodeInput', '123')
      await page.keyboard.press('Enter')
    },
    shows: 'KXScanOptionComponent:ErrorMessage',
  },
  {
    ...scanner,
    name: 'scannedProduct',
    steps: scanAndOpen(paperTowels),
    shows: 'ScanResult:RenderSectionItemProductTileButton',
  },
  {...scanner, name: 'scannedCoupon', only: 'KX', steps: scanAndOpen(paperCoupon, 'qr')},
  {
    ...scanner,
    name: 'doesNotQualify',
    only: 'KX',
    link: 'kxshop://coupon/500101',
    press: [],
    // The scanner opens from a coupon here, so the row empties the inherited `press`, which would
    // look for the scan button of the search header.
    steps: async page => {
      await shown(page, 'Screen:CouponDetailComponent').getByText('Scan In-Store Products').click()
      // The first call only builds the steps; the second one runs them.
      await scanAndOpen('2000101101048')(page)
    },
    shows: 'KXQualifyingProducts:NoAvailableCoupons',
  },
  {
    ...scanner,
    name: 'scanHistory',
    storage: {
      scanHistoryData: [
        {id: 'KX10001', type: 'PRODUCT'},
        {id: '500101', type: 'COUPON'},
        {id: 'KX10101', type: 'PRODUCT'},
      ],
    },
    // Opens the sheet after both the history and the camera are ready. The video only has to be
    // attached, since the default wait would also require it to be visible.
    steps: async page => {
      await shown(page, 'ProductTile:ContentContainer:KX10001').waitFor()
      await page.locator('video').waitFor({state: 'attached'})
      await openSheet(page)
    },
  },
]
