/*
 * Checks the id rewrites and the stock rule with tables of inputs and expected results; each row
 * of the first table also supplies the function to call.
 */
import {checkProductStockStatus, getSkuFromProductId, reorderCategoryId} from './products'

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

// A missing product is accepted, and a price counts as stock even when the status says otherwise.
it.each([
  ['INSTOCK', undefined, true],
  ['OUT_OF_STOCK', {price: {listPrice: 1}}, true],
  ['OUT_OF_STOCK', {}, false],
])('status %s of %j is in stock: %p', (status, product, isInStock) => {
  expect(checkProductStockStatus(status, product)).toBe(isInStock)
})
