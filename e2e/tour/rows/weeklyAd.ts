/*
 * Describes the weekly ad from the list of flyers down to a single product. All rows start with
 * the same link, and the helpers go deeper step by step: openAd picks a flyer by name, and
 * openViewer continues from the weekly ad to its pages.
 */
import type {Page} from '@playwright/test'
import {press} from '@/e2e/journey'
import type {TourRow} from '../row'

const list = {as: 'ann@example.com', link: 'kxshop://flyers'}

/**
 * An exact name keeps longer labels out. Hidden buttons are dropped before the last match is
 * taken, so the click can't land on one.
 */
const openAd = (page: Page, name: string) =>
  page.getByRole('button', {name, exact: true}).filter({visible: true}).last().click()

/**
 * The first page is pressed before the given test ids, because they belong to the viewer it opens.
 */
const openViewer = async (page: Page, ...testIds: string[]) => {
  await openAd(page, 'Weekly Ad')
  for (const testId of ['AdsAndBooksCarousel: PageTestId_PageNo_1', ...testIds]) await press(page, testId)
}

export const rows: TourRow[] = [
  {...list, name: 'list', screen: 'AdsBooks', shows: 'KXAdRowView:Title'},
  {...list, name: 'no-store', screen: 'AdsBooks', as: 'guest', storeId: null},
  {
    ...list,
    name: 'current-ad',
    screen: 'AdsBooksLanding',
    steps: page => openAd(page, 'Weekly Ad'),
    shows: 'AdsAndBooksProductList: ListTestID',
    isLong: true,
  },
  {
    ...list,
    name: 'book',
    screen: 'AdsBooksLanding',
    steps: page => openAd(page, 'Party Book'),
    shows: 'AdsAndBooksProductList: ListTestID',
  },
  {
    ...list,
    name: 'viewer',
    screen: 'FullAdView',
    steps: page => openViewer(page, 'ScrollCircleTouchableOpacityWrapperTestID'),
    shows: 'flatlistItem-0',
  },
  {
    ...list,
    name: 'product-card',
    screen: 'FullAdView',
    // Presses an area on the page to bring up the product's card.
    steps: page => openViewer(page, 'AdsAndBookLookBook:Area_700111'),
    shows: 'FullAdViewComponent:Modal',
  },
]
