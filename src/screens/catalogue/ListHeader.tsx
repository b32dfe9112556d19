/*
 * Draws the header with a way back and a shortcut to the search, and sends two tag manager views
 * under one event name: first the list's title, then the tags of the stored profile.
 */
import {useEffect, useEffectEvent} from 'react'
import KXCategoryHeader from '@/components/headers/KXCategoryHeader'
import {useNavigation} from '@/hooks/useNavigation'
import {readProfile} from '@/localStorage/profile'
import {tagManager} from '@/platform/tagManager'
import {eventName, screenName} from '@/utils/analyticsNames'
import {customerTags} from '@/utils/customerTags'
import RouteNames from '@/utils/routeNames'

/** The header of a list page. Reports the list to the tag manager once the page has loaded. */
export function ListHeader({title, isLoading = false}: {title: string; isLoading?: boolean}) {
  const navigation = useNavigation()

  // The title is read when loading ends and isn't a dependency of the effect, so a later title
  // sends no second report.
  const reportList = useEffectEvent(() => {
    tagManager.trackView(eventName.VIEW_ITEM_LIST, {category_name: title, screen_name: 'product List'})
    tagManager.trackView(eventName.VIEW_ITEM_LIST, customerTags(readProfile()))
  })
  // Without an isLoading prop this reports on mount; another load that ends reports again.
  useEffect(() => {
    if (!isLoading) reportList()
  }, [isLoading])

  return (
    <KXCategoryHeader
      title={title}
      showBackIcon
      showRightIcon
      showDivider
      onBackPress={() => navigation.goBack()}
      onRightIconPress={() =>
        navigation.navigate(RouteNames.searchProductListing, {ScreenNameComingFrom: screenName.SUB_CATEGORY})
      }
    />
  )
}
