import {formatAmount} from '@/components/organisms/pickupCart/cartRecord'
import {getLocalizedString} from '@/localization/localization'
import type {OrderItemRecord} from '@/types/order'
import {currencyType} from '@/utils/formats'

/** The server sends quantities as numbers or strings. A missing one counts as 0. */
export const countOf = (quantity?: number | string) => Math.trunc(Number(quantity)) || 0

export const getDescendingList = (lines: OrderItemRecord[] = []) =>
  [...lines].sort((one, other) => countOf(other.quantity) - countOf(one.quantity))

const countsOf = (line: OrderItemRecord) => ({
  ordered: countOf(line.quantity),
  cancelled: countOf(line.cancelQuantity),
  returned: countOf(line.returnQuantity),
  shipped: countOf(line.shipQuantity),
})

/** An item may be in two groups, for example if a part was cancelled and all the rest returned. */
export const groupLines = (lines: OrderItemRecord[]) => {
  const where = (holds: (counts: ReturnType<typeof countsOf>) => boolean) =>
    lines.filter(line => holds(countsOf(line)))
  return {
    unchanged: where(({cancelled, returned}) => cancelled <= 0 && returned <= 0),
    changed: where(
      ({ordered, cancelled, returned}) =>
        (cancelled > 0 || returned > 0) && cancelled !== ordered && returned !== ordered,
    ),
    cancelled: where(({ordered, cancelled}) => cancelled > 0 && cancelled === ordered),
    returned: where(({returned, shipped}) => returned > 0 && returned === shipped),
  }
}

const withSign = ({price}: OrderItemRecord, amount?: number) => {
  const digits = formatAmount(amount)
  return digits && `${currencyType(price?.currency) || '$'}${digits}`
}

/** Undefined for an item without a price. */
export const getFormattedPrice = (line: OrderItemRecord) =>
  withSign(line, line.price?.originalPrice ?? line.priceInfo?.amount)

export const getFormattedListPrice = (line: OrderItemRecord) => {
  const price = withSign(line, line.price?.listPrice ?? line.priceInfo?.unitPrice)
  return price && `${price} ${getLocalizedString('productDetail.each')}`
}
