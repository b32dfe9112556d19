import {getLocalizedString} from '@/localization/localization'
import type {BannerAdRecord} from '@/types/bannerAd'
import type {AvailableFilterRecord, ProductRecord} from '@/types/product'
import {getNewProducts, type ProductListItem, placeBanners, placeSponsored} from './listItems'
import type {ListChoice} from './listRequests'

/** A request for products. The list adopts its sort, filter and page count only when the response arrives. */
export type ListRequest = ListChoice & {
  /** "more" appends one page, the others reload all pages. */
  reason: 'load' | 'refresh' | 'choice' | 'more'
  pages: number
}

type Shown = ListChoice & {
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
  pages: 0,
  items: [],
  total: 0,
  loaded: 0,
  sponsored: [],
  groups: [],
  choiceNumber: 0,
}

type Answer = {products: ProductRecord[]; groups: AvailableFilterRecord[]; count?: number}

/** The list after a successful response: with one more page, or with all pages anew. */
export const getNextShown = (
  shown: Shown,
  {reason, sortLabel, filterUrl, pages}: ListRequest,
  {products, groups, count = 0}: Answer,
  sponsored: ProductRecord[] = [],
  banners: BannerAdRecord[] = [],
): Shown => {
  const isMore = reason === 'more'
  const isPlain = !filterUrl && sortLabel === defaultSort
  const page = placeBanners(getNewProducts(products, isMore ? shown.items : []), banners)
  const loaded = (isMore ? shown.loaded : 0) + products.length
  return {
    sortLabel,
    filterUrl,
    pages,
    items: isMore ? [...shown.items, ...page] : placeSponsored(page, isPlain ? sponsored : []),
    // An empty page is the end of the list, even if the count is higher.
    total: products.length > 0 ? count : loaded,
    loaded,
    sponsored: isMore ? shown.sponsored : sponsored,
    groups,
    choiceNumber: shown.choiceNumber + (reason === 'choice' ? 1 : 0),
  }
}
