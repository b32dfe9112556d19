import {readPreferredStore} from '@/localStorage/profile'
import {getSortByValueForFavoriteList} from '@/utils/sortOptions'

/** The request for the shopper's lists, sorted by the given label or, by default, with recent lists first. */
export const getListsRequest = (sortLabel?: string) => ({
  sortBy: getSortByValueForFavoriteList(sortLabel),
  storeId: readPreferredStore()?.storeId ?? '',
})
