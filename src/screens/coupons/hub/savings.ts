import type {CouponWalletRecord} from '@/types/user'

const dollarsOf = (cents?: number) => (cents ?? 0) / 100

/** In percent. The bar compares the clipped savings with those still available, so it is full if they are equal. */
const fillOf = (clipped: number, available: number) => {
  if (clipped > available) return 100
  return available === 0 ? 0 : (clipped / available) * 100
}

/** The amounts shown in the wallet. */
export const savingsOf = (wallet: CouponWalletRecord | null) => {
  const clipped = dollarsOf(wallet?.clippedSummary?.clippedValue)
  const available = dollarsOf(wallet?.maxAvailableSavings) - clipped
  const lifetime = dollarsOf(wallet?.savingsHistory?.lifetimeSavings)
  return {
    lifetime: lifetime.toLocaleString('en-US', {style: 'currency', currency: 'USD'}),
    clipped: `$${clipped.toFixed(2)}`,
    available: `$${Math.max(available, 0).toFixed(2)}`,
    fill: fillOf(clipped, Math.max(available, 0)),
  }
}
