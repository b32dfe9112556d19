import type {NativeScrollEvent, NativeSyntheticEvent} from 'react-native'
import {eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'

type ScrollAnalyticsOptions = {
  /** Takes a scroll depth. */
  trackScrollFunction: (depth: string) => void
  isHorizontal: boolean
}

// Screens hand this on to their lists. Scroll depths are not measured: no tracker is called.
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
