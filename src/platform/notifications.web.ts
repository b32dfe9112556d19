export type ForegroundOption = 'list' | 'banner' | 'badge' | 'sound'

/** iOS: how a notification shows while the app is in the foreground. A browser shows none. */
export const setForegroundPresentation = (_options: ForegroundOption[]): void => undefined

/** The number on the app's icon. A browser has none. */
export const setBadgeNumber = async (_count: number): Promise<void> => undefined
