import {useEffect} from 'react'
import {GAManager} from '@/utils/GAManager'

/** Also adds the screen's name to the events that follow. */
export const reportScreen = (name: string) => {
  GAManager.trackScreenView(name)
  GAManager.currentScreenName = name
}

/** Reports a screen view once, when the screen mounts. */
export const useScreenView = (name: string) => {
  useEffect(() => reportScreen(name), [name])
}
