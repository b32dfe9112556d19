import type {LocalizationKey} from './localization'

/**
 * The texts that name the app, its account or its stores: each brand puts in its own name. Consents, the copyright
 * and the coupon programme are Kovex's in both apps.
 */
export const brandTexts: readonly string[] = [
  'heading',
  'subheading',
  'body',
  'accountSettingsFooter.versionNumberHeading',
  'adBanner.moreSummerSubTitle',
  'appPermissions.settingDescription',
  'clippedCoupons.couponsInstruction',
  'deleteAccount.deleteConfirmation',
  'deleteAccount.description2',
  'Home.guestHeaderTitle',
  'loginScreen.signInToYourKovex',
  'notificationsInbox.noMessagesSubHeading',
  'notificationsInbox.turnOnNotificationsSubHeading',
  'plp.noItemsMessage2',
  'profile.body',
  'shoppingList.emptyList',
  'signUP.signUpHeading',
  'signUP.signupSubheading',
  'storeSelectedBannerHomeScreen.prefix',
  'welcomeScreen.title',
] satisfies LocalizationKey[]
