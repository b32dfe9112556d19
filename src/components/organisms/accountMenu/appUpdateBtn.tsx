import {isIOS} from '@/config/device'
import {canOpenUrl, openUrl} from '@/platform/links'
import {log} from '@/platform/log'
import {
  ANDROID_APP_STORE_URL,
  ANDROID_APP_URL,
  IOS_APP_STORE_URL,
  IOS_APP_URL,
} from '@/utils/constants/upgrade'
import {MenuRow} from './MenuRow'

const openAppStore = async () => {
  const [storeApp, webPage] = isIOS()
    ? [IOS_APP_STORE_URL, IOS_APP_URL]
    : [ANDROID_APP_STORE_URL, ANDROID_APP_URL]
  try {
    await openUrl((await canOpenUrl(storeApp)) ? storeApp : webPage)
  } catch (error) {
    log('An error occurred trying to open the app store:', error)
  }
}

/** The row that opens the app's page in the app store. Rendered below the rows of another section. */
export const appUpdateBtn = ({showDivider = true} = {}) => (
  <MenuRow text="App Store" hasRuleAbove={showDivider} onPress={openAppStore} sectionId="AppUpdate" />
)
