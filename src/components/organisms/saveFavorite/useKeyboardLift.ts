import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {isIOS} from '@/config/device'
import {useKeyboardHeight} from '@/hooks/useKeyboardHeight'

const tabBarHeight = 70

/** The drawer's distance from the bottom edge of its parent, with and without the keyboard. */
export const useKeyboardLift = (isFollowing: boolean, margin: number) => {
  const insets = useSafeAreaInsets()
  const keyboardHeight = useKeyboardHeight(isFollowing)

  if (isIOS()) return {bottom: Math.max(margin, keyboardHeight - tabBarHeight - margin), isCompact: false}
  // The app is edge-to-edge on every version of Android, so its window never shrinks for the keyboard.
  const isLifted = keyboardHeight > 0
  return {bottom: isLifted ? keyboardHeight + Math.max(20, insets.bottom) : margin, isCompact: isLifted}
}
