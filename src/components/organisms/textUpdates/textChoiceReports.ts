/*
 * Turns the state of the text message switches into analytics calls, one for each press of a
 * switch and one for the saved pair.
 */
import type {TextChoices} from '@/requests/profilePayloads'
import {buttonName, Constants, eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'

/**
 * Expects the state after the press: `useSmsModal` passes the negated old value.
 */
export const reportOrderSwitch = (isOn: boolean) =>
  GAManager.trackButtonClick(isOn ? buttonName.ORDER_UPDATES_ENABLED : buttonName.ORDER_UPDATES_DISABLED)

export const reportMarketingSwitch = (isOn: boolean) =>
  GAManager.trackButtonClick(
    isOn ? buttonName.MARKETING_NOTIFICATION_ENABLED : buttonName.MARKETING_NOTIFICATION_DISABLED,
  )

/**
 * A choice left undefined is reported as disabled, so pass the complete pair.
 */
export const reportSavedChoices = ({smsOptInOrder, smsOptinApp}: TextChoices) =>
  GAManager.trackEvent(eventName.SAVE_PREFERENCE, {
    event_parameter3: smsOptinApp
      ? Constants.MARKETING_NOTIFICATION_ENABLED
      : Constants.MARKETING_NOTIFICATION_DISABLED,
    event_parameter2: smsOptInOrder ? Constants.ENABLED_ORDER_UPDATE : Constants.DISABLED_ORDER_UPDATE,
  })
