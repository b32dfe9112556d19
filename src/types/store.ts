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
  /** In responses of the store search. */
  timezone?: string
  /** In responses of the store details. */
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
  /** The distance from the searched location, shown before its unit. Only in search responses. */
  distance?: number | string
  distanceUom?: string
  /** Offers in-store pickup of online orders. */
  bopis?: boolean
  /** The stock of one product. Only in the lists of stores for a product. */
  stockStatus?: StockStatus
}
