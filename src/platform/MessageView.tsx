/*
 * Renders a message's HTML in a web view that never navigates away by itself: `decide` hands web,
 * phone and mail links to `openUrl` and turns other addresses into push events.
 */
import type {StyleProp, ViewStyle} from 'react-native'
import {StyleSheet} from 'react-native'
import {WebView} from 'react-native-webview'
import {openUrl} from './links'
import {tellPushEvent} from './push'
import {useMessagePage} from './useMessagePage'

export type MessageViewProps = {
  messageId: string
  onLoadStarted?: () => void
  onLoadFinished?: () => void
  onLoadFailed?: () => void
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** One message of the push service's message centre. Links into the app are reported as push events of type "link". */
export const MessageView = ({style, testID, ...props}: MessageViewProps) => {
  const page = useMessagePage(props)

  const decide = (address: string) => {
    // Inline HTML itself loads under an `about:` address, so refusing it could leave the view
    // blank.
    if (address.startsWith('about:')) return true
    if (/^(https?|tel|mailto):/i.test(address)) openUrl(address).catch(() => undefined)
    else tellPushEvent({type: 'link', link: address})
    return false
  }
  // While `page` is undefined, an empty document loads. `onLoad` stays unset until then, so that
  // this isn't reported as a finished message.
  return (
    <WebView
      source={{html: page ?? ''}}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={request => decide(request.url)}
      onLoad={page === undefined ? undefined : props.onLoadFinished}
      style={[styles.page, style]}
      testID={testID}
    />
  )
}

const styles = StyleSheet.create({page: {flex: 1}})
