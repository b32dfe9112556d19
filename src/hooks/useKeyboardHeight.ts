import {useEffect, useState} from 'react'
import {Keyboard} from 'react-native'
import {isIOS} from '@/config/device'

/** The height of the open keyboard, or 0. On Android it doesn't include the navigation bar below it. */
export const useKeyboardHeight = (isFollowing = true) => {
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

  return keyboardHeight
}
