/*
 * Renders the found stores as a column of rows and marks the selected one. The selection belongs
 * to the parent: a row only reports a choice or a wish for details through the callbacks. The
 * wrapper of the selected row carries a ref, and after a change of selection an effect hands that
 * view to the parent to scroll to.
 */
import {useEffect, useEffectEvent, useRef} from 'react'
import {StyleSheet, View} from 'react-native'
import {RowBoundary} from '@/components/layout/RowBoundary'
import {getListKeys} from '@/components/lists/listKeys'
import {Text} from '@/components/text/Text'
import {WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import type {StoreRecord} from '@/types/store'
import {isSameStore} from '../storeStatus'
import {StoreListRow} from './StoreListRow'

type StoreListProps = {
  storeData: StoreRecord[]
  selectedStore?: StoreRecord
  setSelectedStore: (store: StoreRecord) => void
  onDetailsPress: (store: StoreRecord) => void
  /** The list is inside its screen's scroll view. */
  scrollToRow: (row: View) => void
}

export function StoreList({
  storeData,
  selectedStore,
  setSelectedStore,
  onDetailsPress,
  scrollToRow,
}: StoreListProps) {
  const selectedRow = useRef<View>(null)
  // Read by index below, so the keys must stay in the order of `storeData`.
  const keys = getListKeys(storeData, store => store.storeId)

  // An effect event reads the latest `scrollToRow`, so a new function from the parent doesn't make
  // the list scroll again.
  const showSelectedRow = useEffectEvent(() => {
    if (selectedRow.current) scrollToRow(selectedRow.current)
  })
  // React attaches refs before it runs effects, so the ref already points at the newly selected
  // row. If the selected store isn't in the list, the ref is null and nothing scrolls.
  useEffect(() => {
    if (selectedStore) showSelectedRow()
  }, [selectedStore])

  return (
    <View testID="StoreFinder:StoreList">
      <Text accessibilityLabel="Nearby store list" accessibilityRole="header" style={styles.heading}>
        {getLocalizedString('store.nearbyStores')}
      </Text>
      <View testID="StoreList:ListView">
        {storeData.map((store, index) => {
          // Compares ids, so another record object of the same store still counts. A store without
          // an id is never marked.
          const isSelected = isSameStore(store, selectedStore)
          return (
            <View key={keys[index]} ref={isSelected ? selectedRow : undefined} collapsable={false}>
              <RowBoundary item={store}>
                <StoreListRow
                  storeItem={store}
                  isSelected={isSelected}
                  onPress={() => onDetailsPress(store)}
                  onSelectStore={() => !isSelected && setSelectedStore(store)}
                />
              </RowBoundary>
            </View>
          )
        })}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  heading: {...KXStyle.preset07_bold, marginHorizontal: WD(20)},
})
