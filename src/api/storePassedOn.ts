import {eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'

/** Sends the store id of a call to analytics, even if the request itself isn't sent. */
export const reportStorePassedOn = (caller: string, storeId?: string) => {
  GAManager.trackEvent(eventName.STORE_PASSED_ON, {event_parameter1: storeId ?? '', event_parameter3: caller})
}
