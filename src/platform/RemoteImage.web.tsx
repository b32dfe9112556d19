import {Image, type ImageProps} from 'expo-image'
import {useEffect, useEffectEvent, useState} from 'react'
import {getPictureHeaders} from './pictureAccess'

export type RemoteImageProps = Omit<ImageProps, 'source'> & {source?: {uri?: string | null} | number}

const mostPictures = 300

/** Fetched pictures by address, the longest unused first; a browser sends headers with no picture of its own. */
const pictures = new Map<string, Promise<string>>()

const fetchPicture = async (url: string, headers: Record<string, string>): Promise<string> => {
  const response = await fetch(url, {headers})
  if (!response.ok) throw new Error(`The picture's server answered ${response.status}`)
  return URL.createObjectURL(await response.blob())
}

const forget = (url: string) => {
  const picture = pictures.get(url)
  pictures.delete(url)
  picture?.then(URL.revokeObjectURL, () => undefined)
}

const getPicture = (url: string, headers: Record<string, string>): Promise<string> => {
  const picture = pictures.get(url) ?? fetchPicture(url, headers)
  pictures.delete(url)
  pictures.set(url, picture)
  picture.catch(() => pictures.delete(url))
  if (pictures.size > mostPictures) forget(pictures.keys().next().value as string)
  return picture
}

/** A picture from a server, kept by the rules of its answer. It adds the API's key where the API is asked. */
export const RemoteImage = ({source, alt = '', accessibilityLabel = alt, ...props}: RemoteImageProps) => {
  const url = (typeof source === 'object' && source.uri) || undefined
  const apiKey = url && getPictureHeaders(url)?.['x-api-key']
  const [fetched, setFetched] = useState<{url: string; picture: string}>()
  const reportError = useEffectEvent((error: Error) => props.onError?.({error: error.message}))

  useEffect(() => {
    if (!url || !apiKey) return
    let isCurrent = true
    getPicture(url, {'x-api-key': apiKey}).then(
      picture => isCurrent && setFetched({url, picture}),
      error => isCurrent && reportError(error),
    )
    return () => {
      isCurrent = false
    }
  }, [url, apiKey])

  if (typeof source === 'number')
    return <Image {...props} accessibilityLabel={accessibilityLabel} source={source} />
  const shown = apiKey ? (fetched?.url === url ? fetched?.picture : undefined) : url
  return <Image {...props} accessibilityLabel={accessibilityLabel} source={shown} />
}
