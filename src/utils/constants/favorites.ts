export const MY_FAVORITE_TITLE = 'My Favorites'

export const MAX_SHOPPING_LIST_LIMIT = 16
