import type {LocalizationKey} from './localization'

/**
 * The texts that contain the name of the app, its account or its stores, which each brand replaces with its own name.
 * The consents, the copyright and the coupon programme belong to Kovex in both apps.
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
  'guestAlert.subtitle',
  'Home.guestHeaderTitle',
  'loginScreen.signInToYourKovex',
  'myBarcode.kovexIcon',
  'notificationsInbox.noMessagesSubHeading',
  'notificationsInbox.turnOnNotificationsSubHeading',
  'plp.noItemsMessage2',
  'profile.body',
  'shoppingList.emptyList',
  'signUP.didYouKnowDescription',
  'signUP.signUpHeading',
  'signUP.signupSubheading',
  'storeSelectedBannerHomeScreen.prefix',
  'welcomeScreen.title',
] satisfies LocalizationKey[]
