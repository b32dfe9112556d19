import {useEffect, useEffectEvent, useState} from 'react'
import {useAppSelector} from '@/slices/hooks'
import {eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {getShownStories, getStoryParameters, getStoryTime, readStories} from './stories'

/** The stories of the stored document; one that can't be read, or is gone, leaves the stories before it. */
export const useWhatsNew = (chosenIndex: number) => {
  const {whatsNewContentData} = useAppSelector(state => state.whatsNewReducer)
  const [content, setContent] = useState(() => readStories(whatsNewContentData))
  const [parsedText, setParsedText] = useState(whatsNewContentData)

  if (whatsNewContentData !== parsedText) {
    setParsedText(whatsNewContentData)
    const received = readStories(whatsNewContentData)
    if (received) setContent(received)
  }

  const items = getShownStories(content)
  // Another document may have fewer.
  const selectedIndex = Math.max(0, Math.min(chosenIndex, items.length - 1))
  const parameters = getStoryParameters(items, selectedIndex)

  const trackOpening = useEffectEvent(() => {
    if (!items[selectedIndex]) return
    GAManager.trackEvent(eventName.WHATS_NEW_CAROUSEL_OPEN, {...parameters, metric1: 1})
  })

  // A document that comes again with the same story is no new opening.
  const opened = JSON.stringify(parameters)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the story decides when, not what
  useEffect(() => trackOpening(), [opened])

  return {
    items,
    selectedIndex,
    duration: getStoryTime(content),
    trackCloseCarousel: () => {
      GAManager.trackEvent(eventName.WHATS_NEW_CAROUSEL_CLOSE, {...parameters, metric2: 1})
    },
    trackPressItem: (label: string) => {
      GAManager.trackEvent(eventName.WHATS_NEW_CAROUSEL_CTA, {
        ...parameters,
        event_parameter14: label,
        metric3: 1,
      })
    },
  }
}
