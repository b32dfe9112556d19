import {getLocalizedString} from '@/localization/localization'
import type {AvailableFilterRecord, ProductRecord} from '@/types/product'
import type {ProductListItem} from './listItems'
import type {ListChoice} from './listRequests'

/** One request for products. The list takes on its choice and its page count only when the answer is there. */
export type ListRequest = ListChoice & {
  /** "more" appends the last of the pages; the others bring them all anew. */
  reason: 'load' | 'refresh' | 'choice' | 'more'
  pages: number
}

type Shown = ListChoice & {
  pages: number
  items: ProductListItem[]
  total: number
  loaded: number
  /** All that the ad service sent; they count even where the list doesn't show them. */
  sponsored: ProductRecord[]
  groups: AvailableFilterRecord[]
  /** Rises with every sort and filter that has brought a list. */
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
