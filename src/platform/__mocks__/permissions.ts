import type {Permission, PermissionName} from '../permissions'
import {device} from './device'

const permission = (name: PermissionName): Permission => ({
  check: async () => device.permissions[name],
  // Like a phone, it asks only while the shopper has not decided for good.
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
