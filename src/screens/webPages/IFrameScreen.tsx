import {type WebPageScreenProps, WebPageView} from './WebPageView'

/** The web page of a content banner, a menu entry or a hot button. */
export function IFrameScreen(props: WebPageScreenProps) {
  console.log('Web page:', props.route.params)
  return <WebPageView {...props} />
}
