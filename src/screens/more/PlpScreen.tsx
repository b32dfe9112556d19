import {SafeAreaView} from 'react-native-safe-area-context'
import {KXPlpSearchHeader} from '@/components/organisms/searchBar/KXPlpSearchHeader'
import {useSearchEntry} from '@/components/organisms/searchBar/useSearchEntry'
import {isAppZV} from '@/config/brand'
import {useOnFocus} from '@/hooks/useFocus'
import {reportScreen} from '@/hooks/useScreenView'
import type {ScreenProps} from '@/types/routes'
import {screenName} from '@/utils/analyticsNames'
import {PRODUCT_LISTING} from '@/utils/constants/catalogue'
import {useUnreadCount} from './inbox/useUnreadCount'
import {PlpIdleSearch} from './PlpIdleSearch'
import {pageStyles} from './pageStyles'
import {useOrderHistoryOnFocus} from './recentOrders/useOrderHistoryOnFocus'
import {useMoreLinks} from './useMoreLinks'
import {ZVMore} from './ZVMore'

/** The More tab's first screen. */
export function PlpScreen({route}: ScreenProps<'Plp'>) {
  const searchEntry = useSearchEntry({screen: PRODUCT_LISTING, ScreenNameComingFrom: screenName.MORE})
  const unreadCount = useUnreadCount()
  useOnFocus(() => reportScreen(screenName.MORE))
  useOrderHistoryOnFocus()
  useMoreLinks(route.params)

  return (
    <SafeAreaView edges={['top']} style={pageStyles.page}>
      <KXPlpSearchHeader {...searchEntry} showScanIcon testID="PlpScreen:Header" />
      {isAppZV() ? <ZVMore unreadCount={unreadCount} /> : <PlpIdleSearch unreadCount={unreadCount} />}
    </SafeAreaView>
  )
}
