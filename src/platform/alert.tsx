import {Alert} from 'react-native'

export type AlertButton = {text: string; onPress?: () => void; style?: 'default' | 'cancel' | 'destructive'}
export type AlertContent = {
  title?: string
  message?: string
  /** At most two; none gives "OK". */
  buttons?: AlertButton[]
  /** Android: a tap outside or the back key closes it. */
  cancelable?: boolean
}

const openAlerts = new Set<string>()

/** The system's alert. The same alert never stands twice: a second call while it is open does nothing. */
export const showAlert = ({
  title,
  message,
  buttons = [{text: 'OK'}],
  cancelable = false,
}: AlertContent): void => {
  const name = JSON.stringify([title, message, buttons.map(button => button.text)])
  if (openAlerts.has(name)) return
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

/** Phones draw alerts themselves. */
export const AlertHost = () => null
