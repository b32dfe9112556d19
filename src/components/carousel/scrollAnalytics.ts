import type {NativeScrollEvent, NativeSyntheticEvent} from 'react-native'
import {eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'

type ScrollAnalyticsOptions = {
  /** Reports a scroll depth. */
  trackScrollFunction: (depth: string) => void
  isHorizontal: boolean
}

// Screens pass this to their lists, but it does nothing: scroll depths aren't measured.
const trackOnScrollEvent = (_event?: NativeSyntheticEvent<NativeScrollEvent>): void => undefined

export const useScrollAnalytics = (_: ScrollAnalyticsOptions) => ({trackOnScrollEvent})

export const useCarouselScrollAnalytics = ({carouselName}: {carouselName: string}) =>
  useScrollAnalytics({
    isHorizontal: true,
    trackScrollFunction: depth => {
      if (depth) {
        GAManager.trackHorizentalCarouselScrollEvent(eventName.CAROUSEL_SCROLL, carouselName, depth)
      }
    },
  })
