/*
 * Serves several settings pages from one route. The `title` parameter is both the heading and the
 * key that selects the content, so the caller has to pass one of the three constants.
 */
import {ScrollView} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import type {ScreenProps} from '@/types/routes'
import {APP_SETTINGS, COMMUNICATIONS, PRIVACY_OPTIONS} from '@/utils/constants/account'
import {pageStyles} from '../pageStyles'
import {AppSettings} from './AppSettings'
import {CommunicationsSettings} from './CommunicationsSettings'
import {HeaderComponent} from './HeaderComponent'
import {PrivacyOptions} from './PrivacyOptions'

/** The settings page with the given title. */
export function AccountSubSettings({route}: ScreenProps<'SubSettings'>) {
  // The comparison is exact: with some other title the page has its heading but no content.
  const {title} = route.params
  return (
    <SafeAreaView edges={['top']} style={pageStyles.container}>
      <HeaderComponent title={title} />
      <ScrollView>
        {title === COMMUNICATIONS && <CommunicationsSettings />}
        {title === APP_SETTINGS && <AppSettings />}
        {title === PRIVACY_OPTIONS && <PrivacyOptions />}
      </ScrollView>
    </SafeAreaView>
  )
}
