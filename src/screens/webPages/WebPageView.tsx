/*
 * Shows a web page under a header, with the app's script and user agent. The page is mounted only
 * once the user agent is known, so that it doesn't start with one and reload with another. Links
 * from the page come back through `onLink`, and those that begin with the app's own scheme are
 * routed inside the app.
 */
import {StyleSheet} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {KXProfileHeader} from '@/components/headers/KXProfileHeader'
import {Core, readColor} from '@/components/tokens/colors'
import {getWebviewJS} from '@/config/configuration'
import {useStored} from '@/hooks/useStored'
import {WebPage} from '@/platform/WebPage'
import type {ScreenProps} from '@/types/routes'
import {appSchema} from '@/utils/appLinks'
import {navigateToPage} from '@/utils/linkRouter'
import {useWebUserAgent} from './useWebUserAgent'

type WebPageViewProps = ScreenProps<'WebView'> & {testID?: string; pageTestID?: string}

/** A web page with a title and a close button. */
export function WebPageView({route, navigation, testID, pageTestID}: WebPageViewProps) {
  const {title, url} = route.params ?? {}
  // `??` covers a script that isn't there, so `WebPage` gets a string in either case.
  const script = useStored(getWebviewJS) ?? '{}'
  const userAgent = useWebUserAgent()
  const openAppLink = (link: string) => {
    if (link.startsWith(appSchema)) navigateToPage(link, {source: navigation})
  }

  return (
    <SafeAreaView edges={['top']} style={styles.screen} testID={testID}>
      <KXProfileHeader
        showCrossIcon
        showDivider
        middleTitle={title}
        onLeftTitlePress={() => navigation.pop()}
      />
      {userAgent && (
        <WebPage url={url} script={script} userAgent={userAgent} onLink={openAppLink} testID={pageTestID} />
      )}
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: readColor(Core.white)}})
