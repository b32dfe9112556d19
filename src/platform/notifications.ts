import {setBadgeCountAsync, setNotificationHandler} from 'expo-notifications'

export type ForegroundOption = 'list' | 'banner' | 'badge' | 'sound'

/** iOS: how a notification shows while the app is in the foreground. */
export const setForegroundPresentation = (options: ForegroundOption[]): void =>
  setNotificationHandler({
    handleNotification: async () => ({
      shouldShowList: options.includes('list'),
      shouldShowBanner: options.includes('banner'),
      shouldSetBadge: options.includes('badge'),
      shouldPlaySound: options.includes('sound'),
    }),
  })

/** The number on the app's icon. May reject. */
export const setBadgeNumber = async (count: number): Promise<void> => {
  if (!(await setBadgeCountAsync(count))) throw new Error('The badge could not be set')
}
