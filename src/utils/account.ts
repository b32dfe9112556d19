import {getLocalizedString} from '@/localization/localization'
import {StorageKeys} from '@/localStorage/constants'
import {readProfile} from '@/localStorage/profile'
import type {UserRecord} from '@/types/user'
import {ERROR_TOKEN} from './constants/coupons'

export const filterAccountSettingsItems = <Row extends {settingText?: string}>(
  showAll: boolean,
  rows: Row[],
) =>
  showAll ? rows : rows.filter(row => row.settingText !== getLocalizedString('accountSettings.subheading3'))

/** @public */
export const checkUserPhoneNumberAvailable = (callback: (isAvailable: boolean) => void) =>
  callback(Boolean(readProfile()?.phoneNumber))

/** Whether the shopper is signed in, but the coupon service has issued no token. */
export const lacksShopperToken = ({cid, shopperToken}: UserRecord) =>
  Boolean(cid) && shopperToken === ERROR_TOKEN

/** The storage key of the shopper's own favourites. For a guest, it ends without an id. */
export const getMyFavWithCiamId = () => `${StorageKeys.MY_FAVORITE_LIST}${readProfile()?.ciamId ?? ''}`
