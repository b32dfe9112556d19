import {useEffect, useRef} from 'react'
import {StyleSheet, View} from 'react-native'
import type {MessageViewProps} from './MessageView'
import {tellPushEvent} from './push'
import {useMessagePage} from './useMessagePage'

/** One message of the push service's message centre. Links into the app are reported as push events of type "link". */
export const MessageView = ({style, testID, ...props}: MessageViewProps) => {
  const page = useMessagePage(props)
  const frame = useRef<HTMLIFrameElement>(null)

  useEffect(() => {
    const handleMessage = ({source, data}: MessageEvent) => {
      const isFromPage = source !== null && source === frame.current?.contentWindow
      if (isFromPage && typeof data?.link === 'string') tellPushEvent({type: 'link', link: data.link})
    }
    window.addEventListener('message', handleMessage)
    return () => window.removeEventListener('message', handleMessage)
  }, [])

  return (
    <View style={[styles.page, style]} testID={testID}>
      {page !== undefined && (
        <iframe
          ref={frame}
          title="Message"
          srcDoc={tellLinks + page}
          // Without "allow-same-origin" the message has no access to the app's page and storage.
          sandbox="allow-scripts allow-popups"
          style={frameStyle}
          onLoad={props.onLoadFinished}
        />
      )}
    </View>
  )
}

// Web pages open in a new tab. Links into the app are posted to its window.
const tellLinks = `<!doctype html><base target="_blank"><script>
addEventListener('click', event => {
  const link = event.target.closest && event.target.closest('a')
  if (!link || /^(https?|tel|mailto):/i.test(link.href)) return
  event.preventDefault()
  parent.postMessage({link: link.href}, '*')
})
</script>`

const frameStyle = {flex: 1, width: '100%', border: 'none'} as const
const styles = StyleSheet.create({page: {flex: 1}})
