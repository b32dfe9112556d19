import {Camera} from 'expo-camera'
import * as Location from 'expo-location'
import * as Notifications from 'expo-notifications'
import * as Tracking from 'expo-tracking-transparency'
import {whilePromptOpen} from './appState'

/** "denied" can be requested again, "blocked" can only be changed in the system settings. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked'
export type PermissionName = 'camera' | 'location' | 'notifications' | 'tracking'
export type Permission = {check: () => Promise<PermissionStatus>; request: () => Promise<PermissionStatus>}

type SystemAnswer = {granted: boolean; canAskAgain: boolean}

const toStatus = ({granted, canAskAgain}: SystemAnswer): PermissionStatus => {
  if (granted) return 'granted'
  return canAskAgain ? 'denied' : 'blocked'
}

const permission = (check: () => Promise<SystemAnswer>, request: () => Promise<SystemAnswer>): Permission => {
  // Requests made while the system prompt is open share its result.
  let openRequest: Promise<SystemAnswer> | undefined
  return {
    check: async () => toStatus(await check()),
    request: async () => {
      openRequest ??= whilePromptOpen(request()).finally(() => {
        openRequest = undefined
      })
      return toStatus(await openRequest)
    },
  }
}

// Android may grant only the approximate position, which is no use for finding the way to a store.
const precisely = async (answer: Promise<Location.LocationPermissionResponse>): Promise<SystemAnswer> => {
  const {granted, canAskAgain, android} = await answer
  return {granted: granted && android?.accuracy !== 'coarse', canAskAgain}
}

export const permissions: Record<PermissionName, Permission> = {
  camera: permission(Camera.getCameraPermissionsAsync, Camera.requestCameraPermissionsAsync),
  location: permission(
    () => precisely(Location.getForegroundPermissionsAsync()),
    () => precisely(Location.requestForegroundPermissionsAsync()),
  ),
  notifications: permission(Notifications.getPermissionsAsync, () =>
    Notifications.requestPermissionsAsync({ios: {allowAlert: true, allowSound: true}}),
  ),
  tracking: permission(Tracking.getTrackingPermissionsAsync, Tracking.requestTrackingPermissionsAsync),
}
