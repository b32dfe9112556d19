/*
 * Holds the state of removing favourites: the ticks, the open question and what an undo needs. ask
 * opens the question, confirm writes the shortened list to storage and remembers the earlier one,
 * and undo writes that back. Ticks and undo data change only after a write has succeeded.
 */
import {useState} from 'react'
import {getLocalizedString} from '@/localization/localization'
import {showAlert} from '@/platform/alert'
import type {ProductRecord} from '@/types/product'
import {eventName, eventValues} from '@/utils/analyticsNames'
import {saveMyFavourites} from '@/utils/deviceFavorites'
import {GAManager} from '@/utils/GAManager'

const showStorageError = () =>
  showAlert({title: getLocalizedString('myFavorites.errorTitle'), buttons: [{text: 'OK'}]})

/** Returns whether the storage operation succeeded, and shows an alert if it didn't. */
export const tryStorage = (work: () => void) => {
  try {
    work()
    return true
  } catch {
    showStorageError()
    return false
  }
}

/** Selects favourites, removes them after a confirmation, and can undo that. */
export const useFavoriteRemoval = (favorites: ProductRecord[]) => {
  const [tickedIds, setTickedIds] = useState<string[]>([])
  // undefined means that no question is open. An object without swipedId asks about the ticked
  // products.
  const [question, setQuestion] = useState<{swipedId?: string}>()
  const [removal, setRemoval] = useState<{count: number; before: ProductRecord[]}>()
  const allIds = favorites.map(({id}) => id)
  // Ticks of products that have left the list are ignored, so they can neither count towards
  // select all nor be removed.
  const selectedIds = tickedIds.filter(id => allIds.includes(id))
  const isAllSelected = allIds.length > 0 && selectedIds.length === allIds.length

  const confirm = () => {
    if (!question) return
    // Closed before the write, so the question goes away even if storage fails. The ticks then
    // remain for another try.
    setQuestion(undefined)
    const ids = question.swipedId ? [question.swipedId] : selectedIds
    if (!tryStorage(() => saveMyFavourites(favorites.filter(({id}) => !ids.includes(id))))) return
    setTickedIds(selectedIds.filter(id => !ids.includes(id)))
    // The whole earlier list is kept, which preserves the positions. The next removal overwrites
    // it, so undo reaches back one step.
    setRemoval({count: ids.length, before: favorites})
    // Only removals of ticked products are reported below.
    if (question.swipedId) return
    GAManager.trackEvent(eventName.DELETE_FAVORITE, {
      event_parameter7: ids.length > 1 ? eventValues.BULK_DELETE : eventValues.SINGLE_PRODUCT_DELETE,
    })
  }

  const undo = () => {
    if (!removal) return
    // Favourites added after the removal go to the end: with [a, b, c] before and [b, d] now, undo
    // stores [a, b, c, d].
    const addedSince = favorites.filter(({id}) => !removal.before.some(earlier => earlier.id === id))
    if (tryStorage(() => saveMyFavourites([...removal.before, ...addedSince]))) setRemoval(undefined)
  }

  return {
    selectedIds,
    isAllSelected,
    // Starts from selectedIds and not from tickedIds, which also clears out ticks of products that
    // are gone.
    toggle: (id: string) =>
      setTickedIds(
        selectedIds.includes(id) ? selectedIds.filter(other => other !== id) : [...selectedIds, id],
      ),
    toggleAll: () => setTickedIds(isAllSelected ? [] : allIds),
    isAsking: question !== undefined,
    /** Asks about the swiped product or, without an id, about the selected ones. */
    ask: (swipedId?: string) => setQuestion({swipedId}),
    cancel: () => setQuestion(undefined),
    confirm,
    removedCount: removal?.count,
    undo,
    hideToast: () => setRemoval(undefined),
  }
}
