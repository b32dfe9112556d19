import {download, removeFile} from '@/platform/files'

export const PDF_EXT = '.pdf'

/** Checked because the path contains text from the server, and an existing file at the path is deleted. */
const isDirectChild = (folder: string, filePath: string) => {
  const parent = folder.endsWith('/') ? folder : `${folder}/`
  const name = filePath.slice(parent.length)
  return filePath.startsWith(parent) && !['', '.', '..'].includes(name) && !/[/\\]/.test(name)
}

/** Enough for a large file on a slow connection. A download that takes longer has stalled. */
const downloadTimeLimit = 120_000

/** Downloads the URL to the path, and replaces an existing file there. */
export const downloadFile = async (folder: string, filePath: string, url: string) => {
  if (!isDirectChild(folder, filePath)) throw new Error('The file lies outside the download folder')
  await removeFile(filePath)
  let timer: ReturnType<typeof setTimeout> | undefined
  const timeOut = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error('The download takes too long')), downloadTimeLimit)
  })
  await Promise.race([download(url, filePath), timeOut]).finally(() => clearTimeout(timer))
}
