import {BackHandler} from 'react-native'

/** Handles Android's back button until the returned function is called. Only the newest listener is called. */
export const onBackButton = (listener: () => void): (() => void) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    listener()
    return true
  })
  return () => subscription.remove()
}
