export type PictureAccess = {host: string; apiKey: string}

let readAccess: () => PictureAccess = () => ({host: '', apiKey: ''})

/** Handed in at start-up: where the API is (its base address) and its key, as they are at each picture. */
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

/** The request headers of a picture: the key goes to the API's own host only. */
export const getPictureHeaders = (url: string): Record<string, string> | undefined => {
  const {host, apiKey} = readAccess()
  const origin = getOrigin(host)
  return apiKey && origin && getOrigin(url) === origin ? {'x-api-key': apiKey} : undefined
}
