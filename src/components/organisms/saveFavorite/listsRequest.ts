import {readPreferredStore} from '@/localStorage/profile'
import {getSortByValueForFavoriteList} from '@/utils/sortOptions'

/** Asks for the shopper's lists in the order of a sort label; without one, the recent ones first. */
export const getListsRequest = (sortLabel?: string) => ({
  sortBy: getSortByValueForFavoriteList(sortLabel),
  storeId: readPreferredStore()?.storeId ?? '',
})
