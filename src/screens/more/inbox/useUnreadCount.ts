/*
 * Reads the stored unread count and refreshes it through the inbox hook. The fetched messages are
 * not used here: the fetch writes the count to storage, and useStored reads it from there.
 */
import {useEffect, useEffectEvent} from 'react'
import {useStored} from '@/hooks/useStored'
import {StorageKeys, type WrappedValue} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {useAirshipInbox} from './useAirshipInbox'

/**
 * Gives 0 when no count has been stored yet.
 */
export const readUnreadCount = () =>
  LocalStorage.getItem<WrappedValue<number>>(StorageKeys.MESSAGE_UNREAD_COUNT)?.value ?? 0

/** The stored count, which is refreshed once when the caller mounts. */
export const useUnreadCount = () => {
  const {fetchInboxMessages} = useAirshipInbox()
  // Lets the mount effect call the fetch, which is a new function on each render, without listing
  // it as a dependency.
  const refresh = useEffectEvent(fetchInboxMessages)
  useEffect(() => refresh(), [])
  return useStored(readUnreadCount)
}
