/*
 * Decides what the finder searches for and starts the searches. The first load, a typed text, the
 * location button and a return from the background during onboarding all search through
 * `callStoreSearch`. A position is preferred, and a ZIP code search steps in when the shopper
 * didn't ask for one and none is found. State holds what the screen shows, while refs hold what
 * must be current after an `await`.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import type {StoreSearchRequest} from '@/api/stores'
import {openAppSettings} from '@/platform/links'
import type {Position} from '@/platform/location'
import {tagManager} from '@/platform/tagManager'
import type {StoreFinderParams} from '@/types/routes'
import {eventName, eventValues} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {getStorePayload} from '@/utils/stores'
import {containsSpecialChar} from '@/utils/validators'
import {readCustomerTags, storeTags} from '../storeTags'
import {emptySearch} from '../useStoreSearch'
import {fetchUsersCurrentLocation, fetchZipCode} from '../whereToSearch'
import {useFoundStores} from './useFoundStores'
import {useOnReturnFromBackground} from './useOnReturnFromBackground'

/** The store finder's search: near the shopper, near a ZIP code, or for a typed text. */
export const useFinderSearch = (params: StoreFinderParams, onSearchStart: () => void) => {
  const {currentStore, currentLocation, isLocationShared, isOnboardingJourney} = params
  const [userLocation, setUserLocation] = useState(isLocationShared ? currentLocation : undefined)
  // Outside onboarding the first search has to wait for a position, so the screen starts as
  // loading. Onboarding searches at once with what the params contain.
  const [isLocating, setIsLocating] = useState(!isOnboardingJourney)
  const [searchValue, setSearchText] = useState('')
  // The last known answer about the permission, true until there is one. `moveToCurrentLocation`
  // reads it.
  const isPermitted = useRef(true)
  const hasSearchedZipCode = useRef(false)
  /** The text of the last search, unless that failed. */
  const searchedText = useRef('')
  // Lets `locate` notice a typed search that began while it waited: with 2 before and 3 after, it
  // starts no search of its own.
  const typedSearches = useRef(0)

  const {search, isSearching, ...found} = useFoundStores({
    isTyped: searchValue !== '',
    // Submitting the same text again then retries it instead of being ignored as a repeat.
    onFailed: () => {
      searchedText.current = ''
    },
  })

  const callStoreSearch = (request: StoreSearchRequest) => {
    onSearchStart()
    // Comes after `onSearchStart`, so such a text clears the selection but sends no request, and
    // the shown stores stay.
    if (containsSpecialChar(request.searchValue)) return
    setIsLocating(false)
    search(request)
  }

  const searchAround = (position: Position) => {
    // The typed results are about to be replaced, so the same text must count as new again.
    searchedText.current = ''
    callStoreSearch(getStorePayload(emptySearch, true, position))
  }

  const searchByZipCode = () => {
    // `locate` can run many times, and without this flag each run without a position could repeat
    // the same search. It is set before the request, so a failed one isn't repeated either.
    if (hasSearchedZipCode.current) return
    hasSearchedZipCode.current = true
    callStoreSearch(getStorePayload(emptySearch, false, null, '', fetchZipCode(currentStore)))
  }

  /** `isAsked`: the shopper has pressed the location button. Without a position, the shown stores then stay. */
  const locate = async ({isAsked}: {isAsked: boolean}) => {
    const typedBefore = typedSearches.current
    const {isGranted, position} = await fetchUsersCurrentLocation({isAsked})
    setIsLocating(false)
    // A permission without a position leaves the former value as it was.
    if (position || !isGranted) isPermitted.current = isGranted
    // Getting the position can take 15 seconds. If the shopper has searched meanwhile, that result stays.
    if (typedSearches.current !== typedBefore) return
    if (position) {
      setUserLocation(position)
      searchAround(position)
    } else if (!isAsked) searchByZipCode()
  }

  // As an effect event it can read the params while the effect below still runs only on mount.
  const searchAtFirst = useEffectEvent(() => {
    if (!isOnboardingJourney) locate({isAsked: false})
    else if (userLocation) searchAround(userLocation)
    else searchByZipCode()
  })
  useEffect(() => searchAtFirst(), [])

  // The shopper may have granted the permission in the settings.
  useOnReturnFromBackground(() => {
    if (isOnboardingJourney) locate({isAsked: false})
  })

  const setSearchValue = (text: string) => {
    // The comparison is exact, so "10001 " after "10001" counts as a new search.
    if (!text.trim() || text === searchedText.current) return
    searchedText.current = text
    // A text that sends no request must not make `locate` give up its own result.
    if (!containsSpecialChar(text)) typedSearches.current += 1
    setSearchText(text)
    GAManager.trackEvent(eventName.STORE_SEARCH_RESULT, {
      event_parameter1: text,
      store_search: true,
      event_parameter3: eventValues.GLOBAL_SEARCH,
    })
    callStoreSearch(getStorePayload(emptySearch, false, null, text))
    tagManager.trackView(storeTags.browseStart, readCustomerTags())
  }

  const moveToCurrentLocation = () => {
    // After a refusal during onboarding the button leads to the settings, and the return from
    // there runs `locate` again. A failure to open them is ignored.
    if (isOnboardingJourney && !isPermitted.current) openAppSettings().catch(() => undefined)
    else locate({isAsked: true})
  }

  // `search` and `isSearching` were taken out of `found`, so the screen can only search through
  // the two functions below.
  return {
    ...found,
    userLocation,
    searchValue,
    isSearchAPILoading: isSearching || isLocating,
    setSearchValue,
    moveToCurrentLocation,
  }
}
