/*
 * Shows the details page of one store and lets the shopper make that store their own.
 * `useStoreDetails` supplies the record, and until it is there the frame holds a loader or a
 * retry. A press on the button passes through `beginChoice` and goes to the profile for a
 * signed-in shopper or to the device for a guest. The callbacks given to `useStoreChoice` then
 * tell the opener, lead on to the next screen or show the failure.
 */
import {StyleSheet} from 'react-native'
import {LoadFailure} from '@/components/layout/LoadFailure'
import {KXLoader} from '@/components/loader/KXLoader'
import {showApiErrorAlert} from '@/components/toasts/KXErrorView'
import {useScreenView} from '@/hooks/useScreenView'
import {usePreferredStore} from '@/hooks/useStored'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import type {ScreenProps} from '@/types/routes'
import {buttonName, eventName, screenName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {closeScreen, openNotificationStep, staysOpenAfterChoice} from '../leadOn'
import {getStoreNumber, isSameStore} from '../storeStatus'
import {beginChoice, useStoreChoice} from '../useStoreChoice'
import {StoreDetails, StoreDetailsFrame} from './StoreDetails'
import {useStoreDetails} from './useStoreDetails'

export function StoreDetailsScreen({navigation, route}: ScreenProps<'StoreDetails'>) {
  const params = route.params ?? {}
  const {selectedStore, selectedStoreId, isOnboardingJourney} = params
  const myStore = usePreferredStore()

  useScreenView(screenName.STORE_DETAILS)
  const {store, hasFailed, fetchDetails} = useStoreDetails(params)

  const {saveOnDevice, saveInProfile, isSaving} = useStoreChoice({
    onSaved: chosen => {
      // `setMyStore` is an optional callback of the opener. Onboarding skips it and continues with
      // the notification step in `onChosen`.
      if (!isOnboardingJourney) params.setMyStore?.(chosen)
    },
    onChosen: () => {
      if (isOnboardingJourney) return openNotificationStep(navigation, params)
      // A guest's choice closes the finder too.
      if (!staysOpenAfterChoice(navigation)) closeScreen(navigation, isUserAlreadyLoggedIn() ? 0 : 1)
    },
    onNotChosen: failure => {
      if (failure) showApiErrorAlert(failure)
    },
  })

  // Both events are sent before `beginChoice` runs, so a press is reported even if no save follows
  // it.
  const makeThisMyStore = () => {
    GAManager.trackEvent(eventName.MAKE_THIS_MY_STORE, {
      event_parameter5: buttonName.MAKE_THIS_MY_STORE,
      event_parameter4: selectedStoreId,
    })
    GAManager.trackButtonClick(buttonName.MAKE_THIS_MY_STORE)
    // A `selectedStore` without a `storeId` is passed over for the loaded record. When
    // `beginChoice` returns nothing, neither save starts.
    const choice = beginChoice(selectedStore?.storeId ? selectedStore : store)
    if (!choice) return
    if (isUserAlreadyLoggedIn()) saveInProfile(choice, screenName.STORE_DETAILS, getStoreNumber(choice.store))
    else saveOnDevice(choice, screenName.STORE_DETAILS)
  }

  const openAds = () =>
    navigation.push(RouteNames.adsAndBooks, {
      isNotComingFromBottomTab: true,
      isComingFromStoreDetail: true,
      storeId: store?.storeNumber,
      storeAddress: store?.address?.address1,
    })

  const goBack = () => navigation.goBack()

  // The record is checked before `hasFailed`, so a page that has loaded stays visible when a later
  // fetch fails.
  if (!store) {
    return (
      <StoreDetailsFrame onBackPress={goBack}>
        {hasFailed ? <LoadFailure onRetry={fetchDetails} /> : <KXLoader style={styles.loader} />}
      </StoreDetailsFrame>
    )
  }
  return (
    <StoreDetails
      data={store}
      isMyStore={isSameStore(store, myStore)}
      isLoading={isSaving}
      onBackPress={goBack}
      onAdsPress={openAds}
      onMakeThisMyStorePress={makeThisMyStore}
    />
  )
}

const styles = StyleSheet.create({loader: {flex: 1, alignItems: 'center', justifyContent: 'center'}})
