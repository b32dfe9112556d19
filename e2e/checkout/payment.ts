import type {Page} from '@playwright/test'
import {expect, fill, press, shown} from '../journey'
import {openPaymentOptions} from './checkout'

export const cards = {visa: '4111111111111111', amex: '378282246310005', declined: '4000000000000002'}

/** Opens the card form from the checkout. */
export const openAddCard = async (page: Page) => {
  await openPaymentOptions(page)
  await press(page, 'PaymentOptionModal:Continue')
  await expect(shown(page, 'Address:Sheet')).toBeVisible()
}

export const fillCard = async (page: Page, number = cards.visa, securityCode = '123') => {
  await fill(page, 'Card:NameOnCard', 'Ann Miller')
  await fill(page, 'Card:CardNumber', number)
  await fill(page, 'Card:Expiration', '1249')
  await fill(page, 'Card:CVV', securityCode)
}

/** The address service accepts "45 Maple Ct", and suggests two corrections for "300 Dogwood". */
export const fillAddress = async (page: Page, addressLine1 = '45 Maple Ct') => {
  await fill(page, 'Address:FirstName', 'Ann')
  await fill(page, 'Address:LastName', 'Miller')
  await fill(page, 'Address:AddressLine1', addressLine1)
  await fill(page, 'Address:City', 'Chesapeake')
  await press(page, 'Address:State')
  await fill(page, 'Address:StateSearch', 'virg')
  await press(page, 'Address:State_VA')
  await fill(page, 'Address:ZipCode', '23320')
  await fill(page, 'Address:Phone', '7575550100')
}

/** Adds a card from the checkout, and waits until it is shown there. */
export const addCard = async (page: Page) => {
  await openAddCard(page)
  await fillCard(page)
  await fillAddress(page)
  await press(page, 'Address:Save')
  await expect(page.getByText('Visa *1111')).toBeVisible()
}

/** Chooses PayPal in the checkout, which opens its approval page. */
export const startPayPal = async (page: Page) => {
  await openPaymentOptions(page)
  await press(page, 'PaymentOptionModal:PayPal')
  await press(page, 'PaymentOptionModal:Continue')
}

export const approvalPage = (page: Page) => page.getByTestId('PayPalComponent:WebView').frameLocator('iframe')

/** With the Enter key: a click is lost if the sheet slides away under it. */
export const approvePayPal = (page: Page) => approvalPage(page).locator('#approve').press('Enter')
