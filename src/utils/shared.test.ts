/*
 * Checks the shared helpers against a mocked device that holds storage and files in memory. The
 * device is reset before each test, and timers and spies are restored after it, so no test depends
 * on another. The downloads get the closest look, because they delete a file before writing one.
 */
import {StorageKeys} from '../localStorage/constants'
import {LocalStorage} from '../localStorage/kxStorage'
import {device, resetDevice} from '../platform/__mocks__/device'
import {
  checkProductStockStatus,
  debounce,
  downloadFile,
  getMyFavWithCiamId,
  getSkuFromProductId,
  getStoreId,
  getUserAgent,
  reorderCategoryId,
  setCouponsTabToolTipFlag,
} from './shared'

beforeEach(resetDevice)
afterEach(() => {
  jest.useRealTimers()
  // Removes the spy on fetch, whose recorded calls would otherwise count in the next test.
  jest.restoreAllMocks()
})

it('runs only the last call of a burst', () => {
  jest.useFakeTimers()
  const action = jest.fn()
  const search = debounce(action, 300)
  // The first call is due at 300 ms. The second one, at 299 ms, cancels it and starts a new wait,
  // so the action runs once, at 599 ms.
  search('s')
  jest.advanceTimersByTime(299)
  search('soap')
  jest.advanceTimersByTime(300)
  expect(action.mock.calls).toEqual([['soap']])
})

it.each([
  [reorderCategoryId, 'toys-kx', 'kx-toys'],
  [reorderCategoryId, ' toys-kx ', 'kx-toys'],
  [reorderCategoryId, 'kx-toys', 'kx-toys'],
  [reorderCategoryId, 'toys', 'toys'],
  [getSkuFromProductId, 'KX12345', '12345'],
  [getSkuFromProductId, 'aKX12KX3', '12'],
  [getSkuFromProductId, '12345', ''],
])('%p of "%s" is "%s"', (rewrite, id, result) => {
  expect(rewrite(id)).toBe(result)
})

it.each([
  ['INSTOCK', undefined, true],
  ['OUT_OF_STOCK', {price: {listPrice: 1}}, true],
  ['OUT_OF_STOCK', {}, false],
])('status %s of %j is in stock: %p', (status, product, isInStock) => {
  expect(checkProductStockStatus(status, product)).toBe(isInStock)
})

it('answers for a guest and for a shopper', () => {
  // With empty storage the store falls back to the configured default, and the favourites key has
  // no id at its end.
  expect([getStoreId(), getMyFavWithCiamId()]).toEqual(['21749', 'myFavoriteList'])
  LocalStorage.saveItem(StorageKeys.STORE_ID, '20001')
  LocalStorage.saveItem(StorageKeys.USER_PROFILE, {ciamId: 'abc'})
  expect([getStoreId(), getMyFavWithCiamId()]).toEqual(['20001', 'myFavoriteListabc'])
  expect(getUserAgent()).toBe('KX_Mobile_App_1.0.0')
})

it('stores a tooltip flag as text', () => {
  setCouponsTabToolTipFlag(true)
  // The flag is turned into text before it is saved, so it reads back as a string and not as a
  // boolean.
  expect(LocalStorage.getItem(StorageKeys.IS_COUPONS_TAB_TOOLTIP_VISIBLE)).toBe('true')
})

describe('downloadFile', () => {
  const url = 'https://shop.example/ad.pdf'

  // Jest runs the outer beforeEach first, so these files are added after the reset.
  beforeEach(() => {
    device.files
      .set('/documents/Weekly Ad.pdf', 'old')
      .set('/documents/other.pdf', 'old')
      .set('/secret', 'old')
  })

  it('replaces the file at the path and touches no other', async () => {
    jest.spyOn(global, 'fetch').mockResolvedValue(new Response('pdf'))
    await downloadFile('/documents', '/documents/Weekly Ad.pdf', url)
    // The mocked device records the address as the content of a downloaded file.
    expect(Object.fromEntries(device.files)).toEqual({
      '/documents/Weekly Ad.pdf': url,
      '/documents/other.pdf': 'old',
      '/secret': 'old',
    })
  })

  // The paths fail for different reasons: a separator in the name, a name of ".." or none at all,
  // or another folder. "/documents2/a.pdf" shows that the folder is compared with its closing
  // slash.
  it.each([
    '/documents/../secret',
    '/documents/3/5.pdf',
    '/documents/..',
    '/documents/',
    '/documents2/a.pdf',
    '/secret',
  ])('refuses %s and leaves everything as it was', async path => {
    const fetching = jest.spyOn(global, 'fetch')
    await expect(downloadFile('/documents', path, url)).rejects.toThrow('outside the download folder')
    // All three files are still there, so the path is checked before the old file is removed.
    expect(device.files.size).toBe(3)
    expect(fetching).not.toHaveBeenCalled()
  })
})
