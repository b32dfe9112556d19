import {addStackScreenIfNotVisited} from '@/components/organisms/onboardingFlow/onboardingFlow'
import {isAndroid, isIOS} from '@/config/device'
import {StorageKeys} from '@/localStorage/constants'
import {logFailure} from '@/localStorage/credentials'
import {LocalStorage} from '@/localStorage/kxStorage'
import {clearCredentialsOfSession, isAppOpenedFirstTime, isUserAlreadyLoggedIn} from '@/localStorage/session'
import {getAppState} from '@/platform/appState'
import {buildSettings} from '@/platform/buildSettings'
import {afterStart} from '@/platform/idle'
import {log} from '@/platform/log'
import {permissions} from '@/platform/permissions'
import {onPinningFailure, pinHosts} from '@/platform/pinning'
import {remoteConfig} from '@/platform/remoteConfig'
import {tagManager} from '@/platform/tagManager'
import {Crashlytics} from '@/utils/Crashlytics'
import {EpsilonEvents, sendEventToEpsilon} from '@/utils/epsilon'
import {GAManager} from '@/utils/GAManager'
import {becomeActive} from './appReturns'
import {isRemoteConfigDownloaded} from './remoteConfiguration'

const HOME_SCREEN = 'homeKovex'
const APP_LAUNCH = 'AppLaunch'

/** Pins the public keys of two hosts, which the remote configuration names. Without it nothing is pinned. */
export const initializeSSLCertification = async () => {
  try {
    await remoteConfig.fetchAndActivate()
  } catch (error) {
    log('Remote config exception:', error)
    return
  }
  const {getText} = remoteConfig
  pinHosts({
    [getText('HOST_NAME')]: {
      includeSubdomains: true,
      publicKeyHashes: [getText('SSL_PUBLIC_KEY'), getText('SSL_PUBLIC_BACKUP_KEY')],
    },
    [getText('HOST_NAME_CBS')]: {
      includeSubdomains: true,
      publicKeyHashes: [getText('SSL_PUBLIC_KEY_CBS'), getText('SSL_BACKUP_KEY_CBS')],
    },
  }).catch(error => log('SSL Pinning initializing error:', error))
  onPinningFailure(host => log('SSL Pinning Error, Invalid PIN for domain:', host))
}

const askForTracking = () =>
  permissions.tracking.request().then(
    status => log('ATT Permission Status:', status),
    error => log('ATT Permission Error:', error),
  )

export const trackAnalyticsEvents = () => {
  GAManager.trackScreenView(HOME_SCREEN)
  GAManager.trackEvent(APP_LAUNCH)
  Crashlytics.addLog(APP_LAUNCH)
}

type Steps = {fetchConfiguration: () => void; watchReturns: () => void}

/** Runs once, when the app starts. */
export const initializeAppSetUp = async ({fetchConfiguration, watchReturns}: Steps) => {
  addStackScreenIfNotVisited(true)
  if (isIOS()) askForTracking()
  tagManager.initialise({
    account: 'zolvane',
    profile: 'kovex-app',
    environment: 'prod',
    dispatchers: ['TagManagement', 'RemoteCommands'],
    collectors: ['AppData', 'DeviceData', 'Lifecycle', 'Connectivity'],
    visitorServiceEnabled: false,
    dataSource: buildSettings.tagManagerDataSource[isAndroid() ? 'android' : 'ios'],
  })
  tagManager.trackView(APP_LAUNCH, {screen_category: HOME_SCREEN})

  // The last run may have ended while the alert was open.
  LocalStorage.removeItem(StorageKeys.IS_NO_NETWORK_ALERT_DISPLAYED)
  // A guest's store is kept only until the next start.
  if (!isUserAlreadyLoggedIn()) {
    LocalStorage.removeItem(StorageKeys.USER_STORE)
    LocalStorage.removeItem(StorageKeys.STORE_ID)
    // The iOS keychain survives an uninstall, so a new install may still find the last shopper's tokens.
    clearCredentialsOfSession().catch(logFailure('Credentials left from an earlier session:'))
  }
  // A logout removes most of the stored configuration.
  const isMirrorKept = LocalStorage.getItem(StorageKeys.BASE_URL_KEY) !== null
  const isConfigured = isRemoteConfigDownloaded() && isMirrorKept
  // No change event is sent if the app is already active when it starts.
  if (getAppState() === 'active') {
    becomeActive(isConfigured ? () => afterStart.then(fetchConfiguration) : fetchConfiguration)
  } else if (!isConfigured) {
    fetchConfiguration()
  }
  watchReturns()

  trackAnalyticsEvents()
  if (isAppOpenedFirstTime()) sendEventToEpsilon(EpsilonEvents.FirstOpen)
  sendEventToEpsilon(EpsilonEvents.AppOpen)
}
