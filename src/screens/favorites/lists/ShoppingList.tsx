/*
 * Lays out the overview of the shopper's lists: header, count and sort menu, banners, a button for
 * a new list, and the cards. It holds no state of its own; the data and handlers come from
 * useShoppingLists, and the parent adds the back action. The area below the button shows a loader,
 * a failure page or the cards. An undefined lists value means that nothing has been loaded, which
 * is different from an empty array.
 */
import {ScrollView, StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import KXCategoryHeader from '@/components/headers/KXCategoryHeader'
import {RowBoundary} from '@/components/layout/RowBoundary'
import {PageLoader} from '@/components/loader/PageLoader'
import {SuccessBanner} from '@/components/organisms/SuccessBanner'
import {ListManipulationOverlay} from '@/components/organisms/saveFavorite/ListManipulationOverlay'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {screenName} from '@/utils/analyticsNames'
import RouteNames from '@/utils/routeNames'
import {SORT_OPTIONS_SHOPPING_LIST} from '@/utils/sortOptions'
import {CountAndSort} from '../CountAndSort'
import {ListsFailure} from '../ListsFailure'
import {NoticeBand} from '../NoticeBand'
import {FavoriteListCard} from './FavoriteListCard'
import type {useShoppingLists} from './useShoppingLists'

/**
 * Derived from the hook's return type, so a field renamed or removed there shows up here as a type
 * error.
 */
type ShoppingListProps = ReturnType<typeof useShoppingLists> & {handleBack: () => void}

export function ShoppingList({
  lists,
  isLoading,
  selectedSort,
  notice,
  isLimitShown,
  onCreateListPress,
  onPressCloseMaxLimitView,
  onApplySort,
  onHandlePress,
  handleBack,
}: ShoppingListProps) {
  // Without lists the count falls back to 0, but the texts below are then empty, so no zero is
  // shown before a successful load.
  const count = lists?.length ?? 0
  // 1 takes the singular text, and 0 or 2 the plural. The visible count joins number and word
  // directly, while countLabel puts a space between them.
  const word = getLocalizedString(count === 1 ? 'shoppingList.list' : 'shoppingList.lists')
  // The three bodies exclude each other. The loader replaces the cards during a reload too, unlike
  // the detail screen, which keeps its products visible. An empty array is truthy, so it leads to
  // a scroll view without cards and not to the failure page. The cards are keyed by favoriteId,
  // which has to be unique among the lists. The create overlay is left out while the limit banner
  // is shown, so the two don't appear together.
  return (
    <View style={styles.screen}>
      <View testID="ShoppingList:Header">
        <KXCategoryHeader
          showBackIcon
          showDivider
          title={getLocalizedString('favorite.myFavorite')}
          onBackPress={handleBack}
        />
      </View>
      <CountAndSort
        count={lists ? `${count}${word}` : ''}
        countLabel={lists ? `${count} ${word}` : ''}
        sortOptions={SORT_OPTIONS_SHOPPING_LIST}
        selectedSort={selectedSort}
        sortLabel={`${getLocalizedString('searchPlp.sortBy')}${selectedSort}`}
        onApplySort={onApplySort}
        testIDs={{
          count: 'ShoppingList:ProductCount',
          sort: 'ShoppingList:SortButton',
          selectedSort: 'ShoppingList:SelectedSort',
        }}
      />
      {isLimitShown && <ListMaxLimit onPressClose={onPressCloseMaxLimitView} />}
      {notice !== undefined && <SuccessBanner title={notice} />}
      <Touchable onPress={onCreateListPress} style={styles.create} testID="ShoppingList:createNew">
        <Glyphs.PlusIcon size={16} color={readColor(Core.Neutral.n90)} />
        <Text style={KXStyle.preset07_bold}>{getLocalizedString('shoppingList.createNewList')}</Text>
      </Touchable>
      {isLoading && <PageLoader />}
      {!isLoading && !lists && <ListsFailure forScreen={RouteNames.shoppingList} />}
      {!isLoading && lists && (
        <ScrollView contentContainerStyle={styles.cards}>
          {lists.map(list => (
            <RowBoundary key={list.favoriteId} item={list}>
              <FavoriteListCard data={list} handlePress={onHandlePress} />
            </RowBoundary>
          ))}
        </ScrollView>
      )}
      {!isLimitShown && <ListManipulationOverlay fromScreen={screenName.SHOPPING_LIST_SCREEN} />}
    </View>
  )
}

/**
 * Has no timer or state here: it stays until isLimitShown turns false, for instance through the
 * close button.
 */
const ListMaxLimit = ({onPressClose}: {onPressClose: () => void}) => (
  <NoticeBand
    title={getLocalizedString('shoppingList.maxLimitTitle')}
    description={getLocalizedString('shoppingList.maxLimitDesc')}
    onClose={onPressClose}
  />
)

/**
 * The side margins of the create button equal the padding of the cards, so their edges line up.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: readColor(Core.white)},
  create: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: WD(8),
    height: HD(50),
    marginVertical: HD(16),
    marginHorizontal: WD(20),
    borderWidth: WD(1),
    borderRadius: WD(4),
    borderColor: readColor(Core.Neutral.n60),
  },
  cards: {gap: HD(24), paddingBottom: HD(24), paddingHorizontal: WD(20)},
})
