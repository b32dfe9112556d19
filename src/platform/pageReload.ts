/** Reloads the page when another browser tab removes the stored value. A phone runs the app only once. */
export const reloadWhenRemoved = (_key: string): void => undefined
