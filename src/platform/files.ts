import {type Directory, File, Paths} from 'expo-file-system'

const toPath = (folder: Directory) =>
  decodeURI(folder.uri)
    .replace(/^file:\/\//, '')
    .replace(/\/$/, '')
const fileAt = (path: string) => new File(`file://${encodeURI(path).replace(/[?#]/g, encodeURIComponent)}`)

/** Where the app keeps documents: an absolute path without a closing "/". */
export const documentsFolder = (): string => toPath(Paths.document)

/** The app's own folder for downloads: Android lets no app write into the common one unasked. */
export const downloadsFolder = (): string => `${documentsFolder()}/downloads`

export const removeFile = async (path: string): Promise<void> => {
  const file = fileAt(path)
  if (file.exists) file.delete()
}

/** Resolves when the file is written; rejects when it can't be had. */
export const download = async (url: string, path: string): Promise<void> => {
  const file = fileAt(path)
  file.parentDirectory.create({intermediates: true, idempotent: true})
  await File.downloadFileAsync(url, file)
}
