export type PictureAccess = {host: string; apiKey: string}

let readAccess: () => PictureAccess = () => ({host: '', apiKey: ''})

/** Set when the app starts: returns the API's current host and key. */
export const setPictureAccess = (read: () => PictureAccess): void => {
  readAccess = read
}

const getOrigin = (url: string): string | undefined => {
  try {
    return new URL(url).origin
  } catch {
    return undefined
  }
}

/** The headers for an image request. The key is only sent to the API's own host. */
export const getPictureHeaders = (url: string): Record<string, string> | undefined => {
  const {host, apiKey} = readAccess()
  const origin = getOrigin(host)
  return apiKey && origin && getOrigin(url) === origin ? {'x-api-key': apiKey} : undefined
}
