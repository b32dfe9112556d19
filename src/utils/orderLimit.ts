import {StorageKeys, type WrappedValue} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {maxOrderQuantity} from './constants/cart'

/** The number of orders to request for the order history. */
export const getOrderLimit = () =>
  LocalStorage.getItem<WrappedValue<string>>(StorageKeys.MAX_ORDER_LIST_COUNT)?.value || maxOrderQuantity
