/*
 * Describes the states of payment within the checkout. All rows come from one factory and stay on
 * the same screen, so only the element in `shows` tells them apart. Their steps run in order on
 * one page, each building on the form or sheet that the previous one left.
 */
import type {Page} from '@playwright/test'
import {openCheckout, openPaymentOptions} from '@/e2e/checkout/checkout'
import {
  addCard,
  approvalPage,
  cards,
  fillAddress,
  fillCard,
  openAddCard,
  startPayPal,
} from '@/e2e/checkout/payment'
import {fill, press} from '@/e2e/journey'
import type {TourRow} from '../row'

/**
 * The result is ignored, so helpers that return something else than void fit too.
 */
type Step = (page: Page) => Promise<unknown>

const inCheckout = (name: string, shows: string, ...steps: Step[]): TourRow => ({
  name,
  screen: 'Checkout',
  as: 'ann@example.com',
  config: {IS_ECOMMERCE_ENABLED: 'true'},
  shows,
  // Steps get nothing but the page, so a helper passed by name uses its defaults. Other values
  // need a wrapper, as for the declined card.
  steps: async page => {
    await openCheckout(page)
    for (const step of steps) await step(page)
  },
})

/**
 * Pressed on an empty or half-filled form, this brings up the errors that some rows show.
 */
const save: Step = page => press(page, 'Address:Save')

export const rows: TourRow[] = [
  inCheckout('options', 'PaymentOptionModal:Sheet', openPaymentOptions),
  inCheckout('card-errors', 'Card:CardNumberError', openAddCard, save),
  inCheckout('address-errors', 'Address:StateError', openAddCard, fillCard, save),
  inCheckout('typeahead', 'Address:SearchSuggestions', openAddCard, page =>
    fill(page, 'Address:AddressLine1', 'Norfolk'),
  ),
  inCheckout('states', 'Address:StateSheet', openAddCard, fillAddress, page => press(page, 'Address:State')),
  inCheckout(
    'suggested',
    'SuggestedAddress:Sheet',
    openAddCard,
    fillCard,
    page => fillAddress(page, '300 Dogwood'),
    save,
  ),
  inCheckout(
    'declined',
    'Address:ErrorBanner',
    openAddCard,
    page => fillCard(page, cards.declined),
    fillAddress,
    save,
  ),
  inCheckout('card', 'PaymentInformation:cardLogo', addCard),
  inCheckout('paypal', 'PayPalComponent:Sheet', startPayPal, page =>
    approvalPage(page).locator('#approve').waitFor(),
  ),
]
