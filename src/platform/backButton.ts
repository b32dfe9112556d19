import {BackHandler} from 'react-native'

/** Until the returned function is called, Android's back button goes to the newest listener and to nobody else. */
export const onBackButton = (listener: () => void): (() => void) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    listener()
    return true
  })
  return () => subscription.remove()
}
