import type {AlertContent} from '../alert'
import type {AppStateName} from '../appState'
import type {BiometricAnswer, BiometricKind} from '../biometrics'
import type {DatePickerProps} from '../DatePicker'
import type {Position} from '../location'
import type {PermissionName, PermissionStatus} from '../permissions'
import type {InboxMessage, PushEvent} from '../push'
import type {Region} from '../StreetMap'
import type {System} from '../system'

export type ShownAlert = AlertContent & {isOpen: boolean}
export type Sent = {name: string; data: Record<string, unknown>}

const newDevice = () => ({
  system: 'ios' as System,
  appVersion: '1.0.0' as string | undefined,
  buildVersion: '1' as string | undefined,
  isConnected: true as boolean | null,
  appState: 'active' as AppStateName,

  /** The contents of `LocalStorage` (`store`) and of the credential record (`secrets`). */
  store: new Map<string, string>(),
  secrets: new Map<string, string>(),

  /** Every alert that was shown, oldest first. */
  alerts: [] as ShownAlert[],

  permissions: {camera: 'denied', location: 'denied', notifications: 'denied', tracking: 'denied'} as Record<
    PermissionName,
    PermissionStatus
  >,
  /** How the shopper answers a permission request. */
  permissionAnswers: {
    camera: 'granted',
    location: 'granted',
    notifications: 'granted',
    tracking: 'granted',
  } as Record<PermissionName, PermissionStatus>,
  /** `undefined` if the position can't be determined. */
  position: {latitude: 36.3, longitude: -86.62} as Position | undefined,
  /** How often the system has offered to turn on location. */
  locationOffers: 0,
  biometrics: {
    kinds: [] as BiometricKind[],
    isEnrolled: false,
    answer: 'success' as BiometricAnswer,
  },

  /** The date dialog that is open (Android). */
  dateDialog: undefined as DatePickerProps | undefined,
  /** The regions that the map was moved to, oldest first. */
  mapMoves: [] as Region[],

  launchUrl: null as string | null,
  /** URLs opened outside the app, and where. */
  openedUrls: [] as {url: string; in: 'system' | 'browser' | 'settings'}[],
  /** Whether the system can open a URL. */
  canOpenUrl: (_url: string): boolean => true,
  shared: [] as {message?: string; url?: string; title?: string}[],
  /** The URL of each downloaded file by its path. */
  files: new Map<string, string>(),

  advertisingId: '11111111-2222-4333-8444-555555555555',
  vendorId: 'vendor-id',
  appSetId: 'app-set-id',
  webUserAgent: 'Test browser',
  country: 'US',

  /** The values on the server, as strings. `false` makes every fetch fail. */
  remoteConfig: {} as Record<string, string> | false,
  activeConfig: {} as Record<string, string>,

  // What the app has sent
  events: [] as Sent[],
  crashLog: {lines: [] as string[], attributes: {} as Record<string, string>, errors: [] as unknown[]},
  traces: [] as {name: string; metrics: Record<string, number>; isStopped: boolean}[],
  tags: [] as (Sent & {kind: 'view' | 'event'})[],
  pinnedHosts: undefined as Record<string, unknown> | undefined,

  push: {
    /** What `push.start` resolves with. "fail" makes it reject. */
    start: true as boolean | 'fail',
    areNotificationsOn: false,
    opensMessagesItself: true,
    contact: null as string | null,
    badge: 0,
    /** `false` makes each call of the message centre fail. */
    messages: [] as InboxMessage[] | false,
  },
})

/** The simulated phone: tests set its state beforehand and check it afterwards. */
export const device = newDevice()

const listeners = {
  reachability: new Set<(isConnected: boolean | null) => void>(),
  appState: new Set<(state: AppStateName) => void>(),
  url: new Set<(url: string) => void>(),
  push: new Set<(event: PushEvent) => void>(),
}

const listen =
  <Value>(group: Set<(value: Value) => void>) =>
  (listener: (value: Value) => void) => {
    group.add(listener)
    return () => {
      group.delete(listener)
    }
  }

export const listenTo = {
  reachability: listen(listeners.reachability),
  appState: listen(listeners.appState),
  url: listen(listeners.url),
  push: listen(listeners.push),
}

/** Resets the phone: nothing is stored or shown, and no listener is left. */
export const resetDevice = () => {
  Object.assign(device, newDevice())
  for (const group of Object.values(listeners)) group.clear()
}

export const setConnected = (isConnected: boolean | null) => {
  device.isConnected = isConnected
  for (const listener of [...listeners.reachability]) listener(isConnected)
}

export const setAppState = (state: AppStateName) => {
  device.appState = state
  for (const listener of [...listeners.appState]) listener(state)
}

/** Simulates a link that opens while the app is running. */
export const sendUrl = (url: string) => {
  for (const listener of [...listeners.url]) listener(url)
}

/** Simulates an event of the push service. */
export const sendPush = (event: PushEvent) => {
  for (const listener of [...listeners.push]) listener(event)
}

/** The alert on top, if one is open. */
export const openAlert = (): ShownAlert | undefined => device.alerts.findLast(alert => alert.isOpen)

/** Presses a button of the alert on top. Throws if it has no button with this text. */
export const pressAlertButton = (text: string) => {
  const alert = openAlert()
  const button = (alert?.buttons ?? [{text: 'OK', onPress: undefined}]).find(other => other.text === text)
  if (!alert || !button) throw new Error(`No open alert has the button "${text}"`)
  alert.isOpen = false
  button.onPress?.()
}
