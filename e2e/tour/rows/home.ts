/*
 * Describes the home screen in its different states, plus two screens that open from a link or a
 * button on it. The app lands on Home for Ann and for a guest alike, so the states differ by
 * storage, store and steps instead of by navigation.
 */
import {arriveFromSignUp, scrollToEnd, withSavings} from '@/e2e/home/home'
import {shown} from '@/e2e/journey'
import type {TourRow} from '../row'

const ann = 'ann@example.com'

export const rows: TourRow[] = [
  {name: 'feed', screen: 'Home', as: ann, steps: page => scrollToEnd(page), isLong: true},
  {name: 'guest', screen: 'Home', as: 'guest', storeId: null, shows: 'hotButtonHomeComponent:TestId'},
  {
    name: 'welcomeCoupon',
    screen: 'Home',
    as: ann,
    only: 'KX',
    steps: arriveFromSignUp,
    shows: 'CouponInfo: SavingPriceTestID',
  },
  {
    name: 'milestone',
    screen: 'Home',
    as: ann,
    only: 'KX',
    storage: withSavings,
    shows: 'MilestoneCard:Title',
  },
  {
    name: 'loginPrompt',
    screen: 'Home',
    as: 'guest',
    only: 'ZV',
    storage: {firstHomeVisited: {value: true}},
    shows: 'KXLoginAlert:RenderAlert',
  },
  {
    name: 'occasion',
    screen: 'LandingOccasion',
    as: ann,
    link: 'kxshop://occasionLanding/birthday',
    // Names the list to scroll, whereas `feed` relies on the helper's default.
    steps: page => scrollToEnd(page, 'Occasion:FlatList'),
    isLong: true,
  },
  {
    name: 'frame',
    screen: 'iFrameScreen',
    as: 'guest',
    // Looks for the button inside the component only, as "Help" could occur elsewhere.
    steps: page => shown(page, 'hotButtonHomeComponent:TestId').getByRole('button', {name: 'Help'}).click(),
  },
]
