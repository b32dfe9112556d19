/*
 * Turns a press on an account menu row into an analytics report and a way to its page.
 * `openMenuRow` tries the cases from top to bottom and the first match wins: known routes are
 * compared by name, the two outside links by their title, and other web pages by the start of
 * their URL. What is left goes to the sub-settings screen. In each case the tracking call comes
 * before the navigation.
 */
import {isAppZV} from '@/config/brand'
import {isAndroid} from '@/config/device'
import {reportScreen} from '@/hooks/useScreenView'
import {openUrl} from '@/platform/links'
import {log} from '@/platform/log'
import type {Navigation} from '@/types/routes'
import {buttonName, linkName, screenName} from '@/utils/analyticsNames'
import {EMBED_PDF_ANDROID} from '@/utils/constants/account'
import {HTTP} from '@/utils/constants/catalogue'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {type AccountSettingsItem, moreSupportItems} from './menuRows'

/** The analytics name of a row that opens a page outside the app. */
const outsideLinkOf = (text: string) => {
  // Rows are picked by position, the first and the third, so a new order in `moreSupportItems`
  // changes which titles count as outside links.
  const [contactUs, , visitSite] = moreSupportItems()
  if (text === contactUs.settingText) return linkName.CONTACT_US
  return text === visitSite.settingText ? linkName.VISIT_SITE : undefined
}

// Android's web view can't show a PDF by itself.
const viewable = (url: string) => (isAndroid() && url.includes('.pdf') ? EMBED_PDF_ANDROID + url : url)

export const openMenuRow = (
  {route, settingText: title}: AccountSettingsItem,
  navigation: Navigation,
  navigateToStore?: () => void,
) => {
  // Must be tested before the `HTTP` case, which would otherwise open a support row with a web
  // address inside the app.
  const outsideLink = outsideLinkOf(title)
  if (route === RouteNames.profile) {
    GAManager.trackButtonClick(buttonName.EDIT_PROFILE)
    navigation.navigate(RouteNames.profile)
  } else if (outsideLink) {
    GAManager.trackLinkClick(outsideLink)
    // Drops one slash at the end, so 'page/' becomes 'page'. A failure to open is logged and not
    // thrown.
    openUrl(route.replace(/\/$/, '')).catch(error => log('Page not opened:', error))
  } else if (route === RouteNames.deleteAccount) {
    if (isAppZV()) GAManager.trackButtonClick(buttonName.DELETE_ACCOUNT)
    navigation.navigate(RouteNames.deleteAccount)
  } else if (route === RouteNames.storeFinder) {
    GAManager.trackButtonClick(buttonName.CHANGE_STORE)
    navigateToStore?.()
  } else if (route.startsWith(HTTP)) {
    GAManager.trackButtonClick(title)
    reportScreen(screenName.WEBVIEW + title)
    navigation.navigate(RouteNames.webview, {url: viewable(route), title})
  } else if (route === RouteNames.legal) {
    GAManager.trackButtonClick(title)
    navigation.navigate(RouteNames.legal)
  } else {
    GAManager.trackButtonClick(title)
    reportScreen(screenName.SUB_SETTINGS + title)
    navigation.navigate(RouteNames.subSettings, {url: route, title})
  }
}
