/*
 * Keeps what the screens need to know about an order status in one table: its sentence, its
 * timeline step and where the order goes. The helpers look the status up in `rules` and accept a
 * missing or unknown one.
 */
import {getLocalizedString, type LocalizationKey} from '@/localization/localization'
import type {OrderStatus} from '@/types/order'
import {OrderItemStatus} from '@/utils/constants/orders'

type StatusRule = [
  sentence: LocalizationKey,
  /** The step that the timeline has reached. */
  step: 0 | 1 | 2,
  /** Where the order goes, if the status says so. */
  way?: 'store' | 'home' | 'back',
]

// biome-ignore format: one row per status
const table: Record<OrderStatus, StatusRule> = {
  'Processing':           ['orderStatus.orderPlaced',            0, 'store'],
  'ShipToStore':          ['orderStatus.orderPlaced',            0, 'store'],
  'ReadyForPickup':       ['orderStatus.orderReadyForPickup',    1, 'store'],
  'Ready for pickup now': ['orderStatus.orderReadyForPickup',    1, 'store'],
  'PickedUp':             ['orderStatus.orderPickedUp',          2, 'store'],
  'Picked Up':            ['orderStatus.orderPickedUp',          2, 'store'],
  'ShipToHome':           ['orderStatus.orderPlaced',            0, 'home'],
  'Shipped':              ['orderStatus.yourOrderHasShippied',   1, 'home'],
  'Delivered':            ['orderStatus.orderDelivered',         2, 'home'],
  'Returned':             ['orderStatus.orderReturned',          2, 'back'],
  'Partially Returned':   ['orderStatus.orderPartiallyReturned', 2, 'back'],
  'Canceled':             ['orderStatus.orderCanceled',          0],
}
/**
 * The wider key type lets helpers pass `undefined` or any string; a status outside the table finds
 * no rule.
 */
const rules = new Map<string | undefined, StatusRule>(Object.entries(table))

const wayOf = (status?: string) => rules.get(status)?.[2]

export const getOrderStatusText = (status?: string) => {
  const sentence = rules.get(status)?.[0]
  return sentence ? getLocalizedString(sentence) : ''
}

/**
 * An unknown status falls back to 0, the same step as 'Processing'.
 */
export const getOrderStepByStatus = (status?: string) => rules.get(status)?.[1] ?? 0

/**
 * 'Canceled' has no `way`, so neither this nor `isShipped` holds for it.
 */
export const isAtStore = (status?: string) => wayOf(status) === 'store'
/**
 * Goes by destination, not progress: 'ShipToHome' counts although it is still at step 0.
 */
export const isShipped = (status?: string) => wayOf(status) === 'home'
export const hasDeliveryIcons = (status?: string) => isShipped(status) || wayOf(status) === 'back'
/**
 * Step 1 alone isn't enough, since 'Shipped' has it as well.
 */
export const isReadyForPickup = (status?: string) => isAtStore(status) && getOrderStepByStatus(status) === 1
export const isCanceled = (status?: string) => status === OrderItemStatus.Canceled
