/*
 * Gathers the formatted prices, the currency symbol and an optional stored message for a product,
 * by different rules for each app.
 */
import {useState} from 'react'
import {isKXApp} from '@/config/brand'
import {StorageKeys, type WrappedValue} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import type {ProductRecord} from '@/types/product'
import {currencyType} from '@/utils/formats'
import {formatPrice} from './priceTexts'

/**
 * A `Map` finds only the stored keys, not names that a plain object inherits. Missing or
 * unreadable messages give an empty map, so the price is still shown, just without its line.
 */
const readMessages = (): Map<string, unknown> => {
  try {
    const stored = LocalStorage.getItem<WrappedValue<{_value: string}>>(StorageKeys.NET_DOWN_PRICING_SUBTEXT)
    return new Map(Object.entries(JSON.parse(stored?.value._value ?? '{}')))
  } catch {
    return new Map()
  }
}

/** The price to show, the former price and the line below them. In Kovex the service decides on all three. */
export const useNetDownPricing = (productData?: Pick<ProductRecord, 'price'>) => {
  // The function is passed and not called, so the JSON is parsed on mount and not at each render.
  // Messages stored later show only after a remount.
  const [messages] = useState(readMessages)
  const {currency, listPrice, salePrice, displayPrice, strikePrice, subtext} = productData?.price ?? {}
  const currencySymbol = currencyType(currency)

  // List price 3.99 and sale price 2.5 give "2.50" and the former price "3.99". With a list price
  // alone there is no former price.
  if (!isKXApp()) {
    return {
      displayPrice: formatPrice(salePrice ?? listPrice),
      strikePrice: salePrice ? formatPrice(listPrice) : undefined,
      netDownPricingMessage: undefined,
      currencySymbol,
    }
  }
  const message = subtext ? messages.get(subtext) : undefined
  return {
    displayPrice: formatPrice(displayPrice),
    strikePrice: formatPrice(strikePrice),
    netDownPricingMessage: typeof message === 'string' ? message : undefined,
    currencySymbol,
  }
}
