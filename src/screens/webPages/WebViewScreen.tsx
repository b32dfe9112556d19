import type {ScreenProps} from '@/types/routes'
import {WebPageView} from './WebPageView'

export const webViewScreenSafeAreaContainerTestId = 'WebViewScreen:SafeAreaContainer'
export const webViewScreenWebViewComponentTestId = 'WebViewScreen:WebViewComponent'

/** Legal pages, and what sponsored banners and promotions link to. */
export function WebViewScreen(props: ScreenProps<'WebView'>) {
  return (
    <WebPageView
      {...props}
      testID={webViewScreenSafeAreaContainerTestId}
      pageTestID={webViewScreenWebViewComponentTestId}
    />
  )
}
