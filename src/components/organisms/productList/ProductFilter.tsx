/*
 * Shows the list's filters in a bottom sheet with two pages: all groups, or the options of one.
 * `useProductFilter` supplies the visibility and the open group, which is passed to `useSubFilter`
 * for that group's options. Header, footer and loader are shared by both pages, and the choices
 * themselves come from and go back to `filter`.
 */
import {StyleSheet, View} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {KXLoader} from '@/components/loader/KXLoader'
import {BottomSheet} from '@/components/sheet/BottomSheet'
import {SheetHandle} from '@/components/sheet/SheetHeader'
import {getLocalizedString} from '@/localization/localization'
import {FailureNotice} from './FailureNotice'
import {FilterHeader} from './FilterHeader'
import {MainFilterItem} from './MainFilterItem'
import {SubFilter} from './SubFilter'
import {useProductFilter, useSubFilter} from './useProductFilter'
import type {ListFilter} from './useProductList'

type ProductFilterProps = {filter: ListFilter; keyword?: string | null; hasFailed: boolean}

/** The filter sheet: the filter groups from the list's last response, or the options of one of them. */
export function ProductFilter({filter, keyword, hasFailed}: ProductFilterProps) {
  const {
    isVisible,
    openGroup,
    selectedFilters,
    close,
    onPressFilter,
    onBackOrClosePress,
    onPressShowResults,
  } = useProductFilter(filter, keyword)
  // Called on the main page too, with `openGroup` undefined, because a hook can't be skipped.
  const {selectedOptions, isAnyOptionSelected, handleOptionSelect, handleReset} = useSubFilter(
    filter,
    openGroup,
  )
  // An undefined group is the only sign of the main page. An empty name would still count as a
  // group.
  const isMainFilter = openGroup === undefined
  // On a group's page this is the group's name, and `SubFilter` compares it to recognise ratings.
  // Translating it here would turn the stars into plain labels.
  const title = openGroup ?? getLocalizedString('productFilterText.filters')
  // The list's own category always counts as a selected group.
  const hasChoice = isMainFilter ? Object.keys(selectedFilters).length > 1 : isAnyOptionSelected
  // On the main page one selected key is just the category and gives no link, two keys do. Lost
  // groups bring the link back on either page.
  const canReset = hasChoice || filter.hasLostGroups

  // The main page drops its groups while loading, whereas an open group keeps its options on
  // screen under the loader. The reset link clears everything on the main page but calls
  // `handleReset` on a group's page.
  return (
    <BottomSheet
      testID="ProductFilter"
      accessibilityLabel={title}
      visible={isVisible}
      onClose={close}
      onBack={onBackOrClosePress}
      closeOnBackdrop={false}
      showHandle={false}
      height="90%"
      header={
        <>
          <SheetHandle testID="ProductFilterModal:DraggableIndicator" />
          <FilterHeader
            title={title}
            isMainFilter={isMainFilter}
            onLeave={onBackOrClosePress}
            onReset={canReset ? (isMainFilter ? filter.resetAll : handleReset) : undefined}
          />
          {hasFailed && <FailureNotice />}
        </>
      }
      footer={
        <KXButton
          testID="ProductFilter:Button"
          type="emphasisBrand"
          size="medium"
          title={getLocalizedString('searchFilterText.showResults')}
          onPress={onPressShowResults}
        />
      }
      overlay={filter.isLoading && <KXLoader style={styles.loader} />}
    >
      {isMainFilter && !filter.isLoading && (
        <View testID="ProductFilter: MainFilter">
          {filter.groups.map(group => (
            <MainFilterItem
              key={group.refinementName}
              item={group}
              allSelectedFilters={selectedFilters}
              handleFilterPress={({refinementName}) => onPressFilter(refinementName)}
            />
          ))}
        </View>
      )}
      {!isMainFilter && (
        <SubFilter
          title={title}
          options={selectedOptions}
          isLoading={filter.isLoading}
          onSelect={handleOptionSelect}
        />
      )}
    </BottomSheet>
  )
}

/**
 * The loader lets touches through, so it doesn't block the options below it. `SubFilter` ignores
 * those presses itself.
 */
const styles = StyleSheet.create({
  loader: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none'},
})
