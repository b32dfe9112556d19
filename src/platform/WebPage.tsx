import type {StyleProp, ViewStyle} from 'react-native'
import {StyleSheet, View} from 'react-native'
import {WebView} from 'react-native-webview'
import {openUrl} from './links'

export type WebPageProps = {
  /** Only http and https open; anything else leaves the view empty. */
  url: string | undefined
  userAgent?: string
  /** Runs before the page's content. */
  script?: string
  /** For payments: nothing is cached or shared with other sites, and no page opens a window of its own. */
  isPrivate?: boolean
  /** The address of every page that the view comes to. */
  onAddressChange?: (url: string) => void
  /** A link of the page that is neither a web page nor a phone number or mail address. */
  onLink?: (url: string) => void
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** A web page inside the app, with a loading indicator until it has first loaded. */
export const WebPage = (props: WebPageProps) => {
  const {url, userAgent, script, isPrivate = false, onAddressChange, onLink, style, testID} = props
  if (!url || !isWebPage(url)) return <View style={[styles.page, style]} testID={testID} />

  const decide = (address: string) => {
    if (isWebPage(address) || address.startsWith('about:')) return true
    if (/^(tel|mailto):/i.test(address)) openUrl(address).catch(() => undefined)
    else onLink?.(address)
    return false
  }
  return (
    <WebView
      source={{uri: url}}
      style={[styles.page, style]}
      testID={testID}
      userAgent={userAgent}
      injectedJavaScriptBeforeContentLoaded={script}
      javaScriptEnabled
      domStorageEnabled
      startInLoadingState
      // Every address goes through `decide`; the library's own list would hand the others to the system.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={request => decide(request.url)}
      onNavigationStateChange={state => onAddressChange?.(state.url)}
      cacheEnabled={!isPrivate}
      thirdPartyCookiesEnabled={!isPrivate}
      sharedCookiesEnabled={false}
      setSupportMultipleWindows={!isPrivate}
      mediaPlaybackRequiresUserAction
      androidLayerType={isPrivate ? 'hardware' : 'none'}
      // What iOS calls "normal": Android takes the number only.
      decelerationRate={0.998}
      nestedScrollEnabled
    />
  )
}

const isWebPage = (url: string) => /^https?:\/\//i.test(url)

const styles = StyleSheet.create({page: {flex: 1}})
