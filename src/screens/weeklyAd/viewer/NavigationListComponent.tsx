/*
 * Derives a category menu from the flat page list and shows it in a scrollable floating box. A
 * press returns the index of the category's first page, which the caller can use to scroll. The
 * row of the current page's category is highlighted.
 */
import {ScrollView, StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import type {AdPageRecord} from '@/types/weeklyAd'
import {floating} from './ScrollCircle'

type NavigationListProps = {
  pages: AdPageRecord[]
  currentPage?: AdPageRecord
  /**
   * The index refers to `pages` and not to the shorter list of rows.
   */
  onNavItemPress: (pageIndex: number) => void
}

/** One row per category, which opens its first page. */
export function NavigationListComponent({pages, currentPage, onNavItemPress}: NavigationListProps) {
  // Keeps a page if its category differs from that of the page before it. Pages of categories A,
  // A, B give rows for the indexes 0 and 2. The index is added before filtering, because
  // afterwards the original position would be lost. Pages of a category must be adjacent, or it
  // gets several rows; their keys would still differ, as they use the page index.
  const rows = pages
    .map(({categoryName}, pageIndex) => ({categoryName, pageIndex}))
    .filter(({categoryName, pageIndex}) => categoryName !== pages[pageIndex - 1]?.categoryName)

  return (
    <View testID="NavigationListComponentTestId:Wrapper" style={styles.box}>
      <ScrollView testID="NavigationListComponentTestIdFlatList:FlatList">
        {rows.map(({categoryName, pageIndex}) => {
          // Compares categories and not pages, so the row stays marked while the user scrolls
          // through the whole category.
          const isCurrent = categoryName === currentPage?.categoryName
          return (
            <Touchable
              key={`navigationListComponent${pageIndex}`}
              testID={`flatlistItem-${pageIndex}`}
              accessibilityLabel={isCurrent ? `${categoryName} selected` : categoryName}
              onPress={() => onNavItemPress(pageIndex)}
              style={[styles.row, isCurrent && styles.currentRow]}
            >
              <Text style={[styles.name, isCurrent && styles.currentName]}>{categoryName}</Text>
            </Touchable>
          )
        })}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {...floating, width: WD(170), maxHeight: HD(240), borderRadius: WD(16), overflow: 'hidden'},
  row: {minHeight: HD(40), justifyContent: 'center', paddingVertical: HD(4), paddingHorizontal: WD(16)},
  currentRow: {backgroundColor: readColor(Core.brand)},
  name: {...KXStyle.preset07_bold, textAlign: 'right', color: readColor(Core.black)},
  currentName: {color: readColor(Core.white)},
})
