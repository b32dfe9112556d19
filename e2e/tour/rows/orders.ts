/*
 * Describes the screens that follow an order: its confirmation, the history and the status. Two
 * factories build the rows from an optional series of presses, which they run at the end of their
 * own steps. A row spreads the result first and can then replace `screen` or `shows`, as `detail`
 * does.
 */
import type {Page} from '@playwright/test'
import {press, sendLink, shown} from '@/e2e/journey'
import type {Brand} from '@/e2e/launch'
import {openHistory, orderLink, orderTheCart} from '@/e2e/orders/orders'
import type {TourRow} from '../row'

const config = {IS_ECOMMERCE_ENABLED: 'true'}
const ann = {as: 'ann@example.com', config}

const pressAll = async (page: Page, testIds: string[]) => {
  for (const testId of testIds) await press(page, testId)
}

/**
 * The presses can't go in the row's `press`, because that runs before steps, when the order isn't
 * placed yet.
 */
const confirmation = (...testIds: string[]) =>
  ({
    ...ann,
    screen: 'orderConfirmation',
    steps: (page: Page) => orderTheCart(page).then(() => pressAll(page, testIds)),
  }) as const

/**
 * Sends the link from steps because the order's id depends on the brand, which a fixed `link`
 * can't know: 90003 becomes KX90003 or ZV90003.
 */
const status = (orderNumber: number, ...testIds: string[]) =>
  ({
    ...ann,
    screen: 'OrderStatus',
    shows: 'ItemsOrder:Line',
    steps: async (page: Page, brand: Brand) => {
      await sendLink(page, orderLink(`${brand}${orderNumber}`))
      // The presses need the loaded order, not just its screen.
      await shown(page, 'ItemsOrder:Line').waitFor()
      await pressAll(page, testIds)
    },
  }) as const

/**
 * Leaves out the user, so a row must add one or the app would start at onboarding.
 */
const history = {screen: 'OrderList', only: 'KX', config, steps: openHistory} as const

export const rows: TourRow[] = [
  {name: 'confirmation', ...confirmation(), shows: 'ItemsOrder:Line', isLong: true},
  {name: 'text-updates', ...confirmation('buttonTestId'), shows: 'SmsUpdatesModal:TestID'},
  {name: 'phone-prompt', ...confirmation('buttonTestId', 'button:TestId'), shows: 'SmsOptPhoneNumber:Modal'},
  {name: 'history', ...history, ...ann, shows: 'OrderTile:Container'},
  {name: 'no-history', ...history, as: 'bob@example.com', shows: 'ZeroOrderList:Message'},
  {name: 'ready', ...status(90003), isLong: true},
  {name: 'barcode', ...status(90001, 'OrderStatusHeader:PickupButton'), shows: 'Barcode'},
  {name: 'shipped', ...status(90004), isLong: true},
  {name: 'canceled', ...status(90010), isLong: true},
  {
    name: 'detail',
    ...status(90011, 'OrderStatus:ViewFullOrderDetails'),
    screen: 'ViewOrderDetails',
    shows: 'OrderDetail:Total',
    isLong: true,
  },
]
