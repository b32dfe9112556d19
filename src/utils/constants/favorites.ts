export const MY_FAVORITE_TITLE = 'My Favorites'

export const MAX_SHOPPING_LIST_LIMIT = 16

/** How many products Zolvane keeps on the device. */
export const MAX_DEVICE_FAVORITES = 30
