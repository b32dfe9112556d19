/*
 * Holds the state and the actions of the store finder and returns them as one set of props.
 * Searching is left to `useFinderSearch`, which clears the selection when a search starts. A
 * chosen store passes `beginChoice` and is then saved in the profile of a logged-in shopper, or
 * else on the device; the callbacks of `useStoreChoice` then lead on or undo the selection. The
 * route params decide where the shopper goes next.
 */
import {useEffect, useState} from 'react'
import {resetNavigationToDefault} from '@/components/organisms/onboardingFlow/onboardingFlow'
import {showApiErrorAlert} from '@/components/toasts/KXErrorView'
import {useScreenView} from '@/hooks/useScreenView'
import {usePreferredStore} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {tagManager} from '@/platform/tagManager'
import type {ScreenProps} from '@/types/routes'
import type {StoreRecord} from '@/types/store'
import {eventName, eventValues, screenName} from '@/utils/analyticsNames'
import {EpsilonEvents, sendEventToEpsilon} from '@/utils/epsilon'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {closeScreen, openNotificationStep} from '../leadOn'
import {getStoreNumber} from '../storeStatus'
import {readCustomerTags, readPlainCustomerTags, storeTags} from '../storeTags'
import {beginChoice, useStoreChoice} from '../useStoreChoice'
import {useFinderSearch} from './useFinderSearch'

/**
 * Reads the customer tags at each call, so a report after a login or a choice carries the values
 * of that moment.
 */
const reportResult = () => tagManager.trackEvent(storeTags.searchResult, readCustomerTags())

export const useStoreFinder = ({navigation, route}: ScreenProps<'StoreFinder'>) => {
  // The route may come without params, and the defaults below then apply.
  const params = route.params ?? {}
  const {isOnboardingJourney = false, isComingFromPDP, isComingFromCart, screenCount = 0} = params
  const preferredStore = usePreferredStore() ?? undefined
  // Some screens open the finder without this block. It appears after a choice on the details page.
  const [showsMyStore, setShowsMyStore] = useState(params.currentStore !== undefined)
  const myStore = showsMyStore ? preferredStore : undefined
  const [currentSelectedStore, setCurrentSelectedStore] = useState<StoreRecord>()
  const [isViewTypeMap, setIsViewTypeMap] = useState(true)

  useScreenView(screenName.STORE_FINDER)
  useEffect(() => {
    sendEventToEpsilon(EpsilonEvents.Store)
    tagManager.trackView(storeTags.browseStart, readPlainCustomerTags())
    reportResult()
  }, [])

  const search = useFinderSearch(params, () => setCurrentSelectedStore(undefined))

  const {saveOnDevice, saveInProfile, isSaving} = useStoreChoice({
    onSaved: store => {
      if (isUserAlreadyLoggedIn()) reportResult()
      // Tells the screen that opened the finder, if it has passed a callback.
      if (!isOnboardingJourney) params.updateStore?.(store)
    },
    onChosen: () => {
      // Onboarding goes forward to the notification step. Otherwise the finder closes and shows
      // the screen beneath it.
      if (isOnboardingJourney) openNotificationStep(navigation, params)
      else closeScreen(navigation)
    },
    // The selection is cleared only if it is still this same object, so a store that was selected
    // in the meantime stays.
    onNotChosen: (failure, store) => {
      // A selected row can't be pressed, so it is deselected to let the shopper try again.
      setCurrentSelectedStore(selected => (selected === store ? undefined : selected))
      // A choice can also end without a failure. It is then undone and reported, but brings up no
      // alert.
      if (failure) showApiErrorAlert(getLocalizedString('error.message'))
      reportResult()
    },
  })

  const onStoreSelection = (store: StoreRecord) => {
    // The list has scrolled to the pressed row, so a second press would hit another store.
    if (isSaving) return
    const choice = beginChoice(store)
    // Without a choice nothing is selected or saved, and the former selection stays.
    if (!choice) return
    // Set before the save has finished, so the row reacts at once. `onNotChosen` takes it back.
    setCurrentSelectedStore(store)
    // The profile gets the result of `getStoreNumber`, which isn't always the `storeId`.
    if (isUserAlreadyLoggedIn()) saveInProfile(choice, '', getStoreNumber(store))
    else saveOnDevice(choice, screenName.STORE_FINDER)
  }

  const openDetails = (store: StoreRecord) => {
    GAManager.trackEvent(eventName.STORE_SEARCH_RESULT_CLICK, {
      event_parameter1: search.searchValue,
      event_parameter2: 'store',
      event_parameter3: eventValues.GLOBAL_SEARCH,
      event_parameter4: store.name,
    })
    // `push` adds a details screen even if the stack already has one. The finder stays mounted
    // beneath it, so `setMyStore` can still change its state. `screenCount` grows by one per step:
    // 0 here becomes 1 there.
    navigation.push(RouteNames.storeDetails, {
      selectedStore: store,
      selectedStoreId: store.storeId,
      isOnboardingJourney,
      setMyStore: () => setShowsMyStore(true),
      isComingFromPDP,
      screenCount: screenCount + 1,
      isComingFromCart,
    })
  }

  const openMyStore = () =>
    navigation.push(RouteNames.storeDetails, {selectedStore: myStore, selectedStoreId: myStore?.storeId})

  const onSkipPress = () => {
    // Tested first, so the cart wins if both flags are set.
    if (isComingFromCart) navigation.navigate(RouteNames.enableNotification, {isComingFromCart})
    else if (isComingFromPDP) {
      // Closes the sign-in steps, down to the product page that the journey returns to.
      const {routes, index} = navigation.getState()
      const productPage = routes.findLastIndex(({name}) => name === RouteNames.productDetail)
      // Pops down to the nearest product page, so that the notification step opens right above it.
      // With the finder at index 5 and the product page at 2, 3 screens are popped. If the stack
      // has no product page, 4 are.
      navigation.pop(productPage >= 0 ? index - productPage : 4)
      navigation.navigate(RouteNames.enableNotification, {isComingFromPDP})
    } else navigation.navigate(RouteNames.enableNotification)
  }

  return {
    ...search,
    isOnboardingJourney,
    isViewTypeMap,
    currentSelectedStore,
    myStore,
    isLoading: isSaving,
    setCurrentSelectedStore,
    // Works from the latest value, so two quick presses end on the view they started from.
    changeViewType: () => setIsViewTypeMap(isMap => !isMap),
    onStoreSelection,
    openDetails,
    openMyStore,
    onSkipPress,
    handleBack: () => navigation.goBack(),
    // During onboarding the home screen isn't in the stack yet.
    navigateToHome: () =>
      isOnboardingJourney ? resetNavigationToDefault(navigation) : navigation.navigate(RouteNames.home),
  }
}
