/**
 * The content service's documents by their path; each value is the document's `content`.
 *
 * Pictures in them are paths: those that follow "/content-exp-svc/v1/content/" name a file below
 * sandbox/pictures ("home/hero.svg"); those that follow the base URL begin with "/pictures/".
 */
export const documents = (): Record<string, unknown> => ({
  'KX/mapp/screens/onboarding/onboarding.json': {
    components: [
      {title: 'Welcome', description: 'Deals for every day.', imageURL: '/pictures/onboarding/one.svg'},
    ],
  },
  'KX/mapp/screens/onboardingConfirmation/onboardingConfirmation.json': {
    title: 'You are in!',
    description: 'Start saving now.',
    buttonTitle: 'Start',
  },
  'KX/mapp/screens/home/homeV3.json': [
    {type: 'Menu Banner', content: 'homeMenu'},
    {type: 'Tavlo Coupons Carousal'},
  ],
  'KX/mapp/fragment/menuBanner/homeMenu': {
    menuItems: [{title: 'Coupons', ctaURL: 'kxshop://coupons', ctaType: 'app'}],
  },
  'KX/mapp/fragment/boostedCoupons/boostedCoupons.json': {boostedCouponIds: [500102]},
  'KX/mapp/fragment/whatsNewCarousel/whatsNew.json': {duration: 5, newItems: []},
  'KX/mapp/fragment/announcementsBanner/announcementsBanner.json': {announcementData: []},
  'KX/mapp/fragment/instacart/instacart.json': {header: 'Delivered to your door'},
  'KX/mapp/fragment/signupBanner/signupBanner.json': {title: 'Join and save'},
  'KX/mapp/fragment/loginBanner/loginBanner.json': {title: 'Welcome back'},
})
