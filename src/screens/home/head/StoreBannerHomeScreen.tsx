/*
 * Shows the shopper's store with a way to change it, or a prompt if no store is selected. When the
 * screen gains focus, the record is requested again by the stored id, and a valid answer is
 * written to storage rather than to state here. What is displayed comes only from the restored
 * store.
 */
import {View} from 'react-native'
import {NoStoreSelectedBannerHomeScreen} from '@/components/organisms/storeHeader/NoStoreSelectedBannerHomeScreen'
import {useRestoredStore} from '@/components/organisms/storeHeader/useRestoredStore'
import {ZVStoreSelected} from '@/components/organisms/storeHeader/ZVStoreSelected'
import {useOnFocus} from '@/hooks/useFocus'
import {useNavigation} from '@/hooks/useNavigation'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {getSessionNumber} from '@/localStorage/session'
import {GET_STORE_DETAILS_API} from '@/requests/actions'
import {useAppDispatch} from '@/slices/hooks'
import type {StoreRecord} from '@/types/store'
import {buttonName, screenName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {savePreferredStoreInStorage} from '@/utils/userStorage'

/**
 * Gives an empty string if no id is stored. Converting to a string lets ids be compared with `===`
 * even if one was stored as a number.
 */
const readStoreId = () => String(LocalStorage.getItem(StorageKeys.STORE_ID) ?? '')

/** The shopper's store. Its record is reloaded each time the screen gains focus. */
export function StoreBannerHomeScreen({isLegacyStore = false}) {
  const dispatch = useAppDispatch()
  const store = useRestoredStore()

  useOnFocus(() => {
    const storeId = readStoreId()
    if (!store || !storeId) return
    // Taken before the request, so that the callback can compare it with the session at the time
    // of the answer. If the id was "12" at the request and is "31" by then, the answer is dropped.
    const session = getSessionNumber()
    const callback = (record: StoreRecord) => {
      // A late response must not overwrite a store chosen since.
      const isStillChosen = session === getSessionNumber() && storeId === readStoreId()
      // A record with one field or none is ignored, so an answer such as `{}` doesn't replace the
      // saved store.
      if (isStillChosen && Object.keys(record).length > 1)
        savePreferredStoreInStorage(record, screenName.HOME)
    }
    dispatch(GET_STORE_DETAILS_API({storeId, callback}))
  })

  return store ? (
    <View testID="storeSelectedBanner:TestID">
      <StoreSelectedBannerHomeScreen currentStore={store} />
    </View>
  ) : (
    <NoStoreSelectedBannerHomeScreen isLegacyStore={isLegacyStore} />
  )
}

function StoreSelectedBannerHomeScreen({currentStore}: {currentStore: StoreRecord}) {
  const navigation = useNavigation()
  // Hands the current store to the store finder as a route parameter, after reporting the press.
  const changeStore = () => {
    GAManager.trackButtonClick(buttonName.CHANGE_STORE)
    navigation.navigate(RouteNames.storeFinder, {currentStore})
  }
  return <ZVStoreSelected currentStore={currentStore} onPressChangeStore={changeStore} />
}
