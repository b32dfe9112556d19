/*
 * Follows the terms from the sign-up form into a web view and back to the same place in the form.
 */
import {expect, expectScreen, shown, test} from './shell'

test('a page of the web site opens in the app and closes again', async ({page, launch}) => {
  await launch()
  await shown(page, 'Onboarding:SignUpBtn').click()
  const terms = shown(page, 'UserConsentComponent:TermsAndConditionButton')
  // The double click must open one page only: a single step back has to show the form again.
  await terms.dblclick()
  await expectScreen(page, 'WebView')
  const website = page.frameLocator('iframe')
  await expect(website.getByRole('heading', {name: 'Terms & Conditions'})).toBeVisible()
  // The site hides its own header in the app.
  await expect(website.locator('header')).toBeHidden()
  await shown(page, 'KxProfileHeader:LeftIcon').click()
  await expect(terms).toBeInViewport()
  await expectScreen(page, 'SignUp')
})
