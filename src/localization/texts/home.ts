/**
 * Holds the wording of the home screen, its banners and its savings messages, grouped by the part
 * that shows it. Many sentences are stored in pieces so that a value can stand between them: with
 * $25, text1 and text2 of lifeTimeSavingTitleDescription2 read "You saved over $25, hooray!
 * Continue saving more and spending less." The spaces and punctuation at the edges of a piece
 * therefore belong to the sentence, and trimming them would run words together. The groups are not
 * all split alike: the fourth lifetime message divides its title in two, and the yearly one has a
 * third text, which leaves room for two values.
 */
export const home = {
  Home: {
    buttonTitleCategory: 'Browse Categories',
    buttonTitleSubCategory: 'Browse Subcategories',
    headerTitle: 'Hi',
    guestHeaderSubtitle: 'Clip, Scan, and Save Hundreds of Dollars with Tavlo Coupons®',
    guestHeaderTitle: 'Welcome to Kovex',
    exploreAllProductCategories: 'Explore All Product Categories',
    exploreAllCouponCategories: 'Explore All Coupon Categories',
    RecentlyViewedItems: 'Recently Viewed Items',
    FavoriteItemList: 'Items From Your List',
  },
  dummyHome: {
    buttonTitleCategory: 'Browse Categories',
    buttonTitleSubCategory: 'Browse Subcategories',
  },
  productTileHomeComponent: {
    title: 'Product Title',
    tileName: 'Product Tile',
    couponIcon: 'Coupon Icon',
    productImage: 'Product Image',
  },
  AdBannerPlacementHomeScreen: {
    title: 'Advertisement',
  },
  adBanner: {
    moreSummer: 'More Summer',
    moreSummerSubTitle: 'Find everything you need for summer at Kovex.',
    shopNow: 'Shop Now',
  },
  welcomeCoupon: {
    title: 'Welcome ',
    subTitle: "We're so glad you joined. Start clipping and watch your savings grow!",
    offersCategoryId: 'welcome-offers',
    storewideCoupon: 'STOREWIDE',
  },
  savingsMilestones: {
    buttonTitle: 'Open Coupons',
  },
  lifeTimeSavingTitleDescription1: {
    title: 'Great start,',
    text1: "You've saved your first ",
    text2: '! Clip more coupons and watch those savings soar!',
  },
  lifeTimeSavingTitleDescription2: {
    title: 'Keep up the clipping, ',
    text1: 'You saved over ',
    text2: ', hooray! Continue saving more and spending less.',
  },
  lifeTimeSavingTitleDescription3: {
    title: "You're on a savings streak, ",
    text1: 'Wow, you saved over ',
    text2: '! We see you scoring those deals, keep up the great work.',
  },
  lifeTimeSavingTitleDescription4: {
    title1: 'Wow ',
    title2: ", you're a super saver!",
    text1: "You've reached over ",
    text2: ' in savings, awesome job! Way to crush your savings goals.',
  },
  monthlySavingTitleDescription1: {
    title: 'Nice work this month, ',
    text1: 'You saved ',
    text2: ' this month. Keep clipping to save even more!',
  },
  monthlySavingTitleDescription2: {
    title: 'What a month, ',
    text1: 'You saved over ',
    text2: ' this month, your best one yet!',
  },
  yearlySavingTitleDescription1: {
    title: 'What a year, ',
    text1: 'You saved ',
    text2: ' in ',
    text3: '! Keep clipping and watch your savings grow.',
  },
}
