import {shareAsync} from 'expo-sharing'
import {Share} from 'react-native'
import {whilePromptOpen} from './appState'
import {system} from './system'

export type ShareContent = {message?: string; url?: string; title?: string}

/** On Android the promise resolves before the share sheet covers the app. */
const untilShown = async (sheet: Promise<unknown>) => {
  await sheet
  await new Promise(resolve => setTimeout(resolve, 1000))
}

/** Opens the share sheet. A URL that begins with "file://" shares that file. Cancelling isn't an error. */
export const share = async ({message, url, title}: ShareContent): Promise<void> => {
  if (url?.startsWith('file://')) {
    await whilePromptOpen(shareAsync(encodeURI(url).replace(/[?#]/g, encodeURIComponent)))
    return
  }
  // Android shares only the message.
  const text = system === 'android' ? [message, url].filter(Boolean).join(' ') : message
  const sheet = Share.share({message: text ?? '', url, title})
  whilePromptOpen<unknown>(system === 'android' ? untilShown(sheet) : sheet).catch(() => undefined)
  await sheet
}
