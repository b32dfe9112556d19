/*
 * Wraps `KXAlert` as an alert with one button and no icon, turning the localization keys it is
 * given into texts.
 */
import {View} from 'react-native'
import {KXAlert} from '@/components/alerts/KXAlert'
import {getLocalizedString, type LocalizationKey} from '@/localization/localization'

type FinderAlertProps = {
  title: LocalizationKey
  subtitle: LocalizationKey
  button: LocalizationKey
  /**
   * Called by the single button. The component keeps no open state, so the caller has to stop
   * rendering it here.
   */
  onClose: () => void
  testID: string
}

/** Only for Zolvane. Kovex shows the store finder's alerts with `showApiErrorAlert`. */
export function FinderAlert({title, subtitle, button, onClose, testID}: FinderAlertProps) {
  return (
    <View testID={testID}>
      <KXAlert
        title={getLocalizedString(title)}
        subtitle={getLocalizedString(subtitle)}
        cancelBtnTitle={getLocalizedString(button)}
        cancelBtnClick={onClose}
        showIcon={false}
        showBothButton={false}
        showSingleButton
      />
    </View>
  )
}
