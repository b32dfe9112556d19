/** Keeps the start picture until it is hidden. A page has none. */
export const keepSplash = (): void => undefined

export const hideSplash = (): void => undefined
