/**
 * Holds texts for alerts, errors, tabs and other shared parts of the app. The groups are spread
 * into the main table, so a section name here is the first part of a key, as in `error.title`. A
 * text missing from a section is looked up in the additional table:
 * `serviceError.subCategory_title` is found there, but asking for `serviceError` as a whole
 * returns just the texts below. `guestAlert.subtitle` is listed in `brandTexts`, which is why its
 * Kovex becomes Zolvane in the other app. A new text that names the app needs an entry there too.
 */
export const common = {
  guestAlert: {
    title: "Don't miss out",
    subtitle:
      'Only Kovex members get access to the latest deals and in-store Tavlo Coupons to maximize their savings!',
    okBtnTitle: 'Sign Up Now',
    cancelBtnTitle: 'Continue as Guest',
    close: 'close',
  },
  error: {
    title: 'Try Again!',
    okBtnTitle: 'Ok',
    message: 'An error occurred. Please try again later.',
  },
  tab: {
    home: 'Home',
    addsAndBooks: 'Ads & Books',
    coupons: 'Coupons',
    accountLoggedIn: 'Account',
    accountNotLoggedIn: 'Sign In',
    more: 'More',
    cart: 'Cart',
    shop: 'Shop',
    explore: 'Explore',
  },
  KXCarousel: {
    title1: 'Carousel of',
    title2: 'tile',
  },
  KXPageIndicator: {
    title: 'Page Indicators assosiated to the Carousel',
  },
  loadMore: {
    showingAll: 'Showing All',
    results: ' Results',
  },
  refreshSection: {
    updatedText: 'Clipped coupons were updated',
    refresh: 'Refresh',
  },
  tooltip: {
    redeemLinkButton: 'Show barcode at in-store \ncheckout',
    couponsTab: 'Your clipped coupons get\nsaved here',
    walletInfoIcon: 'Savings Information',
  },
  socialCTA: {
    facebook: 'Facebook',
    instagram: 'Instagram',
    twitter: 'X',
    tikTok: 'TikTok',
    pinterest: 'Pinterest',
  },
  networkOutage: {
    message: 'Service interruption. Please try again later',
    btnTitle: 'Okay',
  },
  moreTopTabs: {
    yourProfile: 'Your Profile',
    messages: 'Messages',
    yourOrders: 'Your Orders',
    yourStore: 'Your Store',
  },
  cameraPermissionPrompt: {
    title: 'Alert',
    message: 'Please go to settings and turn on your camera permission to use scan feature.',
    ok: 'Ok',
  },
  errorMessage: {
    networkError: 'Network Error.',
    pleaseTryAgain: 'Please try again.',
    reviewPaymentTitle: 'Please review payment details and try again.',
    updatePaymentMessage: 'Update your payment information to continue.',
    maxQuantityWarningTitle: 'Maximum Items Reached',
    maxQuantityWarningDescription: 'You have met the maximum amount of 6 items to your cart.',
    PaymentInformationNeeded: 'Payment Information Needed',
    PaymentInformationNeededDesc: 'Add your payment information to continue to Place Order.',
    RequestCanNotComplete: "Your request can't be completed at this moment.",
  },
  familyBrand: {
    title: 'Our Family Of Brands',
  },
  linkingError: {
    title: 'Oops! Page Not Found',
    description:
      "It looks like the page you're trying to access is no longer available. We apologize for any inconvenience this may cause.",
    buttonTitle: 'Explore Product Categories',
  },
  serviceError: {
    title: 'Something has gone wrong',
    subtitle:
      'There’s been a technical issue on our end, please come back later. Thank you for your patience.',
    productNotFoundTitle: 'Product Does Not Exist',
    productNotFoundSubTitle: 'The product you’re trying to access isn’t available.',
    noPublicationsFoundTitle: 'Store Not Found',
    noPublicationsFoundSubTitle: 'We couldn’t locate the store you’re searching for.',
    btnText: 'Back To Home',
    store_title: 'No Results',
    store_subtitle: 'No stores found here, Try a different location or a search parameter',
    coupon_not_available_title: 'Coupon Not Available',
    coupon_not_available_subtitle: "The coupon you're trying to access isn’t available.",
  },
}
