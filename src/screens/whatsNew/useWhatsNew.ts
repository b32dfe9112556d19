import {useEffect, useEffectEvent, useState} from 'react'
import {useAppSelector} from '@/slices/hooks'
import {eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {getShownStories, getStoryParameters, getStoryTime, readStories} from './stories'

/** The stories of the stored document. If it is missing or unreadable, the previous stories stay. */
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
  // A new document may have fewer stories.
  const selectedIndex = Math.max(0, Math.min(chosenIndex, items.length - 1))
  const parameters = getStoryParameters(items, selectedIndex)

  const trackOpening = useEffectEvent(() => {
    if (!items[selectedIndex]) return
    GAManager.trackEvent(eventName.WHATS_NEW_CAROUSEL_OPEN, {...parameters, metric1: 1})
  })

  // The same story from a reloaded document isn't reported again.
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
