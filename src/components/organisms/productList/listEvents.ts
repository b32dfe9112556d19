/*
 * Turns list activity into analytics events: sponsored impressions, product clicks and views of
 * the whole list. Callers pass the product together with the list as shown, from which tile
 * positions, titles and search terms are derived. Nothing is remembered here, but the click
 * functions read and write fields of the shared GAManager, so its screen fields must be current
 * before a click is reported.
 */
import {readPreferredStore} from '@/localStorage/profile'
import type {ProductRecord} from '@/types/product'
import {Constants, eventName, eventValues, screenName} from '@/utils/analyticsNames'
import {SEARCH_PLP_PAGE_SIZE} from '@/utils/constants/catalogue'
import {GAManager} from '@/utils/GAManager'
import {getProductTags} from '../productInfo/productOffers'
import {getAdId, type ProductListItem} from './listItems'

/**
 * Sponsored events prefer the keyword and fall back to the title; the list view does the reverse.
 */
export type ListContext = {items: ProductListItem[]; title: string; keyword: string}

/** Counted from 1; banners, coupons and sponsored products count too. */
const positionOf = (product: ProductRecord, {items}: ListContext) =>
  items.findIndex(item => item.id === product.id) + 1

const sponsorshipOf = (item: ProductListItem) =>
  getAdId(item) ? Constants.SPONSORED_PRODUCT : Constants.NON_SPONSORED_PRODUCT

const describeSponsored = (product: ProductRecord, list: ListContext) => ({
  event_parameter1: product.id,
  event_parameter3: `${eventValues.TILE}${positionOf(product, list)}`,
  event_parameter4: list.keyword || list.title,
  product_name: product.name,
})

/**
 * Sends nothing while the current screen is the product detail. The caller has to prevent repeats.
 */
export const reportSponsoredImpression = (product: ProductRecord, list: ListContext) => {
  if (GAManager.currentScreenName === screenName.PRODUCT_DETAIL) return
  GAManager.trackEvent(eventName.SPONSORED_PRODUCTS_IMPRESSION, {
    ...describeSponsored(product, list),
    metric1: 1,
  })
}

/**
 * The search fields are set on GAManager before searchResultClick is called, and they stay set
 * afterwards.
 */
const reportSearchResultClick = (product: ProductRecord, list: ListContext) => {
  const position = positionOf(product, list)
  GAManager.searchTerm = list.keyword
  GAManager.searchType = eventValues.PRODUCTS
  GAManager.searchPlacement = eventValues.GLOBAL_SEARCH
  GAManager.productName = product.name ?? ''
  GAManager.searchResultId = String(product.id)
  // The page is derived from the position among all entries: with 15 a page, position 16 gives
  // page 2, tile 16. A product that isn't in the list has position 0 and so page 0.
  GAManager.searchResultClick(eventName.SEARCH_RESULT_CLICK, {
    event_parameter6: `${eventValues.PAGE}${Math.ceil(position / SEARCH_PLP_PAGE_SIZE)}`,
    event_parameter7: `${eventValues.TILE}${position}`,
  })
}

/** The last list screen shown decides which events are sent, also for products of the scan history. */
export const reportProductClick = (product: ProductRecord, list: ListContext) => {
  const isSearch = GAManager.searchResultScreen === screenName.SEARCH_PLP
  if (!isSearch && GAManager.searchResultScreen !== screenName.PRODUCT_LIST) return
  const {id, name, price} = product
  // The adId is checked first, so a sponsored product in search results sends the sponsored click
  // and not the search click.
  if (product.adId) {
    GAManager.trackEvent(eventName.SPONSORED_PRODUCTS_CLICK, {
      ...describeSponsored(product, list),
      metric2: 1,
    })
  } else if (isSearch) {
    reportSearchResultClick(product, list)
  } else {
    GAManager.trackEvent(eventName.LIST_PRODUCT_CLICK, {event_parameter4: name, event_parameter5: String(id)})
  }
  // Follows whichever click event was sent above. A sale price of zero or none falls back to the
  // list price.
  GAManager.trackEvent(eventName.SELECT_ITEM, {
    currency: price?.currency,
    items: [
      {
        item_name: name,
        price: price?.salePrice || price?.listPrice,
        item_id: id,
        item_category4: getProductTags(product).join(', '),
        item_category5: sponsorshipOf(product),
      },
    ],
  })
}

/**
 * Needs at least one item, because the currency is read from the first entry. Entries without a
 * name or price field are still listed, with those values undefined.
 */
export const reportListView = ({items, title, keyword}: ListContext) => {
  const storeId = readPreferredStore()?.storeId
  const priceOf = (item: ProductListItem) => ('price' in item ? item.price : undefined)
  GAManager.trackEvent(eventName.VIEW_ITEM_LIST, {
    items: items.map(item => ({
      item_id: item.id,
      item_name: 'name' in item ? item.name : undefined,
      item_category2: Constants.PRODUCT,
      item_category5: sponsorshipOf(item),
      price: priceOf(item)?.listPrice,
      event_parameter7: Constants.PRODUCT,
      location_id: storeId,
      item_category: title || keyword,
    })),
    currency: priceOf(items[0])?.currency,
  })
}
