/*
 * Supplies the content documents of the apps, looked up by path. Small documents are written here
 * as constants, while the home screens, occasions and menus are imported and merged into the same
 * record. `documents` makes a new outer object at each call, but the values in it are shared, so a
 * caller that changes one changes it for later calls too. The links, coupon ids and picture paths
 * are plain strings that the compiler can't check; data.test.ts searches the serialized record for
 * them instead.
 */
import {kovexHome, zolvaneHome} from './documents/home'
import {appLink, webLink} from './documents/links'
import {menus, occasionDocuments} from './documents/occasions'

/**
 * `imageTitle` holds the path of a picture, not a text, and stands beside the larger `imageURL`.
 * Both start with "/pictures/" and so are relative to the base URL, unlike the images of
 * `whatsNew`. The array's order is kept when the document is serialized.
 */
const onboarding = {
  components: [
    {
      title: 'Good things, small prices',
      description:
        'Find this week’s deals before you leave the house, and know what your store has in stock.',
      imageURL: '/pictures/scenes/deals.svg',
      imageTitle: '/pictures/logos/kovex.svg',
    },
    {
      title: 'Clip coupons in a tap',
      description:
        'Your coupons wait at the register. Enter your phone number or scan your barcode, and you save.',
      imageURL: '/pictures/scenes/coupons.svg',
      imageTitle: '/pictures/logos/kovex.svg',
    },
    {
      title: 'A store around the corner',
      description: 'Choose yours, and the app shows its prices, its hours and its weekly ad.',
      imageURL: '/pictures/scenes/stores.svg',
      imageTitle: '/pictures/logos/kovex.svg',
    },
    {
      title: 'Keep your lists with you',
      description: 'Tap the heart on anything you like. We’ll tell you when it goes on sale.',
      imageURL: '/pictures/scenes/lists.svg',
      imageTitle: '/pictures/logos/kovex.svg',
    },
  ],
}

/**
 * A single object with the fields of one onboarding component and a `buttonTitle`, without the
 * `components` array around it. Its logo is a different file from the one in `onboarding`, so the
 * two need separate drawings.
 */
const welcome = {
  title: 'You’re in!',
  description: 'Let’s set up the app for you. It takes a minute, and then the saving starts.',
  imageURL: '/pictures/scenes/welcome.svg',
  imageTitle: '/pictures/logos/kovex-white.svg',
  buttonTitle: 'Let’s Go',
}

/**
 * An item leads either to a coupon by `couponId` or to a place by the spread of `appLink`, and
 * here only the second kind has a `ctaTitle`. The texts repeat facts kept elsewhere: "save 25¢"
 * matches the 25 cents of coupon 500117 in coupons.ts and has to be changed along with it, as the
 * tests only check that the coupon exists. Badges are optional; the last item has none.
 */
const whatsNew = {
  duration: 6,
  newItems: [
    {
      image: 'stories/gummy-belts.svg',
      productTitle: 'Sour Rainbow Belts',
      productBody: 'Pucker up, and save 25¢',
      couponId: '500117',
      badge: 'NEW',
      whiteText: true,
    },
    {
      image: 'stories/robot.svg',
      productTitle: 'Meet the Walking Robot',
      productBody: 'Lights up and marches on',
      ctaTitle: 'Say hello',
      badge: 'NEW',
      whiteText: true,
      ...appLink('product/KX10813'),
    },
    {
      image: 'stories/candles.svg',
      productTitle: 'Pumpkin Spice Candle',
      productBody: 'Like a pie, but longer',
      ctaTitle: 'Light one',
      badge: 'TRENDING',
      whiteText: true,
      ...appLink('products/decor'),
    },
    {
      image: 'stories/headphones.svg',
      productTitle: 'Thirty Hours of Music',
      productBody: 'On-ear headphones for $12',
      couponId: '500144',
      whiteText: true,
    },
  ],
}

/** Announces nothing that the remote configuration can turn off, such as orders for pickup. */
const announcements = {
  announcementData: [
    {
      id: 'store-hours',
      title: 'Know before you go',
      description: 'Hours and services of every store',
      ctaLabel: 'Find a store',
      image: 'icons/storeFront-orange.svg',
      ...appLink('store'),
    },
    {
      id: 'coupons-end',
      title: 'Coupons end this week',
      description: 'Clip them while they last',
      ctaLabel: 'See which ones',
      image: 'icons/coupon-red.svg',
      ...appLink('coupons/expiring'),
    },
    {
      id: 'email-news',
      title: 'Deals in your inbox',
      description: 'One email a week, no more',
      ctaLabel: 'Sign up',
      image: 'icons/megaphone-blue.svg',
      ...webLink('email-sign-up'),
    },
    {
      id: 'helium',
      title: 'Free balloon filling',
      description: 'With any balloon you buy here',
      image: 'icons/balloons.svg',
    },
  ],
}

/**
 * Font sizes and the border width are strings, while `switchSides` is a real boolean. `webLink` is
 * spread last, so a key it shares with the fields above would replace them. The wording has to
 * avoid pickup, because data.test.ts searches all these documents for that word.
 */
const delivery = {
  header: 'Delivered today',
  headerFontSize: '20',
  description: 'Your store’s shelves at your door, in as little as an hour.',
  descriptionFontSize: '14',
  textColor: '#1B3B22',
  backgroundColor: '#E8F6EA',
  logoImage: '/pictures/logos/delivery.svg',
  mainImage: '/pictures/scenes/delivery.svg',
  borderColor: '#3A9A4E',
  borderWidth: '0',
  switchSides: false,
  ...webLink('faq-general'),
}

/**
 * The documents of the content service by path. Each value is the document's `content`.
 *
 * URLs of pictures are relative: either to "/content-exp-svc/v1/content/", for the files in /pictures
 * ("banners/home-deals.svg"), or to the base URL. These start with "/pictures/".
 */
export const documents = (): Record<string, unknown> => ({
  'KX/mapp/screens/onboarding/onboarding.json': onboarding,
  'KX/mapp/screens/onboardingConfirmation/onboardingConfirmation.json': welcome,
  'KX/mapp/screens/home/homeV3.json': kovexHome,
  'ZV/mapp/screens/home/home.json': zolvaneHome,
  'KX/mapp/screens/browse/browse.json': [],
  ...occasionDocuments,
  ...menus,
  'KX/mapp/fragment/boostedCoupons/boostedCoupons.json': {boostedCouponIds: [500105, 500101, 500119, 500131]},
  'KX/mapp/fragment/whatsNewCarousel/whatsNew.json': whatsNew,
  'KX/mapp/fragment/announcementsBanner/announcementsBanner.json': announcements,
  'KX/mapp/fragment/instacart/instacart.json': delivery,
  'KX/mapp/fragment/signupBanner/signupBanner.json': {
    title: 'Join and save',
    description: 'Your coupons and favorites in one place.',
  },
  'KX/mapp/fragment/loginBanner/loginBanner.json': {
    title: 'Welcome back',
    description: 'Your coupons missed you.',
  },
})
