import type {Locator, Page} from '@playwright/test'
import {expect, expectScreen, openTab, shown} from '../journey'
import {storePrefix} from '../launch'

/** What a device keeps whose shopper has saved $60 and hasn't been told yet. */
export const withSavings = {
  ibottaCouponWallet: {savingsHistory: {lifetimeSavings: 6000}},
  ibottaLifetimeSavingsThreshold2: null,
}

/** Each start clears the mark of a sign-up, so it is set in the running app. */
export const arriveFromSignUp = async (page: Page) => {
  await openTab(page, 'More')
  await page.evaluate(
    key => window.localStorage.setItem(key, '"true"'),
    `${storePrefix(page)}isFirstTimeLogin`,
  )
  await openTab(page, 'Home')
  await expectScreen(page, 'Home')
}

/** Blocks are mounted as the shopper nears them: scrolls on until the target is there. */
export const scrollTo = async (page: Page, target: Locator, listId = 'FlatListTestID') => {
  const scrollOn = async () => {
    await shown(page, listId).evaluate(list => list.scrollBy(0, list.clientHeight))
    return target.count()
  }
  if (!(await target.count()))
    await expect.poll(scrollOn, {intervals: [100], timeout: 25_000}).toBeGreaterThan(0)
  return target.first()
}

/** Mounts every block down to the delivery partner's, which the sandbox's pages end with, and returns to the top. */
export const scrollToEnd = async (page: Page, listId = 'FlatListTestID') => {
  const list = shown(page, listId)
  await scrollTo(page, list.getByTestId('InstaCartComponent:instaCart'), listId)
  if (listId === 'FlatListTestID') {
    await scrollTo(page, list.getByTestId('TopCategoryExploreView:MainView').nth(1))
  }
  await list.evaluate(element => element.scroll({top: 0}))
}
