/*
 * Turns the route params of a deep link into navigation. One effect follows links to categories,
 * products, the store finder and single messages whenever the params change; a second one handles
 * the inbox link once, on mount. Both call effect events, which see the latest navigation and
 * params without being dependencies.
 */
import {useEffect, useEffectEvent} from 'react'
import {useNavigation} from '@/hooks/useNavigation'
import type {Navigation, RouteParams} from '@/types/routes'
import {AirshipURL, CustomScreenNavigation} from '@/utils/appLinks'
import RouteNames from '@/utils/routeNames'
import {readUnreadCount} from './inbox/useUnreadCount'
import {openInbox} from './ways'

type LinkParams = NonNullable<RouteParams['Plp']>

/**
 * The first match wins. Category and product links match on a part of the text, the other two only
 * on the whole of it. A message link without an id is ignored.
 */
const followLink = (navigation: Navigation, {deepLinkData = '', dataID = '', messageId}: LinkParams) => {
  if (deepLinkData.includes(AirshipURL.PRODUCT_CATEGORY_LISTING_PAGE)) {
    navigation.navigate(RouteNames.mainCategory, {
      categoryId: dataID,
      isComingFromDeepLink: true,
      showBack: true,
    })
  } else if (deepLinkData.includes(AirshipURL.PRODUCT_DETAIL_PAGE)) {
    navigation.navigate(RouteNames.productDetail, {productId: dataID})
  } else if (deepLinkData === AirshipURL.STORE_LOCATOR) {
    navigation.navigate(RouteNames.storeFinder)
  } else if (deepLinkData === CustomScreenNavigation.MESSAGE_CENTRE_DETAILS && messageId) {
    navigation.navigate(RouteNames.inboxMessageDetailScreen, {messageId})
  }
}

/** Opens the page of a deep link to the More tab. The inbox link only works when the tab mounts. */
export const useMoreLinks = (params?: LinkParams) => {
  const navigation = useNavigation()

  const follow = useEffectEvent((link: LinkParams) => followLink(navigation, link))
  // This depends on the identity of params: a new object is followed even if it holds the same
  // link, but a render with the same object is not.
  useEffect(() => {
    if (params?.isComingFromDeepLink) follow(params)
  }, [params])

  const followInboxLink = useEffectEvent(() => {
    const isInboxLink =
      params?.isComingFromDeepLink && params.deepLinkData?.includes(AirshipURL.MESSAGE_CENTER_INBOX)
    // The inbox opens only if something is unread; at 0 the shopper stays on the tab.
    if (isInboxLink && readUnreadCount() > 0) openInbox(navigation)
  })
  useEffect(() => followInboxLink(), [])
}
