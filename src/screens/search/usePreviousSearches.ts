import {useStored} from '@/hooks/useStored'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {type SuggestionSection, savePreviousSearchLocal} from '@/utils/recentSearches'

// Product and coupon search share one list.
const key = StorageKeys.PREVIOUSLY_SEARCHED

const readPrevious = () => LocalStorage.getItem<SuggestionSection[]>(key) ?? []

/** The previous search terms stored on the device, newest first. */
export const usePreviousSearches = () => ({
  previous: useStored(readPrevious),
  remember: (term: string) => {
    if (term.trim()) savePreviousSearchLocal(readPrevious(), term, key)
  },
  clear: () => LocalStorage.saveItem(key, []),
})
