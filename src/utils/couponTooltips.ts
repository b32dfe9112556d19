import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'

/** The tooltip flags are stored as the strings "true" and "false". */
export const setCouponsTabToolTipFlag = (isVisible: boolean) =>
  LocalStorage.saveItem(StorageKeys.IS_COUPONS_TAB_TOOLTIP_VISIBLE, JSON.stringify(isVisible))

export const setRedeemCouponsToolTipFlag = (isVisible: boolean) =>
  LocalStorage.saveItem(StorageKeys.IS_REDEEM_COUPONS_TOOLTIP_VISIBLE, JSON.stringify(isVisible))
