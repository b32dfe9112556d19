// A web page has no folders, so downloaded files stay in memory until they are shared.
const files = new Map<string, Blob>()

/** The app's documents folder: an absolute path without a trailing slash. */
export const documentsFolder = (): string => '/documents'

export const downloadsFolder = async (_fileName: string): Promise<string> => '/downloads'

export const removeFile = async (path: string): Promise<void> => {
  files.delete(path)
}

/** Resolves when the file is saved. Rejects if the download fails. */
export const download = async (url: string, path: string): Promise<void> => {
  const response = await fetch(url)
  if (!response.ok) throw new Error(`The file's server answered ${response.status}`)
  files.set(path, await response.blob())
}

export const readFile = (path: string): Blob | undefined => files.get(path)
