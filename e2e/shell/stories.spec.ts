/*
 * Plays the stories by timer, by taps and by keyboard, and follows what they offer: a product, a
 * coupon, or the login for a guest. Each test enters the app and opens the stories over the Shop
 * tab, so closing them or going back from a product must end at Shop. Tests that depend on timing
 * patch the content before entering.
 */
import type {Page} from '@playwright/test'
import {backArrow, expect, expectScreen, openTab, sendLink, shown, test} from './shell'

/**
 * Within this module the name hides the browser's global document. It serves as the computed key
 * of the content patches.
 */
const document = 'KX/mapp/fragment/whatsNewCarousel/whatsNew.json'

/** Opened from another tab, to check that closing them leads back there. */
const openStories = async (page: Page) => {
  await openTab(page, 'Shop')
  await sendLink(page, 'kxshop://whatNew')
  await expect(shown(page, 'pressRightTestId')).toBeVisible()
}

const close = (page: Page) => page.getByLabel('Close Button').filter({visible: true}).last()

test('the stories play to the last one, which stays', async ({page, enter, sandbox}) => {
  // A short duration lets the stories run out by themselves; the tests that patch in 60 keep the
  // timer from turning them.
  sandbox.patch('content', {[document]: {duration: 0.7}})
  await enter()
  await openStories(page)
  for (const headline of ['Sour Rainbow Belts', 'Meet the Walking Robot', 'Thirty Hours of Music']) {
    await expect(page.getByText(headline)).toBeInViewport()
  }
  // The third bar is full as well, yet the close button is still there to click: the last story
  // does not close the view.
  await expect(page.getByTestId('ProgressBar:Full')).toHaveCount(3)
  await close(page).click()
  await expectScreen(page, 'Shop')
})

test('the stories are turned by taps, and a story leads to its product', async ({page, enter, sandbox}) => {
  sandbox.patch('content', {[document]: {duration: 60}})
  await enter()
  await openStories(page)
  const [left, right] = [shown(page, 'pressLeftTestId'), shown(page, 'pressRightTestId')]
  // There is nothing before the first story, so this tap must leave it in place. The position then
  // goes from 1 to 2 to 3, and back to 2 for the product link.
  await left.click()
  await expect(page.getByText('Sour Rainbow Belts')).toBeInViewport()
  await right.click()
  await right.click()
  await expect(page.getByText('Pumpkin Spice Candle')).toBeInViewport()
  await left.click()
  await page.getByText('Say hello').click()
  await expectScreen(page, 'ProductDetail')
  await backArrow(page).click()
  await expectScreen(page, 'Shop')
})

test('a shopper clips the coupon of a story', async ({page, enter}) => {
  await enter()
  await openStories(page)
  await page.getByTestId('Screen:WhatsNewScreen').getByRole('button', {name: 'Clip Coupon'}).first().click()
  await expect(page.getByTestId('Screen:WhatsNewScreen').getByText('Unclip').first()).toBeVisible()
})

test('a guest is asked to log in for the coupon of a story', async ({page, enter}) => {
  await enter({email: null})
  await openStories(page)
  await page
    .getByRole('button', {name: /sign in/i})
    .first()
    .click()
  await expectScreen(page, 'Login')
})

test('the keyboard stays with the shown story', async ({page, enter, sandbox}) => {
  sandbox.patch('content', {[document]: {duration: 60}})
  await enter()
  await openStories(page)
  const reached: string[] = []
  for (let presses = 0; presses < 12; presses += 1) {
    await page.keyboard.press('Tab')
    // A press that leaves nothing focused adds no entry, as evaluateAll then gets an empty list.
    reached.push(
      ...(await page
        .locator(':focus')
        .evaluateAll(all => all.map(one => one.ariaLabel ?? one.textContent ?? ''))),
    )
  }
  // This check shows that the focus did reach the controls of the stories; without it the two
  // absences below could hold for no good reason.
  expect(reached).toContain('Next story')
  expect(reached).not.toContain('Say hello')
  expect(reached).not.toContain('Home')
})
