/*
 * Lists the tour's rows for categories, product lists, filters and a brand page. Most are reached
 * by a link alone; the others add presses for the sheets on top of the list.
 */
import {press} from '@/e2e/journey'
import type {TourRow} from '../row'

const list = {screen: 'ProductList', as: 'ann@example.com', link: 'kxshop://products/snacks'} as const
const paging = 'LoadMore:Button'

/**
 * The two brands reach their main categories differently: KX has a tab for them, while the ZV row
 * opens a brand without products and presses the button on the empty list.
 */
export const rows: TourRow[] = [
  {
    name: 'categoriesWithoutShopTab',
    screen: 'MainCategory',
    as: 'guest',
    only: 'ZV',
    link: 'kxshop://brands/nobody',
    press: ['PlpNoItems:Button'],
    shows: 'KXRowView:Title',
  },
  {
    name: 'categories',
    screen: 'Shop',
    as: 'ann@example.com',
    only: 'KX',
    tab: 'Shop',
    shows: 'KXRowView:Title',
    isLong: true,
  },
  {
    name: 'subCategory',
    screen: 'SubCategory',
    as: 'guest',
    link: 'kxshop://categories/toys-kx',
    shows: 'KXRowView:Title',
  },
  {name: 'list', ...list, shows: paging},
  {
    name: 'listFailed',
    screen: 'ProductList',
    as: 'guest',
    link: 'kxshop://products/nothing',
    shows: 'LoadFailure',
  },
  {name: 'sort', ...list, press: ['FilterAndSorting:SortButton', 'SortOptions:Top-Rated']},
  {
    name: 'filters',
    ...list,
    press: ['FilterAndSorting:FilterButton'],
    shows: 'ProductFilter: MainFilterItem',
  },
  {
    name: 'filterOptions',
    ...list,
    // The second id exists only once the filter sheet is open, so the order matters. The space
    // after the colon belongs to the id.
    steps: async page => {
      await press(page, 'FilterAndSorting:FilterButton')
      await press(page, 'ProductFilter: MainFilterItem')
    },
    shows: 'SubFilter: Star',
  },
  {
    name: 'brand',
    screen: 'BrandedLandingScreen',
    as: 'guest',
    link: 'kxshop://brand/crackleford',
    only: 'KX',
    shows: 'ProductTile:InViewTestId:KX10005',
    isLong: true,
  },
]
