/*
 * Keeps the hosts that were pinned last and never reports a pinning failure.
 */
import type {PinnedHosts} from '../pinning'
import {device} from './device'

export const pinHosts = async (hosts: PinnedHosts) => {
  device.pinnedHosts = hosts
}

export const onPinningFailure = () => () => undefined
