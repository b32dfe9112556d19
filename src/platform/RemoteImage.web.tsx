import {useEffect, useEffectEvent, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {getPictureHeaders} from './pictureAccess'
import type {RemoteImageProps as PhoneImageProps} from './RemoteImage'

export type RemoteImageProps = PhoneImageProps

const mostPictures = 300
const longestWait = 250
const mostInOneTurn = 8

type Picture = {answer: Promise<string>; address?: string}

/** The fetched images by URL, least recently used first. They are fetched because an `img` can't send headers. */
const pictures = new Map<string, Picture>()

const fetchPicture = async (url: string, headers: Record<string, string>): Promise<string> => {
  const response = await fetch(url, {headers})
  if (!response.ok) throw new Error(`The picture's server answered ${response.status}`)
  return URL.createObjectURL(await response.blob())
}

const forget = (url: string) => {
  const picture = pictures.get(url)
  pictures.delete(url)
  picture?.answer.then(URL.revokeObjectURL, () => undefined)
}

const startPicture = (url: string, headers: Record<string, string>): Picture => {
  const picture: Picture = {answer: fetchPicture(url, headers)}
  picture.answer.then(
    address => {
      picture.address = address
    },
    () => pictures.delete(url),
  )
  return picture
}

const getPicture = (url: string, headers: Record<string, string>): Promise<string> => {
  const picture = pictures.get(url) ?? startPicture(url, headers)
  pictures.delete(url)
  pictures.set(url, picture)
  if (pictures.size > mostPictures) forget(pictures.keys().next().value as string)
  return picture.answer
}

const waiting = new Set<() => void>()
let isTurnAsked = false

const askTurn = () => {
  if (isTurnAsked || waiting.size === 0) return
  isTurnAsked = true
  if (typeof requestIdleCallback === 'undefined') setTimeout(takeTurn)
  else requestIdleCallback(takeTurn, {timeout: longestWait})
}

const takeTurn = (spareTime?: IdleDeadline) => {
  for (const start of [...waiting].slice(0, spareTime?.didTimeout ? 1 : mostInOneTurn)) {
    waiting.delete(start)
    start()
  }
  isTurnAsked = false
  askTurn()
}

/**
 * An image costs a browser as much as rendering the tile around it. So images load while the browser is idle, and one
 * that is scrolled away before its turn is never fetched. Returns the function that removes it from the queue.
 */
const inTurn = (start: () => void) => {
  waiting.add(start)
  askTurn()
  return () => waiting.delete(start)
}

/** A cached image from a server. Requests to the API's host get the API key as a header. */
export const RemoteImage = ({
  source,
  alt = '',
  accessibilityLabel = alt,
  contentFit = 'cover',
  contentPosition = 'center',
  draggable,
  recyclingKey,
  style,
  testID,
  onLoad,
  onError,
}: RemoteImageProps) => {
  const url = source?.uri || undefined
  const apiKey = url && getPictureHeaders(url)?.['x-api-key']
  const [fetched, setFetched] = useState<{url: string; address: string}>()
  const reportError = useEffectEvent((error: Error) => onError?.({error: error.message}))

  useEffect(() => {
    if (!url || !apiKey) return
    let isCurrent = true
    const leaveQueue = inTurn(() =>
      getPicture(url, {'x-api-key': apiKey}).then(
        address => isCurrent && setFetched({url, address}),
        error => isCurrent && reportError(error),
      ),
    )
    return () => {
      isCurrent = false
      leaveQueue()
    }
  }, [url, apiKey])

  // A cached image shows on the first render.
  const address = apiKey ? (fetched?.url === url ? fetched?.address : pictures.get(url)?.address) : url
  return (
    <View style={[styles.frame, style]} testID={testID}>
      {address && (
        <img
          key={recyclingKey}
          alt={accessibilityLabel}
          src={address}
          draggable={draggable}
          loading={apiKey ? undefined : 'lazy'}
          style={{...picture, objectFit: contentFit, objectPosition: contentPosition}}
          onLoad={onLoad}
          onError={() => onError?.({error: 'The picture can’t be shown'})}
        />
      )}
    </View>
  )
}

const picture = {position: 'absolute', width: '100%', height: '100%'} as const

const styles = StyleSheet.create({frame: {overflow: 'hidden'}})
