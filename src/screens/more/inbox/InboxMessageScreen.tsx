/*
 * Frames the message centre as a screen: it reports the screen view and puts the header above the
 * list. Fetching and list state live in MessageCenter.
 */
import {SafeAreaView} from 'react-native-safe-area-context'
import {KXHeader} from '@/components/organisms/searchBar/KXHeader'
import {useScreenView} from '@/hooks/useScreenView'
import {screenName} from '@/utils/analyticsNames'
import {pageStyles} from '../pageStyles'
import {MessageCenter} from './MessageCenter'

export function InboxMessageScreen() {
  useScreenView(screenName.MESSAGE_INBOX)
  return (
    <SafeAreaView edges={['top']} style={pageStyles.page}>
      <KXHeader />
      <MessageCenter />
    </SafeAreaView>
  )
}
