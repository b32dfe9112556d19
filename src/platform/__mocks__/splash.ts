/**
 * Does nothing, as tests have no splash screen to keep or hide.
 */
export const keepSplash = () => undefined
export const hideSplash = () => undefined
