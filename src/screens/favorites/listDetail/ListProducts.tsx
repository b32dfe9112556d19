/*
 * Draws the products of one list as rows that can be swiped to delete, below a header with the
 * product count and the sort menu. It holds no state: the sort choice, product presses and
 * deletions go up through callbacks, and the changed data comes back down as props. A weekly deals
 * notice scrolls with the rows as the list's header.
 */
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {RowBoundary} from '@/components/layout/RowBoundary'
import {RecycledList} from '@/components/lists/RecycledList'
import {SwipeToDeleteRow} from '@/components/lists/SwipeToDeleteRow'
import {KXPLPProductTile} from '@/components/organisms/productList/KXPLPProductTile'
import {Core, readColor} from '@/components/tokens/colors'
import {getLocalizedString} from '@/localization/localization'
import type {ProductRecord} from '@/types/product'
import {SORT_OPTION_SHOPPING_DETAIL} from '@/utils/sortOptions'
import {CountAndSort} from '../CountAndSort'
import {NoticeBand} from '../NoticeBand'
import {priceBarHeight} from './PriceEstimationDrawer'

type ListProductsProps = {
  products: ProductRecord[]
  isWeeklyDeals: boolean
  /**
   * The label of the chosen option, as handed to onApplySort, not the value that is sent in the
   * request.
   */
  selectedSort: string
  onApplySort: (label: string) => void
  onProductClick: (product: ProductRecord) => void
  /**
   * Receives the whole product, because the removal needs its favorites as well as its id.
   */
  onDelete: (product: ProductRecord) => void
}

export function ListProducts({
  products,
  isWeeklyDeals,
  selectedSort,
  onApplySort,
  onProductClick,
  onDelete,
}: ListProductsProps) {
  // Picks the singular or plural word: 1 gives the text of searchPlp.product, while 0 and 2 give
  // that of searchPlp.products. The number and the word are joined without a separator, and
  // countLabel gets the bare number.
  const count = products.length
  return (
    <View style={styles.page}>
      <View testID="ShoppingListDetail:SubHeader">
        <CountAndSort
          isFavoriteSort
          count={`${count}${getLocalizedString(count === 1 ? 'searchPlp.product' : 'searchPlp.products')}`}
          countLabel={String(count)}
          sortOptions={SORT_OPTION_SHOPPING_DETAIL}
          selectedSort={selectedSort}
          onApplySort={onApplySort}
          testIDs={{
            count: 'ShoppingList:ItemCount',
            sort: 'ShoppingList:SortClick',
            selectedSort: 'ShoppingList:SelectedSort',
          }}
        />
      </View>
      <RecycledList
        data={products}
        ListHeaderComponent={isWeeklyDeals ? WeeklyDealsNotice : null}
        ItemSeparatorComponent={Rule}
        renderItem={({item}) => (
          <RowBoundary item={item}>
            <SwipeToDeleteRow
              id={item.id}
              icon={<Icons.DeleteFavoriteIcon />}
              deleteLabel="unfavorite"
              deleteTestID="ShoppingListDetail: DeleteItem"
              bandTestID="ShoppingListDetail: SwipeDelete"
              onDelete={() => onDelete(item)}
            >
              <KXPLPProductTile item={item} onProductClick={onProductClick} />
            </SwipeToDeleteRow>
          </RowBoundary>
        )}
        testID="ShoppingListDetail: ScrolleView"
      />
    </View>
  )
}

/**
 * Defined outside ListProducts, so the list gets the same component type on each render and React
 * can keep the header mounted.
 */
const WeeklyDealsNotice = () => (
  <NoticeBand
    title={getLocalizedString('shoppingList.WeaklyDealTitle')}
    description={getLocalizedString('shoppingList.WeaklyDealDesc')}
    icon={<Icons.WeeklyDealsIcon />}
    colors={{ground: Core.Common.WeaklyBanner, bar: Core.brand}}
  />
)

const Rule = () => <View style={styles.rule} />

/**
 * The bottom margin equals the height of the closed price bar. The bar is positioned over the
 * bottom edge of the screen, so without the margin it would cover the last row.
 */
const styles = StyleSheet.create({
  page: {flex: 1, marginBottom: priceBarHeight},
  rule: {height: 1, backgroundColor: readColor(Core.Neutral.n20)},
})
