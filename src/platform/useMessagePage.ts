/*
 * Loads a message's HTML when its id changes and reports the start or failure through the
 * callbacks.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {messageCentre} from './push'

type Reports = {messageId: string; onLoadStarted?: () => void; onLoadFailed?: () => void}

/** The HTML of a message, or undefined until it has loaded. */
export const useMessagePage = ({messageId, onLoadStarted, onLoadFailed}: Reports): string | undefined => {
  const [loaded, setLoaded] = useState<{id: string; page: string}>()
  // An effect event calls the latest callback without being a dependency, so a new function
  // doesn't load the page again.
  const reportStart = useEffectEvent(() => onLoadStarted?.())
  const reportFailure = useEffectEvent(() => onLoadFailed?.())

  useEffect(() => {
    let isCurrent = true
    const load = async () => {
      reportStart()
      try {
        const page = await messageCentre.getPage(messageId)
        if (isCurrent) setLoaded({id: messageId, page})
      } catch {
        if (isCurrent) reportFailure()
      }
    }
    load()
    return () => {
      isCurrent = false
    }
  }, [messageId])

  // Right after a change of id, `loaded` still holds the previous message.
  return loaded?.id === messageId ? loaded.page : undefined
}
