/*
 * Describes the product page in its different states. One base holds the user and a product, and
 * rows swap the link for a product in another condition, or the user for a guest. Those that end
 * in the sheet or a warning press the add button last.
 */
import {press} from '@/e2e/journey'
import type {TourRow} from '../row'

/**
 * This name is taken for the base, so the steps below call the browser page `screen`.
 */
const page = {screen: 'ProductDetail', as: 'ann@example.com', link: 'kxshop://product/KX10217'} as const
const add = 'addToCart:Action'
const sheet = 'PDPAddToCartModal:TestID'

export const rows: TourRow[] = [
  {name: 'top', ...page, shows: add},
  {
    name: 'whole',
    ...page,
    config: {IS_SUBMIT_REVIEW_ENABLED: 'true'},
    shows: 'NextPage:TestID',
    isLong: true,
  },
  {name: 'specifications', ...page, press: ['KXTwoTopTabs:Tab2'], shows: 'Pdp:Specifications'},
  {name: 'added', ...page, link: 'kxshop://product/KX10002', press: [add], shows: sheet},
  {name: 'signInPrompt', ...page, as: 'guest', press: [add], shows: sheet},
  {
    name: 'maximum',
    ...page,
    // The quantity has to be chosen before adding, because the warning answers the add.
    steps: async screen => {
      await press(screen, 'pressCount:Touchable')
      await press(screen, 'setPopupCountAction:TestID_6')
      await press(screen, add)
    },
    shows: 'Pdp:MaxQuantityWarning',
  },
  {
    name: 'limitedStock',
    ...page,
    as: 'guest',
    link: 'kxshop://product/KX10003',
    // Waits for the element and fails if it's missing, so the row needs no `shows`.
    steps: screen =>
      screen.getByTestId('BopisFulfilmentContainer:CheckNearbyStores').scrollIntoViewIfNeeded(),
  },
  {
    name: 'noStore',
    ...page,
    as: 'guest',
    storeId: null,
    link: 'kxshop://product/KX10404',
    shows: 'inStorePickupTestId',
  },
  {name: 'relevancy', ...page, press: ['TooltipTestID'], shows: 'RelevancyInfo:Text'},
  {
    name: 'unknown',
    ...page,
    link: 'kxshop://product/KX0',
    // An unknown product opens the same screen as a known one, so the text is the only proof.
    steps: screen => screen.getByText('Product Does Not Exist').waitFor(),
  },
]
