import {useEffect} from 'react'
import {GAManager} from '../../utils/GAManager'

/** Reports the screen once, when it opens. */
export const useScreenView = (name: string) => {
  useEffect(() => {
    GAManager.trackScreenView(name)
    GAManager.currentScreenName = name
  }, [name])
}
