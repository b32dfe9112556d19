import type {ScreenProps} from '@/types/routes'
import {WebPageView} from './WebPageView'

export const webViewScreenSafeAreaContainerTestId = 'WebViewScreen:SafeAreaContainer'
export const webViewScreenWebViewComponentTestId = 'WebViewScreen:WebViewComponent'

/** For legal pages, and for the links of sponsored banners and promotions. */
export function WebViewScreen(props: ScreenProps<'WebView'>) {
  return (
    <WebPageView
      {...props}
      testID={webViewScreenSafeAreaContainerTestId}
      pageTestID={webViewScreenWebViewComponentTestId}
    />
  )
}
