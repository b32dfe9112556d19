// Orders
export const TypesOfOrderStatus = {
  ReadyForPickup: 'Ready for Pickup',
  Processing: 'Processing',
  Shipped: 'Shipped',
  ShipToStore: 'Ship To Store',
  ShipToHome: 'Ship To Home',
  PickedUp: 'Picked Up',
  Canceled: 'Canceled',
  Delivered: 'Delivered',
  'Ready for pickup now': 'Ready for pickup',
  'Picked Up': 'Picked Up',
  Returned: 'Returned',
  'Partially Returned': 'Partially Returned',
} as const
/**
 * Shares its keys with TypesOfOrderStatus, but not all values: ShipToStore is 'ShipToStore' here
 * and 'Ship To Store' there. PickedUp and 'Picked Up' have different values here, while there both
 * give 'Picked Up'.
 */
export const OrderItemStatus = {
  ReadyForPickup: 'ReadyForPickup',
  Processing: 'Processing',
  Shipped: 'Shipped',
  ShipToStore: 'ShipToStore',
  ShipToHome: 'ShipToHome',
  PickedUp: 'PickedUp',
  Canceled: 'Canceled',
  Delivered: 'Delivered',
  'Ready for pickup now': 'Ready for pickup now',
  'Picked Up': 'Picked Up',
  Returned: 'Returned',
  'Partially Returned': 'Partially Returned',
} as const
/**
 * Cancelled is spelled with a double l, unlike Canceled in the two status objects, so these
 * strings don't match.
 */
export const OrderQuantityType = {
  Ordered: 'Ordered',
  Cancelled: 'Cancelled',
  Returned: 'Returned',
  Fulfilled: 'Fulfilled',
} as const
export const PICKUP_ORDER_BARCODE_WIDTH = 2
