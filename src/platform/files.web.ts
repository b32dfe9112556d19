// A page has no folders: downloaded files stay with it until they are shared.
const files = new Map<string, Blob>()

/** Where the app keeps documents: an absolute path without a closing "/". */
export const documentsFolder = (): string => '/documents'

export const downloadsFolder = async (_fileName: string): Promise<string> => '/downloads'

export const removeFile = async (path: string): Promise<void> => {
  files.delete(path)
}

/** Resolves when the file is written; rejects when it can't be had. */
export const download = async (url: string, path: string): Promise<void> => {
  const response = await fetch(url)
  if (!response.ok) throw new Error(`The file's server answered ${response.status}`)
  files.set(path, await response.blob())
}

export const readFile = (path: string): Blob | undefined => files.get(path)
