import {Core, readColor} from '@/components/tokens/colors'
import {isAppZV} from '@/config/brand'
import {isYextEnabled} from '@/config/switches'
import {getLocalizedString} from '@/localization/localization'
import type {StoreRecord} from '@/types/store'
import {getTodayHours, isClosingSoon} from '@/utils/stores'

export type StoreStatus = {
  text: string
  color: string
  /** "Closes at " or "Opens at ", and today's time from the record. */
  timing?: {prefix: string; time: string}
}

const colorOf = (isOpen?: boolean) => {
  if (!isOpen) return readColor(Core.Support.error)
  return readColor(isAppZV() ? Core.Primary.p80 : Core.Support.success)
}

const getLastingStatus = ({comingSoon, temporarilyClosed}: StoreRecord): StoreStatus | undefined => {
  if (comingSoon) {
    return {text: getLocalizedString('store.storeStatusComingSoon'), color: readColor(Core.Primary.p60)}
  }
  if (temporarilyClosed)
    return {text: getLocalizedString('store.storeStatusTempClosed'), color: colorOf(false)}
}

/** When an open store closes today, or a closed one opens. */
export const getNextTime = (store: StoreRecord) =>
  getTodayHours(store)?.[store.currentlyOpen ? 'close' : 'open']

const getStatusOfToday = (store: StoreRecord): StoreStatus => {
  const isOpen = store.currentlyOpen
  const openKey = isAppZV() && isClosingSoon(store) ? 'store.closesSoon' : 'store.storeStatusOpen'
  const time = getNextTime(store)
  return {
    text: getLocalizedString(isOpen ? openKey : 'store.storeStatusClose'),
    color: colorOf(isOpen),
    timing: time ? {prefix: getLocalizedString(isOpen ? 'store.closeAt' : 'store.openAt'), time} : undefined,
  }
}

/** The status in a row of the store finder; undefined if the record doesn't contain it. */
export const getListStatus = (store: StoreRecord): StoreStatus | undefined => {
  const lasting = getLastingStatus(store)
  if (lasting || typeof store.currentlyOpen !== 'boolean') return lasting
  if (store.closed) {
    return {text: getLocalizedString('store.permanentlyClosed'), color: colorOf(store.currentlyOpen)}
  }
  const status = getStatusOfToday(store)
  return getTodayHours(store)?.open ? status : {...status, timing: undefined}
}

/** The details page doesn't show that a store has closed permanently. */
export const getDetailsStatus = (store: StoreRecord) => getLastingStatus(store) ?? getStatusOfToday(store)

/** The number that shoppers see and that the profile server uses for a store. */
export const getStoreNumber = ({storeId, storeNumber}: StoreRecord) =>
  String((isYextEnabled() ? storeNumber : storeId) ?? '')

export const isSameStore = (one?: StoreRecord | null, other?: StoreRecord | null) =>
  Boolean(one?.storeId) && String(one?.storeId) === String(other?.storeId)
