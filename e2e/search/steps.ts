/*
 * Shares the codes, gestures and search steps of the search tests. Codes reach the scanner as a
 * window event and touches go through the browser's debugging protocol, so neither needs real
 * hardware. `openSheet` builds on `swipe` and `sheetTop`.
 */
import type {Page} from '@playwright/test'
import {expect, expectScreen, fill, shown} from '../journey'

export const searchInput = 'KXPlpSearchHeader:searchInput'
export const paperTowels = '2000115100013'
export const paperCoupon = 'https://shop.example/coupon-details/500101?from=shelf'
export const withCamera = {permissions: {camera: 'granted'}}

export const searchFor = async (page: Page, term: string) => {
  await expectScreen(page, 'SearchProductListing')
  await fill(page, searchInput, term)
  await page.keyboard.press('Enter')
  await expectScreen(page, 'PlpSearchResultScreen')
}

/** Passes a code to the scanner without using the camera. */
export const showCode = async (page: Page, data: string, symbologyType = 'ean13') => {
  // The video element shows that the scanner is open. An event sent earlier could go unheard.
  await page.locator('video').waitFor({state: 'attached'})
  await page.evaluate(detail => window.dispatchEvent(new CustomEvent('device:barcode', {detail})), {
    data,
    symbologyType,
  })
}

/**
 * Rounding lets callers compare with whole pixels such as 484 or 76.
 */
export const sheetTop = async (page: Page) =>
  Math.round((await shown(page, 'ScanSheet:Panel').boundingBox())!.y)

/** Drags with touch events, which can also scroll, unlike mouse events. */
export const swipe = async (page: Page, from: number, to: number) => {
  // This protocol exists only in Chromium browsers.
  const device = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove', y: number) =>
    device.send('Input.dispatchTouchEvent', {type, touchPoints: [{x: 150, y}]})
  await touch('touchStart', from)
  // Twelve equal moves imitate a finger: from 600 to 300, each covers 25 pixels.
  for (let step = 1; step <= 12; step++) await touch('touchMove', from + ((to - from) * step) / 12)
  await device.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []})
}

export const openSheet = async (page: Page) => {
  const top = await sheetTop(page)
  // Starts 16 pixels below the sheet's upper edge, so the finger lands on the sheet itself.
  await swipe(page, top + 16, 100)
  await expect.poll(() => sheetTop(page)).toBe(76)
}
