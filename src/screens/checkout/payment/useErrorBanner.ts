/*
 * Holds the banner's texts and reports them when the description changes. Callers only set or
 * clear the texts; an effect then runs the callback and the tracking.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {getLocalizedString} from '@/localization/localization'
import {eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'

const none = {title: '', description: ''}

/** The sheet's error banner. Each new text is reported once. */
export const useErrorBanner = (onShow: () => void) => {
  const [{title, description}, setTexts] = useState(none)

  const report = useEffectEvent(() => {
    onShow()
    GAManager.trackEvent(eventName.ERROR_MESSAGE, {event_parameter3: `${title}-${description}`})
  })
  useEffect(() => {
    // Clearing reports nothing, but lets the same text be reported again. Without it, a repeated
    // text leaves the description unchanged and stays silent.
    if (description) report()
  }, [description])

  return {
    title,
    description,
    clear: () => setTexts(none),
    showError: (text: string) =>
      setTexts({title: getLocalizedString('paymentOption.Error'), description: text}),
    // An empty text also falls back to the general one.
    showNetworkError: (text?: string) =>
      setTexts({
        title: getLocalizedString('errorMessage.networkError'),
        description: text || getLocalizedString('errorMessage.pleaseTryAgain'),
      }),
  }
}
