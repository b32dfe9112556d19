import {log} from '@/platform/log'
import type {ScreenProps} from '@/types/routes'
import {WebPageView} from './WebPageView'

/** The web page of a content banner, a menu entry or a hot button. */
export function IFrameScreen(props: ScreenProps<'iFrameScreen'>) {
  log('Web page:', props.route.params)
  return <WebPageView {...props} />
}
