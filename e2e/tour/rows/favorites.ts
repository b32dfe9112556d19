/*
 * Describes the screens for favorites, with each row bound to one brand. KX rows work with named
 * lists, mostly reached by a link, while ZV rows start from a heart in a product list. The small
 * factories return functions that fit a row's `steps` or `prepare`: the latter change the server's
 * data before the launch, the former act on the page after link and press are done.
 */
import type {Page} from '@playwright/test'
import {fill, press, shown} from '@/e2e/journey'
import type {Sandbox} from '@/e2e/launch'
import type {TourRow} from '../row'

const as = 'ann@example.com'
const lists = {screen: 'ShoppingList', only: 'KX', as, link: 'kxshop://shoppingList'} as const
const detail = {...lists, screen: 'ShoppingListDetail'} as const
const products = {screen: 'ProductList', as, link: 'kxshop://products/snacks'} as const
/**
 * The search is limited to the product list's screen, so equal test ids elsewhere in the page
 * don't count. Many products can have a heart, hence the first.
 */
const heart = (page: Page, testId: string) =>
  page.getByTestId('Screen:ProductList').getByTestId(testId).first().click()

/**
 * Opens the list with this name from the overview of lists, then presses the given test ids in
 * order, as one press can reveal the target of the next.
 */
const openList =
  (name: string, ...testIds: string[]) =>
  async (page: Page) => {
    // hasText matches a part of the text: with ten or more generated lists "List 1" would also
    // match "List 10", and the click would fail on two matches.
    await page.getByTestId('FavoriteListCard:ListName').filter({hasText: name}).click()
    for (const testId of testIds) await press(page, testId)
  }

/**
 * Gives Ann numbered lists without items: a count of 16 makes L1 "List 1" up to L16 "List 16".
 */
const giveLists = (count: number) => (sandbox: Sandbox) =>
  sandbox.patch('users', {
    [as]: {
      favoriteLists: Array.from({length: count}, (_, index) => ({
        favoriteId: `L${index + 1}`,
        name: `List ${index + 1}`,
        items: [],
      })),
    },
  })

/**
 * Starts with 30 stored favorites in two runs of ids: index 0 to 14 gives KX11001 to KX11015, and
 * index 15 to 29 gives KX10501 to KX10515.
 */
const full = {
  ...products,
  only: 'ZV',
  storage: {
    'myFavoriteListciam-ann': Array.from({length: 30}, (_, index) => ({
      id: `KX${index < 15 ? 11001 + index : 10486 + index}`,
    })),
  },
} as const

/**
 * Reaches the favorites screen through the link in the modal that the heart opens, then presses
 * the given test ids there.
 */
const openMyList =
  (...testIds: string[]) =>
  async (page: Page) => {
    await heart(page, 'FavoriteIcon')
    for (const testId of ['FavoriteModal:link', ...testIds]) await press(page, testId)
  }

export const rows: TourRow[] = [
  {
    name: 'savedTo',
    ...products,
    only: 'KX',
    shows: 'ListOfLists:Apply',
    steps: async page => {
      await heart(page, 'FavoriteButton:UnSelected')
      await press(page, 'Move or add to more lists')
      await page.getByTestId('ShoppingList:UnSelected').first().click()
    },
  },
  {
    name: 'failed',
    ...detail,
    // Only the request for list L2 fails, so the overview can still load and offer the list to
    // open.
    prepare: sandbox =>
      sandbox.answer({method: 'GET', path: '/profile-exp-svc/v1/users/880001/favorites/L2', status: 404}),
    steps: openList('Birthday'),
    shows: 'ShoppingList:LoadFailure',
  },
  {name: 'lists', ...lists, shows: 'FavoriteListCard:Image'},
  {
    name: 'create',
    ...lists,
    press: ['ShoppingList:createNew'],
    shows: 'ListManipulationOverlay:error',
    // The name is already taken by the list that `estimate` opens, so applying it ends in the
    // error.
    steps: async page => {
      await fill(page, 'ListManipulationOverlay:list-name-input', 'Shopping List')
      await press(page, 'ListManipulationOverlay:apply-button')
    },
  },
  {
    name: 'limit',
    ...lists,
    prepare: giveLists(16),
    shows: 'MaxLimit:CloseButton',
    // Waits for a list to appear first, so that the button isn't pressed before the lists have
    // loaded.
    steps: async page => {
      await shown(page, 'FavoriteListCard:ListName').waitFor()
      await press(page, 'ShoppingList:createNew')
    },
  },
  {
    name: 'estimate',
    ...detail,
    steps: openList('Shopping List', 'PriceEstimationDrawer:price-drawer-pressable'),
    shows: 'PriceEstimationDrawer:price-coupon-savings',
  },
  {
    name: 'manage',
    ...detail,
    steps: openList('Birthday', 'KXCategoryHeader:RightIcon'),
    shows: 'ListManipulationOverlay:delete-list',
  },
  {
    name: 'lastList',
    ...detail,
    prepare: giveLists(1),
    steps: openList('List 1', 'KXCategoryHeader:RightIcon', 'ListManipulationOverlay:delete-list'),
    shows: 'MaxLimit:CloseButton',
  },
  {
    name: 'logIn',
    ...products,
    only: 'ZV',
    as: 'guest',
    // A guest's heart leads to the same modal link that `full` expects for Ann.
    steps: page => heart(page, 'FavoriteIcon'),
    shows: 'FavoriteModal:link',
  },
  {name: 'full', ...full, steps: page => heart(page, 'FavoriteIcon'), shows: 'FavoriteModal:link'},
  {
    name: 'myList',
    ...full,
    screen: 'MyFavoriteScreen',
    steps: openMyList('MyFavorite:CheckboxClick'),
    shows: 'MyFavoriteTile:RightIcon',
  },
  {
    name: 'myListEmptied',
    ...full,
    screen: 'MyFavoriteScreen',
    steps: openMyList('MyFavorite:CheckboxClick', 'MyFavorite:CrossBtn', 'KXALert:PrimaryButton'),
    shows: 'MyFavorite:NoFavorite',
  },
]
