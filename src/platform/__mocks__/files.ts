/*
 * Simulates downloads by noting each URL under its path in `device.files`; nothing is written to
 * disk.
 */
import {device} from './device'

export const documentsFolder = () => '/documents'
export const downloadsFolder = async (_fileName: string) => '/downloads'

export const removeFile = async (path: string) => {
  device.files.delete(path)
}

export const download = async (url: string, path: string) => {
  // Checked before the fetch, so the old file must be removed first.
  if (device.files.has(path)) throw new Error('There is a file already')
  const response = await fetch(url)
  if (!response.ok) throw new Error(`The file's server answered ${response.status}`)
  device.files.set(path, url)
}
