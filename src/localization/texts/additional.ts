/** Texts for keys that the main table doesn't have. The empty ones are used too, but show nothing. */
export const additional = {
  failedScreen: {tryAgain: 'Try Again', goBack: 'Go Back'},
  stories: {previous: 'Previous story', next: 'Next story'},
  accessibilityHint: {
    changeStore: '',
  },
  accessibilityLabel: {
    back: 'Back',
    crossIcon: 'Close',
    emailUpdates: 'Email Updates',
    saleBadge: 'Sale badge',
  },
  address: {
    addressLine2RequiredErrorMessage: '',
    searchState: 'Search',
  },
  adsAndBook: {
    categoriesKnob: 'Jump to a category',
  },
  label: '',
  loadMore: {
    noProductFound: '',
  },
  locationSkipAlert: {
    zvSubtitle: '',
  },
  manageAccount: '',
  maxLimitCloseButton: {
    maxLimitCloseButton: '',
  },
  myFavoriteModal: {
    linkTitle: 'View My List',
    loginCTATitle: 'Log In',
    loginTitle: 'Log in to save your favorites',
    subTitle: 'You can save up to 30 products. Remove some to make room.',
    title: 'Your list is full',
  },
  myFavorites: {
    browseProducts: 'Browse Products',
    cancel: 'Cancel',
    deleted: 'deleted',
    deleteSubTitle: 'This removes the products from your list.',
    errorTitle: 'Something went wrong',
    item: ' Item',
    items: ' Items',
    myList: 'My List',
    myListError: 'Your list is empty',
    removeCta: 'Remove',
    removeSelection: 'Remove Selection',
    scanBarcode: 'Scan Barcode',
    selectAll: 'Select All',
    sortOptions: ['Oldest First', 'Newest First'],
    subtitle: 'Scan or browse products and tap the heart to keep them here.',
    undo: 'Undo',
  },
  noInternetAlert: {
    subTitle: 'Check your connection and try again.',
    title: 'No Internet Connection',
  },
  noStoreSelectedBannerHomeScreen: {
    changeTextAccessibilityHint: '',
  },
  onBoarding: {
    continue: '',
    next: '',
  },
  paymentOption: {
    paymentCard: 'Pay With Credit or Debit Card',
  },
  pdfDownloadError: {
    message: 'The ad could not be downloaded. Please try again later.',
    ok: 'Ok',
    title: 'Try Again!',
  },
  phoneNumberEdit: {
    otpErrorMessage: 'We could not verify this code. Please check it and try again.',
  },
  productList: {
    viewAll: 'View All',
  },
  productListTilesText: {
    closeoutKey: 'closeout',
    closeWasLabel: '',
    smallerQuantitiesKey: 'smallerQuantities',
  },
  profileUpdate: {
    profileUpdateSuccessMessage: 'Updated successfully',
    zipCodeValidationErrorZV: 'Please enter a valid 5 digit ZIP code',
  },
  props: {
    datePicker: 'Date Picker',
    passwordValidations: 'Password Validations',
  },
  recoveryLinkSent: {
    buttonTitleZV: 'Return To Log In',
  },
  resetPassword: {
    resetPassOnWeb: '',
  },
  searchFilterAccessibility: {
    reset: 'Reset',
  },
  searchProduct: {
    clearSearch: 'Clear Search',
    noItemsHint: 'Please type in a Valid product',
  },
  serviceError: {
    subCategory_subtitle: 'We couldn’t find the category you’re looking for.',
    subCategory_title: 'Category Not Found',
  },
  storeAminities: {
    amazonLockers: '',
    freezers: '',
    icon: '',
    makerloft: '',
    moreChoices: '',
    munchpoint: '',
  },
  yesLogIn: 'Yes, Log In',
  zvLoginText: {
    doYouHaveAAccount: 'Do you have an account?',
    loginAlertSubtitle: 'Log in to clip coupons and save.',
  },
}
