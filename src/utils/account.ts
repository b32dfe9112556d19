import {getLocalizedString} from '@/localization/localization'
import {StorageKeys} from '@/localStorage/constants'
import {readProfile} from '@/localStorage/profile'

export const filterAccountSettingsItems = <Row extends {settingText?: string}>(
  showAll: boolean,
  rows: Row[],
) =>
  showAll ? rows : rows.filter(row => row.settingText !== getLocalizedString('accountSettings.subheading3'))

/** @public */
export const checkUserPhoneNumberAvailable = (callback: (isAvailable: boolean) => void) =>
  callback(Boolean(readProfile()?.phoneNumber))

/** The storage key of the shopper's own favourites. For a guest, it ends without an id. */
export const getMyFavWithCiamId = () => `${StorageKeys.MY_FAVORITE_LIST}${readProfile()?.ciamId ?? ''}`
