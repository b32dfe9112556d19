/*
 * Supplies the title and the two press handlers for moving between a list page and its neighbours
 * in the category tree. A chip goes one level down by pushing another list, after the click is
 * reported and the current sort and filters are put in the history. The link above goes to the
 * page of all subcategories, either back to it or by pushing it.
 */
import {useProducts} from '@/components/organisms/productList/useProducts'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import type {CategoryRecord} from '@/types/category'
import type {ProductListRouteParams} from '@/types/routes'
import {eventName} from '@/utils/analyticsNames'
import {EpsilonEvents, sendEventToEpsilon} from '@/utils/epsilon'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'

/** What the chips of a list page and the link above them open. */
export const useChildCategories = (
  {rowItem, parentCategoryName}: ProductListRouteParams,
  {id, name, dimensionId, image}: Partial<CategoryRecord>,
) => {
  const navigation = useNavigation()
  const {addSortAndFiltersToHistory} = useProducts()
  const showAllTitle = rowItem?.showAll
    ? getLocalizedString('productList.allCategories')
    : `${getLocalizedString('plp.all')} ${rowItem?.name ?? name}`

  const itemSelected = (child: CategoryRecord) => {
    // Ignores a repeated tap once the first has opened a page.
    if (!navigation.isFocused()) return
    GAManager.trackEvent(eventName.SUB_CATEGORY_CLICK, {event_parameter4: child.name})
    sendEventToEpsilon(EpsilonEvents.Subcategory, {
      department: parentCategoryName,
      category: rowItem?.name,
      subCategory: child.name,
    })
    // Has to precede the push, while this list is still the current one.
    addSortAndFiltersToHistory()
    navigation.push(RouteNames.productList, {
      rowItem: child,
      parentCategoryName,
      fromL3Category: true,
      l2Category: rowItem?.name,
    })
  }

  const onPressShowAll = () => {
    if (!navigation.isFocused()) return
    // A show-all list is opened from a row of the subcategory page, so going back reaches that
    // page without stacking a second copy.
    if (rowItem?.showAll) return navigation.goBack()
    // A deep link brings no row, so one is built from the loaded category; the subcategory page
    // takes its id from it.
    navigation.push(RouteNames.subCategory, {
      rowItem: rowItem ?? {id, name, dimensionId, image},
      title: showAllTitle,
    })
  }

  return {showAllTitle, itemSelected, onPressShowAll}
}
