import {useEffect} from 'react'
import {GAManager} from '../utils/GAManager'

/** The events that follow carry the screen's name too. */
export const reportScreen = (name: string) => {
  GAManager.trackScreenView(name)
  GAManager.currentScreenName = name
}

/** Reports the screen once, when it opens. */
export const useScreenView = (name: string) => {
  useEffect(() => reportScreen(name), [name])
}
