/*
 * Opens the system settings without making callers wait; a failure is only logged.
 */
import {openAppSettings} from '@/platform/links'
import {log} from '@/platform/log'

export const openSystemSettings = () => {
  openAppSettings().catch(error => log('System settings not opened:', error))
}
