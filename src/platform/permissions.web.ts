import {whilePromptOpen} from './appState'
import {getBrowserDevice} from './browserDevice'
import type {Permission, PermissionName, PermissionStatus} from './permissions'

const fromBrowser: Record<string, PermissionStatus> = {
  granted: 'granted',
  prompt: 'denied',
  default: 'denied',
  denied: 'blocked',
}

const query = async (name: string): Promise<PermissionStatus> => {
  const {state} = await window.navigator.permissions.query({name: name as PermissionName & 'notifications'})
  return fromBrowser[state]
}

const askForCamera = async (): Promise<PermissionStatus> => {
  try {
    const stream = await window.navigator.mediaDevices.getUserMedia({video: true})
    for (const track of stream.getTracks()) track.stop()
    return 'granted'
  } catch (error) {
    // Without a camera, or with a busy one, nobody has refused: the scanner still takes typed codes.
    return (error as Error).name === 'NotAllowedError' ? query('camera') : 'granted'
  }
}

const askForLocation = (): Promise<PermissionStatus> =>
  new Promise(resolve => {
    window.navigator.geolocation.getCurrentPosition(
      () => resolve('granted'),
      ({code, PERMISSION_DENIED}) => resolve(code === PERMISSION_DENIED ? query('geolocation') : 'granted'),
      {timeout: 15_000, maximumAge: Number.POSITIVE_INFINITY},
    )
  })

const hasNotifications = () => 'Notification' in window

/** What a test has set for the device stands before the browser's own answer. */
const permission = (name: PermissionName, browser: Permission): Permission => ({
  check: async () => getBrowserDevice().permissions?.[name] ?? browser.check(),
  request: async () => {
    const device = getBrowserDevice()
    const answer = device.permissionAnswers?.[name]
    if (answer) {
      device.permissions = {...device.permissions, [name]: answer}
      return answer
    }
    return device.permissions?.[name] ?? whilePromptOpen(browser.request())
  },
})

export const permissions: Record<PermissionName, Permission> = {
  camera: permission('camera', {check: () => query('camera'), request: askForCamera}),
  location: permission('location', {check: () => query('geolocation'), request: askForLocation}),
  notifications: permission('notifications', {
    check: async () => (hasNotifications() ? fromBrowser[Notification.permission] : 'blocked'),
    request: async () =>
      hasNotifications() ? fromBrowser[await Notification.requestPermission()] : 'blocked',
  }),
  // No browser tells other sites who the shopper is.
  tracking: permission('tracking', {check: async () => 'blocked', request: async () => 'blocked'}),
}
