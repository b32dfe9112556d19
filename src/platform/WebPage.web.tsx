import {type SyntheticEvent, useState} from 'react'
import {ActivityIndicator, StyleSheet, View} from 'react-native'
import {openUrl} from './links'
import type {WebPageProps} from './WebPage'

/**
 * A web page inside the app, with a loading indicator until it has first loaded. Browsers give access only to pages of
 * the app's own origin: for others, the script doesn't run and no callback is called.
 */
export const WebPage = ({url, script, isPrivate, onAddressChange, onLink, style, testID}: WebPageProps) => {
  const [loadedUrl, setLoadedUrl] = useState<string>()
  if (!url || !isWebPage(url)) return <View style={[styles.page, style]} testID={testID} />

  const handleLoad = ({currentTarget: frame}: SyntheticEvent<HTMLIFrameElement>) => {
    setLoadedUrl(url)
    const page = getOwnPage(frame)
    if (!page) return
    if (script) runIn(page, script)
    page.document.addEventListener('click', event => {
      const address = (event.target as Element).closest?.('a')?.href
      if (!address || isWebPage(address) || address.startsWith('javascript:')) return
      event.preventDefault()
      if (/^(tel|mailto):/i.test(address)) openUrl(address).catch(() => undefined)
      else onLink?.(address)
    })
    onAddressChange?.(page.location.href)
  }
  return (
    <View style={[styles.page, style]} testID={testID}>
      <iframe
        key={url}
        src={url}
        title="Web page"
        // Without "allow-top-navigation" the page can't navigate the app's own window.
        sandbox={`allow-scripts allow-same-origin allow-forms${isPrivate ? '' : ' allow-popups'}`}
        style={frameStyle}
        onLoad={handleLoad}
      />
      {loadedUrl !== url && <ActivityIndicator style={styles.loader} />}
    </View>
  )
}

const isWebPage = (url: string) => /^https?:\/\//i.test(url)

/** The window of the page in the frame. Undefined if the page has another origin. */
const getOwnPage = (frame: HTMLIFrameElement): Window | undefined => {
  const page = frame.contentWindow
  try {
    return page?.location.href && page.location.href !== 'about:blank' ? page : undefined
  } catch {
    return undefined
  }
}

const runIn = (page: Window, script: string) => {
  const element = page.document.createElement('script')
  element.textContent = script
  page.document.head.append(element)
}

const frameStyle = {flex: 1, width: '100%', border: 'none'} as const
const styles = StyleSheet.create({page: {flex: 1}, loader: {...StyleSheet.absoluteFill}})
