/*
 * Shows one inbox message, chosen by the messageId in the route params, with a loader until the
 * message view reports an outcome.
 */
import {useEffect, useState} from 'react'
import {View} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {KXLoader} from '@/components/loader/KXLoader'
import {KXHeader} from '@/components/organisms/searchBar/KXHeader'
import {MessageView} from '@/platform/MessageView'
import type {ScreenProps} from '@/types/routes'
import {screenName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {pageStyles} from '../pageStyles'

export function InboxMessageDetailScreen({route}: ScreenProps<'inboxMessageDetailScreen'>) {
  // Starts as true so that the loader is there on the first render, before onLoadStarted fires.
  // MessageView stays mounted while loading because its callbacks are what end the loading state;
  // a failure ends it too, otherwise the loader would stay.
  const [isLoading, setIsLoading] = useState(true)
  // The empty dependency list reports the view once per mount, not again when loading toggles.
  useEffect(() => {
    GAManager.trackScreenView(screenName.MESSAGE_DETAIL)
  }, [])

  return (
    <SafeAreaView edges={['top']} style={pageStyles.page}>
      <KXHeader />
      <View style={pageStyles.page}>
        <MessageView
          messageId={route.params.messageId}
          onLoadStarted={() => setIsLoading(true)}
          onLoadFinished={() => setIsLoading(false)}
          onLoadFailed={() => setIsLoading(false)}
          testID="InboxMessageDetail:Message"
        />
        {isLoading && <KXLoader testID="InboxMessageDetail:Loader" />}
      </View>
    </SafeAreaView>
  )
}
