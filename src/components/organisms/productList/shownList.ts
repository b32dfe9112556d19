import {getLocalizedString} from '@/localization/localization'
import type {BannerAdRecord} from '@/types/bannerAd'
import type {AvailableFilterRecord, ProductRecord} from '@/types/product'
import {SEARCH_PLP_PAGE_SIZE} from '@/utils/constants/catalogue'
import {isBannerAd} from '@/utils/couponStorage'
import {getNewProducts, type ProductListItem, placeBanners, placeSponsored} from './listItems'
import type {ListChoice} from './listRequests'

/** A request for products. The list adopts its sort, filter and page count only when the response arrives. */
export type ListRequest = ListChoice & {
  /** "more" appends one page, the others reload all pages. */
  reason: 'load' | 'refresh' | 'choice' | 'more'
  pages: number
}

export type Shown = ListChoice & {
  /** The shopper and store for which the list was loaded. */
  audience: string
  pages: number
  items: ProductListItem[]
  total: number
  loaded: number
  /** All sponsored products from the ad service. Those that the list doesn't show are counted too. */
  sponsored: ProductRecord[]
  groups: AvailableFilterRecord[]
  /** Incremented after each successful sort or filter. */
  choiceNumber: number
}

export const defaultSort = getLocalizedString('searchPlp.defaultSortingOption')

export const nothingShown: Shown = {
  sortLabel: defaultSort,
  filterUrl: '',
  audience: '',
  pages: 0,
  items: [],
  total: 0,
  loaded: 0,
  sponsored: [],
  groups: [],
  choiceNumber: 0,
}

/** A successful response without its ads. */
export type ProductsAnswer = {
  request: ListRequest & Pick<Shown, 'audience'>
  products: ProductRecord[]
  groups: AvailableFilterRecord[]
  count?: number
}

/** Adds the products page by page, each with its own banners: a reload of several pages leaves every entry in its place. */
const addPages = (items: ProductListItem[], products: ProductRecord[], banners: BannerAdRecord[]) => {
  const added = [...items]
  for (let start = 0; start < products.length; start += SEARCH_PLP_PAGE_SIZE) {
    const page = products.slice(start, start + SEARCH_PLP_PAGE_SIZE)
    added.push(...placeBanners(getNewProducts(page, added), banners))
  }
  return added
}

/** Lists the products anew, with the shown banners in their places. */
const withShownBanners = ({items, sponsored}: Shown, products: ProductRecord[]) => {
  const kept: ProductListItem[] = getNewProducts(products)
  const listed = items.filter(item => !sponsored.some(product => product === item))
  listed.forEach((item, place) => {
    if (isBannerAd(item) && place <= kept.length) kept.splice(place, 0, item)
  })
  return kept
}

/**
 * The list after a successful response: with one more page, or with all pages anew. Without new banners, a reload for the
 * same shopper and store keeps the shown ones, so that no product moves.
 */
export const getNextShown = (
  shown: Shown,
  {request, products, groups, count = 0}: ProductsAnswer,
  sponsored: ProductRecord[] = [],
  banners: BannerAdRecord[] = [],
): Shown => {
  const {reason, sortLabel, filterUrl, pages, audience} = request
  const isMore = reason === 'more'
  const keepsBanners = banners.length === 0 && shown.audience === audience
  const isPlain = !filterUrl && sortLabel === defaultSort
  const loaded = (isMore ? shown.loaded : 0) + products.length
  return {
    sortLabel,
    filterUrl,
    audience,
    pages,
    items: isMore
      ? addPages(shown.items, products, banners)
      : placeSponsored(
          keepsBanners ? withShownBanners(shown, products) : addPages([], products, banners),
          isPlain ? sponsored : [],
        ),
    // An empty page is the end of the list, even if the count is higher.
    total: products.length > 0 ? count : loaded,
    loaded,
    sponsored: isMore ? shown.sponsored : sponsored,
    groups,
    choiceNumber: shown.choiceNumber + (reason === 'choice' ? 1 : 0),
  }
}
