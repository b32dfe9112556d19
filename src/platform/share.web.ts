import {whilePromptOpen} from './appState'
import {readFile} from './files.web'

export type ShareContent = {message?: string; url?: string; title?: string}

const save = (blob: Blob, name: string) => {
  const link = document.createElement('a')
  link.href = URL.createObjectURL(blob)
  link.download = name
  link.click()
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000)
}

const open = async (data: ShareData) => {
  try {
    await whilePromptOpen(window.navigator.share(data))
  } catch (error) {
    if (!(error instanceof DOMException && error.name === 'AbortError')) throw error
  }
}

/** Opens the share sheet, or downloads the file if the URL begins with "file://". Cancelling isn't an error. */
export const share = async ({message, url, title}: ShareContent): Promise<void> => {
  if (url?.startsWith('file://')) {
    const path = url.slice('file://'.length)
    const blob = readFile(path)
    if (!blob) throw new Error('There is no such file')
    save(blob, path.split('/').at(-1) ?? 'file')
  } else if ('share' in window.navigator) {
    await open({text: message, url, title})
  } else {
    // Without a share sheet, the text can at least be pasted.
    await (window as Window).navigator.clipboard.writeText([message, url].filter(Boolean).join(' '))
  }
}
