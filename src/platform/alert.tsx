import {Alert} from 'react-native'
import {getAppState, onAppStateChange} from './appState'
import {system} from './system'

export type AlertButton = {text: string; onPress?: () => void; style?: 'default' | 'cancel' | 'destructive'}
export type AlertContent = {
  title?: string
  message?: string
  /** At most two. By default there is one, "OK". */
  buttons?: AlertButton[]
  /** Android: a tap outside or the back key closes it. */
  cancelable?: boolean
}

const openAlerts = new Set<string>()
let stopWaiting: (() => void) | undefined

/** Android drops an alert that is shown in the background, so the newest one waits until the app is active again. */
const showOnReturn = (content: AlertContent) => {
  stopWaiting?.()
  stopWaiting = onAppStateChange(state => {
    if (state !== 'active') return
    stopWaiting?.()
    present(content)
  })
}

const present = ({title, message, buttons = [{text: 'OK'}], cancelable = false}: AlertContent) => {
  const name = JSON.stringify([title, message, buttons.map(button => button.text)])
  if (openAlerts.has(name)) return
  // Android shows one alert at a time: the next takes the place of the last.
  if (system === 'android') openAlerts.clear()
  openAlerts.add(name)
  const close = () => openAlerts.delete(name)
  const closing = buttons.map(({text, onPress, style}) => ({
    text,
    style,
    onPress: () => {
      close()
      onPress?.()
    },
  }))
  Alert.alert(title ?? '', message, closing, {cancelable, onDismiss: close})
}

/** Shows a system alert. Does nothing if the same alert is already open. */
export const showAlert = (content: AlertContent): void => {
  if (system === 'android' && getAppState() !== 'active') showOnReturn(content)
  else present(content)
}

/** Phones show native alerts. */
export const AlertHost = () => null
