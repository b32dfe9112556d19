import type {CallToAction, MenuItem} from '@/types/content'
import type {Navigation} from '@/types/routes'
import {AirshipURL} from '@/utils/appLinks'
import {nativeUrlNavigation} from '@/utils/callToAction'
import RouteNames from '@/utils/routeNames'

export const isFrameLink = ({ctaURL}: CallToAction) => ctaURL?.includes(AirshipURL.IFrame) ?? false

/** Opens a link, which may also be a page for the app's own iframe screen. */
export const openFrameOrLink = (navigation: Navigation, item: MenuItem) => {
  if (isFrameLink(item))
    navigation.navigate(RouteNames.iFrameScreen, {url: item.iframeUrl, title: item.title})
  else nativeUrlNavigation(item, navigation)
}
