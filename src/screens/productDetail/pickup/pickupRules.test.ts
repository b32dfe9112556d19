/*
 * Checks `getPickupOffer` against a table of states. Each row names a stock status, what is
 * unusual about the product or store, and the parts of the pickup box that should show. The test
 * builds a product and a store from the first two, then reduces the offer to a list of words to
 * compare.
 */
import type {ProductDetailRecord} from '@/types/product'
import type {StockStatus, StoreRecord} from '@/types/store'
import {getPickupOffer} from './pickupRules'

/**
 * An absent flag means the usual state, so `{}` is an open store with pickup, for a product with
 * pickup, while ordering is on.
 */
type Odd = {noStorePickup?: true; noProductPickup?: true; closed?: true; ordersOff?: true; noInventory?: true}

// biome-ignore format: one line per state
it.each<[StockStatus, Odd, string[]]>([
  ['IN_STOCK',      {},                                    ['line', 'counter']],
  ['IN_STOCK',      {closed: true},                        ['line', 'noSupportBopisStore', 'nearby']],
  ['IN_STOCK',      {noStorePickup: true},                 ['noSupportBopisStore', 'nearby']],
  ['IN_STOCK',      {noProductPickup: true},               ['productNotBopisInfo']],
  ['IN_STOCK',      {noProductPickup: true, closed: true}, ['productNotBopisInfo', 'nearby']],
  ['IN_STOCK',      {noInventory: true},                   ['productNotBopisInfo']],
  ['IN_STOCK',      {ordersOff: true},                     ['line', 'nearby']],
  ['LIMITED_STOCK', {},                                    ['line', 'stockInLowAvailabilityBopis', 'nearby']],
  ['LIMITED_STOCK', {closed: true},                        ['line', 'stockInLowAvailabilityBopis', 'nearby']],
  ['LIMITED_STOCK', {ordersOff: true},                     ['line', 'nearby']],
  ['OUT_OF_STOCK',  {},                                    ['nearby']],
  ['OUT_OF_STOCK',  {noStorePickup: true},                 ['noSupportBopisStore', 'nearby']],
])('%s with %j offers %j', (bopisStockStatus, odd, expected) => {
  const item = {isProductBopis: !odd.noProductPickup, deliveryOptions: {storePickup: {bopisStockStatus}}}
  const inventory = {isStoreBopis: !odd.noStorePickup, items: [item]}
  // Without inventory the stock status of the row is lost too, so that row really tests an
  // out-of-stock product without pickup.
  const product: ProductDetailRecord = {id: 'KX1', inventory: odd.noInventory ? undefined : inventory}
  // The cast is enough because `temporarilyClosed` is the only field of the store that the rules
  // read.
  const offer = getPickupOffer(product, {temporarilyClosed: odd.closed} as StoreRecord, !odd.ordersOff)
  // The order here must match the order in the rows, since `toEqual` compares arrays by position.
  // Parts that don't apply are false or undefined and get filtered out. A closed store with stock
  // gives line, no counter, `noSupportBopisStore` and nearby.
  const shown = [offer.showsPickupInfo && 'line', offer.canAdd && 'counter', offer.notice, offer.offersNearbyStores && 'nearby']
  expect(shown.filter(Boolean)).toEqual(expected)
})
