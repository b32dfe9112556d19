import type {StyleProp, ViewStyle} from 'react-native'
import {StyleSheet, View} from 'react-native'
import {WebView} from 'react-native-webview'
import {openUrl} from './links'

export type WebPageProps = {
  /** Only http and https open; anything else leaves the view empty. */
  url: string | undefined
  userAgent?: string
  /** JavaScript that runs before the page's content loads. */
  script?: string
  /** For payments: no cache, no third-party cookies and no new windows. */
  isPrivate?: boolean
  /** Called with the URL of every page that the view opens. */
  onAddressChange?: (url: string) => void
  /** Called for links that are neither web pages nor phone numbers or email addresses. */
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
      // Passes every URL to `decide`. The library hands URLs outside this list to the system instead.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={request => decide(request.url)}
      onNavigationStateChange={state => onAddressChange?.(state.url)}
      cacheEnabled={!isPrivate}
      thirdPartyCookiesEnabled={!isPrivate}
      sharedCookiesEnabled={false}
      setSupportMultipleWindows={!isPrivate}
      mediaPlaybackRequiresUserAction
      androidLayerType={isPrivate ? 'hardware' : 'none'}
      // The value of "normal" on iOS. Android accepts only a number.
      decelerationRate={0.998}
      nestedScrollEnabled
    />
  )
}

const isWebPage = (url: string) => /^https?:\/\//i.test(url)

const styles = StyleSheet.create({page: {flex: 1}})
