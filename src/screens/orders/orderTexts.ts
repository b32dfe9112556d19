import {getLocalizedString} from '@/localization/localization'
import type {OrderShippingDetails} from '@/types/order'

export const getOrderTitle = (orderId = '') => `${getLocalizedString('orderConfirmation.orderId')}${orderId}`

export const getIdAndDate = (orderId?: string, orderDate?: string) => `${orderId ?? ''} • ${orderDate ?? ''}`

export const getCustomerName = (person?: {firstName?: string; lastName?: string} | null) =>
  [person?.firstName, person?.lastName].filter(Boolean).join(' ')

export const getStreetLine = (address1?: string, address2?: string) =>
  [address1, address2].filter(Boolean).join(', ')

export const getCityStateZip = (address?: OrderShippingDetails) =>
  `${address?.city ?? ''}, ${address?.state ?? ''} ${address?.postalCode ?? ''}`
