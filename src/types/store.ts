export type StoreAddress = {
  address1?: string
  city?: string
  state?: string
  postalCode?: string
  country?: string
  /** "--" when the store has no phone. */
  phone?: string
}

export type StoreGeodata = {
  latitude?: number
  longitude?: number
  /** In answers of the store search. */
  timezone?: string
  /** In answers of the store details. */
  timeZone?: string
}

export type StoreOperationDay = {
  /** MONDAY to SUNDAY. */
  day: string
  /** Such as "8:00 am". */
  open?: string
  close?: string
}

export type StockStatus = 'IN_STOCK' | 'LIMITED_STOCK' | 'OUT_OF_STOCK'

export type StoreRecord = {
  storeId?: string
  storeNumber?: string
  name?: string
  address?: StoreAddress
  geodata?: StoreGeodata
  storeOperationWeekly?: StoreOperationDay[]
  currentlyOpen?: boolean
  closed?: boolean
  comingSoon?: boolean
  temporarilyClosed?: boolean
  storeAmenities?: Record<string, boolean>
  /** From the place that was searched, shown before its unit; in answers of a search only. */
  distance?: number | string
  distanceUom?: string
  /** Offers in-store pickup of online orders. */
  bopis?: boolean
  /** Of one product, in the lists of stores for a product. */
  stockStatus?: StockStatus
}
