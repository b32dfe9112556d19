/*
 * Shows the shopper's own store under a heading, as a row that can be opened or selected. It keeps
 * no state: the selection belongs to the parent, and the row reads as selected while
 * `currentSelectedStore` is empty.
 */
import {StyleSheet, View} from 'react-native'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import type {StoreRecord} from '@/types/store'
import {StoreListRow} from './StoreListRow'

type MyStoreComponentProps = {
  storeItem: StoreRecord
  onStoreTapped: () => void
  currentSelectedStore?: StoreRecord
  /**
   * Accepts nothing but `undefined`, because selecting this row means clearing the other
   * selection. Once that is cleared, `isSelected` becomes true again.
   */
  setSelectedStore: (store: undefined) => void
}

/** The shopper's store is shown as selected unless another one is. */
export function MyStoreComponent({
  storeItem,
  onStoreTapped,
  currentSelectedStore,
  setSelectedStore,
}: MyStoreComponentProps) {
  // The same text serves as the visible heading and as its spoken label.
  const title = getLocalizedString('storeDetails.myStore')
  return (
    <View style={styles.block}>
      <Text accessibilityLabel={title} accessibilityRole="header" style={styles.title} testID="MyStore:Title">
        {title}
      </Text>
      <StoreListRow
        storeItem={storeItem}
        isSelected={!currentSelectedStore}
        onPress={onStoreTapped}
        onSelectStore={() => setSelectedStore(undefined)}
        showDivider={false}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  block: {paddingTop: HD(16), borderBottomWidth: HD(8), borderBottomColor: readColor(Core.Neutral.n15)},
  title: {...KXStyle.preset07_bold, marginHorizontal: WD(20)},
})
