import type {Permission, PermissionName} from '../permissions'
import {device} from './device'

const permission = (name: PermissionName): Permission => ({
  check: async () => device.permissions[name],
  // Like a phone, it shows a prompt only if the permission is neither granted nor blocked.
  request: async () => {
    if (device.permissions[name] === 'denied') device.permissions[name] = device.permissionAnswers[name]
    return device.permissions[name]
  },
})

export const permissions: Record<PermissionName, Permission> = {
  camera: permission('camera'),
  location: permission('location'),
  notifications: permission('notifications'),
  tracking: permission('tracking'),
}
