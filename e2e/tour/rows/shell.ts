/*
 * Describes the app's frame: tabs with and without the shop, and pages opened by links. `webPage`
 * has no user, so its presses start at onboarding.
 */
import type {TourRow} from '../row'

export const rows: TourRow[] = [
  {name: 'tabs', screen: 'Home', as: 'ann@example.com'},
  {name: 'tabsWithoutShop', screen: 'Home', as: 'guest', config: {IS_ECOMMERCE_ENABLED: 'false'}},
  {name: 'stories', screen: 'WhatsNewScreen', as: 'ann@example.com', link: 'kxshop://whatNew', only: 'KX'},
  {name: 'brokenLink', screen: 'LinkingErrorScreen', as: 'guest', link: 'kxshop://nowhere', only: 'KX'},
  {
    name: 'webPage',
    screen: 'WebView',
    press: ['Onboarding:SignUpBtn', 'UserConsentComponent:PrivacyPolicyButton'],
  },
]
