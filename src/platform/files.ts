import {type Directory, File, Paths} from 'expo-file-system'
import {Platform} from 'react-native'
import {log} from './log'

const toPath = (folder: Directory) =>
  decodeURI(folder.uri)
    .replace(/^file:\/\//, '')
    .replace(/\/$/, '')
const fileAt = (path: string) => new File(`file://${encodeURI(path).replace(/[?#]/g, encodeURIComponent)}`)

/** Where the app keeps documents: an absolute path without a closing "/". */
export const documentsFolder = (): string => toPath(Paths.document)

const ownDownloadsFolder = () => `${documentsFolder()}/downloads`

const loadDownloadManager = async () => (await import('react-native-blob-util')).default

/** Android's common folder, or nothing where a file of that name can't be put or shared from there. */
const commonFolderFor = async (fileName: string): Promise<string | undefined> => {
  // Before Android 11 it takes a permission for all files. The manager reads its target as an address.
  if (Platform.OS !== 'android' || Platform.Version < 30 || /[%#]/.test(fileName)) return undefined
  const {fs} = await loadDownloadManager()
  const folder = fs.dirs.LegacyDownloadDir
  if (!folder) return undefined
  // A file of an earlier install belongs to nobody: then this throws.
  const path = `${folder}/${fileName}`
  if (await fs.exists(path)) await fs.unlink(path)
  return folder
}

/** Where a download of that name goes: the phone's common folder, or the app's own where that one refuses. */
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

/** Resolves when the file is written; rejects when it can't be had. */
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
