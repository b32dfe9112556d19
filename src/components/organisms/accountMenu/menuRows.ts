/*
 * Defines the rows of the account menus as plain data: a text, a destination and perhaps a link
 * text. Small builders create the rows, and `numbered` turns them into a list with ids. Lists with
 * fixed routes can be constants, while those that depend on web page URLs or on the login state
 * are functions, evaluated at each call.
 */
import {isAppZV} from '@/config/brand'
import {getWebPageUrl} from '@/config/configuration'
import {getLocalizedString, type LocalizationKey} from '@/localization/localization'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {CHANGE, EDIT, SELECT, SELECT_A_STORE} from '@/utils/constants/account'
import RouteNames from '@/utils/routeNames'

export type AccountSettingsItem = {
  /**
   * Unique only within its own list: every list starts again at 1, so the lists can't be merged
   * without numbering them anew.
   */
  id: number
  settingText: string
  /** A route's name, a path below "/account/" or a URL. */
  route: string
  /** Shown instead of the chevron. */
  linkText?: string
}

type Row = Omit<AccountSettingsItem, 'id'>

/**
 * The text is localized when the row is built, not when it is shown.
 */
const row = (text: LocalizationKey, route: string): Row => ({settingText: getLocalizedString(text), route})
const webRow = (text: LocalizationKey, page: Parameters<typeof getWebPageUrl>[0]) =>
  row(text, getWebPageUrl(page))
/**
 * Ids follow the position, so the first row gets 1. The same row can have different ids in
 * different lists: `deleteAccount` is 3 in `accountSupportItems` and 7 in
 * `supportAndSettingsItems`.
 */
const numbered = (...rows: Row[]): AccountSettingsItem[] =>
  rows.map((one, index) => ({id: index + 1, ...one}))

/**
 * These four rows are built once, when the module loads, so their texts keep the language of that
 * moment.
 */
const communications = row('accountSettings.subheading1', '/account/settings')
const appSettings = row('accountSettings.subheading2', '/account/app-settings')
const privacyOptions = row('accountSettings.subheading3', '/account/privacy-options')
const deleteAccount = row('supportSettings.subheading3', RouteNames.deleteAccount)
/**
 * Functions rather than constants, so that each call reads the current URL.
 */
const contactUs = () => webRow('plp.contactUs', 'CONTACT_US_URL')
const help = () => webRow('supportSettings.subheading1', 'GENERAL_FAQ_URL')
const visitSite = () => webRow('supportSettings.subheading2', 'HOME_PAGE_URL')

export const personalInfo = numbered({...row('account.personalInfo', RouteNames.profile), linkText: EDIT})

export const accountSettingsItems = numbered(communications, appSettings, privacyOptions)

/**
 * The caller supplies the text, which is shown as it is, without localization.
 */
export const yourStoreItems = (settingText: string) =>
  numbered({settingText, route: RouteNames.storeFinder, linkText: CHANGE})

export const noStoreSelectedItems = () =>
  numbered({settingText: SELECT_A_STORE, route: RouteNames.storeFinder, linkText: SELECT})

// The URLs below come from the remote configuration, so components must read them with `useStored`.

export const accountSupportItemsForNotLoggedIn = () => numbered(help(), visitSite())

export const accountSupportItems = () => numbered(help(), visitSite(), deleteAccount)

/**
 * The list has three rows if `isAppZV()` holds and four otherwise; the first two are the same in
 * both.
 */
export const accountLegalItems = () =>
  numbered(
    webRow('legalSettings.subheading1', 'PRIVACY_POLICY_URL'),
    webRow('legalSettings.subheading2', 'TERMS_AND_CONDITIONS_URL'),
    ...(isAppZV()
      ? [webRow('legalSettings.subheading5', 'CALIFORNIA_INFORMATION_SHARING_DISCLOSURE_URL')]
      : [
          webRow('legalSettings.subheading3', 'TAVLO_COUPON_TERMS_URL'),
          webRow('legalSettings.subheading4', 'COUPON_POLICY_URL'),
        ]),
  )

/**
 * Opens the same pages as `help` and `visitSite`, but under texts of its own.
 */
export const moreSupportItems = () =>
  numbered(contactUs(), webRow('plp.faqs', 'GENERAL_FAQ_URL'), webRow('plp.visitSite', 'HOME_PAGE_URL'))

/**
 * The login state is read at the call, so the list must be built again after a login or logout.
 * The optional row comes last, which leaves ids 1 to 6 the same for guests and users.
 */
export const supportAndSettingsItems = () =>
  numbered(
    contactUs(),
    help(),
    visitSite(),
    row('legalSettings.heading', RouteNames.legal),
    appSettings,
    communications,
    ...(isUserAlreadyLoggedIn() ? [deleteAccount] : []),
  )
