/*
 * Checks the page that carries the app: its splash before scripts arrive, and the `#phone` frame
 * that holds the app in a wide window. In a phone-sized window the app is in the page itself, so
 * tests look for its elements either there or inside the frame, depending on the width.
 */
import {expect, sendLink, shown, test} from './journey'

const desk = {width: 1440, height: 900}

test('the brand’s sign shows before the code has come', async ({page, launch}) => {
  // With every script aborted, the page stays as its HTML and styles make it, so the brand's sign
  // cannot depend on the app's code.
  await page.route('**/*.js', route => route.abort())
  await launch({brand: 'ZV'})
  await expect(page.locator('#splash #Zolvane')).toBeVisible()
  await expect(page.locator('#splash #Kovex')).toHaveCount(0)
})

test.describe('on a desk', () => {
  test.use({viewport: desk, isMobile: false, hasTouch: false})

  test('the app runs once, at a phone’s size, with links and position', async ({page, context, launch}) => {
    await context.grantPermissions(['geolocation'])
    await context.setGeolocation({latitude: 36.77, longitude: -76.24})
    // An init script runs before the page's own scripts, in frames too, so the app finds these
    // entries when it starts and opens on its tabs.
    await page.addInitScript(() =>
      Object.assign(window.localStorage, {
        'kxzv-store:userIsGuest': 'true',
        'kxzv-store:onboardingStackList': '[]',
      }),
    )
    await launch()
    const phone = page.locator('#phone')
    const app = phone.contentFrame()
    await expect(app.getByTestId('Tab:Home')).toBeVisible()
    // The frame is centred on the desk: (1440 - 390) / 2 = 525 and (900 - 844) / 2 = 28.
    expect(await phone.boundingBox()).toEqual({x: 525, y: 28, width: 390, height: 844})
    // The outer window must lack this global, which shows that the app's code runs in the frame
    // alone and not a second time around it.
    expect(await page.evaluate(() => '__r' in window)).toBe(false)
    // The page around the phone must not preload anything, or the browser warns about unused preloads.
    const loaded = await page.evaluate(() => performance.getEntriesByType('resource').map(({name}) => name))
    expect(loaded.filter(name => /\.ttf|remote-config/.test(name))).toEqual([])

    await sendLink(page, 'kxshop://whatNew')
    await expect(app.getByText('Sour Rainbow Belts')).toBeInViewport()

    const latitude = await app
      .locator('body')
      .evaluate(
        () =>
          new Promise(tell => navigator.geolocation.getCurrentPosition(({coords}) => tell(coords.latitude))),
      )
    expect(latitude).toBe(36.77)
  })

  test('a phone-sized window is filled, until it is widened; the brand stays', async ({page, launch}) => {
    await page.setViewportSize({width: 390, height: 844})
    await launch({brand: 'ZV'})
    await expect(shown(page, 'Onboarding:LoginBtn')).toBeVisible()
    // Widening moves the app into the frame, where the brand chosen at launch must still hold.
    await page.setViewportSize(desk)
    await page.frameLocator('#phone').getByTestId('Onboarding:LoginBtn').click()
    await expect(page.frameLocator('#phone').getByText('Sign In to Your Zolvane Account')).toBeVisible()
  })
})
