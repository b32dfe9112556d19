import {StorageKeys, type WrappedValue} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'

/** The stored value: true, false or an empty string. Undefined until the configuration has been fetched once. */
const readSwitch = (key: string) => LocalStorage.getItem<WrappedValue<boolean | ''>>(key)?.value

export const isEcommerceEnabled = () => readSwitch(StorageKeys.IS_ECOMMERCE_ENABLED)
export const isYextEnabled = () => readSwitch(StorageKeys.IS_YEXT_ENABLED)
export const isPromotionRedemptionEnabled = () => readSwitch(StorageKeys.IS_PROMOTION_REDEMPTION_ENABLED)
export const isAssociateOffersEnabled = () => readSwitch(StorageKeys.IS_ASSOCIATE_OFFERS_ENABLED)
export const isShoppingListEnabled = () => readSwitch(StorageKeys.IS_SHOPPINGLIST_ENABLED)
