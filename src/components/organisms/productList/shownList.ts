import {getLocalizedString} from '@/localization/localization'
import type {AvailableFilterRecord, ProductRecord} from '@/types/product'
import type {ProductListItem} from './listItems'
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
