import {readPreferredStore, readProfile} from '@/localStorage/profile'
import type {UserRecord} from '@/types/user'

/**
 * Call it before a request for the shopper's record, and its result with the response, which must not overwrite a store
 * or profile that the shopper has saved since the request was sent. Another shopper's record stays as it is.
 */
export const watchSavedChanges = () => {
  const before = {profile: readProfile(), storeId: readPreferredStore()?.storeId}
  return (user: UserRecord): UserRecord => {
    const profile = readProfile()
    const store = readPreferredStore()
    if (!before.profile || !profile) return user
    return {
      ...user,
      ...(JSON.stringify(profile) !== JSON.stringify(before.profile) && profile),
      ...(store && store.storeId !== before.storeId && {store}),
    }
  }
}
