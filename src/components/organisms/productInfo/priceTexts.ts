/** Two decimals, or an empty string for 0 and without an amount. */
export const formatPrice = (amount?: number | null) => (Number(amount) ? Number(amount).toFixed(2) : '')

/** "05" becomes ".05". */
export const decimalFormattedPrice = (cents?: string) => (cents && Number(cents) >= 0 ? `.${cents}` : cents)

export const isWasPriceAvailable = (listPrice?: number, salePrice?: number) =>
  (listPrice ?? 0) > 0 && Boolean(salePrice)

/** "12.50" becomes "12" and ".50". */
export const splitPrice = (price: string) => {
  const [dollars, cents] = price.split('.')
  return {dollars, cents: decimalFormattedPrice(cents)}
}
