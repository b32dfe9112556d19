import {eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'

/** Tells analytics which store a call carries, whether or not the request then goes out. */
export const reportStorePassedOn = (caller: string, storeId?: string) => {
  GAManager.trackEvent(eventName.STORE_PASSED_ON, {event_parameter1: storeId ?? '', event_parameter3: caller})
}
