/*
 * Keeps the scan history in local storage as one list, which a save reads, changes and writes back
 * whole.
 */
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'

export const ScanHistoryItemType = {PRODUCT: 'PRODUCT', COUPON: 'COUPON'} as const

export type ScanHistoryEntry = {id: string; type: keyof typeof ScanHistoryItemType}

const MOST_ENTRIES = 10

/** Newest first. */
export const readScanHistory = () =>
  LocalStorage.getItem<ScanHistoryEntry[]>(StorageKeys.SCAN_HISTORY_DATA) ?? []

export const saveScanHistoryData = (id: string, type: ScanHistoryEntry['type']) => {
  // An id that is saved again moves to the front with its new type. An eleventh id pushes out the
  // oldest.
  const others = readScanHistory().filter(entry => entry.id !== id)
  LocalStorage.saveItem(StorageKeys.SCAN_HISTORY_DATA, [{id, type}, ...others].slice(0, MOST_ENTRIES))
}

export const clearScanHistory = () => LocalStorage.saveItem(StorageKeys.SCAN_HISTORY_DATA, [])
