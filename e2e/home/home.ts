import type {Locator, Page} from '@playwright/test'
import {expect, expectScreen, openTab, shown} from '../journey'
import {storePrefix} from '../launch'

/** The stored values of a shopper who has saved $60 and hasn't seen the savings card for it yet. */
export const withSavings = {
  ibottaCouponWallet: {savingsHistory: {lifetimeSavings: 6000}},
  ibottaLifetimeSavingsThreshold2: null,
}

/** Each start of the app clears the flag for a new sign-up, so it is set while the app runs. */
export const arriveFromSignUp = async (page: Page) => {
  await openTab(page, 'More')
  await page.evaluate(
    key => window.localStorage.setItem(key, '"true"'),
    `${storePrefix(page)}isFirstTimeLogin`,
  )
  await openTab(page, 'Home')
  await expectScreen(page, 'Home')
}

/** Scrolls until the target is mounted, because the feed mounts its blocks only when the shopper comes near. */
export const scrollTo = async (page: Page, target: Locator, listId = 'FlatListTestID') => {
  const scrollOn = async () => {
    await shown(page, listId).evaluate(list => list.scrollBy(0, list.clientHeight))
    return target.count()
  }
  if (!(await target.count()))
    await expect.poll(scrollOn, {intervals: [100], timeout: 25_000}).toBeGreaterThan(0)
  return target.first()
}

/** Mounts every block by scrolling to the last one, the delivery partner's, and returns to the top. */
export const scrollToEnd = async (page: Page, listId = 'FlatListTestID') => {
  const list = shown(page, listId)
  await scrollTo(page, list.getByTestId('InstaCartComponent:instaCart'), listId)
  if (listId === 'FlatListTestID') {
    await scrollTo(page, list.getByTestId('TopCategoryExploreView:MainView').nth(1))
  }
  await list.evaluate(element => element.scroll({top: 0}))
}
