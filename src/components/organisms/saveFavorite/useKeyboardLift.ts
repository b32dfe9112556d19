import {useEffect, useState} from 'react'
import {Keyboard} from 'react-native'
import {isIOS} from '@/config/device'

const tabBarHeight = 70

/** The drawer's distance from the bottom edge of its parent, with and without the keyboard. */
export const useKeyboardLift = (isFollowing: boolean, margin: number) => {
  const [keyboardHeight, setKeyboardHeight] = useState(0)

  useEffect(() => {
    if (!isFollowing) return
    const listeners = [
      Keyboard.addListener(isIOS() ? 'keyboardWillShow' : 'keyboardDidShow', ({endCoordinates}) =>
        setKeyboardHeight(endCoordinates.height),
      ),
      Keyboard.addListener(isIOS() ? 'keyboardWillHide' : 'keyboardDidHide', () => setKeyboardHeight(0)),
    ]
    return () => {
      for (const listener of listeners) listener.remove()
      setKeyboardHeight(0)
    }
  }, [isFollowing])

  if (isIOS()) return {bottom: Math.max(margin, keyboardHeight - tabBarHeight - margin), isCompact: false}
  // The app is edge-to-edge on every version of Android, so its window never shrinks for the keyboard.
  const isLifted = keyboardHeight > 0
  return {bottom: isLifted ? keyboardHeight + 20 : margin, isCompact: isLifted}
}
