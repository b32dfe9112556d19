import {shareAsync} from 'expo-sharing'
import {Share} from 'react-native'
import {system} from './system'

export type ShareContent = {message?: string; url?: string; title?: string}

/** The system's share sheet. An address that begins with "file://" shares that file. Cancelling is no failure. */
export const share = async ({message, url, title}: ShareContent): Promise<void> => {
  if (url?.startsWith('file://')) {
    await shareAsync(encodeURI(url).replace(/[?#]/g, encodeURIComponent))
    return
  }
  // Android shares one text only.
  const text = system === 'android' ? [message, url].filter(Boolean).join(' ') : message
  await Share.share({message: text ?? '', url, title})
}
