import {getLocalizedString} from '@/localization/localization'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {showAlert} from '@/platform/alert'
import {openUrl} from '@/platform/links'
import {log} from '@/platform/log'
import {LATER, UPDATE, UPDATE_NOW} from './constants/upgrade'

const logPress = () => log('OK Pressed')

export const showSingleButtonAlert = (title: string, message: string, buttonText: string) =>
  showAlert({title, message, buttons: [{text: buttonText, onPress: logPress}]})

/** A message that isn't a string, such as a server's error object, is left out. */
export const showErrorAlert = (message?: unknown) =>
  showSingleButtonAlert(
    getLocalizedString('error.title'),
    typeof message === 'string' ? message : '',
    getLocalizedString('error.okBtnTitle'),
  )

/** Shown by the normalizers for status 500 and above. */
export const displayGenericErrorIfRequired = () => showErrorAlert(getLocalizedString('error.message'))

export const showTwoButtonAlert = (
  title: string,
  message: string,
  firstText: string,
  secondText: string,
  onFirstPress?: () => void,
) => showAlert({title, message, buttons: [{text: firstText, onPress: onFirstPress}, {text: secondText}]})

/** Note the order: the callback of the second button comes before that of the first. */
export const showTwoHorizontalButtonAlert = (
  title: string,
  message: string,
  firstText: string,
  secondText: string,
  onSecondPress?: () => void,
  onFirstPress?: () => void,
  isSecondPlain = true,
) =>
  showAlert({
    title,
    message,
    buttons: [
      {text: firstText, onPress: onFirstPress},
      {text: secondText, onPress: onSecondPress, style: isSecondPlain ? 'default' : 'destructive'},
    ],
  })

/** The stored flag prevents further alerts until this one is closed. */
export const showNetworkOutageErrorAlert = () => {
  LocalStorage.saveItem(StorageKeys.IS_NO_NETWORK_ALERT_DISPLAYED, true)
  showAlert({
    title: '',
    message: getLocalizedString('networkOutage.message'),
    buttons: [
      {
        text: getLocalizedString('networkOutage.btnTitle'),
        onPress: () => LocalStorage.saveItem(StorageKeys.IS_NO_NETWORK_ALERT_DISPLAYED, false),
      },
    ],
  })
}

export type UpgradeTexts = {
  FORCE_UPGRADE_TITLE?: string
  FORCE_UPGRADE_MESSAGE?: string
  UPDATE_TITLE?: string
  UPDATE_MESSAGE?: string
}

/** Neither alert closes without pressing a button. The store URL comes from the configuration and opens unchanged. */
export const showUpgradeAppAlert = (
  isMandatory: boolean,
  texts: UpgradeTexts | null | undefined,
  storeUrl: string,
) => {
  const openStore = () => {
    openUrl(storeUrl).catch(() => undefined)
  }
  showAlert(
    isMandatory
      ? {
          title: texts?.FORCE_UPGRADE_TITLE,
          message: texts?.FORCE_UPGRADE_MESSAGE,
          buttons: [{text: UPDATE_NOW, onPress: openStore}],
        }
      : {
          title: texts?.UPDATE_TITLE,
          message: texts?.UPDATE_MESSAGE,
          buttons: [{text: LATER}, {text: UPDATE, onPress: openStore}],
        },
  )
}
