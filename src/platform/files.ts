import {type Directory, File, Paths} from 'expo-file-system'
import {Platform} from 'react-native'
import {log} from './log'

const toPath = (folder: Directory) =>
  decodeURI(folder.uri)
    .replace(/^file:\/\//, '')
    .replace(/\/$/, '')
const fileAt = (path: string) => new File(`file://${encodeURI(path).replace(/[?#]/g, encodeURIComponent)}`)

/** The app's documents folder: an absolute path without a trailing slash. */
export const documentsFolder = (): string => toPath(Paths.document)

const ownDownloadsFolder = () => `${documentsFolder()}/downloads`

const loadDownloadManager = async () => (await import('react-native-blob-util')).default

/** Android's shared downloads folder. Undefined if a file of this name can't be saved there or shared from there. */
const commonFolderFor = async (fileName: string): Promise<string | undefined> => {
  // Before Android 11 it needs the permission for all files. The download manager parses the path as a URL.
  if (Platform.OS !== 'android' || Platform.Version < 30 || /[%#]/.test(fileName)) return undefined
  const {fs} = await loadDownloadManager()
  const folder = fs.dirs.LegacyDownloadDir
  if (!folder) return undefined
  // This throws if the file is from an earlier install, because the app no longer owns it.
  const path = `${folder}/${fileName}`
  if (await fs.exists(path)) await fs.unlink(path)
  return folder
}

/** The folder for a download of this name: the phone's shared one, or the app's own if that can't be used. */
export const downloadsFolder = async (fileName: string): Promise<string> => {
  try {
    return (await commonFolderFor(fileName)) ?? ownDownloadsFolder()
  } catch (error) {
    log('The common downloads folder refuses a file:', error)
    return ownDownloadsFolder()
  }
}

export const removeFile = async (path: string): Promise<void> => {
  const file = fileAt(path)
  if (file.exists) file.delete()
}

/** Resolves when the file is saved. Rejects if the download fails. */
export const download = async (url: string, path: string): Promise<void> => {
  if (!path.startsWith(`${documentsFolder()}/`)) {
    const manager = await loadDownloadManager()
    const target = {useDownloadManager: true, path, notification: false, mediaScannable: false}
    await manager.config({addAndroidDownloads: target}).fetch('GET', url)
    return
  }
  const file = fileAt(path)
  file.parentDirectory.create({intermediates: true, idempotent: true})
  await File.downloadFileAsync(url, file)
}
