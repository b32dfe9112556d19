/**
 * Sets limits for product quantities and bounds for the pop-up in which a quantity is chosen.
 */
export const maxOrderQuantity = 100
export const DELIVERY_OPTION_PICKUP = 'bopis'
export const PRODUCT_COUNTER_MIN_COUNT = 1
/**
 * Independent of `maxOrderQuantity`: the counter ends at 6, while that limit is 100.
 */
export const PRODUCT_COUNTER_MAX_COUNT = 6
export const PRODUCT_COUNTER_ICON_TYPE_REMOVE = 'remove'
export const PRODUCT_COUNTER_ICON_TYPE_ADD = 'add'

// Position of the quantity pop-up, in design points
export const COUNTER_POPUP_MAX_HEIGHT = 380
export const COUNTER_POPUP_MIN_HEIGHT = 60
export const COUNTER_POPUP_MAX_WIDTH = 120
export const COUNTER_POPUP_MIN_WIDTH = 80
export const COUNTER_POPUP_MAX_WIDTH_OFFSET = 90
export const COUNTER_POPUP_MIN_WIDTH_OFFSET = 15
