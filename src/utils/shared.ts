import {getDefaultStoreID, getUserAgentValue} from '../config/configuration'
import {getLocalizedString} from '../localization/localization'
import {StorageKeys} from '../localStorage/constants'
import {LocalStorage} from '../localStorage/kxStorage'
import {readProfile} from '../localStorage/profile'
import {download, removeFile} from '../platform/files'
import {VersionNumber} from './brand'
import {CATEGORY_PREFIX, CATEGORY_SUFFIX, IN_STOCK, INSTOCK} from './constants'

/** Only the last call of a burst runs, `delay` milliseconds after it. */
export const debounce = <Args extends unknown[]>(action: (...args: Args) => void, delay: number) => {
  let pending: ReturnType<typeof setTimeout> | undefined
  return (...args: Args) => {
    clearTimeout(pending)
    pending = setTimeout(() => action(...args), delay)
  }
}

/** The path is partly made of texts from outside, and an old file there is deleted first. */
const isDirectChild = (folder: string, filePath: string) => {
  const parent = folder.endsWith('/') ? folder : `${folder}/`
  const name = filePath.slice(parent.length)
  return filePath.startsWith(parent) && !['', '.', '..'].includes(name) && !/[/\\]/.test(name)
}

/** Writes what the address answers to the path, in place of an older file there. */
export const downloadFile = async (folder: string, filePath: string, url: string) => {
  if (!isDirectChild(folder, filePath)) throw new Error('The file lies outside the download folder')
  await removeFile(filePath)
  await download(url, filePath)
}

export const getUserAgent = () => `${getUserAgentValue()}_${VersionNumber.appVersion}`

export const getStoreId = () => LocalStorage.getItem<string>(StorageKeys.STORE_ID) ?? getDefaultStoreID()

/** "toys-kx" becomes "kx-toys"; other ids stay as they are. */
export const reorderCategoryId = (categoryId: string) => {
  const id = categoryId.trim()
  return id.endsWith(CATEGORY_SUFFIX)
    ? `${CATEGORY_PREFIX}${id.slice(0, -CATEGORY_SUFFIX.length)}`
    : categoryId
}

export const getSkuFromProductId = (productId?: string) => productId?.split('KX')[1] ?? ''

export const checkProductStockStatus = (stockStatus?: string, product?: {price?: unknown} | null) =>
  stockStatus === INSTOCK || stockStatus === IN_STOCK || Boolean(product?.price)

export const filterAccountSettingsItems = <Row extends {settingText?: string}>(
  showAll: boolean,
  rows: Row[],
) =>
  showAll ? rows : rows.filter(row => row.settingText !== getLocalizedString('accountSettings.subheading3'))

export const getDistanceUOM = (unit?: string) => (unit === 'mile' ? 'mi' : '')

/** The tooltip flags read back as the texts "true" and "false". */
export const setCouponsTabToolTipFlag = (isVisible: boolean) =>
  LocalStorage.saveItem(StorageKeys.IS_COUPONS_TAB_TOOLTIP_VISIBLE, JSON.stringify(isVisible))

export const setRedeemCouponsToolTipFlag = (isVisible: boolean) =>
  LocalStorage.saveItem(StorageKeys.IS_REDEEM_COUPONS_TOOLTIP_VISIBLE, JSON.stringify(isVisible))

export const checkUserPhoneNumberAvailable = (callback: (isAvailable: boolean) => void) =>
  callback(Boolean(readProfile()?.phoneNumber))

/** The key of the shopper's own favourites; a guest's has no id behind it. */
export const getMyFavWithCiamId = () => `${StorageKeys.MY_FAVORITE_LIST}${readProfile()?.ciamId ?? ''}`
