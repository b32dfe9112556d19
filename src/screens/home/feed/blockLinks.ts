import type {CallToAction, MenuItem} from '@/types/content'
import type {Navigation} from '@/types/routes'
import {AirshipURL} from '@/utils/appLinks'
import {nativeUrlNavigation} from '@/utils/callToAction'
import RouteNames from '@/utils/routeNames'

export const isFrameLink = ({ctaURL}: CallToAction) => ctaURL?.includes(AirshipURL.IFrame) ?? false

/** A link that may also name a page for the app's own frame. */
export const openFrameOrLink = (navigation: Navigation, item: MenuItem) => {
  if (isFrameLink(item))
    navigation.navigate(RouteNames.iFrameScreen, {url: item.iframeUrl, title: item.title})
  else nativeUrlNavigation(item)
}
