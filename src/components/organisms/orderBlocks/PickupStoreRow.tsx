/*
 * Draws the pickup store with an icon and, as a side effect, records that store as the preferred
 * one. Rendering takes the whole store record, while the saved part is just its id and number.
 */
import {useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {InStorePickup} from '@/assets/icons/orders'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useAppDispatch} from '@/slices/hooks'
import {savePreferredStore} from '@/slices/preferredStore'
import type {StoreRecord} from '@/types/store'
import {KXBopisInStock} from '../pickupCart/KXBopisInStock'

type PickupStoreRowProps = {store: StoreRecord; headerLabel: string; displayAddress?: boolean; testID: string}

/** The first row of cart and checkout. Also saves the store in the slice that other screens read. */
export function PickupStoreRow({store, headerLabel, displayAddress, testID}: PickupStoreRowProps) {
  const dispatch = useAppDispatch()
  const {storeId, storeNumber} = store
  // Dispatching belongs in an effect because rendering must not change the Redux store. The effect
  // depends on the two values and not on the store object, so a new object with the same id and
  // number saves nothing again, while a change of either does.
  useEffect(() => {
    dispatch(savePreferredStore({currentSelectedStoreId: storeId, currentSelectedStoreNumber: storeNumber}))
  }, [dispatch, storeId, storeNumber])

  return (
    <View style={styles.row} testID={testID}>
      <InStorePickup />
      <KXBopisInStock
        storeData={store}
        headerLabel={headerLabel}
        displayAddress={displayAddress}
        showPickupInfo
        isCartScreen
        pickupFontStyle={KXStyle.preset06_bold}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: WD(12), paddingHorizontal: WD(20), paddingVertical: HD(16)},
})
