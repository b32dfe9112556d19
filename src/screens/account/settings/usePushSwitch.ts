/*
 * Keeps the push switch in step with the system permission and the shopper's choice. A request, a
 * check and a switch-off all end in keep, which stores the status and sets the switch; a granted
 * answer then also enables push. A check or request that fails is logged, and the switch stays as
 * it is.
 */
import {useState} from 'react'
import {useOnFocus} from '@/hooks/useFocus'
import {useOnForeground} from '@/hooks/useOnForeground'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {log} from '@/platform/log'
import {permissions} from '@/platform/permissions'
import {buttonName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {
  disableNotificationIfEnabled,
  enableNotificationIfNotEnabled,
  notificationStates,
} from '@/utils/pushNotifications'
import {openSystemSettings} from './openSystemSettings'

const logFailedCheck = (error: unknown) => log('Error in checking Notification:', error)

/** Reads the system's permission on focus and when the app becomes active, which can turn the switch on again. */
export const usePushSwitch = () => {
  const [notificationEnabled, setNotificationEnabled] = useState(false)

  // Any status other than GRANTED shows as switched off, but it is stored as it came.
  const keep = (status: string) => {
    LocalStorage.saveItem(StorageKeys.PUSH_NOTIFICATIONS, status)
    setNotificationEnabled(status === notificationStates.GRANTED)
  }

  // The settings open only after a refused request, because followPermission passes nothing but
  // GRANTED to this function. A mere check therefore never takes the shopper out of the app.
  const applyAnswer = (status: string) => {
    GAManager.trackButtonClick(buttonName.PUSH_NOTIFICATION_ENABLED)
    keep(status)
    if (status === notificationStates.GRANTED) enableNotificationIfNotEnabled()
    else openSystemSettings()
  }

  const turnOn = () => permissions.notifications.request().then(applyAnswer)

  const turnOff = () => {
    GAManager.trackButtonClick(buttonName.PUSH_NOTIFICATION_DISABLED)
    // Only the app's own record changes with this status; the system permission is not withdrawn.
    keep(notificationStates.UNDEFINED)
    disableNotificationIfEnabled()
  }

  const followPermission = async () => {
    const status = await permissions.notifications.check()
    // Only checked: on Android every permission request pauses the app, and its return would start the next check.
    if (status === notificationStates.GRANTED) applyAnswer(status)
    else keep(status)
  }

  useOnFocus(() => {
    followPermission().catch(logFailedCheck)
  })
  useOnForeground(() => followPermission().catch(logFailedCheck))

  return {
    notificationEnabled,
    onToggleNotification: () => (notificationEnabled ? turnOff() : turnOn().catch(logFailedCheck)),
  }
}
