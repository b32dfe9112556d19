import type {Page} from '@playwright/test'
import {fill, shown} from '../journey'
import type {Sandbox} from '../launch'

/** A device in Chesapeake that has granted the location permission. */
export const inChesapeake = {
  permissions: {location: 'granted'},
  position: {latitude: 36.77, longitude: -76.25},
}
export const withoutLocation = {permissionAnswers: {location: 'blocked'}}

export const searchInFinder = async (page: Page, text: string) => {
  await fill(page, 'StoreFinder:SearchBarTextInput', text)
  await shown(page, 'StoreFinder:SearchBarTextInput').press('Enter')
}

/** `town` is the store's name without the brand's. */
export const chooseInFinder = (page: Page, town: string) =>
  shown(page, 'StoreFinder:StoreList')
    .getByRole('button', {name: new RegExp(`^\\w+ ${town}, Store`)})
    .click()

export const openDetails = (page: Page, town: string) =>
  shown(page, 'StoreFinder:StoreList')
    .getByRole('button', {name: new RegExp(`^store info \\w+ ${town}$`)})
    .click()

export const shopFrom = (page: Page, town: string) =>
  page.getByRole('button', {name: new RegExp(`^Shop from this Store, \\w+ ${town}$`)}).click()

/** Only the first of the two products in Ann's cart is out of stock in Norfolk. */
export const shortInNorfolk = (sandbox: Sandbox) =>
  sandbox.patch('products', {
    KX10001: {stock: {21750: 'OUT_OF_STOCK'}},
    KX10217: {stock: {21750: 'IN_STOCK'}},
  })
